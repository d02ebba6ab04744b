import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { useAppDispatch } from '../../../core/store/hooks';
import type { Banner } from '../../../platform/ads';
import { useWindowSize } from '../../../platform/device';
import { openLink } from '../../../platform/openLink';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { BANNER_MARGINS } from '../home/feedEdge';

/** A banner of the ad service. One whose picture cannot be had takes no room. */
export function InlineAd({ banner }: { banner: Banner }) {
  const dispatch = useAppDispatch();
  const width = useWindowSize().width - BANNER_MARGINS;
  const [missing, setMissing] = useState<Banner>();
  if (missing === banner) return null;
  return (
    <Touchable
      role="link"
      label={`${strings('advertisement')}: ${banner.text}`}
      onPress={() => {
        dispatch(report('wl_ads_feed_1_click'));
        openLink(banner.link);
      }}
      style={[styles.banner, { width }]}
    >
      <Image
        key={banner.image}
        source={{ uri: banner.image }}
        style={{ width: '100%', aspectRatio: banner.width / banner.height }}
        onLoad={() => {
          dispatch(report('wl_ads_feed_1_show'));
          dispatch(report('wl_feed_featured_ads'));
        }}
        onError={() => setMissing(banner)}
      />
      <DefaultText title={strings('advertisement')} style={styles.mark} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { alignSelf: 'center', maxWidth: '100%', marginVertical: 10, borderRadius: 8, overflow: 'hidden' },
  mark: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderBottomLeftRadius: 8,
    overflow: 'hidden',
    color: COLORS.slateGray,
    backgroundColor: 'rgba(255,255,255,0.85)',
    fontSize: FONTSIZE.categorySubText,
  },
});
