/*
 * Flattens sections into one array of rows and has `LongList` draw it. Each row carries its
 * section and the part it plays, by which one render function picks the caller's function for it.
 * The places of the titles in the flat array become the sticky rows.
 */
import { type ReactNode, useCallback, useMemo } from 'react';
import { LongList, type LongListProps } from './LongList';

interface Section {
  title: string;
  data: readonly unknown[];
}

type ItemOf<S extends Section> = S['data'][number];

type Row<S extends Section> = { key: string; section: S } & (
  | { part: 'title' | 'end' }
  | { part: 'item'; item: ItemOf<S> }
);

/**
 * These are worked out from the sections here, so a caller cannot pass them.
 */
type Own = 'data' | 'keyExtractor' | 'kindOf' | 'renderItem' | 'stickyHeaderIndices';

interface SectionedListProps<S extends Section> extends Omit<LongListProps<Row<S>>, Own> {
  sections: readonly S[];
  /**
   * Has to be unique within a section only, since the place of the section is put before it.
   */
  keyExtractor: (item: ItemOf<S>) => string;
  /** Stays at the top while the rows of its section scroll. */
  renderTitle: (section: S) => ReactNode;
  renderItem: (row: { item: ItemOf<S>; section: S }) => ReactNode;
  /** Below the rows of a section. */
  renderEnd?: () => ReactNode;
}

/** A long list in sections. */
export function SectionedList<S extends Section>(props: SectionedListProps<S>) {
  const { sections, keyExtractor, renderTitle, renderItem, renderEnd, ...list } = props;
  // Only whether there is an end shapes the rows, so a new `renderEnd` function does not build
  // them again.
  const hasEnd = renderEnd !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: keys depend on the items alone
  const rows = useMemo(
    () =>
      sections.flatMap((section, at): Row<S>[] => [
        { key: `title ${at}`, section, part: 'title' },
        ...section.data.map((item) => ({ key: `${at} ${keyExtractor(item)}`, section, part: 'item' as const, item })),
        ...(hasEnd ? [{ key: `end ${at}`, section, part: 'end' as const }] : []),
      ]),
    [sections, hasEnd],
  );
  // Two sections with 2 and 1 items and an end each give 7 rows, with titles at 0 and 4.
  const titles = useMemo(() => rows.flatMap(({ part }, at) => (part === 'title' ? at : [])), [rows]);
  // Stays the same function while the three it calls do; a new one makes the list draw all rows
  // again.
  const renderRow = useCallback(
    ({ item: row }: { item: Row<S> }) => {
      if (row.part === 'item') return renderItem(row);
      return row.part === 'title' ? renderTitle(row.section) : renderEnd?.();
    },
    [renderItem, renderTitle, renderEnd],
  );
  return (
    <LongList
      {...list}
      data={rows}
      keyExtractor={({ key }) => key}
      kindOf={({ part }) => part}
      renderItem={renderRow}
      stickyHeaderIndices={titles}
    />
  );
}
