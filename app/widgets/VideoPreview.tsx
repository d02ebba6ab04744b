/*
 * Hands a film to VideoScreen and decides what follows its end. An activity goes before
 * feedVideoUrl: it gives the title, the address and the landscape format, and one without vimeo_sd
 * leaves the address undefined instead of falling back to feedVideoUrl. Whether the screen is
 * visible is the caller's state, so closing means calling _closeVidePreview.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS, FONTS } from '../config/constants';
import { strings } from '../config/strings';
import { Button } from './Button';
import { VideoScreen } from './video/VideoScreen';

interface VideoPreviewProps {
  isShowVidePreview: boolean;
  _closeVidePreview: () => void;
  /** An activity whose film plays, in landscape. */
  activity?: { title?: string; vimeo_sd?: string | null } | null;
  /** The film that plays without an activity. */
  feedVideoUrl?: string;
  /**
   * Only the presence of its link counts here. The tap goes to navigateToLink, so a caller that
   * passes a link has to pass that too.
   */
  feedVideo?: { link?: string | null } | null;
  navigateToLink?: () => void;
}

/** Plays a film on the whole screen. At its end it closes, or offers the link that belongs to it. */
export function VideoPreview({
  isShowVidePreview,
  _closeVidePreview,
  activity,
  feedVideoUrl,
  feedVideo,
  navigateToLink,
}: VideoPreviewProps) {
  // Becomes true when a film with a link ends; the button then lies over the film.
  const [ended, setEnded] = useState(false);
  return (
    <VideoScreen
      visible={isShowVidePreview}
      label={activity?.title ?? strings('feed_video_card_ttitle')}
      address={activity ? (activity.vimeo_sd ?? undefined) : feedVideoUrl}
      landscape={Boolean(activity)}
      onBack={_closeVidePreview}
      onEnd={() => (feedVideo?.link ? setEnded(true) : _closeVidePreview())}
    >
      {ended && (
        <View style={styles.over} pointerEvents="box-none">
          <Button
            label={strings('learn_more')}
            onPress={navigateToLink}
            style={styles.learnMore}
            textStyle={styles.learnMoreText}
          />
        </View>
      )}
    </VideoScreen>
  );
}

/**
 * The layer fills the screen to centre the button. With box-none it takes no touches itself, so
 * those beside the button reach what lies below.
 */
const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  learnMore: { backgroundColor: COLORS.grossMotorTint, borderRadius: 26, paddingHorizontal: 32 },
  learnMoreText: { fontFamily: FONTS.SFUITextBold },
});
