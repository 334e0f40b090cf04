/** Measures how smoothly the two longest lists scroll, with 2000 entries each and a CPU that is slowed down four
 * times. */
import type { Browser, Page } from '@playwright/test';
import { startClubServer } from '../club-server/startClubServer';

const CPU_SLOWDOWN = 4;
const ENTRY_COUNT = 2000;
const DAY_MS = 24 * 60 * 60 * 1000;
/** The server's responses are delayed, so that the page has finished rendering when the measurement begins. */
const RESPONSE_DELAY_MS = 300;

type List = {
  name: string;
  days: number;
  /** The API path that returns the entries. */
  path: string;
  /** How many requests to `path` get the 2000 entries. Later requests get the demo club's normal data. Null means that
   * all requests get the 2000 entries. */
  requestCount: number | null;
  /** How many responses must arrive before the first card can appear. */
  neededResponses: number;
  createEntry: (index: number, start: number) => { duration: { start: string } };
  listSelector: string;
  cardSelector: string;
  /** Books an entry for the member, to see which cards render again. */
  bookEntry?: (address: string) => Promise<void>;
  /** Opens the list in the app. Calls `slowDownCpu` right before the press that loads the entries. */
  openList: (page: Page, slowDownCpu: () => Promise<void>) => Promise<void>;
};

const period = (start: number) => ({
  start: new Date(start).toISOString(),
  end: new Date(start + 60 * 60 * 1000).toISOString(),
});

const callControlApi = async (address: string, path: string, body: object) => {
  const response = await fetch(`${address}/club-control${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  if (!response.ok) throw new Error(`The demo club rejected the request to ${path}`);
};

const lists: List[] = [
  {
    name: 'Bookable times',
    days: 14,
    path: '/products/services/304/suggestions',
    requestCount: 2,
    neededResponses: 3,
    createEntry: (_, start) => ({
      duration: period(start),
      availableSlots: 2,
      price: { amount: 8000, currency: 'SEK' },
    }),
    listSelector: '[data-testid="test:id/services_section_list"]',
    cardSelector: '[data-testid="test:id/service_card"]',
    openList: async (page, slowDownCpu) => {
      await page.getByRole('link').getByText('Coaches and Courts', { exact: true }).click();
      await page.getByTestId('test:id/service_filter_selector').filter({ hasText: 'Select' }).click();
      await page.getByTestId('test:id/Sauna_Hour_filter_option').click();
      await page.getByRole('button', { name: 'Back' }).last().click();
      await slowDownCpu();
      await page.getByRole('button', { name: 'Filter Results' }).click();
    },
  },
  {
    name: 'Classes',
    days: 7,
    path: '/businessunits/1/groupactivities',
    requestCount: null,
    neededResponses: 1,
    createEntry: (index, start) => ({
      id: 50000 + index,
      name: 'Garden Yoga',
      cancelled: false,
      businessUnit: { id: 1, name: 'Apple Yard' },
      duration: period(start),
      groupActivityProduct: { id: 101 },
      instructors: [{ id: 811, name: 'Astrid Acorn' }],
      locations: [{ name: 'Greenhouse' }],
      slots: {
        leftToBook: 5,
        leftToBookIncDropin: 5,
        hasWaitingList: true,
        inWaitingList: 0,
        total: 20,
        totalBookable: 20,
      },
    }),
    listSelector: '[data-testid="class_items_list"]',
    cardSelector: '[data-testid^="test:id/card_item_"]',
    bookEntry: (address) =>
      callControlApi(address, '/records/classBookings', {
        id: 9999,
        owner: 1001,
        type: 'groupActivityBooking',
        groupActivity: { id: 50006, name: 'Garden Yoga' },
        businessUnit: { id: 1, name: 'Apple Yard' },
        duration: period(Date.now()),
        isDebited: false,
        groupActivityBooking: { id: 9999 },
      }),
    openList: async (page, slowDownCpu) => {
      await page.getByLabel('Classes', { exact: true }).click();
      await page.getByRole('button', { name: 'OKAY' }).click();
      await page.getByLabel('Apple Yard').click();
      await slowDownCpu();
      await page.getByRole('button', { name: 'SAVE' }).click();
    },
  },
];

/** Returns how many milliseconds pass between the arrival of the first card's data and its appearance. Runs in the
 * page, like the scripts below, because Playwright would notice the card too late. */
const measureFirstCard = `async ({ card, path, neededResponses }) => {
  const getResponses = () => performance.getEntriesByType('resource').filter(({ name }) => name.includes(path));
  const deadline = performance.now() + 30000;
  while (!document.querySelector(card) && performance.now() < deadline) await new Promise(requestAnimationFrame);
  await new Promise((resolve) => setTimeout(resolve));
  const responseEnds = getResponses().map(({ responseEnd }) => responseEnd).sort((one, other) => one - other);
  return performance.now() - responseEnds[neededResponses - 1];
}`;

/** Scrolls fast for four seconds. Returns the frame time in ms that 95 % of the frames stay under, and how often the
 * screen was blank, in percent. */
const measureFastScroll = `async ({ list, card }) => {
  const element = document.querySelector(list);
  const { top, height, left, width } = element.getBoundingClientRect();
  const frames = [];
  const samples = { all: 0, blank: 0 };
  let previousFrame = performance.now();
  const end = previousFrame + 4000;
  while (previousFrame < end) {
    const now = await new Promise(requestAnimationFrame);
    frames.push(now - previousFrame);
    element.scrollTop += (now - previousFrame) * 4;
    previousFrame = now;
    // There are gaps between cards and around the headings of days, so a point counts as blank only if no card is near.
    for (let y = top + 60; y < top + height - 130; y += 200) {
      const isNearCard = [0, 30, 60, 90].some((step) =>
        document.elementFromPoint(left + width / 2, y + step)?.closest(card));
      samples.all += 1;
      if (!isNearCard) samples.blank += 1;
    }
  }
  frames.sort((one, other) => one - other);
  return { longFrame: frames[Math.floor(frames.length * 0.95)], blank: (100 * samples.blank) / samples.all };
}`;

/** Selects the last day, and returns the milliseconds until its heading and a card are visible. */
const measureJumpToLastDay = `async ({ list, card }) => {
  const element = document.querySelector(list);
  const { top, left, width } = element.getBoundingClientRect();
  const start = performance.now();
  [...document.querySelectorAll('[data-testid="test:id/date_block"]')].at(-1).click();
  const findDayHeading = () =>
    [...element.querySelectorAll('[role=heading]')].find((one) => Math.abs(one.getBoundingClientRect().top - top) < 60);
  const isDayVisible = () => findDayHeading() && document.elementFromPoint(left + width / 2, top + 120)?.closest(card);
  while (!isDayVisible() && performance.now() - start < 5000) await new Promise(requestAnimationFrame);
  return { lastDay: performance.now() - start };
}`;

/** Returns how many cards render again after a booking. Compares their props, because React creates new ones whenever a
 * card renders. */
const countRerenderedCards = `async ({ card }) => {
  const read = () => new Map([...document.querySelectorAll(card)].map((element) =>
    [element, element[Object.keys(element).find((key) => key.startsWith('__reactProps'))]]));
  const before = read();
  const open = (label) => document.querySelector('[role=tab][aria-label^="' + label + '"]').click();
  open('Info');
  await new Promise((resolve) => setTimeout(resolve, 1000));
  open('Classes');
  await new Promise((resolve) => setTimeout(resolve, 5000));
  const after = read();
  return { rerendered: [...before].filter(([element, props]) => after.get(element) !== props).length, cards: before.size };
}`;

/** Makes the demo club return `ENTRY_COUNT` entries, spread evenly over the list's days. */
const simulateEntries = async (address: string, { days, path, requestCount, createEntry }: List) => {
  const today = new Date().setHours(0, 0, 0, 0);
  const entries = Array.from({ length: ENTRY_COUNT }, (_, index) =>
    createEntry(index, today + (index % days) * DAY_MS + 12 * 60 * 60 * 1000 + Math.floor(index / days) * 60 * 1000),
  );
  await callControlApi(address, '/rules', {
    method: 'GET',
    path,
    times: requestCount,
    delay: RESPONSE_DELAY_MS,
    answer: { status: 200, body: entries },
  });
};

type LogIn = (page: Page, address: string) => Promise<void>;

export const measureLists = async (browser: Browser, app: string, logIn: LogIn) => {
  const rows: string[] = [];
  for (const list of lists) {
    const { address, stop } = await startClubServer({ port: 0, webAppFolder: app });
    await simulateEntries(address, list);
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    const parameters = JSON.stringify({
      list: list.listSelector,
      card: list.cardSelector,
      path: list.path,
      neededResponses: list.neededResponses,
    });
    const runInPage = async (script: string) => Object(await page.evaluate(`(${script})(${parameters})`));
    await logIn(page, address);
    let firstCard: Promise<unknown> = Promise.resolve();
    await list.openList(page, async () => {
      const devTools = await context.newCDPSession(page);
      await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
      firstCard = page.evaluate(`(${measureFirstCard})(${parameters})`);
    });
    const firstCardDelay = Number(await firstCard);
    await page.waitForTimeout(2000);
    const { longFrame, blank } = await runInPage(measureFastScroll);
    const { lastDay } = await runInPage(measureJumpToLastDay);
    await page.waitForTimeout(2000);
    await list.bookEntry?.(address);
    const renders = list.bookEntry ? await runInPage(countRerenderedCards) : null;
    rows.push(
      `${list.name}, ${ENTRY_COUNT} entries: first card ${Math.round(firstCardDelay)} ms after the response; when scrolled fast, 95 % of the frames take less than ${Math.round(longFrame)} ms, and the screen is blank ${blank.toFixed(1)} % of the time; last day visible after ${Math.round(lastDay)} ms`,
    );
    if (renders) rows.push(`${list.name}: one booking re-renders ${renders.rerendered} of ${renders.cards} cards`);
    await context.close();
    await stop();
  }
  return rows;
};
