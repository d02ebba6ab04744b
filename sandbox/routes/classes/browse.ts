import type { FastifyInstance, FastifyRequest } from 'fastify';
import { anyoneOf, userOf } from '../../core/callers';
import { utcText } from '../../core/dates';
import { mediaAddress } from '../../core/origin';
import type { Sandbox } from '../../core/sandbox';
import { id, idList, lang, oneOf, optional, orEmpty, read, text } from '../../core/shape';
import {
  classEntry,
  enrolledEntries,
  nextStart,
  overview,
  type Section,
  sections,
  type Visit,
} from '../../model/classes/browse';
import { openGroups, startOf } from '../../model/classes/groups';
import { type ClassItem, classRecord, isPublic, takesPartInReward } from '../../model/classes/records';
import { topicPageRecord } from '../../model/classes/topicPages';
import { customSlider } from '../../seed/classes';

const SECTIONS = Object.keys(sections) as Section[];

const page = { offset: id, pagecount: optional(id) };

/** A page of a long list, as the query asks. */
function pageOf<T>(items: T[], query: unknown): T[] {
  const { offset, pagecount = 10 } = read(query, page);
  return items.slice(offset, offset + pagecount);
}

/** The explore tab, its "see all" lists and the search. */
export function classBrowseRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  const visitOf = (request: FastifyRequest): Visit => {
    const account = userOf(request, sandbox);
    const query = read(request.query, { lang, age: optional(orEmpty(id)) });
    return { sandbox, account, lang: query.lang, age: query.age === '' ? undefined : query.age };
  };

  api.get('/classes/browse', (request) => ({ data: overview(visitOf(request)) }));

  api.get('/wl_custom_slider.json', (request) => {
    anyoneOf(request, sandbox);
    return customSlider;
  });

  api.get('/classes/browse/topics', (request) => {
    userOf(request, sandbox);
    const { classes_topic_ids: ids } = read(request.query, { classes_topic_ids: idList });
    return { data: sandbox.catalogue.findAll('topicPages', ids).map(topicPageRecord) };
  });

  api.get('/classes/browse/keywords', (request) => {
    const { account, lang: language } = visitOf(request);
    const wanted = read(request.query, { search: text }).search.trim().toLowerCase();
    const { catalogue } = sandbox;
    const found = catalogue
      .live('classes', language)
      .filter(isPublic)
      .flatMap((item) => {
        const teacher =
          item.content.instructor === null ? undefined : catalogue.find('instructors', item.content.instructor);
        const name = teacher ? `${teacher.content.firstName} ${teacher.content.lastName}` : '';
        const record = classRecord(sandbox, item, account, mediaAddress(request));
        const words = [record.title, record.summary, record.description, name].join('\n').toLowerCase();
        if (!words.includes(wanted)) return [];
        return {
          ...record,
          class_type: record.type,
          class_session_count: record.sessions.length,
          class_schedules_count: record.schedules.length,
          teacher_name: name,
          teacher_image: teacher && teacher.content.picture !== false ? `${teacher.content.id}.png` : '',
        };
      });
    return { data: found };
  });

  api.get('/classes/browse/teachers', (request) => {
    userOf(request, sandbox);
    const { rewardparticipant } = read(request.query, { rewardparticipant: optional(oneOf(0, 1)) });
    const all = sandbox.catalogue.live('instructors').filter((entry) => !rewardparticipant || takesPartInReward(entry));
    const data = pageOf(all, request.query).map((entry) => ({
      id: entry.id,
      mdate: entry.date,
      completed_classes_count: entry.content.completedClasses ?? 0,
    }));
    return { data, count: all.length };
  });

  api.get('/classes/browse/:section', (request) => {
    const visit = visitOf(request);
    const { section } = read(request.params, { section: oneOf(...SECTIONS, 'enrolled') });
    const { teacher_id: teacherId } = read(request.query, { teacher_id: optional(id) });
    if (section === 'enrolled') return { data: pageOf(enrolledPage(visit), request.query) };

    const items = sections[section](visit).filter(({ content }) => !teacherId || content.instructor === teacherId);
    const byGroup = section === 'upcoming' || (section === 'private' && teacherId !== undefined);
    const all = byGroup ? groupEntries(sandbox, items) : items.map((item) => pageEntry(sandbox, item));
    const data = pageOf(all, request.query);
    return { data: section === 'upcoming' ? { upcoming: data } : data };
  });
}

const enrolledPage = (visit: Visit) =>
  enrolledEntries(visit).map(({ classes_schedule_id, classes_registration_id, ...entry }) => ({
    ...entry,
    schedule_id: classes_schedule_id,
  }));

function pageEntry(sandbox: Sandbox, item: ClassItem) {
  const start = nextStart(sandbox, item);
  return { ...classEntry(sandbox, item), utc_date_time: Number.isFinite(start) ? utcText(start) : null };
}

/** One entry for each date that can still be joined. */
const groupEntries = (sandbox: Sandbox, items: ClassItem[]) =>
  items
    .flatMap((item) =>
      openGroups(sandbox, item.id).map((group) => ({
        ...classEntry(sandbox, item),
        utc_date_time: utcText(startOf(group) ?? 0),
        schedule_id: group.id,
      })),
    )
    .sort((a, b) => a.utc_date_time.localeCompare(b.utc_date_time) || a.schedule_id - b.schedule_id);
