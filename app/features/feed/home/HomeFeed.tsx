import { useFocusEffect } from '@react-navigation/native';
import { type ReactElement, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk } from '../../../core/store/types';
import { isTablet } from '../../../platform/device';
import { onReturn } from '../../../platform/returns';
import { DefaultText, VideoPreview } from '../../../widgets';
import { LongList, type LongListHandle } from '../../../widgets/lists/LongList';
import { SkeletonCard } from '../../../widgets/Skeleton';
import { useSoon } from '../../../widgets/useSoon';
import { updateMyFeedHealthStatMdate } from '../../children/kidsActions';
import type { KidRecord } from '../../children/records';
import { AttendancePromotionPopup } from '../../classCatalogue/widgets/AttendancePromotionPopup';
import type { ExerciseRecord } from '../../program/exercises';
import type { FeedVideoRecord } from '../feedVideos';
import { followLink } from '../tipLinks';
import { DateLabel } from '../widgets/DateLabel';
import { FeedMyClasses } from '../widgets/FeedMyClasses';
import type { FeedView } from './childFeed';
import { FeedCard } from './FeedCard';
import { CARD_MARGIN, EDGE } from './feedEdge';
import { feedDay } from './feedPages';
import { type FeedRow, feedRows } from './feedRows';
import { openReward } from './openClasses';
import { ProgramBar } from './ProgramBar';
import { useBanner } from './useBanner';
import { useFeed } from './useFeed';
import { useScrollPlace } from './useScrollPlace';
import { useShownEntries } from './useShownEntries';

interface HomeFeedProps {
  kid: KidRecord;
  /** Today's program, which scrolls with the feed. */
  program: (scrollTop: () => void) => ReactElement;
  /** For tips that lead to an activity. */
  onOpenActivity: (activity: ExerciseRecord) => void;
}

/** Whether growth has been noted since the feed was last loaded for it. */
const takeNewGrowth = (): AppThunk<boolean> => (dispatch, getState) => {
  const { myFeedHealthStatMdate, wlVitalsMdate } = getState().kids;
  if (myFeedHealthStatMdate === wlVitalsMdate) return false;
  dispatch(updateMyFeedHealthStatMdate(wlVitalsMdate));
  return true;
};

/** The program and what else stands above the feed: a row like the others, as it may grow while the feed is read. */
const TOP = { key: 'top' } as const;
const NOTHING = { key: 'nothing' } as const;
type HomeRow = typeof TOP | typeof NOTHING | FeedRow;

function kindOf(row: HomeRow) {
  if ('entry' in row) return row.entry.type;
  return 'day' in row ? 'day' : row.key;
}

/** The child's feed below its program for today. */
export function HomeFeed({ kid, program, onOpenActivity }: HomeFeedProps) {
  const dispatch = useAppDispatch();
  const list = useRef<LongListHandle>(null);
  const scrollTop = useCallback(() => list.current?.scrollToTop(), []);
  const { featured, entries, isLoading, state, loadMore, makeRoom, reload } = useFeed(kid, scrollTop);
  const above = useBanner(featured);
  const shown = useShownEntries(entries, kid);
  const today = feedDay(kid);
  const rows = useMemo(
    () => [TOP, ...(shown.length > 0 ? feedRows(above, shown, today) : [NOTHING])],
    [above, shown, today],
  );

  const latest = useRef({ reload, onOpenActivity });
  latest.current = { reload, onOpenActivity };
  const grownAt = useAppSelector((state) => state.kids.wlVitalsMdate);
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: what was entered offline arrives while the feed is in view
    useCallback(() => {
      if (dispatch(takeNewGrowth())) latest.current.reload();
    }, [dispatch, grownAt]),
  );
  const follow = useCallback(
    (linked: { id: number; link?: string | null }) =>
      dispatch(followLink(linked, (activity) => latest.current.onOpenActivity(activity))),
    [dispatch],
  );

  const [film, setFilm] = useState<FeedVideoRecord>();
  const followFilm = () => {
    setFilm(undefined);
    if (film) follow(film);
  };

  const place = useScrollPlace();
  const { programEndsAt, isPastProgram } = place;
  useEffect(() => {
    if (isPastProgram) makeRoom();
  }, [isPastProgram, makeRoom]);
  useFocusEffect(
    useCallback(() => {
      makeRoom();
      return onReturn(makeRoom);
    }, [makeRoom]),
  );
  const contentOf = useCallback(
    (item: HomeRow) => {
      if (item === TOP) {
        return (
          <>
            <View onLayout={({ nativeEvent }) => programEndsAt(nativeEvent.layout.height)}>{program(scrollTop)}</View>
            <Reward />
            <DefaultText role="heading" aria-level={2} title={strings('myFeed')} style={styles.heading} />
          </>
        );
      }
      if ('entry' in item) return <FeedCard entry={item.entry} kid={kid} onFollow={follow} onPlay={setFilm} />;
      if (!('day' in item)) return <Nothing state={state} />;
      return (
        <>
          <DateLabel day={item.day} />
          {item.isFirst && <FeedMyClasses />}
        </>
      );
    },
    [program, programEndsAt, scrollTop, state, kid, follow],
  );
  const renderRow = useCallback(
    ({ item }: { item: HomeRow }) => <View style={styles.row}>{contentOf(item)}</View>,
    [contentOf],
  );

  return (
    <View style={styles.fill}>
      <LongList
        ref={list}
        data={rows}
        keyExtractor={({ key }) => key}
        kindOf={kindOf}
        renderItem={renderRow}
        lasting={1}
        isCalm
        ListFooterComponent={isLoading ? <SkeletonCard style={styles.loading} /> : null}
        contentContainerStyle={styles.content}
        onEnd={loadMore}
        endWithin={1}
        onScroll={place.onScroll}
      />
      {film && (
        <VideoPreview
          isShowVidePreview
          feedVideoUrl={film.video_url}
          feedVideo={film}
          _closeVidePreview={() => setFilm(undefined)}
          navigateToLink={followFilm}
        />
      )}
      <ProgramBar kid={kid} visible={isPastProgram} onPress={scrollTop} />
    </View>
  );
}

/** How near the parent is to the session with an expert that attended classes earn. */
function Reward() {
  const dispatch = useAppDispatch();
  const { classes_attended: count, loyalty_total = 0 } = useAppSelector((state) => state.learn.lmsObj);
  if (count === undefined || count === null || loyalty_total === 0) return null;
  return (
    <View style={styles.reward}>
      <AttendancePromotionPopup
        feed
        count={Number(count)}
        loyalty_total={loyalty_total}
        onPress={() => dispatch(openReward())}
      />
    </View>
  );
}

/** Fills the feed's place while there is none. */
function Nothing({ state }: { state: FeedView['state'] }) {
  const isSoon = useSoon();
  // On a phone the others lie below the screen.
  if (state === 'awaited') return (isSoon || isTablet ? [0, 1, 2] : [0]).map((at) => <SkeletonCard key={at} />);
  return <DefaultText title={strings(state === 'missing' ? 'feed_missing' : 'feed_empty')} style={styles.nothing} />;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingTop: 10, paddingBottom: 140 }, // clear of the assistant's button
  row: { paddingHorizontal: EDGE - CARD_MARGIN }, // browsers cut off what reaches out of a row
  loading: { marginHorizontal: EDGE },
  heading: {
    paddingHorizontal: 5,
    paddingTop: 16,
    paddingBottom: 8,
    color: COLORS.primary,
    fontFamily: FONTS.SFUITextBold,
    fontSize: FONTSIZE.headerTitle,
  },
  reward: { marginTop: 16 },
  nothing: {
    padding: 24,
    textAlign: 'center',
    color: COLORS.sidetitle,
    fontSize: FONTSIZE.titleSize,
    lineHeight: FONTSIZE.titleSize * 1.4,
  },
});
