/**
 * In a browser a link into the app stands in the address of the page: as "?link=" when the app is opened with it, as
 * "#link=" while the app runs, since that does not reload the page. It works once.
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
