const POLL_PERIOD_MS = 50;
const MAX_POLLS = 100;
const WATCHDOG_MS = 5000;

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Sends order requests one at a time, in the order of the calls. No wait is endless: a slow request gives way to the
 * next one after a while, and a request that has waited too long goes out beside the others. */
export class OrderQueue {
  private requestsQueue: number[] = [];
  private nextElementNumber = 1;

  async handleOrderRequest<Answer>(request: () => Promise<Answer>) {
    const ticket = this.nextElementNumber++;
    await this.waitUntilQueueIsReady(ticket);
    const watchdog = setTimeout(() => this.release(ticket), WATCHDOG_MS);
    try {
      return await request();
    } finally {
      clearTimeout(watchdog);
      this.release(ticket);
    }
  }

  private async waitUntilQueueIsReady(ticket: number) {
    this.requestsQueue.push(ticket);
    for (let polls = 0; this.requestsQueue[0] !== ticket && polls < MAX_POLLS; polls++) await wait(POLL_PERIOD_MS);
  }

  private release(ticket: number) {
    this.requestsQueue = this.requestsQueue.filter((waiting) => waiting !== ticket);
  }
}
