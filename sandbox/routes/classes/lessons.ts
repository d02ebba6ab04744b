/*
 * Stores how far a user got in each lesson and what they think of a class, and lists reviews by
 * class or by teacher. Both kinds of record sit in the sandbox state and are replaced by filtering
 * out the old one and pushing the new one, which keeps one position per user and lesson and one
 * review per user and class. The class must be in the catalogue before either is written.
 */
import type { FastifyInstance } from 'fastify';
import { userOf } from '../../core/callers';
import { latest, utcText } from '../../core/dates';
import { invalid } from '../../core/refusal';
import type { Sandbox } from '../../core/sandbox';
import { type Check, id, lang, oneOf, optional, read, text } from '../../core/shape';
import { classesTaughtBy, classOfLesson, reviewRecord, reviewsOf } from '../../model/classes/records';

/**
 * Hours take two digits or more, minutes and seconds exactly two and at most 59. "01:02:59" and
 * "100:00:00" pass, "1:02:59" and "00:60:00" do not. `text` runs first, so the pattern is tested
 * on a string.
 */
const position: Check<string> = (value, name) => {
  const given = text(value, name);
  if (!/^\d{2,}:[0-5]\d:[0-5]\d$/.test(given)) throw invalid(`${name}: a position is expected`);
  return given;
};

const page = { offset: id, limit: id };

/** What happens to lessons once they are watched: positions and reviews. */
export function lessonRoutes(api: FastifyInstance, sandbox: Sandbox): void {
  // Reads one id under the given name and makes sure that its class exists. As the name is a
  // parameter, the same check serves path parameters, a body and an id computed by the caller, and
  // the refusal names the field that the client sent.
  const classIn = (params: unknown, name: string): number => {
    const classId = read(params, { [name]: id })[name] ?? 0;
    if (!sandbox.catalogue.find('classes', classId)) throw invalid(`${name}: unknown`);
    return classId;
  };

  api.get('/classes/positions', (request) => {
    const account = userOf(request, sandbox);
    const { mdate = '' } = read(request.query, { mdate: optional(text) });
    const own = sandbox.state.positions.filter(({ userId }) => userId === account.id);
    // The literal text "null" counts as no date. Any date is greater than the empty string, so a
    // client without a date gets all its positions.
    const since = mdate === 'null' ? '' : mdate;
    // Only positions later than `since` are listed, but `lastModifiedDate` looks at all of the
    // user's positions. A client that sends that date back next time therefore gets just what is
    // newer. The creation date of the account gives `latest` a value when there are no positions
    // yet.
    return {
      data: own
        .filter(({ date }) => date > since)
        .map(({ sessionId, position: reached, date }) => ({
          classes_session_id: sessionId,
          position: reached,
          class_id: classOfLesson(sessionId),
          mdate: date,
        })),
      lastModifiedDate: latest([account.created, ...own.map(({ date }) => date)]),
    };
  });

  api.post('/classes/sessionstatus', (request) => {
    const account = userOf(request, sandbox);
    const sent = read(request.body, { session_id: id, position });
    // The lesson itself is not looked up: its class id is worked out from the lesson id, and that
    // class must exist.
    classIn({ session_id: classOfLesson(sent.session_id) }, 'session_id');
    const { state } = sandbox;
    // An entry is dropped only if both user and lesson match, hence the "or" between the two
    // negated tests.
    state.positions = state.positions.filter(
      ({ userId, sessionId }) => userId !== account.id || sessionId !== sent.session_id,
    );
    state.positions.push({
      userId: account.id,
      sessionId: sent.session_id,
      position: sent.position,
      date: sandbox.nextDate('positions'),
    });
    return {};
  });

  api.post('/classes/schedulestream', (request) => {
    userOf(request, sandbox);
    read(request.body, { classes_schedule_id: id });
    return {};
  });

  api.post('/classes/review', (request) => {
    const account = userOf(request, sandbox);
    const sent = read(request.body, { class_id: id, rating: oneOf(1, 2, 3, 4, 5), review: optional(text) });
    // This check stands before the filter below, so a review for an unknown class leaves the state
    // untouched.
    const classId = classIn(request.body, 'class_id');
    const { state } = sandbox;
    state.reviews = state.reviews.filter((review) => review.userId !== account.id || review.classId !== classId);
    // A repeated review gets a new id and date instead of changing the old entry. The names are
    // copied from the account, so a later change of name does not reach reviews already written.
    state.reviews.push({
      id: sandbox.nextId('reviews'),
      classId,
      userId: account.id,
      firstName: account.firstName,
      lastName: account.lastName,
      rating: sent.rating,
      text: sent.review ?? '',
      date: utcText(sandbox.clock.now()),
    });
    sandbox.catalogue.touch('classes', classId);
    return {};
  });

  api.get('/classes/:classId/reviews', (request) => {
    userOf(request, sandbox);
    const { offset, limit } = read(request.query, page);
    const reviews = reviewsOf(sandbox, [classIn(request.params, 'classId')]);
    // `count` is the number of all reviews, not of those on the page: with 23 reviews, offset 20
    // and limit 10 return 3 records and a count of 23.
    return { data: reviews.slice(offset, offset + limit).map(reviewRecord), count: reviews.length };
  });

  api.get('/classes/teachers/:teacherId/reviews', (request) => {
    userOf(request, sandbox);
    const { offset, limit } = read(request.query, { ...page, lang });
    // The teacher id is checked for its shape only; there is no refusal here for a teacher without
    // classes.
    const taught = classesTaughtBy(sandbox, read(request.params, { teacherId: id }).teacherId);
    const reviews = reviewsOf(
      sandbox,
      taught.map((item) => item.id),
    );
    return { data: reviews.slice(offset, offset + limit).map(reviewRecord) };
  });
}
