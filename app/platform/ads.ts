import { AD_SERVICE_URL } from '../config/settings';
import { inTime } from './inTime';
import { isWebPage } from './openLink';

export interface Banner {
  image: string;
  width: number;
  height: number;
  /** The page that a tap opens. */
  link: string;
  /** What the picture says, for assistive technology. */
  text: string;
}

/**
 * Asks the ad service for a banner. The service learns the place and its width, and nothing about the user.
 *
 * @returns undefined when there is no banner, or no service
 */
export async function fetchBanner(unit: string, width: number): Promise<Banner | undefined> {
  if (!AD_SERVICE_URL) return undefined;
  try {
    const query = new URLSearchParams({ unit, width: String(Math.round(width)), position: 'inline' });
    const banner = await inTime(async (signal): Promise<Banner | undefined> => {
      const response = await fetch(`${AD_SERVICE_URL}/banner?${query}`, { credentials: 'omit', signal });
      return response.status === 200 ? response.json() : undefined;
    });
    return banner && isWebPage(banner.image) && banner.width > 0 && banner.height > 0 ? banner : undefined;
  } catch {
    return undefined;
  }
}
