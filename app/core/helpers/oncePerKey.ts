/** Does a piece of work only once at a time for each key: whoever asks again while it runs gets the same promise. */
export function oncePerKey<T>() {
  const running = new Map<string, Promise<T>>();
  return (key: string, begin: () => Promise<T>): Promise<T> => {
    const known = running.get(key);
    if (known) return known;
    const own = begin().finally(() => running.delete(key));
    running.set(key, own);
    return own;
  };
}
