import { Image, StyleSheet, View } from 'react-native';
import { getCategoryColor } from '../../../config/catalogue/categoryLooks';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { feedVideoPicture } from '../../../data/pictures';
import { usePicture } from '../../../data/usePicture';
import { Card, DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { likesText, sharesText } from '../counts';
import { isFavouriteFeedVideo } from '../favourites';
import { likeFeedVideo } from '../feedVideoActions';
import type { FeedVideoRecord } from '../feedVideos';
import { shareFeedVideo } from '../share';
import { CardFacts } from './CardFacts';
import { CardPicture, PICTURE_HEIGHT } from './CardPicture';
import { MarkControl, PictureBand, ShareControl } from './PictureBand';

interface FeedVideoCardProps {
  id: number;
  onPlay: (video: FeedVideoRecord) => void;
}

/** A film in the home feed. A tap on its poster plays it on the whole screen. */
export function FeedVideoCard({ id, onPlay }: FeedVideoCardProps) {
  const dispatch = useAppDispatch();
  const video = useAppSelector((state) => state.feedVideos.feedVideos.find((entry) => entry.id === id));
  const likes = useAppSelector(
    (state) => state.feedVideos.feedVideosAnalytics.find((entry) => entry.id === id)?.liked_count,
  );
  const liked = useAppSelector((state) => isFavouriteFeedVideo(id, state.user.favourite_feedVideos));
  const busy = useAppSelector((state) => state.user.feedVideoFavLoading);
  const poster = usePicture(video && feedVideoPicture(video));
  if (!video) return null;

  const play = () => {
    dispatch(report('wl_feed_video_play', { video_id: id }));
    onPlay(video);
  };
  const likesColor = (liked && getCategoryColor(video.category_name)) || undefined;
  return (
    <Card style={styles.card}>
      <Touchable label={`${strings('play')}: ${video.name}`} onPress={play}>
        <CardPicture address={poster} />
        <View style={styles.middle}>
          <Image source={require('../../../../src/assets/images/v4/videoPlay.png')} style={styles.play} aria-hidden />
        </View>
      </Touchable>
      <View style={styles.texts}>
        <CardFacts
          category={video.category_name}
          facts={[{ text: sharesText(video.shared_count) }, { text: likesText(likes), color: likesColor }]}
        />
        <DefaultText title={video.name} style={styles.name} />
      </View>
      <PictureBand label={strings('feed_video_card_ttitle')}>
        <ShareControl onPress={() => dispatch(shareFeedVideo(video))} />
        <MarkControl kind="heart" marked={liked} busy={busy} onPress={() => dispatch(likeFeedVideo(id))} />
      </PictureBand>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, borderRadius: 10, overflow: 'hidden' },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  play: { width: PICTURE_HEIGHT, height: PICTURE_HEIGHT }, // a small sign in a large, clear picture
  texts: { paddingHorizontal: 12, paddingTop: 6, paddingBottom: 14, gap: 4 },
  name: {
    fontFamily: FONTS.SFUITextBold,
    fontSize: FONTSIZE.titleSizeHeading,
    lineHeight: FONTSIZE.titleSizeHeading * 1.3,
    color: COLORS.titleText,
  },
});
