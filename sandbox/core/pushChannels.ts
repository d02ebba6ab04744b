/** A push message as its tap hands it to the app: all fields are texts. */
export type PushData = Record<string, string>;
type Listener = (data: PushData) => void;

/** Browsers that wait for tapped push messages, by their device token. */
export class PushChannels {
  private readonly listeners = new Map<string, Set<Listener>>();
  private readonly launches = new Map<string, PushData>();

  clear(): void {
    this.launches.clear();
  }

  /** Returns what ends the listening. */
  listen(deviceToken: string, listener: Listener): () => void {
    const listeners = this.listeners.get(deviceToken) ?? new Set();
    this.listeners.set(deviceToken, listeners.add(listener));
    return () => listeners.delete(listener);
  }

  /** @returns whether the device listens */
  deliver(deviceToken: string, data: PushData): boolean {
    const listeners = [...(this.listeners.get(deviceToken) ?? [])];
    for (const listener of listeners) listener(data);
    return listeners.length > 0;
  }

  /** Keeps a message whose tap will start the app. */
  keepForLaunch(deviceToken: string, data: PushData): boolean {
    this.launches.set(deviceToken, data);
    return true;
  }

  takeLaunch(deviceToken: string): PushData {
    const data = this.launches.get(deviceToken) ?? {};
    this.launches.delete(deviceToken);
    return data;
  }
}
