import type { SqlConnection } from '../../platform/sqlite.types';

/** Every table with its columns and their declared types. */
export const TABLES = {
  Articles: {
    id: 'INTEGER PRIMARY KEY',
    title: 'TEXT NOT NULL',
    html: 'TEXT NOT NULL',
    category: 'TEXT NOT NULL',
    author: 'TEXT NOT NULL',
    image: 'TEXT NOT NULL',
    pdate: 'TEXT NOT NULL',
    age_start: 'INTEGER',
    age_end: 'INTEGER',
    content_ids: 'TEXT',
    tags_ids: 'TEXT',
    related_article_ids: 'TEXT',
    day: 'TEXT',
    is_public: 'INTEGER',
    image_name: 'TEXT',
    mdate: 'TEXT',
    view_count: 'INTEGER',
    shared_count: 'INTEGER',
  },
  ArticleConfig: {
    id: 'INTEGER PRIMARY KEY',
    mdate: 'NUMBER NOT NULL',
    syncCount: 'NUMBER NOT NULL',
  },
  Tips: {
    id: 'INTEGER PRIMARY KEY',
    name: 'TEXT',
    categories_id: 'INTEGER',
    image_name: 'TEXT',
    category_name: 'TEXT',
    image: 'TEXT NOT NULL',
    day: 'TEXT',
    is_public: 'INTEGER',
    mdate: 'TEXT',
    shared_count: 'INTEGER',
    liked_count: 'INTEGER',
    link: 'TEXT',
  },
  TipsConfig: {
    id: 'INTEGER PRIMARY KEY',
    mdate: 'NUMBER NOT NULL',
    syncCount: 'NUMBER NOT NULL',
    lang: 'TEXT NOT NULL',
  },
  Version: {
    version_id: 'INTEGER PRIMARY KEY AUTOINCREMENT',
    version: 'TEXT',
    type: 'INT',
    status: 'INT',
  },
  Class: {
    id: 'INTEGER PRIMARY KEY',
    classes_teacher_id: 'INTEGER',
    title: 'TEXT',
    summary: 'TEXT',
    description: 'TEXT',
    teacher_experience: 'TEXT',
    materials: 'TEXT',
    is_public: 'INTEGER',
    class_size_min: 'INTEGER',
    class_size_max: 'INTEGER',
    age_start: 'TEXT',
    age_end: 'TEXT',
    audience: 'TEXT',
    currency_name: 'TEXT',
    price: 'TEXT',
    classes_topic_id: 'INTEGER',
    image_url: 'TEXT',
    video_url: 'TEXT',
    mdate: 'TEXT',
    classes_tags: 'TEXT',
    class_session_count: 'TEXT',
    utc_date_time: 'TEXT',
    class_schedules_count: 'TEXT',
    type: 'TEXT',
    user_agreement: 'TEXT',
    avg_rating: 'TEXT',
    teacher_avg_rating: 'TEXT',
    total_reviews_count: 'TEXT',
    discount: 'TEXT',
    total_enrolled: 'INTEGER',
    completed_classes_count: 'INTEGER',
  },
  Teacher: {
    id: 'INTEGER PRIMARY KEY',
    email: 'TEXT',
    first_name: 'TEXT',
    last_name: 'TEXT',
    teacher_bio_en: 'TEXT',
    teacher_bio_es: 'TEXT',
    teacher_degrees_en: 'TEXT',
    teacher_degrees_es: 'TEXT',
    image: 'TEXT',
    mdate: 'TEXT',
    cdate: 'TEXT',
    classes_ids: 'TEXT',
    is_public: 'INTEGER',
    completed_classes_count: 'INTEGER',
    reward_participant: 'INTEGER',
    teacher_expertise: 'TEXT',
    teacher_expertise_es: 'TEXT',
  },
  ClassSchedules: {
    id: 'INTEGER PRIMARY KEY',
    class_id: 'INTEGER',
    classes_schedule_id: 'INTEGER',
    class_session_id: 'INTEGER',
    utc_date_time: 'TEXT',
    zoom_call_id: 'TEXT',
    zoom_call_join_url: 'TEXT',
    mdate: 'TEXT',
    cdate: 'TEXT',
    enrolledCount: 'INTEGER',
    purchasesBool: 'INTEGER',
    transaction_type: 'TEXT',
  },
  ClassSessions: {
    id: 'INTEGER PRIMARY KEY',
    class_id: 'INTEGER',
    title: 'TEXT',
    description: 'TEXT',
    email_students: 'TEXT',
    duration: 'TEXT',
    type: 'TEXT',
    video_url: 'TEXT',
    mdate: 'TEXT',
    cdate: 'TEXT',
    attachments: 'TEXT',
    video_thumbnail: 'TEXT',
    place: 'INTEGER',
  },
  ClassesPositions: {
    classes_session_id: 'INTEGER PRIMARY KEY',
    position: 'TEXT',
    class_id: 'INTEGER',
    mdate: 'TEXT',
  },
} satisfies Record<string, Record<string, string>>;

export type TableName = keyof typeof TABLES;

/**
 * The columns that lists of articles read. Each row holds a picture, and what stands behind it can only be reached by
 * reading the picture, too. An index that is to change needs a new name.
 */
const INDEXES: Partial<Record<TableName, Record<string, string>>> = {
  Articles: {
    Articles_outlines: '(title, is_public, age_start, age_end, category, tags_ids)',
    Articles_of_activities: "(title, content_ids) WHERE content_ids <> '' AND image <> '' AND is_public = 1",
    Articles_without_picture: "(image_name) WHERE image = ''",
  },
};

const CREATED = { version: "v4.0 don't resync this will take care from splash screen sync", type: 1 };
const UPGRADED = { version: 'v4.0 resync article to fetch tags', type: 2 };

/** A column or an index. */
interface Part {
  table: string;
  name: string;
}

/**
 * Brings the file of any earlier version to the present layout and keeps its rows. It takes few steps, because each is
 * a message to another thread and the first screen waits for them.
 */
export async function setUpSchema(db: SqlConnection) {
  const [schema] = await db.all<{ entries: number }>('SELECT count(*) AS entries FROM sqlite_master');
  const entries = schema?.entries ?? 0;
  if (entries > 1) await dropEmptyClassTable(db);
  const parts = await db.all<Part>(
    `SELECT entry.name AS "table", col.name AS name FROM sqlite_master AS entry, pragma_table_info(entry.name) AS col
     WHERE entry.type = 'table'
     UNION ALL SELECT tbl_name, name FROM sqlite_master WHERE type = 'index'`,
  );
  const changes = (Object.keys(TABLES) as TableName[]).flatMap((table) => missingIn(table, parts));
  if (changes.length > 0) await db.exec(changes.join(';'));
  const marker = entries <= 1 ? CREATED : entries <= 3 ? UPGRADED : undefined;
  if (marker) {
    await db.run('INSERT INTO Version (version, type, status) VALUES (?, ?, 0)', [marker.version, marker.type]);
  }
}

async function dropEmptyClassTable(db: SqlConnection) {
  const [table] = await db.all("SELECT name FROM sqlite_master WHERE type = 'table' AND name = 'Class' COLLATE NOCASE");
  if (!table) return;
  const rows = await db.all('SELECT id FROM Class LIMIT 1');
  if (rows.length === 0) await db.exec('DROP TABLE Class');
}

/** The statements that complete a table. */
function missingIn(table: TableName, parts: Part[]): string[] {
  const present = new Set(
    parts.filter((part) => part.table.toLowerCase() === table.toLowerCase()).map(({ name }) => name),
  );
  const missing = (layout: object) => Object.entries(layout).filter(([name]) => !present.has(name));
  const columns = missing(TABLES[table]).map(([name, type]) => `${name} ${type}`);
  return [
    ...(present.size === 0
      ? [`CREATE TABLE ${table} (${columns.join(', ')})`]
      : // rows that are there already have no value for it
        columns.map((column) => `ALTER TABLE ${table} ADD COLUMN ${column.replace(' NOT NULL', '')}`)),
    ...missing(INDEXES[table] ?? {}).map(([name, of]) => `CREATE INDEX ${name} ON ${table} ${of}`),
  ];
}
