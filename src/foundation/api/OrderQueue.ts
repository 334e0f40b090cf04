const POLL_PERIOD_MS = 50;
const MAX_POLLS = 100;
const WATCHDOG_MS = 5000;

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Sends requests for orders one at a time, in the order of the calls. If a request gets no response within 5 seconds,
 * the next one is sent anyway. No request waits in the queue for longer than 5 seconds. */
export class OrderQueue {
  private requestsQueue: number[] = [];
  private nextElementNumber = 1;

  async handleOrderRequest<Result>(request: () => Promise<Result>) {
    const ticket = this.nextElementNumber++;
    await this.waitUntilQueueIsReady(ticket);
    const watchdog = setTimeout(() => this.removeFromQueue(ticket), WATCHDOG_MS);
    try {
      return await request();
    } finally {
      clearTimeout(watchdog);
      this.removeFromQueue(ticket);
    }
  }

  /** Waits until the ticket is the first one in the queue, but no longer than 5 seconds. */
  private async waitUntilQueueIsReady(ticket: number) {
    this.requestsQueue.push(ticket);
    for (let polls = 0; this.requestsQueue[0] !== ticket && polls < MAX_POLLS; polls++) await wait(POLL_PERIOD_MS);
  }

  private removeFromQueue(ticket: number) {
    this.requestsQueue = this.requestsQueue.filter((queuedTicket) => queuedTicket !== ticket);
  }
}
