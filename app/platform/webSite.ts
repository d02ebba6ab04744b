import { WEB_SITE } from '../config/settings';
import { openLink } from './openLink';

/** Opens the maker's web site. */
export const openWebSite = () => openLink(WEB_SITE);
