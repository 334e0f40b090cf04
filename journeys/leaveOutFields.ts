import type { Page } from '@playwright/test';
import type { Club } from './club';
import { createStage, describeChange, nameOf, type Place, saysFailure } from './scenario';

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
