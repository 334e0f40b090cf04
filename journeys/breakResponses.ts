import type { Page } from '@playwright/test';
import type { Club } from './club';
import { beginsLike, createStage, describeChange, nameOf, type Place, saysFailure } from './scenario';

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

/** `BREAK_ALL=1 npx playwright test brokenResponses` breaks every request in every way, leaves out every field and holds
 * back every answer, which takes more than an hour; `-g "come late"` plays only the last. Otherwise each request that
 * matters is broken in one way, in turns. */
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
    const isBelieved = isList ? ['null', 'list'].includes(way) : isChange && ['null', 'list', 'record'].includes(way);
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
