import type { Page } from '@playwright/test';
import { type Club, expect, logIn, test } from './club';
import { openScreen } from './openScreen';

const ANSWERS = '/customers/1007/owndefinedparametervalues';

const comeIn = async (app: Page) => {
  await logIn(app, 'nora');
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
};

/** As at the end of a sign-up. */
const beWelcomed = async (app: Page) => {
  await comeIn(app);
  await openScreen(app, 'Onboarding');
  await expect(app.getByText('Welcome Nora !')).toBeVisible();
};

const openQuestionsOfProfile = async (app: Page) => {
  await app.getByLabel('Profile', { exact: true }).click();
  await app.getByRole('button', { name: 'CONTINUE' }).click();
};

const questionOf = (app: Page, name: string) => app.getByRole('heading', { name });
const nextButton = (app: Page) => app.getByRole('button', { name: 'next', exact: true });
const lineOf = (app: Page) => app.getByRole('textbox');
const areaOf = (app: Page) => app.getByRole('textbox');
const answerLine = async (app: Page, question: string, text: string) => {
  await expect(questionOf(app, question)).toBeVisible();
  await lineOf(app).fill(text);
  await nextButton(app).click();
};

const answered = async (club: Club) => (await club.requests('POST', ANSWERS)).map(({ body }) => body);

test('a new member is welcomed, answers every kind of question and is congratulated', async ({ app, club }) => {
  await beWelcomed(app);
  await app.evaluate(() => globalThis.phone?.pressBack());
  await expect(app.getByRole('button', { name: 'maybe later' })).toBeVisible();
  await nextButton(app).click();

  await answerLine(app, 'Nickname', 'Nonny');
  await expect(questionOf(app, 'What makes you smile?')).toBeVisible();
  await areaOf(app).fill('Warm towels\nand cold water');
  await nextButton(app).click();
  await expect(questionOf(app, 'Shoe size *')).toBeVisible();
  await expect(app.getByRole('link', { name: 'Skip' })).toBeDisabled();
  await answerLine(app, 'Shoe size', '4 and 1');
  await app.getByText('MM/DD/YYYY').click();
  await app.locator('input[type=date]').fill('2003-07-14');
  await app.getByRole('button', { name: 'OKAY' }).click();
  await nextButton(app).click();
  await app.getByRole('radio', { name: 'No' }).click();
  await nextButton(app).click();
  await app.getByText('Select', { exact: true }).click();
  await app.getByText('Yellow', { exact: true }).click();
  await nextButton(app).click();
  await expect(questionOf(app, 'Colours of your towels')).toBeVisible();
  for (const colour of ['Blue', 'Green']) await app.getByText(colour, { exact: true }).click();
  await nextButton(app).click();

  await expect(app.getByText('CONGRATULATIONS !')).toBeVisible();
  expect(await answered(club)).toEqual([
    { parameter: 1, value: 'Nonny' },
    { parameter: 2, value: 'Warm towels\nand cold water' },
    { parameter: 3, value: 41 },
    { parameter: 4, value: '2003-07-14' },
    { parameter: 5, value: false },
    { parameter: 6, value: { name: 'Yellow' } },
    { parameter: 7, value: [{ name: 'Blue' }, { name: 'Green' }] },
  ]);
  await app.evaluate(() => globalThis.phone?.pressBack());
  await app.getByRole('button', { name: 'OKAY' }).click();
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
});

test('the profile asks only what is still open, and an answer given before can be changed', async ({ app, club }) => {
  await beWelcomed(app);
  await nextButton(app).click();
  await answerLine(app, 'Nickname', 'Nonny');
  await expect(questionOf(app, 'What makes you smile?')).toBeVisible();
  await app.evaluate(() => globalThis.phone?.pressBack());
  await expect(lineOf(app)).toHaveValue('Nonny');
  await answerLine(app, 'Nickname', 'Nono');
  expect(await club.requests('PUT', `${ANSWERS}/*`)).toMatchObject([{ body: { parameter: 1, value: 'Nono' } }]);
  expect(await answered(club)).toHaveLength(1);
  await expect(questionOf(app, 'What makes you smile?')).toBeVisible();

  await app.reload();
  await openQuestionsOfProfile(app);
  await expect(questionOf(app, 'What makes you smile?')).toBeVisible();
  await app.getByText('Skip').click();
  await answerLine(app, 'Shoe size', '41');
  await expect(questionOf(app, 'First swim')).toBeVisible();
  for (const question of ['First swim', 'Do you like rain?', 'Favourite colour', 'Colours of your towels']) {
    await expect(questionOf(app, question)).toBeVisible();
    await app.getByText('Skip').click();
  }
  await expect(app.getByText('5 more steps to complete profile')).toBeVisible();
});

test('a failed save keeps the question and what was typed; the last open answer completes the profile', async ({
  app,
  club,
}) => {
  for (const question of [3, 4, 5, 6, 7]) await club.change('questions', question, { usedOnPerson: false });
  await comeIn(app);
  await openQuestionsOfProfile(app);
  await club.addRule({ method: 'POST', path: ANSWERS, answer: { status: 500 } });
  await answerLine(app, 'Nickname', 'Nonny');
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  await expect(questionOf(app, 'Nickname')).toBeVisible();
  await expect(lineOf(app)).toHaveValue('Nonny');

  await nextButton(app).click();
  await expect(questionOf(app, 'What makes you smile?')).toBeVisible();
  await areaOf(app).fill('Otters');
  await nextButton(app).click();
  await app.getByRole('button', { name: 'OKAY' }).click();
  await expect(app.getByRole('button', { name: 'Settings' })).toBeVisible();
  await expect(app.getByRole('button', { name: 'CONTINUE' })).toBeHidden();
});

test('neither a second press nor a failed reading answers a question twice', async ({ app, club }) => {
  await beWelcomed(app);
  await nextButton(app).click();
  await club.addRule({ method: 'GET', path: ANSWERS, answer: { status: 500 } });
  await lineOf(app).fill('Nonny');
  await nextButton(app).dblclick();
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  await nextButton(app).click();
  await expect(questionOf(app, 'What makes you smile?')).toBeVisible();
  expect(await answered(club)).toEqual([{ parameter: 1, value: 'Nonny' }]);
});

test('a question stays while the answer before it is late, and counts as answered when only the reply was lost', async ({
  app,
  club,
}) => {
  for (const question of [3, 4, 5, 6, 7]) await club.change('questions', question, { usedOnPerson: false });
  await comeIn(app);
  await openQuestionsOfProfile(app);
  await club.addRule({ method: 'POST', path: ANSWERS, delay: 60_000 });
  await answerLine(app, 'Nickname', 'Nonny');
  await app.getByRole('link', { name: 'Skip' }).click();
  await areaOf(app).fill('Otters');
  await club.endRules();
  await expect(nextButton(app)).toBeEnabled();

  await app.route(`**${ANSWERS}`, async (route) => {
    if (route.request().method() !== 'POST') return route.continue();
    await route.fetch();
    return route.abort();
  });
  await nextButton(app).click();
  await expect(app.getByText('CONGRATULATIONS !')).toBeVisible();
});

test('no open question is passed over when the answers given before are known only after a save', async ({
  app,
  club,
}) => {
  await club.addRule({ method: 'GET', path: '/customers/1001/owndefinedparametervalues', answer: { status: 500 } });
  await logIn(app);
  await openQuestionsOfProfile(app);
  for (const question of ['Nickname', 'What makes you smile?']) {
    await expect(questionOf(app, question)).toBeVisible();
    await app.getByRole('link', { name: 'Skip' }).click();
  }
  await answerLine(app, 'Shoe size', '41');
  await expect(questionOf(app, 'First swim')).toBeVisible();
});

test('questions that are late or lost say so, and can be asked for again', async ({ app, club }) => {
  await comeIn(app);
  const lost = { delay: 600_000, answer: { status: 500 } };
  await club.addRule({ method: 'GET', path: '/owndefinedparameters', times: null, ...lost });
  await openScreen(app, 'Onboarding');
  await nextButton(app).click();
  await expect(app.getByText('Loading', { exact: true })).toBeVisible();
  await club.endRules(); // what was held back goes out
  await app.getByRole('button', { name: 'TRY AGAIN' }).click();
  await expect(questionOf(app, 'Nickname')).toBeVisible();
});
