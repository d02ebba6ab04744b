import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useToday } from '../../../core/clock';
import { useAppSelector } from '../../../core/store/hooks';
import { DefaultIcon, DefaultText } from '../../../widgets';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import { invitationsOf } from '../../sharing/selectors';
import { ageText } from '../ages';
import { nameOrBaby } from '../childWords';
import type { KidRecord } from '../records';
import { KidImage } from './KidImage';

interface ChildCardProps {
  kid: KidRecord;
  /** The age text. */
  kidmonths: string;
  selected: boolean;
  /** Somebody has shared the child with the user. */
  kidAccepted: boolean;
  onClick: () => void;
  _editChild: () => void;
}

/** A row of the child switcher. Only the selected child can be edited from it. */
const ChildCard = ({ kid, kidmonths, selected, kidAccepted, onClick, _editChild }: ChildCardProps) => (
  <View style={[styles.row, selected && styles.selected]}>
    <Touchable
      role="radio"
      aria-checked={selected}
      label={`${nameOrBaby(kid)}, ${kidmonths}`}
      onPress={onClick}
      style={styles.child}
    >
      <KidImage kid={kid} />
      <View style={styles.texts}>
        <DefaultText title={nameOrBaby(kid)} numberOfLines={1} style={styles.name} />
        <DefaultText title={kidmonths} style={styles.age} />
      </View>
    </Touchable>
    {selected && (
      <Touchable label={strings('edit_child')} onPress={_editChild} style={styles.edit}>
        <DefaultIcon name="pencil" size={20} color={COLORS.subSideHeader} />
      </Touchable>
    )}
    {kidAccepted && <Icon name="link-variant" size={18} color={COLORS.green} style={styles.link} />}
  </View>
);

/** A child with its age of today and the sign of a shared one. */
export function ChildRow(props: Omit<ChildCardProps, 'kidmonths' | 'kidAccepted'>) {
  const { kid } = props;
  useToday();
  const accepted = useAppSelector((state) => invitationsOf(state, kid.id).some(({ status }) => status === 1));
  return <ChildCard {...props} kidmonths={ageText(kid)} kidAccepted={accepted} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderColor: 'white', borderRadius: 5 },
  selected: { borderColor: COLORS.primary },
  child: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingHorizontal: 6 },
  texts: { flex: 1, marginLeft: 10 },
  name: { fontSize: FONTSIZE.titleSizeHeading, color: COLORS.titleText, fontFamily: FONTS.SFUITextSemiBold },
  age: { fontSize: FONTSIZE.bodyText, color: COLORS.grayColor },
  edit: { alignItems: 'center' },
  link: { marginHorizontal: 10 },
});
