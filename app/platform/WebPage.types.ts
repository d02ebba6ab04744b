export interface WebPageProps {
  address: string;
  /** What the page is, for assistive technology. */
  title: string;
  /** It stands in an article. Some films only play when they learn which site shows them. */
  isEmbedded?: boolean;
  onLoad?: () => void;
  /** The page could not be loaded. */
  onFail?: () => void;
}
