import type { Page } from '@playwright/test';
import type { Club } from './club';
import { createScenarioRunner, describeDifference, getRequestName, mentionsFailure, type Scenario } from './scenario';

type JsonObject = Record<string, unknown>;
const isJsonObject = (value: unknown): value is JsonObject =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Returns the path of every field, such as `['items', '0', 'price']`. Lists are represented by their first entry. */
const listFieldPaths = (value: unknown, path: string[] = []): string[][] => {
  if (Array.isArray(value)) return value.length > 0 ? listFieldPaths(value[0], [...path, '0']) : [];
  if (!isJsonObject(value)) return [];
  return Object.keys(value).flatMap((name) => [[...path, name], ...listFieldPaths(value[name], [...path, name])]);
};

const removeField = (body: unknown, path: string[]) => {
  const copy = structuredClone(body);
  let parent = copy;
  for (const key of path.slice(0, -1)) parent = Reflect.get(Object(parent), key);
  Reflect.deleteProperty(Object(parent), path.at(-1) ?? '');
  return copy;
};

/** Matches what appears on the page when code renders a missing value. */
const missingValueText = /undefined|null|NaN|Invalid Date|\[object/;

/** Plays a scenario once for each field of each response, with that field left out. Returns the problems that a member
 * would have, such as "undefined" on the page or a whole list that fails because of one entry. */
export const leaveOutFields = async (app: Page, club: Club, pageErrors: string[], scenario: Scenario) => {
  const { startScenario, readSettledView, getRequests } = createScenarioRunner(app, club, scenario);
  app.setDefaultTimeout(10_000);
  await startScenario();
  await scenario.when(app, club);
  const usualView = await readSettledView();
  const responseBodies = new Map<string, unknown>();
  for (const request of getRequests()) {
    if (!responseBodies.has(getRequestName(request))) {
      responseBodies.set(getRequestName(request), await (await request.response())?.json().catch(() => null));
    }
  }

  const problems: string[] = [];
  for (const [name, body] of responseBodies) {
    const [method = '', path = ''] = name.split(' ');
    for (const fieldPath of listFieldPaths(body)) {
      await startScenario();
      pageErrors.length = 0;
      await club.addFault({ method, path, times: null, answer: { status: 200, body: removeField(body, fieldPath) } });
      // A step that can't be completed without the field counts as an error, too.
      await scenario.when(app, club).catch((error: Error) => pageErrors.push(error.message.slice(0, 200)));
      const currentView = await readSettledView();
      const reportProblem = (problem: string) =>
        problems.push(
          `${name} without ${fieldPath.join('.')}: ${problem}: ${describeDifference(usualView, currentView)}`,
        );
      if (pageErrors.length > 0) reportProblem(`error in the page: ${pageErrors.splice(0)}`);
      else if (missingValueText.test(currentView.text + currentView.toasts)) reportProblem('shows a missing value');
      else if (currentView.enabledControlCount === 0 && usualView.enabledControlCount > 0)
        reportProblem('no enabled control');
      else if (Array.isArray(body) && mentionsFailure(currentView.text) && !mentionsFailure(usualView.text))
        reportProblem('the whole list fails');
    }
  }
  return problems;
};
