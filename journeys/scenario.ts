import type { Page, Request } from '@playwright/test';
import { type Club, enter, expect, NOW } from './club';

export type Step = (app: Page, club: Club) => Promise<unknown>;
export type Place = {
  /** Leads there from the login page, and types what is typed there. */
  given?: Step;
  /** Opens the screen, or sends the form. */
  when: Step;
  /** There is nothing to go back to, as the app itself opens or a purchase has just ended. */
  mayWait?: boolean;
  /** A failure closes the dialog; what stood in it is there when it opens again. */
  closes?: boolean;
  /** Asks anew where no button offers it; the same as before unless told otherwise. */
  again?: Step;
  /** Requests whose answers may be missing without a word, beside those of every page. Whole addresses. */
  extras?: string[];
  /** What the member changes while he waits for an answer, which is out of date by then. */
  meanwhile?: Step;
};

const API = '/vyronline/api/ver3';
export const nameOf = (request: Request) => `${request.method()} ${new URL(request.url()).pathname.replace(API, '')}`;

/** What a member sees. A toast is told apart, as it passes. */
export const look = (app: Page) =>
  app.evaluate(() => {
    const isSeen = (element: Element) => element.checkVisibility({ visibilityProperty: true });
    // biome-ignore lint/performance/useDomNodeTextContent: only what is drawn counts
    const textOf = (element: HTMLElement) => element.innerText;
    const textsOf = (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)].map(textOf);
    const toasts = textsOf(':has(> [data-testid="test:id/close_toast_msg"])');
    const passing = [...toasts, ...textsOf('body > [aria-live]')];
    const text = passing.reduce((rest, toast) => rest.replace(toast, ''), textOf(document.body));
    const typed = [...document.querySelectorAll<HTMLInputElement>('input, textarea')]
      .filter((field) => isSeen(field) && field.value)
      .map(({ value }) => value);
    const waysOn = [...document.querySelectorAll('[role=button], [role=link], [role=tab]')].filter(
      (way) => isSeen(way) && way.getAttribute('aria-disabled') !== 'true',
    );
    return {
      text: text
        .replace(/\s+/g, ' ')
        .replace(/(order number) \d+/i, '$1')
        .trim(),
      toasts: toasts.join(' ').replace(/\s+/g, ' ').trim(),
      typed,
      waysOn: waysOn.length,
    };
  });
export type View = Awaited<ReturnType<typeof look>>;

export const saysFailure = (text: string) => /wrong|fail|try again|unable|could not|error/i.test(text);

/** Long lists draw a little more or less of their end. */
export const beginsLike = (usual: View, now: View) => {
  const begin = ({ text }: View) => text.split(' ').slice(0, 40).join(' ');
  return begin(usual) === begin(now);
};

/** The words around the first difference. */
export const describeChange = (usual: View, now: View) => {
  const words = now.text.split(' ');
  const usualWords = usual.text.split(' ');
  const first = words.findIndex((word, index) => word !== usualWords[index]);
  const from = Math.max(0, (first < 0 ? words.length : first) - 3);
  return `"${words.slice(from, from + 25).join(' ')}" for "${usualWords.slice(from, from + 12).join(' ')}" ${now.toasts}`;
};

/** Starts the phone and the club anew each time, and knows what the app has asked since it stands at the place. */
export const createStage = (app: Page, club: Club, { given }: Place) => {
  let asked: Request[] = [];
  const scripts = new Set<Request>();
  app.on('request', (request) => {
    if (request.url().includes(API) && request.resourceType() === 'fetch') asked.push(request);
    if (request.resourceType() === 'script') scripts.add(request);
  });
  app.on('requestfinished', (request) => scripts.delete(request));
  app.on('requestfailed', (request) => scripts.delete(request));

  /** Dialogs fade by the browser's own time, and one may follow another. */
  const isFading = () =>
    app.evaluate(() =>
      document
        .getAnimations()
        .some(({ effect, playState }) => playState === 'running' && effect?.getComputedTiming().endTime !== Infinity),
    );
  const isWaiting = async () => {
    const requests: { status: number | null; rule: number | null }[] = await club.control('GET', '/requests');
    return (
      scripts.size > 0 || requests.some(({ status, rule }) => status === null && rule === null) || (await isFading())
    );
  };
  const beQuiet = async () => {
    for (let quiet = 0; quiet < 2; quiet = (await isWaiting()) ? 0 : quiet + 1) await app.waitForTimeout(40);
  };
  const settle = async () => {
    await beQuiet();
    await app.clock.runFor(700);
    await beQuiet();
    return look(app);
  };
  const countAsked = (name: string) => asked.filter((request) => nameOf(request) === name).length;
  return {
    beQuiet,
    settle,
    countAsked,
    asked: () => asked,
    begin: async () => {
      await app.goto('about:blank');
      await club.control('POST', '/reset', { now: NOW });
      await app.clock.setSystemTime(new Date(NOW));
      const browser = await app.context().newCDPSession(app);
      await browser.send('Storage.clearDataForOrigin', { origin: club.address, storageTypes: 'all' });
      await browser.detach();
      await enter(app, club);
      await given?.(app, club);
      const start = await settle();
      asked = [];
      return start;
    },
    /** Nobody waits longer than the app does. Gives what a member sees at first, and all that is said meanwhile. */
    waitInVain: async (name: string) => {
      await expect.poll(() => countAsked(name)).toBeGreaterThan(0);
      await beQuiet();
      const { waysOn } = await look(app);
      let toasts = '';
      for (let seen = 0; seen < 5 && seen < countAsked(name); ) {
        seen = countAsked(name);
        await app.clock.fastForward(51_000);
        await beQuiet();
        toasts += (await look(app)).toasts;
      }
      return { waysOn, toasts };
    },
  };
};
