import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { AD_UNITS, IS_DEVELOPMENT_SERVER } from '../../../config/settings';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch } from '../../../core/store/hooks';
import { type Banner, fetchBanner } from '../../../platform/ads';
import { platformOS, useWindowSize } from '../../../platform/device';
import { openLink } from '../../../platform/openLink';
import { DefaultText } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';

/** The ad unit of the home feed's banner. */
export const getNativeAdIds = () => (IS_DEVELOPMENT_SERVER ? AD_UNITS.test : AD_UNITS[platformOS]);

const MARGINS = 30;

/** The last banner, by what asked for it: the card is drawn anew whenever the reader comes back to it. */
let last: { cause: string; banner: ReturnType<typeof fetchBanner> } | undefined;

function bannerFor(cause: string, width: number) {
  if (last?.cause !== cause) last = { cause, banner: fetchBanner(getNativeAdIds(), width) };
  return last.banner;
}

/** A banner as wide as the feed, another one each time its tab is pressed. Without one it takes no room. */
export function InlineAd() {
  const dispatch = useAppDispatch();
  const { renderAds } = useRouteParams<'My Feed'>();
  const width = useWindowSize().width - MARGINS;
  const [banner, setBanner] = useState<Banner>();

  useEffect(() => {
    let wanted = true;
    bannerFor(`${renderAds} ${width}`, width).then((found) => wanted && setBanner(found));
    return () => {
      wanted = false;
    };
  }, [width, renderAds]);

  if (!banner) return null;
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
        onError={() => setBanner(undefined)}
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
