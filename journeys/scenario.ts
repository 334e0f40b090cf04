import type { Page, Request } from '@playwright/test';
import { type Club, expect, NOW, openApp } from './club';

export type Step = (app: Page, club: Club) => Promise<unknown>;
/** Something a member does in the app, to be repeated with missing, wrong and late responses. */
export type Scenario = {
  /** Leads from the login page to the page where `when` happens, and fills in its fields. */
  given?: Step;
  /** Opens a page or submits a form. The requests that this step sends are tested. */
  when: Step;
  /** Allows the page to have no enabled control while it loads, because there is no page to go back to: the app is just
   * starting, or a purchase has just ended. */
  canBlockWhileLoading?: boolean;
  /** A failure closes the form's dialog. What the member has typed reappears when the dialog is opened again. */
  closesOnFailure?: boolean;
  /** Tries again after a failure when there is no retry button. By default it repeats `when`. */
  retry?: Step;
  /** Requests whose failure needs no message, such as `GET /receipts/{id}`, in addition to
   * `requestsOptionalEverywhere`. */
  optionalRequests?: string[];
  /** Changes the member's data while a response is delayed, so that the response is outdated when it arrives. */
  changeWhileWaiting?: Step;
};

const API_PATH = '/vyronline/api/ver3';
/** Returns the method and the path, such as `GET /orders/12`. */
export const getRequestName = (request: Request) =>
  `${request.method()} ${new URL(request.url()).pathname.replace(API_PATH, '')}`;

/** Reads what a member sees. Toasts are not part of `text`, because they disappear by themselves. */
export const readView = (app: Page) =>
  app.evaluate(() => {
    const isVisible = (element: Element) => element.checkVisibility({ visibilityProperty: true });
    // biome-ignore lint/performance/useDomNodeTextContent: hidden text must be left out
    const getText = (element: HTMLElement) => element.innerText;
    const getTexts = (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)].map(getText);
    const toasts = getTexts(':has(> [data-testid="test:id/close_toast_msg"])');
    const temporaryTexts = [...toasts, ...getTexts('body > [aria-live]')];
    const text = temporaryTexts.reduce(
      (remainingText, toast) => remainingText.replace(toast, ''),
      getText(document.body),
    );
    const typedTexts = [...document.querySelectorAll<HTMLInputElement>('input, textarea')]
      .filter((field) => isVisible(field) && field.value)
      .map(({ value }) => value);
    const enabledControls = [...document.querySelectorAll('[role=button], [role=link], [role=tab]')].filter(
      (control) => isVisible(control) && control.getAttribute('aria-disabled') !== 'true',
    );
    return {
      text: text
        .replace(/\s+/g, ' ')
        .replace(/(order number) \d+/i, '$1')
        .trim(),
      toasts: toasts.join(' ').replace(/\s+/g, ' ').trim(),
      typedTexts,
      enabledControlCount: enabledControls.length,
    };
  });
export type View = Awaited<ReturnType<typeof readView>>;

export const mentionsFailure = (text: string) => /wrong|fail|try again|unable|could not|error/i.test(text);

/** Compares the first 40 words only, because long lists may render a few entries more or less. */
export const hasSameBeginning = (usual: View, current: View) => {
  const getFirstWords = ({ text }: View) => text.split(' ').slice(0, 40).join(' ');
  return getFirstWords(usual) === getFirstWords(current);
};

/** Quotes both views from just before the first word that differs, and the current toasts. */
export const describeDifference = (usual: View, current: View) => {
  const words = current.text.split(' ');
  const usualWords = usual.text.split(' ');
  const firstDifference = words.findIndex((word, index) => word !== usualWords[index]);
  const start = Math.max(0, (firstDifference < 0 ? words.length : firstDifference) - 3);
  return `"${words.slice(start, start + 25).join(' ')}" instead of "${usualWords.slice(start, start + 12).join(' ')}" ${current.toasts}`;
};

/** Lets a scenario be played many times, each time from the same initial state, and records the app's requests. */
export const createScenarioRunner = (app: Page, club: Club, { given }: Scenario) => {
  let appRequests: Request[] = [];
  const loadingScripts = new Set<Request>();
  app.on('request', (request) => {
    if (request.url().includes(API_PATH) && request.resourceType() === 'fetch') appRequests.push(request);
    if (request.resourceType() === 'script') loadingScripts.add(request);
  });
  app.on('requestfinished', (request) => loadingScripts.delete(request));
  app.on('requestfailed', (request) => loadingScripts.delete(request));

  /** Dialogs fade in and out in real time, which the simulated clock doesn't control. */
  const isAnimating = () =>
    app.evaluate(() =>
      document
        .getAnimations()
        .some(({ effect, playState }) => playState === 'running' && effect?.getComputedTiming().endTime !== Infinity),
    );
  /** True while scripts or requests are loading, or a dialog is fading. Ignores requests that a fault delays. */
  const isBusy = async () => {
    const serverRequests: { status: number | null; rule: number | null }[] = await club.callControlApi(
      'GET',
      '/requests',
    );
    return (
      loadingScripts.size > 0 ||
      serverRequests.some(({ status, rule }) => status === null && rule === null) ||
      (await isAnimating())
    );
  };
  /** Waits for two idle checks in a row, because one dialog may follow another. */
  const waitUntilIdle = async () => {
    for (let idleChecks = 0; idleChecks < 2; idleChecks = (await isBusy()) ? 0 : idleChecks + 1)
      await app.waitForTimeout(40);
  };
  /** Reads the view after everything has loaded, and the app's short timers have run. */
  const readSettledView = async () => {
    await waitUntilIdle();
    await app.clock.runFor(700);
    await waitUntilIdle();
    return readView(app);
  };
  const countRequests = (name: string) => appRequests.filter((request) => getRequestName(request) === name).length;
  return {
    waitUntilIdle,
    readSettledView,
    countRequests,
    /** The requests that the app has sent since `startScenario`. */
    getRequests: () => appRequests,
    /** Resets the server and the phone, starts the app, and plays the scenario up to `when`. Returns the view at that
     * point. */
    startScenario: async () => {
      await app.goto('about:blank');
      await club.callControlApi('POST', '/reset', { now: NOW });
      await app.clock.setSystemTime(new Date(NOW));
      const devTools = await app.context().newCDPSession(app);
      await devTools.send('Storage.clearDataForOrigin', { origin: club.address, storageTypes: 'all' });
      await devTools.detach();
      await openApp(app, club);
      await given?.(app, club);
      const initialView = await readSettledView();
      appRequests = [];
      return initialView;
    },
    /** Lets a request and its retries time out. Returns how many controls were enabled while the first one was pending,
     * and the toasts shown after each timeout. */
    waitForTimeouts: async (name: string) => {
      await expect.poll(() => countRequests(name)).toBeGreaterThan(0);
      await waitUntilIdle();
      const { enabledControlCount } = await readView(app);
      let toasts = '';
      for (let timedOutCount = 0; timedOutCount < 5 && timedOutCount < countRequests(name); ) {
        timedOutCount = countRequests(name);
        await app.clock.fastForward(51_000);
        await waitUntilIdle();
        toasts += (await readView(app)).toasts;
      }
      return { enabledControlCount, toasts };
    },
  };
};
