export interface WebPageProps {
  address: string;
  /** What the page is, for assistive technology. */
  title: string;
  onLoad?: () => void;
  /** The page could not be had. */
  onFail?: () => void;
}
