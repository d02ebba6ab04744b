/** Rows by a key, the keys in the order of their first rows. */
export function groupedBy<T, K>(rows: T[], keyOf: (row: T) => K): Map<K, T[]> {
  const groups = new Map<K, T[]>();
  for (const row of rows) {
    const group = groups.get(keyOf(row));
    if (group) group.push(row);
    else groups.set(keyOf(row), [row]);
  }
  return groups;
}

/** The first row of each key. */
export const firstOfEach = <T, K>(rows: T[], keyOf: (row: T) => K): T[] =>
  [...groupedBy(rows, keyOf).values()].map((group) => group[0] as T);
