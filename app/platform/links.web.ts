/**
 * In the browser a link into the app is the value `link` of the page's address: in its query when the app is opened
 * with it, after its "#" while the app runs, which loads nothing anew. It works once.
 */
function takeLink(): string | null {
  const address = new URL(window.location.href);
  const fragment = new URLSearchParams(address.hash.slice(1));
  const link = fragment.get('link') ?? address.searchParams.get('link');
  if (link !== null) {
    if (fragment.has('link')) address.hash = '';
    address.searchParams.delete('link');
    window.history.replaceState(window.history.state, '', address);
  }
  return link;
}

/** The link the app was opened with. */
export const launchLink = async (): Promise<string | null> => takeLink();

/** Calls back with each link that is opened while the app runs. */
export function onLink(listener: (url: string) => void): () => void {
  const take = () => {
    const link = takeLink();
    if (link) listener(link);
  };
  window.addEventListener('hashchange', take);
  return () => window.removeEventListener('hashchange', take);
}
