import type { Page, Request } from '@playwright/test';
import type { Club } from './club';
import { createInterruptions } from './interruptions';
import {
  createScenarioRunner,
  describeDifference,
  getRequestName,
  hasSameBeginning,
  mentionsFailure,
  type Scenario,
  type View,
} from './scenario';

/** A response that arrives late. `skip` is the number of earlier responses to the same request that arrive in time. */
type DelayedResponse = { requestName: string; skip: number };
/** Who is logged in when the delayed response arrives: the member who sent the request, or the next one. */
type Receiver = 'same' | 'next';

/** The demo club's collections that are compared to find out whether a late response has changed members' data. */
const memberCollections = [
  'members',
  'orders',
  'classBookings',
  'serviceBookings',
  'eventBookings',
  'valueCards',
  'subscriptions',
  'consents',
];

/** False for requests that read data without a login, because they only load the public catalogue. */
const concernsMember = (request: Request) => request.method() !== 'GET' || 'authorization' in request.headers();

/** Plays a scenario again and again, each time with one late response. It arrives after the member has opened another
 * page, or after another member has logged in. Returns only problems that don't occur when all responses arrive in
 * time. Logs each result immediately, because a run takes long. */
export const delayResponses = async (
  app: Page,
  club: Club,
  pageErrors: string[],
  scenario: Scenario,
  log: (line: string) => void,
) => {
  const runner = createScenarioRunner(app, club, scenario);
  const { startScenario, readSettledView, waitUntilIdle, getRequests, countRequests } = runner;
  const { openUnrelatedPage, switchMember, readMemberPages } = createInterruptions(app, club, scenario, runner);
  app.setDefaultTimeout(10_000);

  await startScenario();
  await scenario.when(app, club);
  const usualView = await readSettledView();
  // Only the first and the last response to each request are delayed.
  const responses: DelayedResponse[] = [...new Set(getRequests().map(getRequestName))].flatMap((requestName) =>
    [...new Set([0, countRequests(requestName) - 1])].map((skip) => ({ requestName, skip })),
  );
  // Runs `changeWhileWaiting` once without a delayed response, to be sure that it works. During a delay, its errors are
  // ignored.
  if (scenario.changeWhileWaiting) await openUnrelatedPage({ hasDelayedResponse: false });

  const readMemberRecords = async () =>
    JSON.stringify(await Promise.all(memberCollections.map((name) => club.callControlApi('GET', `/records/${name}`))));

  /** What the member's pages show after a restart. Cached for each state of the server's records, because restarts are
   * slow. */
  const pagesAfterRestart = new Map<string, Record<string, View>>();
  /** Compares the member's pages with what they show after a restart. */
  const findOutdatedPages = async () => {
    const shownPages = await readMemberPages();
    if (!shownPages) return [];
    const findDifferences = (freshPages: Record<string, View>) =>
      Object.entries(freshPages).flatMap(([name, freshView]) => {
        const shownView = shownPages[name];
        if (shownView && hasSameBeginning(shownView, freshView)) return [];
        return `outdated ${name}: ${shownView ? describeDifference(freshView, shownView) : 'missing'}`;
      });
    const records = await readMemberRecords();
    const knownFreshPages = pagesAfterRestart.get(records);
    if (knownFreshPages && findDifferences(knownFreshPages).length === 0) return [];
    await app.reload();
    await waitUntilIdle();
    const freshPages = (await readMemberPages()) ?? {};
    pagesAfterRestart.set(records, freshPages);
    return findDifferences(freshPages);
  };

  /** Plays the scenario, interrupts it, and only then lets the delayed response arrive, if there is one. Returns
   * undefined if the member can't leave the page before the response arrives. */
  const findProblems = async (receiver: Receiver, delayedResponse?: DelayedResponse) => {
    await startScenario();
    pageErrors.length = 0;
    if (delayedResponse) {
      const [method = '', path = ''] = delayedResponse.requestName.split(' ');
      await club.addFault({ method, path, skip: delayedResponse.skip, delay: 600_000 });
    }
    await scenario.when(app, club);
    await waitUntilIdle();
    const hasLeftPage =
      receiver === 'same'
        ? await openUnrelatedPage({ hasDelayedResponse: Boolean(delayedResponse) })
        : await switchMember();
    if (!hasLeftPage) return undefined;
    const viewBefore = await readSettledView();
    const recordsBefore = await readMemberRecords();
    const requestCountBefore = getRequests().length;
    await club.clearFaults(); // lets the delayed response arrive

    const problems = new Set<string>();
    for (const wait of [0, 3000]) {
      await app.clock.runFor(wait);
      const currentView = await readSettledView();
      if (currentView.text !== viewBefore.text)
        problems.add(`the page changes: ${describeDifference(viewBefore, currentView)}`);
      // The same member should still learn the result of the action, but the next member must not see any message.
      const isExpectedToast =
        receiver === 'same' && (!mentionsFailure(currentView.toasts) || usualView.toasts.includes(currentView.toasts));
      if (!isExpectedToast && !viewBefore.toasts.includes(currentView.toasts))
        problems.add(`shows the toast "${currentView.toasts}"`);
    }
    if (receiver === 'next') {
      for (const request of getRequests().slice(requestCountBefore).filter(concernsMember))
        problems.add(`sends ${getRequestName(request)}`);
      if ((await readMemberRecords()) !== recordsBefore) problems.add("changes members' records on the server");
    }
    for (const outdated of await findOutdatedPages()) problems.add(outdated);
    if (pageErrors.length > 0) problems.add(`error in the page: ${pageErrors.splice(0)}`);
    return [...problems];
  };

  const allProblems: string[] = [];
  for (const receiver of ['same', 'next'] as const) {
    let problemsWithoutDelay: string[] | undefined;
    for (const delayedResponse of responses) {
      const title = `${delayedResponse.requestName}${delayedResponse.skip ? `, response ${delayedResponse.skip + 1},` : ''} arriving late for the ${receiver} member`;
      const problems = await findProblems(receiver, delayedResponse);
      if (!problems) {
        log(`${title}: the member cannot leave the page before that`);
        continue;
      }
      if (problems.length > 0) problemsWithoutDelay ??= (await findProblems(receiver)) ?? [];
      const problemsFromDelay = problems
        .filter((problem) => !problemsWithoutDelay?.includes(problem))
        .map((problem) => `${title}: ${problem}`);
      if (problemsFromDelay.length === 0) log(`${title}: fine`);
      for (const problem of problemsFromDelay) log(problem);
      allProblems.push(...problemsFromDelay);
    }
  }
  return allProblems;
};
