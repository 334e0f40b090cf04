/*
 * Records requests in memory, in the order in which they are started. `start` adds an entry
 * without a status and hands it out, `finish` completes that same object, and `list` filters the
 * entries that are kept.
 */
import type { IncomingHttpHeaders } from 'node:http';
import { type IncomingRequest, matchesPath, removeApiBase } from './incomingRequest';

export type LogEntry = {
  number: number;
  method: string;
  path: string;
  query: Record<string, string>;
  search: string;
  headers: IncomingHttpHeaders;
  body: unknown;
  rawBody: string;
  /** Null until the response is sent, 0 if the connection was dropped. */
  status: number | null;
  /** The id of the fault rule that was applied, if any. */
  rule: number | null;
  received: number;
  answered: number | null;
};

export class RequestLog {
  private entries: LogEntry[] = [];
  private count = 0;

  start(
    { method, path, query, search, headers, body = null, rawBody }: IncomingRequest,
    rule: number | null,
  ): LogEntry {
    this.count += 1;
    const loggedRequest = { method, path: removeApiBase(path), query, search, headers, body, rawBody };
    const entry = { number: this.count, ...loggedRequest, status: null, rule, received: Date.now(), answered: null };
    this.entries.push(entry);
    return entry;
  }

  finish(entry: LogEntry, status: number) {
    entry.status = status;
    entry.answered = Date.now();
  }

  list({ method, path, after = 0 }: { method?: string; path?: string; after?: number }) {
    // Numbers start at 1, so the default `after` of 0 leaves nothing out; with 5, the result
    // begins at entry 6.
    return this.entries.filter(
      (entry) =>
        entry.number > after && (!method || entry.method === method) && (!path || matchesPath(path, entry.path)),
    );
  }

  clear() {
    // The count goes on, so numbers aren't used again and a caller's last `after` still works.
    this.entries = [];
  }
}
