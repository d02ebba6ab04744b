import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { openLink } from '../../../platform/openLink';
import { DefaultText, Line } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { ClassSectionTitle } from '../../classEnrolment/widgets/ClassSectionTitle';
import { MaterialsListCard } from '../../classEnrolment/widgets/MaterialsListCard';
import type { Attachment } from './attachments';

interface ResourcesTabProps {
  attachments: Attachment[];
  materials: string;
}

/** The files and links of the lessons. */
export const ResourcesTab = ({ attachments, materials }: ResourcesTabProps) => (
  <View style={styles.tab}>
    <ClassSectionTitle title={strings('session_resources')} />
    {attachments.map((attachment, at) => (
      <SessionResources key={at} {...attachment} />
    ))}
    <Line customStyle={styles.line} />
    <MaterialsListCard titleBold materials={materials} />
  </View>
);

/** A sheet or a picture, which opens outside the app. */
const SessionResources = ({ kind, name, address }: Attachment) => (
  <Touchable role="link" onPress={() => openLink(address)} style={styles.tile}>
    <Image source={kind === 'pdf' ? PDF : PICTURE} style={styles.icon} resizeMode="contain" aria-hidden />
    <View style={styles.texts}>
      <View style={styles.labels}>
        <DefaultText title={kind === 'pdf' ? 'PDF' : strings('picture_file')} style={styles.label} />
        <View style={styles.divider} />
        <DefaultText title={`${strings('lesson')} 1`} style={styles.label} />
      </View>
      <DefaultText title={name} style={styles.name} />
    </View>
  </Touchable>
);

const PDF = require('../../../../src/assets/images/v4/pdf.png');
const PICTURE = require('../../../../src/assets/images/v4/pngImage.png');

const styles = StyleSheet.create({
  tab: { padding: 16, gap: 12 },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: 12,
    padding: 12,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: COLORS.separator,
    backgroundColor: 'white',
  },
  icon: { width: 50, height: 50 },
  texts: { flex: 1, gap: 4 },
  labels: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { color: COLORS.gray_text_color, fontSize: FONTSIZE.categorySubText },
  divider: { width: 1, height: 11, backgroundColor: COLORS.cloudyBlue },
  name: { color: COLORS.class_text_color, fontSize: FONTSIZE.subTitleSize, fontFamily: FONTS.SFUITextSemiBold },
  line: { marginVertical: 8 },
});
