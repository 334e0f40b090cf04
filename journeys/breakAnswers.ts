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
};

const page = '<!doctype html><html><body><h1>Closed for maintenance</h1></body></html>';
/** Silence is the answer that got lost: the club has done what it was asked for. */
const ways = {
  error: { answer: { status: 500 } },
  silence: { delay: 600_000 },
  page: { answer: { status: 200, body: page } },
  null: { answer: { status: 200, body: null } },
  list: { answer: { status: 200, body: [] } },
  record: { answer: { status: 200, body: {} } },
};
type Way = keyof typeof ways;
const allWays = Object.keys(ways) as Way[];

/** A picture or the name of a coach, what an offer is about, and what the app asks for on its own account. */
const extrasOfEveryPage = [
  'GET /apps/{id}/resources',
  'GET /customers/{id}/devices',
  'POST /customers/{id}/devices',
  'GET /products/events',
  'GET /products/groupactivities',
  'GET /products/groupactivities/{id}',
  'GET /products/services/{id}',
  'GET /products/valuecards/{id}',
  'GET /webcategories/{id}',
];

/** Where nothing is found, the weeks to come are searched, too. */
const MANY = 8;

const API = '/vyronline/api/ver3';
const nameOf = (request: Request) => `${request.method()} ${new URL(request.url()).pathname.replace(API, '')}`;

/** What a member sees. A toast is told apart, as it passes. */
const look = (app: Page) =>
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
      toasts: toasts.join(' ').trim(),
      typed,
      waysOn: waysOn.length,
    };
  });
type View = Awaited<ReturnType<typeof look>>;

const saysFailure = (text: string) => /wrong|fail|try again|unable|could not|error/i.test(text);

/** Long lists draw a little more or less of their end. */
const beginsLike = (usual: View, now: View) => {
  const begin = ({ text }: View) => text.split(' ').slice(0, 40).join(' ');
  return begin(usual) === begin(now);
};

/** The words around the first difference. */
const describeChange = (usual: View, now: View) => {
  const words = now.text.split(' ');
  const usualWords = usual.text.split(' ');
  const first = words.findIndex((word, index) => word !== usualWords[index]);
  const from = Math.max(0, (first < 0 ? words.length : first) - 3);
  return `"${words.slice(from, from + 25).join(' ')}" for "${usualWords.slice(from, from + 12).join(' ')}" ${now.toasts}`;
};

/** Starts the phone and the club anew each time, and knows what the app has asked since it stands at the place. */
const createStage = (app: Page, club: Club, { given }: Place) => {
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

/** `BREAK_ALL=1 npx playwright test brokenAnswers` breaks every request in every way and leaves out every field, which
 * takes an hour. Otherwise each request that matters is broken in one way, in turns. */
export const breaksAll = Boolean(process.env.BREAK_ALL);

/** Plays what a member does here once for each broken answer. Gives what a member could not live with. */
export const breakAnswers = async (app: Page, club: Club, errors: string[], place: Place, turn: number) => {
  const { when, again = when, mayWait = false, closes = false, extras = [] } = place;
  const { begin, settle, asked, countAsked, waitInVain } = createStage(app, club, place);
  app.setDefaultTimeout(10_000);

  await begin();
  await when(app, club);
  const usual = await settle();
  const requests = new Map<string, { times: number; isList: boolean }>();
  for (const request of asked()) {
    const answer = await (await request.response())?.json().catch(() => null);
    requests.set(nameOf(request), { times: countAsked(nameOf(request)), isList: Array.isArray(answer) });
  }
  const names = [...requests.keys()];
  const hasChanges = names.some((name) => !name.startsWith('GET'));
  if (names.length === 0) return ['This place asks for nothing, so there is nothing to break'];
  const isExtra = (name: string) => [...extrasOfEveryPage, ...extras].includes(name.replace(/\/\d+/g, '/{id}'));
  const needed = names.filter((name) => !isExtra(name));

  const faults: string[] = [];
  const breakOne = async (name: string, way: Way) => {
    const [method = '', path = ''] = name.split(' ');
    const { times = 0, isList } = requests.get(name) ?? {};
    const isChange = method !== 'GET';
    const { typed } = await begin();
    errors.length = 0;
    await club.addRule({ method, path, times: null, ...ways[way] });
    await when(app, club);
    const meanwhile = way === 'silence' ? await waitInVain(name) : undefined;
    const now = await settle();
    const complain = (text: string, view = now) =>
      faults.push(`${name} answered by ${way}: ${text}: ${describeChange(usual, view)}`);

    if (meanwhile?.waysOn === 0 && !mayWait && !hasChanges) complain('no way back while the club is slow');
    if (countAsked(name) > 2 * times + MANY) complain(`asked ${countAsked(name)} times`);
    if (errors.length > 0) complain(`error in the page: ${errors.splice(0)}`);
    if (now.waysOn === 0) complain('no way on');

    const isSame = now.text === usual.text;
    const isSaid = saysFailure(now.toasts + (meanwhile?.toasts ?? '')) || (!isSame && saysFailure(now.text));
    const isBelieved = isList ? ['null', 'list'].includes(way) : isChange && ['null', 'record'].includes(way);
    const isDone = !isChange || way === 'silence';
    if (!isSaid && !isBelieved && !isExtra(name) && !(isDone && isSame)) complain('nothing is said');
    if (!isBelieved && !isDone && usual.toasts && now.toasts.includes(usual.toasts)) complain('success is claimed');
    if (!isSaid) return;

    const lost = isChange && !closes ? typed.filter((text) => !now.typed.includes(text)) : [];
    if (lost.length > 0) complain(`${lost} is gone`);
    await club.endRules();
    const button = app.getByText(/try again$|^retry$/i).filter({ visible: true });
    const hasButton = (await button.count()) > 0;
    // What only follows a change is loaded again wherever it shows. What was done unheard cannot be done again.
    if ((way === 'silence' || !isChange) && hasChanges && !hasButton) return;
    if (hasButton) await button.first().click();
    else if (!isSame) await again(app, club).catch(() => complain('cannot be tried again'));
    let after = await settle();
    for (let tries = 0; tries < 5 && !beginsLike(usual, after); tries++) after = await settle();
    if (!beginsLike(usual, after)) complain('another try leads elsewhere', after);
    if (errors.length > 0) complain(`error in the page: ${errors.splice(0)}`);
  };

  for (const [index, name] of (breaksAll || needed.length === 0 ? names : needed).entries()) {
    const chosen = breaksAll ? allWays : [allWays[(turn + index) % allWays.length] ?? 'error'];
    for (const way of chosen) await breakOne(name, way);
  }
  return faults;
};

type Fields = Record<string, unknown>;
const isFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Every field by its path, such as `items.0.price`. Of a list the first entry stands for all. */
const listFields = (value: unknown, path: string[] = []): string[][] => {
  if (Array.isArray(value)) return value.length > 0 ? listFields(value[0], [...path, '0']) : [];
  if (!isFields(value)) return [];
  return Object.keys(value).flatMap((name) => [[...path, name], ...listFields(value[name], [...path, name])]);
};

const leaveOut = (answer: unknown, path: string[]) => {
  const copy = structuredClone(answer);
  let holder = copy;
  for (const step of path.slice(0, -1)) holder = Reflect.get(Object(holder), step);
  Reflect.deleteProperty(Object(holder), path.at(-1) ?? '');
  return copy;
};

/** What no member should read. */
const isNoText = /undefined|null|NaN|Invalid Date|\[object/;

/** Plays what a member does here once for each field that the club leaves out, in one entry of a list. */
export const leaveOutFields = async (app: Page, club: Club, errors: string[], place: Place) => {
  const { begin, settle, asked } = createStage(app, club, place);
  app.setDefaultTimeout(10_000);
  await begin();
  await place.when(app, club);
  const usual = await settle();
  const answers = new Map<string, unknown>();
  for (const request of asked()) {
    if (!answers.has(nameOf(request))) {
      answers.set(nameOf(request), await (await request.response())?.json().catch(() => null));
    }
  }

  const faults: string[] = [];
  for (const [name, answer] of answers) {
    const [method = '', path = ''] = name.split(' ');
    for (const field of listFields(answer)) {
      await begin();
      errors.length = 0;
      await club.addRule({ method, path, times: null, answer: { status: 200, body: leaveOut(answer, field) } });
      await place.when(app, club).catch((error: Error) => errors.push(error.message.slice(0, 200)));
      const now = await settle();
      const complain = (text: string) =>
        faults.push(`${name} without ${field.join('.')}: ${text}: ${describeChange(usual, now)}`);
      if (errors.length > 0) complain(`error in the page: ${errors.splice(0)}`);
      else if (isNoText.test(now.text + now.toasts)) complain('no text');
      else if (now.waysOn === 0 && usual.waysOn > 0) complain('no way on');
      else if (Array.isArray(answer) && saysFailure(now.text) && !saysFailure(usual.text)) complain('the list is gone');
    }
  }
  return faults;
};
