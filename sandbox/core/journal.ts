/** What tests read about the server's doings: requests, mails and pushes, analytics events. Kept in memory alone. */

export interface LoggedRequest {
  n: number;
  time: string;
  method: string;
  path: string;
  query: unknown;
  /** "none", "public", "user:1" or "bad" */
  token: string;
  body: unknown;
  status: number;
}

export interface Sent {
  kind: 'code' | 'reset' | 'invitation' | 'push';
  to: string;
  code?: string;
  link?: string;
  data?: Record<string, string>;
}

export interface AnalyticsEvent {
  service: string;
  event: string;
  properties: unknown;
}

const LIMIT = 20_000;

export class Journal {
  requests: LoggedRequest[] = [];
  outbox: Sent[] = [];
  events: AnalyticsEvent[] = [];
  private count = 0;

  constructor(private readonly onSent?: (sent: Sent) => void) {}

  clear(): void {
    this.requests = [];
    this.outbox = [];
    this.events = [];
    this.count = 0;
  }

  logRequest(request: Omit<LoggedRequest, 'n'>): void {
    this.count += 1;
    keep(this.requests, { n: this.count, ...request });
  }

  logEvent(event: AnalyticsEvent): void {
    keep(this.events, event);
  }

  send(sent: Sent): void {
    keep(this.outbox, sent);
    this.onSent?.(sent);
  }
}

function keep<T>(list: T[], item: T): void {
  list.push(item);
  if (list.length > LIMIT) list.splice(0, LIMIT / 10);
}

/** A body as the log may show it. */
export function withoutSecrets(value: unknown): unknown {
  if (Buffer.isBuffer(value)) return { bytes: value.length };
  if (Array.isArray(value)) return value.map(withoutSecrets);
  if (typeof value !== 'object' || value === null) return value;
  const open = Object.entries(value).filter(([name]) => !/password|token/i.test(name));
  return Object.fromEntries(open.map(([name, inner]) => [name, withoutSecrets(inner)]));
}
