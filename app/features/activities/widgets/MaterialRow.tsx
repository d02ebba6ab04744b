import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { plainText } from '../../../core/helpers/texts';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { openLink } from '../../../platform/openLink';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import { selectedKid } from '../../children/selectors';
import type { MaterialRecord } from '../../program/materials';
import { materialChoices, updateKidMaterial, updateKidMaterialSuccess } from '../../program/materialsActions';

/** A material to be ticked off for the selected child. */
export function MaterialRow({ material: { id, name } }: { material: MaterialRecord }) {
  const dispatch = useAppDispatch();
  const kidId = useAppSelector((state) => selectedKid(state)?.id);
  const isTicked = useAppSelector((state) => kidId !== undefined && Number(materialChoices(state, kidId)[id]) === 1);

  const toggle = () => {
    if (kidId === undefined) return;
    const value = isTicked ? 0 : 1;
    dispatch(updateKidMaterialSuccess(kidId, id, value));
    dispatch(updateKidMaterial(kidId, id, value));
  };
  return (
    <View style={styles.row}>
      <View style={styles.name}>
        <HtmlView html={name} style={styles.text} onLinkPress={openMaterialLink} />
      </View>
      {kidId !== undefined && (
        <Touchable
          role="checkbox"
          aria-checked={isTicked}
          label={plainText(name)}
          onPress={toggle}
          style={styles.touch}
        >
          <View style={styles.box}>{isTicked && <Icon name="check" size={20} color={COLORS.grossMotorTint} />}</View>
        </Touchable>
      )}
    </View>
  );
}

// The editors' program turns straight quotes into curly ones.
const openMaterialLink = (address: string) => openLink(address.replace(/[“”]/g, ''));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingVertical: 8,
  },
  name: { width: '80%' },
  text: { fontSize: FONTSIZE.subTitleSize, color: COLORS.slateGray },
  touch: { alignItems: 'center' },
  box: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.subHeaderBlur,
  },
});
