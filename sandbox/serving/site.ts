import { createWorld, type World } from '@sandbox/world/world';

import type { Market } from '@/config/markets';

/** A text message or mail that a back end "sent". */
export interface SentMessage {
  kind: 'sms' | 'email';
  to: string;
  subject?: string;
  text: string;
  at: string;
}

interface LogEntry {
  id: number;
  at: string;
  method: string;
  /** Back end and path without the market, such as "main/featuresList". */
  path: string;
  query: Record<string, string>;
  /** Names in lower case. */
  headers: Record<string, string>;
  body: unknown;
  /** Nothing until the answer has left. */
  status?: number;
  milliseconds?: number;
}

/** What an endpoint does instead of answering, until the fault is taken back. With "lost" only the answer is missing. */
export type Fault = {
  /** Any method without one. */
  method?: string;
  /** "*" stands for any run of characters. */
  path: string;
} & (
  | { kind: 'fail'; status: number; body?: unknown }
  | { kind: 'late'; seconds: number }
  | { kind: 'silent' | 'lost' }
);

const keptEntries = 500;

function matches(pattern: string, path: string): boolean {
  const parts = pattern.split('*').map(part => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'));
  return new RegExp(`^${parts.join('.*')}$`).test(path);
}

/** The back ends of one market as one instance of the sandbox sees them. */
export class Site {
  world: World;
  outbox: SentMessage[] = [];
  log: LogEntry[] = [];
  faults: Fault[] = [];
  private lastId = 0;

  constructor(readonly market: Market) {
    this.world = createWorld(market);
  }

  /** Starts over with the data that the market begins with. */
  reset(): void {
    this.world = createWorld(this.market);
    this.outbox = [];
    this.log = [];
    this.faults = [];
  }

  send(message: Omit<SentMessage, 'at'>): void {
    this.outbox.push({ ...message, at: new Date().toISOString() });
  }

  record(request: Omit<LogEntry, 'id' | 'at'>): LogEntry {
    this.lastId += 1;
    const entry = { id: this.lastId, at: new Date().toISOString(), ...request };
    this.log.push(entry);
    if (this.log.length > keptEntries) this.log.shift();
    return entry;
  }

  /** The requests to an endpoint, oldest first. */
  requests(method: string, path: string): LogEntry[] {
    return this.log.filter(entry => entry.method === method && matches(path, entry.path));
  }

  faultFor(method: string, path: string): Fault | undefined {
    return this.faults.find(fault => (!fault.method || fault.method === method) && matches(fault.path, path));
  }
}
