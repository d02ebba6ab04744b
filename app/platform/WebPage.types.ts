export interface WebPageProps {
  address: string;
  /** What the page is, for assistive technology. */
  title: string;
  /** It stands in an article. Films play only where they learn who shows them. */
  isEmbedded?: boolean;
  onLoad?: () => void;
  /** The page could not be had. */
  onFail?: () => void;
}
