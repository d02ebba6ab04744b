/** In the browser a link into the app is the query value `link` of the page's address. It works once. */
export async function launchLink(): Promise<string | null> {
  const address = new URL(window.location.href);
  const link = address.searchParams.get('link');
  if (link) {
    address.searchParams.delete('link');
    window.history.replaceState(null, '', address);
  }
  return link;
}

/** A browser opens a link by loading the page anew. */
export const onLink = (_listener: (url: string) => void) => () => undefined;
