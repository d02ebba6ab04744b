export interface WebPageProps {
  address: string;
  /** What the page is, for assistive technology. */
  title: string;
  onLoad?: () => void;
}
