import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCategoryColor } from '../../../config/catalogue/categoryLooks';
import { FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { TipRow } from '../../../data/database/tips';
import { isTablet } from '../../../platform/device';
import { Card, DefaultText } from '../../../widgets';
import { likesText, sharesText } from '../counts';
import { isFavouriteTip } from '../favourites';
import { shareTip } from '../share';
import { likeTip } from '../tips';
import { CardFacts } from './CardFacts';
import { MarkControl, PictureBand, ShareControl } from './PictureBand';
import { TipPicture } from './TipPicture';

export type ShownTip = Pick<TipRow, 'id' | 'name' | 'image' | 'category_name' | 'shared_count' | 'link'>;

interface TipCardProps {
  tip: ShownTip;
  /** The picture was tapped. */
  onFollow: (tip: ShownTip) => void;
}

/** Tips end in a strip that the feed does not show. */
const CUTOFF = isTablet ? 100 : 44;

/** A tip in the home feed, to be followed, liked and shared. */
export function TipsCard({ tip, onFollow }: TipCardProps) {
  const { id, category_name } = tip;
  const dispatch = useAppDispatch();
  const liked = useAppSelector((state) => isFavouriteTip(id, state.user.favourite_tips));
  const busy = useAppSelector((state) => state.user.tipsFavLoading);
  const likes = useAppSelector((state) => state.tips.tipsAnalytics.find((entry) => entry.id === id)?.liked_count);
  useEffect(() => {
    dispatch(report(`wl_tip_rendered_${id}`));
  }, [dispatch, id]);

  const likesColor = (liked && getCategoryColor(category_name)) || undefined;
  return (
    <Card style={styles.card}>
      <TipPicture tip={tip} cutoff={CUTOFF} onPress={() => onFollow(tip)} />
      <View style={styles.facts}>
        <CardFacts
          category={category_name}
          facts={[{ text: sharesText(tip.shared_count) }, { text: likesText(likes), color: likesColor }]}
        />
      </View>
      <PictureBand label={strings('tips')}>
        <MarkControl kind="heart" marked={liked} busy={busy} onPress={() => dispatch(likeTip(id))} />
        <ShareControl onPress={() => dispatch(shareTip(tip))} />
      </PictureBand>
    </Card>
  );
}

/** A tip above the first day of the home feed: the picture alone. */
export function FeaturedTipsCard({ tip, onFollow }: TipCardProps) {
  const { id } = tip;
  const dispatch = useAppDispatch();
  const shares = useAppSelector((state) => state.tips.tipsAnalytics.find((entry) => entry.id === id)?.shared_count);
  useEffect(() => {
    dispatch(report(`wl_feed_featured_tip_${id}`));
    dispatch(report(`wl_tip_rendered_${id}`));
  }, [dispatch, id]);

  const text = sharesText(shares);
  return (
    <Card style={styles.card}>
      <TipPicture tip={tip} onPress={() => onFollow(tip)} />
      {text && (
        <View style={styles.middle} pointerEvents="none">
          <DefaultText title={text} style={styles.shares} />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, borderRadius: 10, overflow: 'hidden' },
  facts: { paddingHorizontal: 12, paddingTop: 4, paddingBottom: 10, backgroundColor: 'white' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  shares: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: 'rgba(41,51,64,0.8)', // part of it may lie on a tip's white ground
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.bodyText,
    color: 'white',
  },
});
