import type { WebPageProps } from './WebPage.types';

/** A page of the web inside the app. */
export function WebPage({ address, title, onLoad }: WebPageProps) {
  return <iframe src={address} title={title} onLoad={onLoad} style={{ flex: 1, border: 0 }} />;
}
