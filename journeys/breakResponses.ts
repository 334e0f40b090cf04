import type { Page } from '@playwright/test';
import type { Club } from './club';
import {
  createScenarioRunner,
  describeDifference,
  getRequestName,
  hasSameBeginning,
  mentionsFailure,
  type Scenario,
  type View,
} from './scenario';

const maintenancePage = '<!doctype html><html><body><h1>Closed for maintenance</h1></body></html>';
/** What the server sends instead of the usual response. It still processes a request that times out. */
const faults = {
  error: { answer: { status: 500 } },
  timeout: { delay: 600_000 },
  html: { answer: { status: 200, body: maintenancePage } },
  null: { answer: { status: 200, body: null } },
  emptyList: { answer: { status: 200, body: [] } },
  emptyRecord: { answer: { status: 200, body: {} } },
};
type FaultType = keyof typeof faults;
const allFaultTypes = Object.keys(faults) as FaultType[];

/** A failure that the app has shown to the member. */
type Failure = {
  isDoneOnServer: boolean;
  looksAsUsual: boolean;
  reportProblem: (problem: string, view?: View) => void;
};

/** Requests whose failure needs no message on any page: they load pictures, names and other details, or register the
 * phone in the background. */
const requestsOptionalEverywhere = [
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

/** After a fault, the app may repeat each of its requests once, and send this many more to the same endpoint. For
 * example, if the response says that a week has no classes, the app searches the following weeks. */
const MAX_EXTRA_REQUESTS = 8;

/** True for a full run: `BREAK_ALL=1 npx playwright test brokenResponses`. It tests every request with every fault, and
 * also responses that lack a field or arrive late. That takes more than an hour; add `-g "come late"` to test only late
 * responses.
 *
 * Otherwise, each request is tested with a single fault, and optional requests are left out. */
export const isFullRun = Boolean(process.env.BREAK_ALL);

/** Plays a scenario once for each faulty response. Returns the problems that a member would have, such as a failure
 * without a message or a page without a way to continue. */
export const breakResponses = async (
  app: Page,
  club: Club,
  pageErrors: string[],
  scenario: Scenario,
  scenarioIndex: number,
) => {
  const { when, retry = when, canBlockWhileLoading = false, closesOnFailure = false, optionalRequests = [] } = scenario;
  const { startScenario, readSettledView, getRequests, countRequests, waitForTimeouts } = createScenarioRunner(
    app,
    club,
    scenario,
  );
  app.setDefaultTimeout(10_000);

  await startScenario();
  await when(app, club);
  const usualView = await readSettledView();
  const usualRequests = new Map<string, { usualCount: number; isList: boolean }>();
  for (const request of getRequests()) {
    const body = await (await request.response())?.json().catch(() => null);
    usualRequests.set(getRequestName(request), {
      usualCount: countRequests(getRequestName(request)),
      isList: Array.isArray(body),
    });
  }
  const requestNames = [...usualRequests.keys()];
  const hasChanges = requestNames.some((name) => !name.startsWith('GET'));
  if (requestNames.length === 0) return ['This scenario sends no requests, so there is nothing to test'];
  const isOptional = (name: string) =>
    [...requestsOptionalEverywhere, ...optionalRequests].includes(name.replace(/\/\d+/g, '/{id}'));
  const requiredNames = requestNames.filter((name) => !isOptional(name));

  /** Removes the fault, and tries again as a member would. This must lead to the usual page. */
  const checkRetry = async ({ isDoneOnServer, looksAsUsual, reportProblem }: Failure) => {
    await club.clearFaults();
    const retryButton = app.getByText(/try again$|^retry$/i).filter({ visible: true });
    const hasRetryButton = (await retryButton.count()) > 0;
    // The server has probably made the scenario's change already, and `retry` can't repeat it.
    if (isDoneOnServer && hasChanges && !hasRetryButton) return;
    if (hasRetryButton) await retryButton.first().click();
    else if (!looksAsUsual) await retry(app, club).catch(() => reportProblem('cannot be retried'));
    // The page may still be loading.
    let viewAfterRetry = await readSettledView();
    for (let tries = 0; tries < 5 && !hasSameBeginning(usualView, viewAfterRetry); tries++)
      viewAfterRetry = await readSettledView();
    if (!hasSameBeginning(usualView, viewAfterRetry)) reportProblem('unexpected page after a retry', viewAfterRetry);
    if (pageErrors.length > 0) reportProblem(`error in the page: ${pageErrors.splice(0)}`);
  };

  const problems: string[] = [];
  const playWithFault = async (name: string, faultType: FaultType) => {
    const [method = '', path = ''] = name.split(' ');
    const { usualCount = 0, isList } = usualRequests.get(name) ?? {};
    const isChange = method !== 'GET';
    const { typedTexts } = await startScenario();
    pageErrors.length = 0;
    await club.addFault({ method, path, times: null, ...faults[faultType] });
    await when(app, club);
    const viewWhileWaiting = faultType === 'timeout' ? await waitForTimeouts(name) : undefined;
    const currentView = await readSettledView();
    const reportProblem = (problem: string, view = currentView) =>
      problems.push(`${name} with fault ${faultType}: ${problem}: ${describeDifference(usualView, view)}`);

    // It's fine if all controls are disabled while a change is being saved.
    if (viewWhileWaiting?.enabledControlCount === 0 && !canBlockWhileLoading && !hasChanges)
      reportProblem('no enabled control while the response is pending');
    if (countRequests(name) > 2 * usualCount + MAX_EXTRA_REQUESTS) reportProblem(`sent ${countRequests(name)} times`);
    if (pageErrors.length > 0) reportProblem(`error in the page: ${pageErrors.splice(0)}`);
    if (currentView.enabledControlCount === 0) reportProblem('no enabled control');

    const looksAsUsual = currentView.text === usualView.text;
    const isFailureShown =
      mentionsFailure(currentView.toasts + (viewWhileWaiting?.toasts ?? '')) ||
      (!looksAsUsual && mentionsFailure(currentView.text));
    // The app can't tell these responses from correct ones: a list can be empty, and a change can return nothing.
    const looksValid = isList
      ? ['null', 'emptyList'].includes(faultType)
      : isChange && ['null', 'emptyList', 'emptyRecord'].includes(faultType);
    // The server has nothing left to do after a GET, or after a change that timed out: it made the change all the same.
    const isDoneOnServer = !isChange || faultType === 'timeout';
    // No message is needed for an optional request, or if nothing is missing on the server or on the page.
    const needsMessage = !looksValid && !isOptional(name) && !(isDoneOnServer && looksAsUsual);
    if (needsMessage && !isFailureShown) reportProblem('no message about the failure');
    const showsUsualToast = usualView.toasts !== '' && currentView.toasts.includes(usualView.toasts);
    if (showsUsualToast && !looksValid && !isDoneOnServer) reportProblem('reported as successful');
    if (!isFailureShown) return;

    const lostTexts =
      isChange && !closesOnFailure ? typedTexts.filter((text) => !currentView.typedTexts.includes(text)) : [];
    if (lostTexts.length > 0) reportProblem(`${lostTexts} is no longer in the form`);
    await checkRetry({ isDoneOnServer, looksAsUsual, reportProblem });
  };

  // Outside a full run, each request gets only one fault. It depends on the indexes of the scenario and the request, so
  // that all faults are used somewhere.
  for (const [index, name] of (isFullRun || requiredNames.length === 0 ? requestNames : requiredNames).entries()) {
    const faultTypes = isFullRun
      ? allFaultTypes
      : [allFaultTypes[(scenarioIndex + index) % allFaultTypes.length] ?? 'error'];
    for (const faultType of faultTypes) await playWithFault(name, faultType);
  }
  return problems;
};
