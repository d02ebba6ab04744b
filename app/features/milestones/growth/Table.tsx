import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import type { VitalRecord } from '../vitals';
import { COLUMNS, type Column, cellText } from './columns';
import type { GrowthUnits } from './measures';

interface TableProps {
  /** In the order shown. */
  dataSource: readonly VitalRecord[];
  units: GrowthUnits;
  kidBirth: string;
  /** An entry was tapped. */
  tableEdit: (entry: VitalRecord) => void;
}

/** A child's growth entries; a tap opens one to be changed. */
export const Table = ({ dataSource, units, kidBirth, tableEdit }: TableProps) => (
  <View>
    <View style={styles.row}>
      {COLUMNS.map((column) => (
        <Cell key={column} column={column} text={strings(column)} isHeading />
      ))}
    </View>
    {dataSource.map((entry) => (
      <Touchable key={entry.date} onPress={() => tableEdit(entry)} style={[styles.row, styles.entry]}>
        {COLUMNS.map((column) => (
          <Cell key={column} column={column} text={cellText(column, entry, units, kidBirth)} />
        ))}
      </Touchable>
    ))}
  </View>
);

/** "15lbs 7.0oz" needs a line of its own. */
const WIDTHS: Record<Column, number> = { date: 1.4, week: 1.1, weight: 1.5, height: 1, head: 1.1 };
const TINTED: readonly Column[] = ['date', 'weight', 'head'];

const Cell = ({ column, text, isHeading = false }: { column: Column; text: string; isHeading?: boolean }) => (
  <View style={[styles.cell, { flex: WIDTHS[column] }, TINTED.includes(column) && styles.tinted]}>
    <DefaultText title={text} numberOfLines={1} style={[styles.text, isHeading && styles.heading]} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'stretch' },
  entry: { borderTopWidth: 0.5, borderTopColor: COLORS.lineColor },
  cell: { minHeight: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 2 },
  tinted: { backgroundColor: 'rgba(179,184,191,0.12)' },
  text: { textAlign: 'center', fontSize: FONTSIZE.bodyText, color: COLORS.headerBlur },
  heading: { fontFamily: FONTS.SFUITextSemiBold, color: COLORS.titleText },
});
