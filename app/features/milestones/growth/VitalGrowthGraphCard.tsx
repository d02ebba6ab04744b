import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { Card, DefaultIcon, DefaultText } from '../../../widgets';
import { IconButton } from '../../../widgets/Touchable';
import type { VitalRecord } from '../vitals';
import type { GrowthPoint } from './chart';
import { GraphComponent } from './GraphComponent';
import { type GrowthUnits, type MeasureLook, newestFirst } from './measures';
import type { GrowthReferenceTable } from './reference';
import { Table } from './Table';

interface VitalGrowthGraphCardProps {
  measure: MeasureLook;
  units: GrowthUnits;
  table: GrowthReferenceTable;
  range: number;
  points: readonly GrowthPoint[];
  entries: readonly VitalRecord[];
  kidBirth: string;
  canEdit: boolean;
  /** The entries are listed in place of the chart. */
  isEdit: boolean;
  onPressEdit: () => void;
  onInfoClick: () => void;
  tableEdit: (entry: VitalRecord) => void;
}

/** The chart of a measure, or the entries behind it to be changed. */
export function VitalGrowthGraphCard({
  measure,
  units,
  entries,
  kidBirth,
  canEdit,
  isEdit,
  onPressEdit,
  onInfoClick,
  tableEdit,
  ...chart
}: VitalGrowthGraphCardProps) {
  return (
    <Card style={styles.card}>
      <View style={styles.header}>
        <DefaultIcon name={measure.name} size={30} color={measure.color} />
        <DefaultText role="heading" aria-level={2} title={strings(measure.chartTitle)} style={styles.title} />
        <IconButton
          name="information-outline"
          color={COLORS.subHeaderBlur}
          label={strings('about_growth_title')}
          onPress={onInfoClick}
        />
        {canEdit && (
          <IconButton
            name={isEdit ? 'close' : 'pencil-outline'}
            color={COLORS.subHeaderBlur}
            label={strings(isEdit ? 'close' : 'edit_growth_vitals')}
            onPress={onPressEdit}
          />
        )}
      </View>
      {isEdit ? (
        <Table dataSource={newestFirst(entries)} units={units} kidBirth={kidBirth} tableEdit={tableEdit} />
      ) : (
        <GraphComponent measure={measure} units={units} {...chart} />
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 10 },
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: 6 },
  title: {
    flex: 1,
    marginLeft: 8,
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.titleSize,
    color: COLORS.titleText,
  },
});
