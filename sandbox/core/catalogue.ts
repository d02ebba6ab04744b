import type {
  ActivityContent,
  ArticleContent,
  ArticleTagContent,
  ClassContent,
  FeedVideoContent,
  InstructorContent,
  Lang,
  MaterialContent,
  MilestoneContent,
  PollContent,
  ProductContent,
  TipContent,
  TopicPageContent,
  TopicTagContent,
} from '../content/types';
import { latest, secondsLater } from './dates';
import type { ChangedFields, ContentChange, State } from './state';

export interface Contents {
  activities: ActivityContent;
  /** One record for each month in which a milestone stands */
  milestones: MilestoneContent & { month: number };
  materials: MaterialContent;
  products: ProductContent;
  articleTags: ArticleTagContent;
  articles: ArticleContent;
  tips: TipContent;
  feedVideos: FeedVideoContent;
  polls: PollContent;
  topicTags: TopicTagContent;
  topicPages: TopicPageContent & { id: number };
  instructors: InstructorContent;
  classes: ClassContent;
}

export type Kind = keyof Contents;
export type Sources = { [K in Kind]: Contents[K][] };

export interface Entry<C> {
  id: number;
  content: C;
  date: string;
  withdrawn: boolean;
  changed: ChangedFields;
}

/** Fixed, so that a restart of the server changes nothing for the app. */
const SEED_DATE = '2024-05-01 00:00:00';
/** Every record of the seed is older. */
export const AFTER_SEED = '2024-05-01 02:00:00';

/** The answer's record of an entry: its own fields, with what a test changed laid over them. */
export function answered<R extends object>(entry: Entry<unknown>, lang: Lang, record: R): R {
  return Object.assign(record, entry.changed.both, entry.changed[lang]);
}

const speaks = (entry: Entry<object>, lang: Lang) => !('lang' in entry.content) || entry.content.lang === lang;
const isListed = (entry: Entry<object>) =>
  !entry.withdrawn && !('listed' in entry.content && entry.content.listed === false);

/** All sample content in its present state. Changes are kept in the server's state and outlive a restart. */
export class Catalogue {
  private readonly entries: { [K in Kind]: Entry<Contents[K]>[] };

  constructor(
    sources: Sources,
    private readonly state: State,
    private readonly nextDate: (kind: Kind) => string,
  ) {
    const all = Object.entries(sources).map(([kind, contents]) => [
      kind,
      contents.map((content) => ({
        id: content.id,
        content,
        date: secondsLater(SEED_DATE, content.id),
        withdrawn: false,
        changed: {},
      })),
    ]);
    this.entries = Object.fromEntries(all);
    for (const change of state.contentChanges) this.apply(change);
  }

  get kinds(): Kind[] {
    return Object.keys(this.entries) as Kind[];
  }

  /** Records in lists and counts. */
  live<K extends Kind>(kind: K, lang?: Lang): Entry<Contents[K]>[] {
    return this.entries[kind].filter((entry) => isListed(entry) && (!lang || speaks(entry, lang)));
  }

  /** Also finds what stands in no list. */
  find<K extends Kind>(kind: K, id: number): Entry<Contents[K]> | undefined {
    return this.entries[kind].find((entry) => entry.id === id && !entry.withdrawn);
  }

  findAll<K extends Kind>(kind: K, ids: number[]): Entry<Contents[K]>[] {
    const wanted = new Set(ids);
    return this.entries[kind].filter((entry) => wanted.has(entry.id) && !entry.withdrawn);
  }

  /** When anything of the kind changed last, withdrawals included. */
  lastDate(kind: Kind, lang?: Lang): string {
    const dates = this.entries[kind].filter((entry) => !lang || speaks(entry, lang)).map((entry) => entry.date);
    return latest([SEED_DATE, ...dates]);
  }

  withdrawnSince(kind: Kind, date: string, lang?: Lang): boolean {
    return this.entries[kind].some((entry) => entry.withdrawn && entry.date > date && (!lang || speaks(entry, lang)));
  }

  add(kind: Kind, copyOf: number, id: number | undefined, fields: ChangedFields): number {
    const added = id ?? Math.max(...this.entries[kind].map((entry) => entry.id)) + 1;
    this.record({ kind, id: added, copyOf, date: this.nextDate(kind), fields });
    return added;
  }

  /** Moves a record's date, with or without changes. */
  touch(kind: Kind, id: number, change: Pick<ContentChange, 'fields' | 'withdrawn'> = {}): void {
    this.record({ kind, id, date: this.nextDate(kind), ...change });
  }

  private record(change: ContentChange): void {
    const earlier = this.state.contentChanges.find(({ kind, id }) => kind === change.kind && id === change.id);
    if (earlier) Object.assign(earlier, { ...change, fields: merge(earlier.fields, change.fields) });
    else this.state.contentChanges.push(change);
    this.apply(change);
  }

  private apply<K extends Kind>({ kind, id, copyOf, date, fields, withdrawn }: ContentChange): void {
    const entries = this.entries[kind as K];
    const original = copyOf === undefined ? undefined : entries.find((entry) => entry.id === copyOf);
    if (original && !entries.some((entry) => entry.id === id))
      entries.push({ ...original, id, content: { ...original.content, id }, withdrawn: false });
    for (const entry of entries.filter((candidate) => candidate.id === id)) {
      entry.date = date;
      entry.withdrawn = withdrawn ?? entry.withdrawn;
      entry.changed = merge(entry.changed, fields);
    }
  }
}

function merge(older: ChangedFields = {}, newer: ChangedFields = {}): ChangedFields {
  return {
    both: { ...older.both, ...newer.both },
    en: { ...older.en, ...newer.en },
    es: { ...older.es, ...newer.es },
  };
}
