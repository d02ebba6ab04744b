import type { HtmlElement } from './safeHtml';

/** A page inside an article, mostly a film. Without an origin of its own it reaches neither the app nor its store. */
export const HtmlFrame = ({ address, width = 16, height = 9 }: Pick<HtmlElement, 'address' | 'width' | 'height'>) => (
  <iframe
    src={address}
    title={address?.split('/')[2]}
    sandbox="allow-scripts allow-presentation"
    allow="fullscreen"
    loading="lazy"
    style={{ width: '100%', aspectRatio: width / height, border: 0, marginBottom: 10 }}
  />
);
