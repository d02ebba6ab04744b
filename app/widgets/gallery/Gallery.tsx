/*
 * Shows one page of samples at a time, with a row of tabs to choose the page and a button that
 * changes between English and Spanish. Both choices are state of this component, and each change
 * renders the chosen page anew with the language as its prop. AlertHost stands beside the page,
 * outside its scroll view, so it remains when the page changes.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, FONTS } from '../../config/constants';
import { type Language, switchLanguage } from '../../config/strings';
import { loadFonts } from '../../platform/fonts';
import { hideLaunchImage } from '../../platform/launchImage';
import { AlertHost } from '../AlertHost';
import { Touchable } from '../Touchable';
import { DefaultText } from '../texts';
import { Buttons } from './Buttons';
import { Fields } from './Fields';
import { Indicators } from './Indicators';
import { Lists } from './Lists';
import { Media } from './Media';
import { Overlays } from './Overlays';
import { Texts } from './Texts';

/**
 * The keys are the tabs' labels, their order and the values of the page state at once, so a new
 * page needs only an entry here.
 */
const PAGES: Record<string, ComponentType<{ language: Language }>> = {
  Texts,
  Buttons,
  Fields,
  Overlays,
  Media,
  Lists,
  Indicators,
};

/** Every widget in its states, to look at and compare. Part of development builds only. */
export function Gallery() {
  const [page, setPage] = useState('Texts');
  // Part of the scroll view's key together with the page: a change of either builds the page from
  // scratch, which resets its samples and scrolls to the top.
  const [language, setLanguage] = useState<Language>('en');
  // The empty list makes this run on mounting only, not with each change of page or language.
  useEffect(() => {
    loadFonts();
    hideLaunchImage();
  }, []);
  // The state is a plain string to the compiler, so the lookup needs a fallback to be sure of a
  // component.
  const Page = PAGES[page] ?? Texts;
  // Has to happen while rendering, before the page below calls strings(). In an effect it would
  // come too late, and the page would be drawn in the language before.
  switchLanguage(language);
  return (
    <View style={styles.screen} role="main">
      <ScrollView horizontal style={styles.bar} contentContainerStyle={styles.tabs} role="tablist" aria-label="Widgets">
        {Object.keys(PAGES).map((name) => (
          <Touchable
            key={name}
            role="tab"
            aria-selected={name === page}
            onPress={() => setPage(name)}
            style={[styles.tab, name === page && styles.chosenTab]}
          >
            <DefaultText title={name} style={styles.tabText} />
          </Touchable>
        ))}
      </ScrollView>
      <Touchable onPress={() => setLanguage(language === 'en' ? 'es' : 'en')} style={styles.language}>
        <DefaultText title={language === 'en' ? 'English' : 'Español'} style={styles.tabText} />
      </Touchable>
      <ScrollView key={`${page} ${language}`} contentContainerStyle={styles.page}>
        <Page language={language} />
      </ScrollView>
      <AlertHost />
    </View>
  );
}

/**
 * The bar must not grow, or it would share the screen's height with the page. Tabs that are not
 * chosen have a transparent border of the same 3, so choosing one does not shift its text.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.background },
  bar: { flexGrow: 0, backgroundColor: 'white' },
  tabs: { paddingHorizontal: 8 },
  tab: { paddingHorizontal: 12, borderBottomWidth: 3, borderColor: 'transparent' },
  chosenTab: { borderColor: COLORS.primary },
  tabText: { fontSize: 15, fontFamily: FONTS.SFUITextMedium },
  language: { alignSelf: 'flex-end', paddingHorizontal: 16 },
  page: { padding: 16, paddingTop: 0, gap: 16 },
});
