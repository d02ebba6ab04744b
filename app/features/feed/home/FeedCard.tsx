import { type ComponentType, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '../../../core/store/hooks';
import type { KidRecord } from '../../children/records';
import { ClassAnouncement } from '../../classCatalogue/widgets/ClassAnouncement';
import { FamilyShareCard } from '../../sharing/widgets/FamilyShareCard';
import type { FeedVideoRecord } from '../feedVideos';
import { BirthdayCard } from '../widgets/BirthdayCard';
import { ClassFeedTile } from '../widgets/ClassFeedTile';
import { FeedArticleCard } from '../widgets/FeedArticleCard';
import { FeedVideoCard } from '../widgets/FeedVideoCard';
import { HealthStatCard } from '../widgets/HealthStatCard';
import { InlineAd } from '../widgets/InlineAd';
import { MilestoneFeedTile } from '../widgets/MilestoneFeedTile';
import { MonthlyOverview } from '../widgets/MonthlyOverview';
import { PollFeedTile } from '../widgets/PollFeedTile';
import { RecommendCard } from '../widgets/RecommendCard';
import { RemindersCard } from '../widgets/RemindersCard';
import { FeaturedTipsCard, TipsCard } from '../widgets/TipsCard';
import { ClassCarousels } from './ClassCarousels';
import { CARD_MARGIN } from './feedEdge';
import { FEATURED, type FeedEntry } from './feedRecords';
import { openClasses } from './openClasses';
import { TopicsCarousel } from './TopicsCarousel';

interface CardProps {
  entry: FeedEntry;
  kid: KidRecord;
  /** The link of a tip is to be followed. */
  onFollow: (linked: { id: number; link?: string | null }) => void;
  onPlay: (video: FeedVideoRecord) => void;
}

/** The card for each kind of item. */
const CARDS: Record<string, ComponentType<CardProps>> = {
  [FEATURED]: ({ entry: { tip }, onFollow }) => tip && <FeaturedTipsCard tip={tip} onFollow={onFollow} />,
  articles: ({ entry: { article } }) => article && <FeedArticleCard article={article} />,
  monthly_overview: ({ entry: { article } }) => article && <MonthlyOverview article={article} />,
  tips: ({ entry: { tip }, onFollow }) => tip && <TipsCard tip={tip} onFollow={onFollow} />,
  feed_videos: ({ entry: { id }, onPlay }) => <FeedVideoCard id={Number(id)} onPlay={onPlay} />,
  health_stats: ({ entry: { id, mdate = 0 } }) => <HealthStatCard item={{ id, mdate }} />,
  birthday: ({ entry: { day } }) => <BirthdayCard day={day} />,
  milestone_reminder: () => <MilestoneFeedTile />,
  reminder: () => <RemindersCard />,
  family_sharing: ({ kid }) => <FamilyShareCard kid={kid} />,
  share: () => <RecommendCard />,
  user_poll: ({ entry: { id } }) => <PollFeedTile id={id} />,
  LMS: Classes,
  expert_classes: ({ entry }) => entry.class && <ClassFeedTile classObj={entry.class} />,
  expert_topic: () => <TopicsCarousel />,
  upcoming_classes: ({ entry: { carousels } }) => <ClassCarousels {...carousels} />,
};

function Classes() {
  const dispatch = useAppDispatch();
  return <ClassAnouncement onPress={() => dispatch(openClasses())} />;
}

/** The card of an item of the feed. Kinds that this version does not know are not shown. */
export const FeedCard = memo((props: CardProps) => {
  const { banner } = props.entry;
  if (banner) return <InlineAd banner={banner} />;
  const Card = CARDS[props.entry.type];
  return Card ? (
    <View style={styles.cell}>
      <Card {...props} />
    </View>
  ) : null;
});

const styles = StyleSheet.create({ cell: { paddingHorizontal: CARD_MARGIN, paddingBottom: 16 } });
