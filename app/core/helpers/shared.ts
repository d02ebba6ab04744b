/** Work that is on its way only once for each key: whoever asks for the same meanwhile waits for the same. */
export function shared<T>() {
  const running = new Map<string, Promise<T>>();
  return (key: string, begin: () => Promise<T>): Promise<T> => {
    const known = running.get(key);
    if (known) return known;
    const own = begin().finally(() => running.delete(key));
    running.set(key, own);
    return own;
  };
}
