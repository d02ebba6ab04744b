import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '../../../core/store/hooks';
import type { KidRecord } from '../../children/records';
import { ClassAnouncement } from '../../classCatalogue/widgets/ClassAnouncement';
import { FamilyShareCard } from '../../sharing/widgets/FamilyShareCard';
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
import { ADS, FEATURED, type FeedEntry } from './feedRecords';
import { openClasses } from './openClasses';
import { TopicsCarousel } from './TopicsCarousel';

interface FeedCardProps {
  entry: FeedEntry;
  kid: KidRecord;
  /** The link of a tip or of a film is to be followed. */
  onFollow: (linked: { id: number; link?: string | null }) => void;
}

/** The card of an item of the feed. */
export const FeedCard = memo((props: FeedCardProps) => {
  if (props.entry.type === ADS) return <InlineAd />; // keeps no room when there is none
  return (
    <View style={styles.cell}>
      <Content {...props} />
    </View>
  );
});

function Content({ entry, kid, onFollow }: FeedCardProps) {
  const dispatch = useAppDispatch();
  const { type, id, day, mdate, article, tip, carousels } = entry;
  switch (type) {
    case FEATURED:
      return tip && <FeaturedTipsCard tip={tip} onFollow={onFollow} />;
    case 'articles':
      return article && <FeedArticleCard article={article} />;
    case 'monthly_overview':
      return article && <MonthlyOverview article={article} />;
    case 'tips':
      return tip && <TipsCard tip={tip} onFollow={onFollow} />;
    case 'feed_videos':
      return <FeedVideoCard id={Number(id)} onFollow={onFollow} />;
    case 'health_stats':
      return <HealthStatCard item={{ id, mdate: mdate ?? 0 }} />;
    case 'birthday':
      return <BirthdayCard day={day} />;
    case 'milestone_reminder':
      return <MilestoneFeedTile />;
    case 'reminder':
      return <RemindersCard />;
    case 'family_sharing':
      return <FamilyShareCard kid={kid} />;
    case 'share':
      return <RecommendCard />;
    case 'user_poll':
      return <PollFeedTile id={id} />;
    case 'LMS':
      return <ClassAnouncement onPress={() => dispatch(openClasses())} />;
    case 'expert_classes':
      return entry.class && <ClassFeedTile classObj={entry.class} />;
    case 'expert_topic':
      return <TopicsCarousel />;
    case 'upcoming_classes':
      return <ClassCarousels {...carousels} />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({ cell: { paddingHorizontal: CARD_MARGIN, paddingBottom: 16 } });
