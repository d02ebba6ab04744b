import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import type { ClassFields } from '../../../data/database/records';
import { DefaultText } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { Icon } from '../../../widgets/icons/Icon';
import { Touchable } from '../../../widgets/Touchable';
import { ClassSectionTitle } from './ClassSectionTitle';
import { MaterialsListCard } from './MaterialsListCard';

const CLIPPED = { maxCharacters: 300, numberOfLines: 6 };
/** The markup of a text that surely goes on below the fade is longer than this. */
const FADED_FROM = 120;

/** The first lines of a class's description; opened, the whole of it with the materials. */
export function ClassDescription({ description, materials }: Pick<ClassFields, 'description' | 'materials'>) {
  const [isClipped, setClipped] = useState(true);
  if (!description) return <MaterialsListCard materials={materials} />;
  return (
    <View>
      <ClassSectionTitle title={strings('class_description')} />
      <View style={styles.text}>
        <HtmlView html={description} style={styles.words} {...(isClipped && CLIPPED)} />
        {isClipped && description.length > FADED_FROM && (
          <View style={styles.fade} pointerEvents="none">
            <LinearGradient colors={['rgba(255,255,255,0)', 'white']} style={StyleSheet.absoluteFill} />
          </View>
        )}
      </View>
      {!isClipped && <MaterialsListCard materials={materials} />}
      <Touchable aria-expanded={!isClipped} onPress={() => setClipped(!isClipped)} style={styles.toggle}>
        <DefaultText title={strings(isClipped ? 'see_more' : 'see_less')} style={styles.toggleText} />
        <Icon name={isClipped ? 'chevron-down' : 'chevron-up'} size={20} color={COLORS.hamburgerBlue} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { marginTop: 10, marginBottom: 6 },
  words: { color: COLORS.reminder_text, fontSize: FONTSIZE.subTitleSize, lineHeight: FONTSIZE.subTitleSize * 1.45 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 40 },
  toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: 2 },
  toggleText: { color: COLORS.hamburgerBlue, fontSize: FONTSIZE.subTitleSize },
});
