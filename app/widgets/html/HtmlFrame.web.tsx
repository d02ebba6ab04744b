import type { HtmlElement } from './safeHtml';

/**
 * A page inside an article, mostly a film. It gets no origin of its own, so that it cannot reach the app or its
 * storage.
 */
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
