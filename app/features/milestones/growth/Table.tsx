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

const TINTED: readonly Column[] = ['date', 'weight', 'head'];

const Cell = ({ column, text, isHeading = false }: { column: Column; text: string; isHeading?: boolean }) => (
  <View style={[styles.cell, column === 'date' && styles.wide, TINTED.includes(column) && styles.tinted]}>
    <DefaultText title={text} style={[styles.text, isHeading && styles.heading]} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'stretch' },
  entry: { borderTopWidth: 0.5, borderTopColor: COLORS.lineColor },
  cell: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 2 },
  wide: { flex: 1.5 },
  tinted: { backgroundColor: 'rgba(179,184,191,0.12)' },
  text: { textAlign: 'center', fontSize: FONTSIZE.bodyText, color: COLORS.headerBlur },
  heading: { fontFamily: FONTS.SFUITextSemiBold, color: COLORS.titleText },
});
