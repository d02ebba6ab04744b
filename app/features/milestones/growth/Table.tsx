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

/** As the longest texts of either language need it: "2026-03-10", "Semana", "20lbs 11.0oz", "Altura", "Cabeza". */
const WIDTHS: Record<Column, number> = { date: 80, week: 54, weight: 92, height: 50, head: 54 };
const TINTED: readonly Column[] = ['date', 'weight', 'head'];

const Cell = ({ column, text, isHeading = false }: { column: Column; text: string; isHeading?: boolean }) => (
  <View style={[styles.cell, { flex: WIDTHS[column] }, TINTED.includes(column) && styles.tinted]}>
    <DefaultText
      title={text}
      numberOfLines={1}
      fontScaling={false}
      style={[styles.text, isHeading && styles.heading]}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'stretch' },
  entry: { borderTopWidth: 0.5, borderTopColor: COLORS.lineColor },
  cell: { minHeight: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 1 },
  tinted: { backgroundColor: 'rgba(179,184,191,0.12)' },
  text: { textAlign: 'center', fontSize: FONTSIZE.tabLabel, color: COLORS.headerBlur },
  heading: { fontFamily: FONTS.SFUITextSemiBold, color: COLORS.titleText },
});
