import { Image, StyleSheet } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { DefaultText } from '../../../widgets';
import { PageScroll } from '../../../widgets/layout';
import { genderWord } from '../../children/childWords';
import { selectedKid } from '../../children/selectors';
import { AddNewRow } from './AddNewRow';

/** Nobody shares the child yet. */
export function EmptyShareScreen({ addNew }: { addNew: () => void }) {
  const kid = useAppSelector(selectedKid);
  return (
    <PageScroll contentContainerStyle={styles.page}>
      <DefaultText
        title={strings('empty_screen_title_text', { kidName: kid?.name || strings('your_baby') })}
        role="heading"
        aria-level={2}
        style={styles.title}
      />
      <Image
        source={require('../../../../src/assets/images/v4/share_empty_img.png')}
        style={styles.picture}
        resizeMode="contain"
      />
      <DefaultText title={strings('share_empty_desc_text', genderWord(kid))} style={styles.text} />
      <AddNewRow title={strings('add_new_text')} onPress={addNew} />
    </PageScroll>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 30, gap: 22 },
  title: {
    fontSize: FONTSIZE.fontSize20,
    fontFamily: FONTS.SFUITextSemiBold,
    color: COLORS.titleText,
    textAlign: 'center',
  },
  picture: { width: 120, height: 120 },
  text: { fontSize: FONTSIZE.titleSize, color: COLORS.slateGray, textAlign: 'center', maxWidth: 420 },
});
