import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getBrowseTopicEvent, getFeedBrowseTopicEvent } from '../../../config/classTopics';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { report } from '../../../core/analytics/report';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { topicPicture } from '../../../data/pictures';
import { usePicture } from '../../../data/usePicture';
import { isTablet } from '../../../platform/device';
import { DefaultText, Line } from '../../../widgets';
import { BackButton } from '../../../widgets/BackButton';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { PageScroll } from '../../../widgets/layout';
import { useClockGround } from '../../../widgets/useClockGround';
import type { TopicPageRecord } from '../records';
import { useLanguage } from '../useClassLook';
import { AgeStrip } from './topics/AgeStrip';
import { findAgeIndex, listedIds, monthsOfKid } from './topics/agePages';
import { ExpandableSections } from './topics/ExpandableSections';
import { useClassGroups } from './useClassGroups';

/** What there is to know about a topic at each age, with the classes that go with it. */
export function NewTopicsPage() {
  const { page, topicid = 0, parent } = useRouteParams<'NewTopicsPage'>();
  const dispatch = useAppDispatch();
  useEffect(() => {
    const event = parent === 'feed' ? getFeedBrowseTopicEvent(topicid) : getBrowseTopicEvent(topicid);
    dispatch(report(event, { topic_id: topicid }));
  }, [dispatch, parent, topicid]);
  return page ? <TopicPage key={topicid} record={page} /> : null;
}

function TopicPage({ record }: { record: TopicPageRecord }) {
  const { theme_page, sub_pages: pages } = record.page;
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const language = useLanguage();
  const { classes, tryAgain } = useClassesOf(record);
  const months = useAppSelector(monthsOfKid);
  const fitting = findAgeIndex(months, pages);
  const [index, setIndex] = useState(fitting);
  useEffect(() => setIndex(fitting), [fitting]);

  const theme = theme_page?.[language];
  const shown = pages[index]?.[language];
  const { onScroll, ground } = useClockGround(theme?.image ? Number.POSITIVE_INFINITY : 0); // the picture stays
  return (
    <View style={styles.page}>
      {!!theme?.image && <ThemePicture image={theme.image} page_mdate={record.page_mdate} />}
      <PageScroll
        onScroll={onScroll}
        scrollEventThrottle={16}
        tabIndex={0}
        contentContainerStyle={[styles.content, !theme?.image && { paddingTop: top + 76 }]}
      >
        {!!theme?.title && <DefaultText role="heading" aria-level={1} title={theme.title} style={styles.title} />}
        {!!theme?.description && <HtmlView html={theme.description} />}
        <AgeStrip
          titles={pages.map((page) => page[language]?.title ?? '')}
          index={index}
          fitting={fitting}
          onSelect={setIndex}
        />
        {!!shown?.description && <HtmlView html={shown.description} />}
        <Line />
        <ExpandableSections key={index} sections={shown?.sections ?? []} classes={classes} tryAgain={tryAgain} />
      </PageScroll>
      {ground}
      <BackButton onPress={navigation.goBack} style={[styles.back, { top: top + 12 }]} />
    </View>
  );
}

/** All classes that the page names in the app's language. */
function useClassesOf({ page }: TopicPageRecord) {
  const language = useLanguage();
  const sections = page.sub_pages.flatMap((subPage) => subPage[language]?.sections ?? []);
  const ids = [...new Set(sections.flatMap(({ classes_ids }) => listedIds(classes_ids)))];
  return useClassGroups(ids, true);
}

function ThemePicture({ image, page_mdate }: { image: string; page_mdate: string }) {
  const address = usePicture(topicPicture(image, page_mdate));
  return (
    <Image source={address ? { uri: address } : PLACEHOLDER} style={styles.picture} resizeMode="cover" aria-hidden />
  );
}

const PLACEHOLDER = require('../../../../src/assets/images/v4/class_placeholder.png');

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  picture: { width: '100%', height: isTablet ? 320 : 260 },
  content: { padding: 16, paddingBottom: 30, gap: 14 },
  back: { position: 'absolute', left: 15 },
  title: { color: COLORS.titleText, fontSize: FONTSIZE.dialog_size, fontFamily: FONTS.SFUITextBold },
});
