/** How the long lists feel: two thousand classes or free times on a processor slowed four times. */
import type { Browser, Page } from '@playwright/test';
import { startClubServer } from '../club-server/startClubServer';

const CPU_SLOWDOWN = 4;
const ENTRIES = 2000;
const DAY = 24 * 60 * 60 * 1000;
/** A club that answers at once would be timed while the page that waits for it is still being drawn. */
const WAY_TO_CLUB = 300;

type List = {
  name: string;
  days: number;
  /** Where the club is asked for the entries, and how often until it has told them all; null where it always is. */
  path: string;
  asks: number | null;
  /** How many answers the first card needs. */
  needs: number;
  makeEntry: (index: number, start: number) => { duration: { start: string } };
  list: string;
  card: string;
  /** Gives one of the last day's entries to the member. */
  book?: (address: string) => Promise<void>;
  /** Ends with the press that asks the club. */
  open: (page: Page, slowDown: () => Promise<void>) => Promise<void>;
};

const period = (start: number) => ({
  start: new Date(start).toISOString(),
  end: new Date(start + 60 * 60 * 1000).toISOString(),
});

const control = async (address: string, path: string, body: object) => {
  const answer = await fetch(`${address}/club-control${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
  if (!answer.ok) throw new Error(`The club refused ${path}`);
};

const lists: List[] = [
  {
    name: 'Free times',
    days: 14,
    path: '/products/services/304/suggestions',
    asks: 2,
    needs: 3,
    makeEntry: (_, start) => ({
      duration: period(start),
      availableSlots: 2,
      price: { amount: 8000, currency: 'SEK' },
    }),
    list: '[data-testid="test:id/services_section_list"]',
    card: '[data-testid="test:id/service_card"]',
    open: async (page, slowDown) => {
      await page.getByRole('link').getByText('Coaches and Courts', { exact: true }).click();
      await page.getByTestId('test:id/service_filter_selector').filter({ hasText: 'Select' }).click();
      await page.getByTestId('test:id/Sauna_Hour_filter_option').click();
      await page.getByRole('button', { name: 'Back' }).last().click();
      await slowDown();
      await page.getByRole('button', { name: 'Filter Results' }).click();
    },
  },
  {
    name: 'Classes',
    days: 7,
    path: '/businessunits/1/groupactivities',
    asks: null,
    needs: 1,
    makeEntry: (index, start) => ({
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
    list: '[data-testid="class_items_list"]',
    card: '[data-testid^="test:id/card_item_"]',
    book: (address) =>
      control(address, '/records/classBookings', {
        id: 9999,
        owner: 1001,
        type: 'groupActivityBooking',
        groupActivity: { id: 50006, name: 'Garden Yoga' },
        businessUnit: { id: 1, name: 'Apple Yard' },
        duration: period(Date.now()),
        isDebited: false,
        groupActivityBooking: { id: 9999 },
      }),
    open: async (page, slowDown) => {
      await page.getByLabel('Classes', { exact: true }).click();
      await page.getByRole('button', { name: 'OKAY' }).click();
      await page.getByLabel('Apple Yard').click();
      await slowDown();
      await page.getByRole('button', { name: 'SAVE' }).click();
    },
  },
];

/** These run in the page: questions from outside would come too late. */
const timeFirstCard = `async ({ card, path, needs }) => {
  const answers = () => performance.getEntriesByType('resource').filter(({ name }) => name.includes(path));
  const giveUp = performance.now() + 30000;
  while (!document.querySelector(card) && performance.now() < giveUp) await new Promise(requestAnimationFrame);
  await new Promise((drawn) => setTimeout(drawn));
  const ends = answers().map(({ responseEnd }) => responseEnd).sort((one, other) => one - other);
  return performance.now() - ends[needs - 1];
}`;

const fling = `async ({ list, card }) => {
  const element = document.querySelector(list);
  const { top, height, left, width } = element.getBoundingClientRect();
  const frames = [];
  const looks = { all: 0, blank: 0 };
  let last = performance.now();
  const end = last + 4000;
  while (last < end) {
    const now = await new Promise(requestAnimationFrame);
    frames.push(now - last);
    element.scrollTop += (now - last) * 4;
    last = now;
    // Between two cards, and around the name of a day, there is nothing: only a place far from any card is blank.
    for (let y = top + 60; y < top + height - 130; y += 200) {
      const isNearCard = [0, 30, 60, 90].some((step) =>
        document.elementFromPoint(left + width / 2, y + step)?.closest(card));
      looks.all += 1;
      if (!isNearCard) looks.blank += 1;
    }
  }
  frames.sort((one, other) => one - other);
  return { longFrame: frames[Math.floor(frames.length * 0.95)], blank: (100 * looks.blank) / looks.all };
}`;

const jump = `async ({ list, card }) => {
  const element = document.querySelector(list);
  const { top, left, width } = element.getBoundingClientRect();
  const start = performance.now();
  [...document.querySelectorAll('[data-testid="test:id/date_block"]')].at(-1).click();
  const findName = () =>
    [...element.querySelectorAll('[role=heading]')].find((one) => Math.abs(one.getBoundingClientRect().top - top) < 60);
  const isThere = () => findName() && document.elementFromPoint(left + width / 2, top + 120)?.closest(card);
  while (!isThere() && performance.now() - start < 5000) await new Promise(requestAnimationFrame);
  return { lastDay: performance.now() - start };
}`;

/** React gives an element new properties whenever it draws its component again. */
const countDrawn = `async ({ card }) => {
  const read = () => new Map([...document.querySelectorAll(card)].map((element) =>
    [element, element[Object.keys(element).find((key) => key.startsWith('__reactProps'))]]));
  const before = read();
  const open = (label) => document.querySelector('[role=tab][aria-label^="' + label + '"]').click();
  open('Info');
  await new Promise((resolve) => setTimeout(resolve, 1000));
  open('Classes');
  await new Promise((resolve) => setTimeout(resolve, 5000));
  const after = read();
  return { redrawn: [...before].filter(([element, props]) => after.get(element) !== props).length, cards: before.size };
}`;

const fill = async (address: string, { days, path, asks, makeEntry }: List) => {
  const today = new Date().setHours(0, 0, 0, 0);
  const entries = Array.from({ length: ENTRIES }, (_, index) =>
    makeEntry(index, today + (index % days) * DAY + 12 * 60 * 60 * 1000 + Math.floor(index / days) * 60 * 1000),
  );
  await control(address, '/rules', {
    method: 'GET',
    path,
    times: asks,
    delay: WAY_TO_CLUB,
    answer: { status: 200, body: entries },
  });
};

type LogIn = (page: Page, address: string) => Promise<void>;

export const measureLists = async (browser: Browser, app: string, logIn: LogIn) => {
  const rows: string[] = [];
  for (const list of lists) {
    const { address, stop } = await startClubServer({ port: 0, app });
    await fill(address, list);
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    const marks = JSON.stringify({ list: list.list, card: list.card, path: list.path, needs: list.needs });
    const run = async (script: string) => Object(await page.evaluate(`(${script})(${marks})`));
    await logIn(page, address);
    let firstCard: Promise<unknown> = Promise.resolve();
    await list.open(page, async () => {
      const devTools = await context.newCDPSession(page);
      await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
      firstCard = page.evaluate(`(${timeFirstCard})(${marks})`);
    });
    const firstCardAfter = Number(await firstCard);
    await page.waitForTimeout(2000);
    const { longFrame, blank } = await run(fling);
    const { lastDay } = await run(jump);
    await page.waitForTimeout(2000);
    await list.book?.(address);
    const drawn = list.book ? await run(countDrawn) : null;
    rows.push(
      `${list.name}, ${ENTRIES}: first card ${Math.round(firstCardAfter)} ms after the data; flung, 95 % of the frames under ${Math.round(longFrame)} ms and ${blank.toFixed(1)} % blank; last day after ${Math.round(lastDay)} ms`,
    );
    if (drawn) rows.push(`${list.name}: one booking redraws ${drawn.redrawn} of ${drawn.cards} cards`);
    await context.close();
    await stop();
  }
  return rows;
};
