/*
 * Serves classes, instructors and topic tags from the catalogue, and keeps the class bookmarks of
 * an account. Each handler settles who is calling before it does anything else, then looks records
 * up and shapes them for the answer. Bookmarks are stored on the account as pairs of id and date:
 * the GET route joins them with the catalogue to filter by language, and the POST route rewrites
 * the list.
 */
import type { FastifyInstance } from 'fastify';
import { anyoneOf, userOf } from '../../core/callers';
import { answered } from '../../core/catalogue';
import { mediaAddress } from '../../core/origin';
import type { Sandbox } from '../../core/sandbox';
import { filled, flag, id, idList, lang, oneOf, optional, read, text } from '../../core/shape';
import { classRecord, teacherRecord } from '../../model/classes/records';
import { setListed } from '../../model/counts';
import { deltaFor } from '../../model/delta';

/** Classes, instructors and topics by their ids, and what a user says about them. */
export function classRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  api.get('/classes', (request) => {
    const caller = anyoneOf(request, sandbox);
    const { ids } = read(request.query, { ids: idList });
    const media = mediaAddress(request);
    const found = sandbox.inAnyOrder(sandbox.catalogue.findAll('classes', ids));
    return { data: found.map((item) => classRecord(sandbox, item, caller, media)) };
  });

  api.get('/classes/teachers', (request) => {
    userOf(request, sandbox);
    const { ids } = read(request.query, { ids: idList });
    const found = sandbox.inAnyOrder(sandbox.catalogue.findAll('instructors', ids));
    return { data: found.map((entry) => teacherRecord(sandbox, entry)) };
  });

  api.get('/classes/tags', (request) => {
    anyoneOf(request, sandbox);
    const delta = deltaFor(request, sandbox.catalogue, 'topicTags', { namesWithdrawn: true });
    // One mapping serves both lists of the answer, so changed tags and the full list below have
    // the same fields.
    const records = (entries: typeof delta.entries) =>
      entries.map((entry) => {
        const { en, es } = entry.content.name;
        return answered(entry, delta.lang, { id: entry.id, category_name_en: en, category_name_es: es });
      });
    // The last date goes out under two names with one value. When nothing was withdrawn, the
    // spread of a false value adds nothing, so `isDeleted` and `deletedResponse` are absent rather
    // than false or empty.
    return {
      data: records(delta.entries),
      count: delta.count,
      lastModifiedDate: delta.lastDate,
      mdate: delta.lastDate,
      ...(delta.hasWithdrawn && { isDeleted: true, deletedResponse: records(sandbox.catalogue.live('topicTags')) }),
    };
  });

  api.get('/classes/bookmark', (request) => {
    const { bookmarkedClasses } = userOf(request, sandbox);
    const query = read(request.query, { lang });
    const classes = sandbox.catalogue.findAll(
      'classes',
      bookmarkedClasses.map((bookmark) => bookmark.id),
    );
    // A bookmark holds no language, so it has to be looked up through the class. Bookmarks whose
    // class is not found or is in another language are left out of the answer but stay on the
    // account.
    const inLanguage = new Set(classes.filter(({ content }) => content.lang === query.lang).map((item) => item.id));
    // `filter` and `map` build a new array, so the sort leaves the stored order alone. Comparing b
    // with a puts the latest date first.
    const data = bookmarkedClasses
      .filter((bookmark) => inLanguage.has(bookmark.id))
      .map((bookmark) => ({ class_id: bookmark.id, cdate: bookmark.date }))
      .sort((a, b) => b.cdate.localeCompare(a.cdate));
    return { data };
  });

  api.post('/classes/bookmark', (request) => {
    const account = userOf(request, sandbox);
    const sent = read(request.body, { class_id: id, favorite: flag });
    const ids = account.bookmarkedClasses.map((bookmark) => bookmark.id);
    // When `setListed` reports nothing to do, the stored bookmark and its date stay as they were.
    if (!setListed(ids, sent.class_id, sent.favorite === 1)) return {};
    const added = { id: sent.class_id, date: sandbox.nextDate('classBookmarks') };
    // Taking the class out before adding it keeps at most one bookmark per class. From 4 and 9,
    // removing 9 leaves 4, while adding 12 gives 4, 9, 12.
    account.bookmarkedClasses = account.bookmarkedClasses.filter((bookmark) => bookmark.id !== sent.class_id);
    if (sent.favorite === 1) account.bookmarkedClasses.push(added);
    return {};
  });

  // Both go to the people who plan the classes; the request log keeps them.
  api.post('/classes/suggestion', (request) => {
    userOf(request, sandbox);
    // The result is dropped because the call is made for its checks alone.
    read(request.body, { user_message: filled, platform: oneOf('ios', 'android'), class_id: optional(id) });
    return {};
  });

  api.post('/classes/reward', (request) => {
    userOf(request, sandbox);
    read(request.body, { teacher_id: id, schedule_1: text, schedule_2: text, schedule_3: text, user_timezone: text });
    return {};
  });
}
