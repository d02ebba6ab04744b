/*
 * Promotes a single class from the route and offers one button, whose target depends on whether
 * the class can still be joined. That one decision, isActive, also picks the tint, the text, the
 * label and the style of the button, so that they agree. Leaving goes through the same goBack in
 * each case; the button then opens the class or the tab with the others.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { navigate } from '../../../core/navigation/service';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch } from '../../../core/store/hooks';
import { useWindowSize } from '../../../platform/device';
import { Button, DefaultText } from '../../../widgets';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { PageScroll } from '../../../widgets/layout';
import { IconButton, Touchable } from '../../../widgets/Touchable';
import { openClassesTab } from '../openClassesTab';
import { ClassTitle } from '../widgets/ClassTitle';
import { ClassTypeLine } from '../widgets/ClassTypeLine';
import { PosterPicture } from '../widgets/PosterPicture';

/** Promotes one class. When that can no longer be joined it leads to the others. */
export function DefaultClassPopup() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { height } = useWindowSize();
  const { top } = useSafeAreaInsets();
  // The campaign affects nothing but the head of the page: one value gives a close button, any
  // other, or none, gives the two logos.
  const { class: classObj, teacher_status, type: campaign } = useRouteParams<'DefaultClassPopup'>();
  // All three are needed: a public class, at least one schedule and a truthy teacher_status. A
  // public class with an empty classSchedules has length 0 and counts as passed, as does one
  // without the field. Boolean() matters because the bare expression could yield 0 or undefined.
  const isActive = Boolean(classObj.is_public && classObj.classSchedules?.length && teacher_status);
  // The popup goes first, so that the way back from the class does not lead through it again. If
  // the order were turned round, goBack could close the screen just opened.
  const leadOn = () => {
    navigation.goBack();
    if (isActive) navigate('ClassDetails', { class: classObj });
    else dispatch(openClassesTab('ExploreClasses'));
  };
  // The picture reaches up behind the status bar, so its height grows with the inset while the
  // head moves below it: with a top inset of 47 the picture is 277 high and the head starts at 59.
  // The head lies over the picture, and box-none lets touches between its buttons through to the
  // page. Windows up to 750 high cut the summary at 6 lines; taller ones show it whole.
  return (
    <View style={styles.screen}>
      <PageScroll key={classObj.id} tabIndex={0} contentContainerStyle={styles.content}>
        <PosterPicture classObj={classObj} style={[styles.picture, { height: 230 + top }]} />
        <ClassTypeLine type={classObj.type} tint={isActive ? COLORS.hamburgerBlue : COLORS.gray_text_color} />
        <ClassTitle html={classObj.title} numberOfLines={3} style={styles.title} />
        {isActive ? (
          <HtmlView html={classObj.summary} style={styles.text} numberOfLines={height > 750 ? undefined : 6} />
        ) : (
          <>
            <DefaultText title={strings('this_class_has_passed')} style={styles.passed} />
            <DefaultText title={strings('class_default_desc')} style={styles.text} />
          </>
        )}
        <Button
          label={isActive ? strings('enroll_today') : strings('exploreClasses').toUpperCase()}
          onPress={leadOn}
          style={[styles.button, !isActive && styles.explore]}
        />
        <View style={[styles.head, { top: top + 12 }]} pointerEvents="box-none">
          {campaign === 'redirect_events_classes_default' ? (
            <IconButton
              name="close"
              size={26}
              color={COLORS.titleText}
              label={strings('close')}
              onPress={navigation.goBack}
              style={styles.close}
            />
          ) : (
            <>
              <Logo picture={PARTNER} onPress={navigation.goBack} />
              <Logo picture={OWN} onPress={navigation.goBack} />
            </>
          )}
        </View>
      </PageScroll>
    </View>
  );
}

/**
 * Both logos close the popup, so the label says what a tap does, and the picture is hidden from
 * screen readers. The constants below may be used above their declaration because rendering starts
 * after the module has run.
 */
const Logo = ({ picture, onPress }: { picture: ImageSourcePropType; onPress: () => void }) => (
  <Touchable label={strings('close')} onPress={onPress}>
    <Image source={picture} style={styles.logo} resizeMode="contain" aria-hidden />
  </Touchable>
);

/**
 * The bundler resolves require from a literal path, so neither path can be put together at run
 * time.
 */
const PARTNER = require('../../../../src/assets/images/v4/fernquail_logo.png');
const OWN = require('../../../../src/assets/images/v4/logo.png');

/**
 * The head spreads its children to both edges, which suits two logos; a single close button would
 * land on the left, hence its automatic left margin.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  content: { alignItems: 'center', paddingBottom: 40, gap: 16 },
  picture: { width: '100%' },
  head: { position: 'absolute', left: 12, right: 12, flexDirection: 'row', justifyContent: 'space-between' },
  close: { marginLeft: 'auto', borderRadius: 22, backgroundColor: 'white' },
  logo: { width: 150, height: 36 },
  title: {
    paddingHorizontal: 24,
    color: COLORS.class_text_color,
    fontSize: FONTSIZE.fontSize20,
    lineHeight: FONTSIZE.fontSize20 * 1.3,
    fontFamily: FONTS.SFUITextBold,
    textAlign: 'center',
  },
  passed: { color: COLORS.gray_text_color, fontSize: FONTSIZE.titleSizeHeading, fontFamily: FONTS.SFUITextSemiBold },
  text: {
    paddingHorizontal: 24,
    color: COLORS.reminder_text,
    fontSize: FONTSIZE.titleSize,
    lineHeight: FONTSIZE.titleSize * 1.45,
    textAlign: 'center',
  },
  button: { minWidth: 240, marginTop: 10, paddingHorizontal: 24, borderRadius: 25 },
  explore: { backgroundColor: COLORS.hamburgerBlue },
});
