import { useEffect, useMemo, useState } from 'react';
import { AD_UNITS, IS_DEVELOPMENT_SERVER } from '../../../config/settings';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { type Banner, fetchBanner } from '../../../platform/ads';
import { platformOS, useWindowSize } from '../../../platform/device';
import { BANNER_MARGINS } from './feedEdge';
import { ADS, type FeedEntry } from './feedRecords';

/** The ad unit of the home feed's banner. */
export const getNativeAdIds = () => (IS_DEVELOPMENT_SERVER ? AD_UNITS.test : AD_UNITS[platformOS]);

/**
 * What is featured, with a banner as wide as the feed in the place for one, another at each press of the feed's tab. It
 * is a row only once it has come: the list then adds it without pushing away what is being read.
 */
export function useBanner(featured: readonly FeedEntry[]): readonly FeedEntry[] {
  const { renderAds } = useRouteParams<'My Feed'>();
  const width = useWindowSize().width - BANNER_MARGINS;
  const hasPlace = featured.some(({ type }) => type === ADS);
  const [banner, setBanner] = useState<Banner>();

  // biome-ignore lint/correctness/useExhaustiveDependencies(renderAds): each press asks for another one
  useEffect(() => {
    if (!hasPlace) return;
    let wanted = true;
    fetchBanner(getNativeAdIds(), width).then((found) => wanted && setBanner(found));
    return () => {
      wanted = false;
    };
  }, [hasPlace, width, renderAds]);

  return useMemo(
    () => featured.flatMap((entry) => (entry.type !== ADS ? entry : banner ? { ...entry, banner } : [])),
    [featured, banner],
  );
}
