import { openLink } from './openLink';

/** Opens a page of the maker's web site outside the app. */
export const openInBrowser = (address: string) => openLink(address);
