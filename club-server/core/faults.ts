import { fitsPath, type Incoming } from './incomingRequest';
import { json, Reply } from './responseData';

export type FaultRule = {
  method: string;
  path: string;
  query?: Record<string, string>;
  /** So many matches pass before it acts. */
  skip?: number;
  /** Null for every match. */
  times?: number | null;
  delay?: number;
  answer?: { status: number; body?: unknown; headers?: Record<string, string> };
  drop?: boolean;
};
type Fault = FaultRule & { id: number; seen: number; acted: number; held: Set<() => void> };

const fits = ({ method, path, query = {} }: FaultRule, request: Incoming) =>
  method === request.method &&
  fitsPath(path, request.path) &&
  Object.entries(query).every(([key, value]) => request.query[key] === String(value));

/** A body given as text goes out as it is. */
export function injected({ answer: { status, body, headers = {} } = { status: 0 } }: FaultRule): Reply {
  const reply =
    typeof body === 'string' ? new Reply(body, { 'content-type': 'text/html' }, status) : json(body, status);
  for (const [name, value] of Object.entries(headers)) reply.headers[name.toLowerCase()] = value;
  return reply;
}

/** Makes chosen requests misbehave. */
export class Faults {
  private faults: Fault[] = [];
  private lastId = 0;

  add(rule: FaultRule): { id: number } {
    this.lastId += 1;
    this.faults.push({ ...rule, id: this.lastId, seen: 0, acted: 0, held: new Set() });
    return { id: this.lastId };
  }

  /** The rule that acts on this request. Every rule counts what it matches, so that several can take turns. */
  claim(request: Incoming): Fault | undefined {
    const matching = this.faults.filter((fault) => fits(fault, request));
    for (const fault of matching) fault.seen += 1;
    const acting = matching.find(
      ({ seen, skip = 0, acted, times = 1 }) => seen > skip && (times === null || acted < times),
    );
    if (acting) acting.acted += 1;
    return acting;
  }

  /** Waits for the rule's delay, or until the rule ends. */
  hold({ delay, held }: Fault): Promise<void> {
    return new Promise((resolve) => {
      const letGo = () => {
        clearTimeout(timer);
        held.delete(letGo);
        resolve();
      };
      const timer = setTimeout(letGo, delay);
      held.add(letGo);
    });
  }

  /** Ends one rule, or all; the answers they hold back go out. */
  end(id?: number) {
    const ending = this.faults.filter((fault) => id === undefined || fault.id === id);
    this.faults = this.faults.filter((fault) => !ending.includes(fault));
    for (const { held } of ending) for (const letGo of held) letGo();
  }
}
