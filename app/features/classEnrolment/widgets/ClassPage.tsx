import { type ReactNode, useMemo, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { plainText } from '../../../core/helpers/texts';
import type { ClassFields } from '../../../data/database/records';
import { isWeb } from '../../../platform/device';
import { BackButton } from '../../../widgets/BackButton';
import { HtmlView } from '../../../widgets/html/HtmlView';
import { TOUCH_SIZE, Touchable } from '../../../widgets/Touchable';
import { ClassPoster, POSTER_HEIGHT } from './ClassPoster';
import { type ClassTab, ClassTabs } from './ClassTabs';
import { ClassVideoPreview } from './ClassVideoPreview';

interface ClassPageProps {
  classObj: Pick<ClassFields, 'title' | 'type' | 'mdate' | 'image_url' | 'video_url'>;
  onBack: () => void;
  /** Stands above the tabs. */
  header: ReactNode;
  tabs: ClassTab[];
  index: number;
  onIndexChange: (index: number) => void;
  /** Free space under the content. */
  bottomSpace: number;
  children: ReactNode;
  /** Lies at the page's lower edge, over the content. */
  footer?: ReactNode;
}

/**
 * The page of a class: its picture, which plays the trailer and makes room for a bar with the title, then what stands
 * above the tabs, the tabs and their content.
 */
export function ClassPage({ classObj, onBack, header, children, footer, bottomSpace, ...tabs }: ClassPageProps) {
  const { scroll, tabsTop, scrolling, showTabsTop } = usePageScroll();
  const { top, bottom } = useSafeAreaInsets();
  const [isShowVideoPreview, setShowVideoPreview] = useState(false);
  const [isWatchAgain, setWatchAgain] = useState(false);
  const playTrailer = () => setShowVideoPreview(true);

  return (
    <View style={styles.page}>
      <View style={[styles.clock, { height: top }]} />
      <View style={styles.body}>
        <View style={styles.bar}>
          <HtmlView html={classObj.title} numberOfLines={2} fontScaling={false} style={styles.title} />
        </View>
        <Animated.ScrollView {...scrolling} scrollEventThrottle={16} stickyHeaderIndices={[2]} tabIndex={0}>
          <View style={styles.posterSpace}>
            {classObj.video_url !== '' && (
              <Touchable
                label={`${strings('trailer')}: ${plainText(classObj.title)}`}
                onPress={playTrailer}
                style={StyleSheet.absoluteFill}
              />
            )}
          </View>
          <View
            onLayout={({ nativeEvent: { layout } }) => {
              tabsTop.current = layout.y + layout.height;
            }}
          >
            {header}
          </View>
          <ClassTabs
            {...tabs}
            onIndexChange={(index) => {
              tabs.onIndexChange(index);
              showTabsTop();
            }}
          />
          <View style={{ paddingBottom: bottomSpace + (footer ? 0 : bottom) }}>{children}</View>
        </Animated.ScrollView>
        <ClassPoster
          classObj={classObj}
          scroll={scroll}
          isWatchAgain={isWatchAgain}
          barHeight={BAR_HEIGHT}
          onPress={playTrailer}
        />
        <BackButton onPress={onBack} style={styles.back} />
      </View>
      {footer}
      <ClassVideoPreview
        classObj={classObj}
        isShowVideoPreview={isShowVideoPreview}
        onBack={() => setShowVideoPreview(false)}
        onEnd={() => setWatchAgain(true)}
      />
    </View>
  );
}

/** How far the page has been scrolled, and the way back to where a tab begins. */
function usePageScroll() {
  const scroll = useRef(new Animated.Value(0)).current;
  const scrollView = useRef<ScrollView>(null);
  const scrolled = useRef(0);
  const tabsTop = useRef(0);
  const onScroll = useMemo(
    () =>
      Animated.event<NativeScrollEvent>([{ nativeEvent: { contentOffset: { y: scroll } } }], {
        useNativeDriver: !isWeb,
        listener: ({ nativeEvent }) => {
          scrolled.current = nativeEvent.contentOffset.y;
        },
      }),
    [scroll],
  );
  const showTabsTop = () => {
    // biome-ignore lint/plugin: the way back is there, however much of the new tab is
    if (scrolled.current > tabsTop.current) scrollView.current?.scrollTo({ y: tabsTop.current, animated: false });
  };
  return { scroll, tabsTop, scrolling: { ref: scrollView, onScroll }, showTabsTop };
}

const BAR_HEIGHT = 80;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  clock: { backgroundColor: COLORS.primary },
  body: { flex: 1, overflow: 'hidden' }, // the poster leaves below the clock
  bar: {
    height: BAR_HEIGHT,
    justifyContent: 'center',
    paddingLeft: TOUCH_SIZE + 24,
    paddingRight: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.lineColor,
  },
  title: { color: COLORS.class_text_color, fontSize: FONTSIZE.titleSizeHeading, fontFamily: FONTS.SFUITextSemiBold },
  back: { position: 'absolute', left: 12, top: (BAR_HEIGHT - TOUCH_SIZE) / 2 },
  posterSpace: { height: POSTER_HEIGHT - BAR_HEIGHT },
});
