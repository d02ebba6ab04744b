/** Works through a list, at most so many entries at once. */
export async function inParallel<T>(atOnce: number, items: readonly T[], work: (item: T) => Promise<unknown>) {
  const waiting = items.values();
  const worker = async () => {
    for (const item of waiting) await work(item);
  };
  await Promise.all(Array.from({ length: atOnce }, worker));
}
