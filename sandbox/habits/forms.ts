/** Other forms of the same answer. */

type Fields = Record<string, unknown>;

/** A field with its name, or without one in a list. Undefined leaves it out. */
type Change = (value: unknown, name: string) => unknown;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Changes all fields of an answer, the innermost first. */
function everywhere(value: unknown, change: Change, name = ''): unknown {
  if (Array.isArray(value))
    return change(
      value.map((item) => everywhere(item, change, name)),
      name,
    );
  if (!isRecord(value)) return change(value, name);
  const fields = Object.entries(value).map(([key, field]) => [key, everywhere(field, change, key)] as const);
  return change(Object.fromEntries(fields.filter(([, field]) => field !== undefined)), name);
}

const MEASURES = ['weight', 'height', 'head'];
/** Numbers by their meaning, which this server tells as texts. */
const NUMBERS = [
  'age_start',
  'age_end',
  'avg_rating',
  'teacher_avg_rating',
  'total_reviews_count',
  'price',
  'discount',
];

/** A measure that was not taken is one of nothing in such a server's table. */
export const asText = (answer: unknown) =>
  everywhere(answer, (value, name) => {
    if (MEASURES.includes(name))
      return String(value || 0).replace(/^(\d+)(\.\d)?$/, (_, whole, tenth = '.0') => `${whole}${tenth}0`);
    if (typeof value === 'number') return String(value);
    return NUMBERS.includes(name) && value !== '' && !Number.isNaN(Number(value)) ? Number(value) : value;
  });

/** The envelope of an answer always holds its list. */
export const withGaps = (answer: unknown, gap: null | undefined) =>
  everywhere(answer, (value, name) => {
    const isNothing = value === '' || value === null || (Array.isArray(value) && value.length === 0);
    return isNothing && name !== '' && name !== 'data' ? gap : value;
  });

/** Records of the API are told by their ids. Some texts hold a record, too. */
export const asNewer = (answer: unknown) =>
  everywhere(answer, (value, name) => {
    if (isRecord(value) && 'id' in value) return { ...value, mood: 'sunny', tags: [{ id: 1 }] };
    if (name === 'access_params' || name === 'parameters')
      return JSON.stringify({ ...JSON.parse(String(value)), mood: 1 });
    return value;
  });

const WRITTEN = ['name', 'first_name', 'last_name', 'email', 'message', 'review'];

/** What a server makes of the texts that users have written. */
export function tidied(body: unknown): unknown {
  if (!isRecord(body)) return body;
  const tidy = (name: string, value: unknown) => {
    if (typeof value !== 'string' || !WRITTEN.includes(name)) return value;
    const text = value.trim().replace(/\s+/g, ' ');
    return name === 'message' ? text.replace(/&/g, '&amp;').replace(/'/g, '&#39;').replace(/</g, '&lt;') : text;
  };
  return Object.fromEntries(Object.entries(body).map(([name, value]) => [name, tidy(name, value)]));
}
