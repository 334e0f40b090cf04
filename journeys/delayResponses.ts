import type { Page, Request } from '@playwright/test';
import type { Club } from './club';
import { createWaysOn } from './interruptions';
import { beginsLike, createStage, describeChange, nameOf, type Place, saysFailure, type View } from './scenario';

/** One of the answers to a request: `skip` others come before it. */
type Answer = { name: string; skip: number };
/** Whom the answer meets. */
type Who = 'same' | 'next';

/** Records of the club that belong to members. */
const belongings = [
  'members',
  'orders',
  'classBookings',
  'serviceBookings',
  'eventBookings',
  'valueCards',
  'subscriptions',
  'consents',
];

/** The club's catalogue is for everybody. */
const isAboutSomebody = (request: Request) => request.method() !== 'GET' || 'authorization' in request.headers();

/** Plays what a member does here twice for each answer: it comes when he has gone on to something else, and when he has
 * logged out and the next one is in. What also happens when it comes in time is no fault of its lateness. Gives what
 * nobody should meet, and tells of each answer at once, as all of them take long. */
export const delayAnswers = async (
  app: Page,
  club: Club,
  errors: string[],
  place: Place,
  tell: (line: string) => void,
) => {
  const stage = createStage(app, club, place);
  const { begin, settle, beQuiet, asked, countAsked } = stage;
  const { goElsewhere, changeMember, lookAround } = createWaysOn(app, club, place, stage);
  app.setDefaultTimeout(10_000);

  await begin();
  await place.when(app, club);
  const usual = await settle();
  const answers: Answer[] = [...new Set(asked().map(nameOf))].flatMap((name) =>
    [...new Set([0, countAsked(name) - 1])].map((skip) => ({ name, skip })),
  );
  if (place.meanwhile) await goElsewhere(false);

  const readBelongings = async () =>
    JSON.stringify(await Promise.all(belongings.map((name) => club.control('GET', `/records/${name}`))));

  /** What a new start shows, by what the club held then. */
  const freshViews = new Map<string, Record<string, View>>();
  const findOutdated = async () => {
    const shown = await lookAround();
    if (!shown) return [];
    const compare = (fresh: Record<string, View>) =>
      Object.entries(fresh).flatMap(([name, view]) => {
        const old = shown[name];
        if (old && beginsLike(old, view)) return [];
        return `old ${name}: ${old ? describeChange(view, old) : 'gone'}`;
      });
    const held = await readBelongings();
    const known = freshViews.get(held);
    if (known && compare(known).length === 0) return [];
    await app.reload();
    await beQuiet();
    const fresh = (await lookAround()) ?? {};
    freshViews.set(held, fresh);
    return compare(fresh);
  };

  /** Without `late` all answers come in time. Gives nothing where nobody can go on before the answer is there. */
  const play = async (who: Who, late?: Answer) => {
    await begin();
    errors.length = 0;
    if (late) {
      const [method = '', path = ''] = late.name.split(' ');
      await club.addRule({ method, path, skip: late.skip, delay: 600_000 });
    }
    await place.when(app, club);
    await beQuiet();
    if (!(await (who === 'same' ? goElsewhere(Boolean(late)) : changeMember()))) return undefined;
    const before = await settle();
    const held = await readBelongings();
    const askedBefore = asked().length;
    await club.endRules();

    const faults = new Set<string>();
    for (const wait of [0, 3000]) {
      await app.clock.runFor(wait);
      const now = await settle();
      if (now.text !== before.text) faults.add(`the page changes: ${describeChange(before, now)}`);
      const isOwnNews = who === 'same' && (!saysFailure(now.toasts) || usual.toasts.includes(now.toasts));
      if (!isOwnNews && !before.toasts.includes(now.toasts)) faults.add(`says "${now.toasts}"`);
    }
    if (who === 'next') {
      for (const request of asked().slice(askedBefore).filter(isAboutSomebody)) faults.add(`asks ${nameOf(request)}`);
      if ((await readBelongings()) !== held) faults.add('the club holds something else');
    }
    for (const outdated of await findOutdated()) faults.add(outdated);
    if (errors.length > 0) faults.add(`error in the page: ${errors.splice(0)}`);
    return [...faults];
  };

  const found: string[] = [];
  for (const who of ['same', 'next'] as const) {
    let inTime: string[] | undefined;
    for (const late of answers) {
      const title = `${late.name}${late.skip ? `, time ${late.skip + 1},` : ''} answered late to the ${who} member`;
      const faults = await play(who, late);
      if (faults?.length) inTime ??= (await play(who)) ?? [];
      const own = faults?.filter((fault) => !inTime?.includes(fault)).map((fault) => `${title}: ${fault}`);
      for (const line of own?.length ? own : [`${title}: ${own ? 'fine' : 'nobody can go on before'}`]) tell(line);
      found.push(...(own ?? []));
    }
  }
  return found;
};
