import { type IncomingRequest, matchesPath } from './incomingRequest';
import { jsonResponse, ResponseData } from './responseData';

/** A test's instruction to delay, replace or drop the responses to matching requests. */
export type FaultRule = {
  method: string;
  path: string;
  query?: Record<string, string>;
  /** How many matching requests to leave alone first. */
  skip?: number;
  /** How many requests the rule applies to, 1 by default. Null means all. */
  times?: number | null;
  /** In milliseconds. */
  delay?: number;
  /** The response to send instead of the real one. */
  answer?: { status: number; body?: unknown; headers?: Record<string, string> };
  /** Closes the connection without a response. */
  drop?: boolean;
};
type Fault = FaultRule & { id: number; matchCount: number; useCount: number; endDelays: Set<() => void> };

const matchesRule = ({ method, path, query = {} }: FaultRule, request: IncomingRequest) =>
  method === request.method &&
  matchesPath(path, request.path) &&
  Object.entries(query).every(([key, value]) => request.query[key] === String(value));

/** Creates the response that a rule's `answer` defines. A string is sent as HTML, and any other body as JSON. */
export function createFaultResponse({ status, body, headers = {} }: NonNullable<FaultRule['answer']>): ResponseData {
  const responseData =
    typeof body === 'string'
      ? new ResponseData(body, { 'content-type': 'text/html' }, status)
      : jsonResponse(body, status);
  for (const [name, value] of Object.entries(headers)) responseData.headers[name.toLowerCase()] = value;
  return responseData;
}

/** Keeps the fault rules that tests have added, and applies them to requests. */
export class Faults {
  private faults: Fault[] = [];
  private lastId = 0;

  add(rule: FaultRule): { id: number } {
    this.lastId += 1;
    this.faults.push({ ...rule, id: this.lastId, matchCount: 0, useCount: 0, endDelays: new Set() });
    return { id: this.lastId };
  }

  /** Returns the rule that applies to this request, if any. Every matching rule counts the request, so that `skip` can
   * make several rules apply one after another. */
  selectFault(request: IncomingRequest): Fault | undefined {
    const matchingFaults = this.faults.filter((fault) => matchesRule(fault, request));
    for (const fault of matchingFaults) fault.matchCount += 1;
    const activeFault = matchingFaults.find(
      ({ matchCount, skip = 0, useCount, times = 1 }) => matchCount > skip && (times === null || useCount < times),
    );
    if (activeFault) activeFault.useCount += 1;
    return activeFault;
  }

  /** Resolves after the rule's delay, or as soon as the rule is removed. */
  waitForDelay({ delay, endDelays }: Fault): Promise<void> {
    return new Promise((resolve) => {
      const endDelay = () => {
        clearTimeout(timer);
        endDelays.delete(endDelay);
        resolve();
      };
      const timer = setTimeout(endDelay, delay);
      endDelays.add(endDelay);
    });
  }

  /** Removes one rule or, without an `id`, all of them. Responses that they were delaying are sent immediately. */
  removeRules(id?: number) {
    const removedFaults = this.faults.filter((fault) => id === undefined || fault.id === id);
    this.faults = this.faults.filter((fault) => !removedFaults.includes(fault));
    for (const { endDelays } of removedFaults) for (const endDelay of endDelays) endDelay();
  }
}
