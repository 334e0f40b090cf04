import type { IncomingHttpHeaders } from 'node:http';
import { fitsPath, type Incoming, shortPath } from './incomingRequest';

export type LogEntry = {
  number: number;
  method: string;
  path: string;
  query: Record<string, string>;
  search: string;
  headers: IncomingHttpHeaders;
  body: unknown;
  rawBody: string;
  /** Null until answered, 0 when the connection was dropped. */
  status: number | null;
  rule: number | null;
  received: number;
  answered: number | null;
};

export class RequestLog {
  private entries: LogEntry[] = [];
  private count = 0;

  open({ method, path, query, search, headers, body = null, rawBody }: Incoming, rule: number | null): LogEntry {
    this.count += 1;
    const sent = { method, path: shortPath(path), query, search, headers, body, rawBody };
    const entry = { number: this.count, ...sent, status: null, rule, received: Date.now(), answered: null };
    this.entries.push(entry);
    return entry;
  }

  close(entry: LogEntry, status: number) {
    entry.status = status;
    entry.answered = Date.now();
  }

  list({ method, path, after = 0 }: { method?: string; path?: string; after?: number }) {
    return this.entries.filter(
      (entry) => entry.number > after && (!method || entry.method === method) && (!path || fitsPath(path, entry.path)),
    );
  }

  empty() {
    this.entries = [];
  }
}
