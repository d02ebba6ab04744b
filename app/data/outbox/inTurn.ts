/** Sends requests about one record one after the other: what arrives last is what the server keeps. */
export function inTurn() {
  const underWay = new Map<string, Promise<unknown>>();
  return function send<T>(record: string, request: () => Promise<T>): Promise<T> {
    const before = underWay.get(record) ?? Promise.resolve();
    const own = before.then(request, request).finally(() => {
      if (underWay.get(record) === own) underWay.delete(record);
    });
    underWay.set(record, own);
    return own;
  };
}
