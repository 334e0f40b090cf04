/*
 * Plays the journeys of a member who answers the club's questions, from the welcome page or from
 * the profile, and checks both what the page shows and what the server has received. The helpers
 * lead to the questions and fill in text answers, while the tests handle dates, choices and
 * skipping themselves. A fault or a changed record must be in place before the action whose
 * request it affects. Sent answers come from the server's request log, which reveals a repeated
 * request even when the page looks right.
 */
import type { Page } from '@playwright/test';
import { type Club, expect, logIn, test } from './club';
import { resetToScreen } from './openScreen';

/**
 * Contains the customer number of the member `nora`. A test that logs in as somebody else needs
 * another path, such as the one with customer 1001 below.
 */
const ANSWERS_PATH = '/customers/1007/owndefinedparametervalues';

const logInAsNora = async (app: Page) => {
  await logIn(app, 'nora');
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
};

/** Opens the welcome page for new members, which leads to the questions, as at the end of a sign-up. */
const openOnboarding = async (app: Page) => {
  await logInAsNora(app);
  await resetToScreen(app, 'Onboarding');
  await expect(app.getByText('Welcome Nora !')).toBeVisible();
};

const openProfileQuestions = async (app: Page) => {
  await app.getByLabel('Profile', { exact: true }).click();
  await app.getByRole('button', { name: 'CONTINUE' }).click();
};

/**
 * Matches part of the name, so 'Shoe size' also finds the heading 'Shoe size *'.
 */
const questionHeading = (app: Page, name: string) => app.getByRole('heading', { name });
const nextButton = (app: Page) => app.getByRole('button', { name: 'next', exact: true });
const answerField = (app: Page) => app.getByRole('textbox');
const answerWithText = async (app: Page, question: string, text: string) => {
  // Successive questions share the same field and button locators, so without this wait the text
  // could land in the question before.
  await expect(questionHeading(app, question)).toBeVisible();
  await answerField(app).fill(text);
  await nextButton(app).click();
};

const getSentAnswers = async (club: Club) => (await club.getRequests('POST', ANSWERS_PATH)).map(({ body }) => body);

test('a new member can answer every kind of question after the welcome page', async ({ app, club }) => {
  await openOnboarding(app);
  await app.evaluate(() => globalThis.phone?.pressBack());
  await expect(app.getByRole('button', { name: 'maybe later' })).toBeVisible();
  await nextButton(app).click();

  await answerWithText(app, 'Nickname', 'Nonny');
  await answerWithText(app, 'What makes you smile?', 'Warm towels\nand cold water');
  await expect(questionHeading(app, 'Shoe size *')).toBeVisible();
  await expect(app.getByRole('link', { name: 'Skip' })).toBeDisabled();
  // Characters other than digits are dropped: '4 and 1' is sent as the number 41.
  await answerWithText(app, 'Shoe size', '4 and 1');
  await app.getByText('MM/DD/YYYY').click();
  await app.locator('input[type=date]').fill('2003-07-14');
  await app.getByRole('button', { name: 'OKAY' }).click();
  await nextButton(app).click();
  await app.getByRole('radio', { name: 'No' }).click();
  await nextButton(app).click();
  await app.getByText('Select', { exact: true }).click();
  await app.getByText('Yellow', { exact: true }).click();
  await nextButton(app).click();
  await expect(questionHeading(app, 'Colours of your towels')).toBeVisible();
  for (const colour of ['Blue', 'Green']) await app.getByText(colour, { exact: true }).click();
  await nextButton(app).click();

  await expect(app.getByText('CONGRATULATIONS !')).toBeVisible();
  // Compares once, without waiting, so the closing page must have appeared before. Order and
  // number count too: one POST for each of the seven questions.
  expect(await getSentAnswers(club)).toEqual([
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

test('a member can go back to change an answer', async ({ app, club }) => {
  await openOnboarding(app);
  await nextButton(app).click();
  await answerWithText(app, 'Nickname', 'Nonny');
  await expect(questionHeading(app, 'What makes you smile?')).toBeVisible();
  await app.evaluate(() => globalThis.phone?.pressBack());
  await expect(answerField(app)).toHaveValue('Nonny');
  await answerWithText(app, 'Nickname', 'Nono');
  // A changed answer replaces the saved one with a PUT below the same path. `toMatchObject` also
  // checks the array's length, so exactly one PUT is allowed, and the POST count stays at one.
  expect(await club.getRequests('PUT', `${ANSWERS_PATH}/*`)).toMatchObject([{ body: { parameter: 1, value: 'Nono' } }]);
  expect(await getSentAnswers(club)).toHaveLength(1);
  await expect(questionHeading(app, 'What makes you smile?')).toBeVisible();
});

test('the profile asks only questions that the member has not answered yet', async ({ app }) => {
  await logInAsNora(app);
  await openProfileQuestions(app);
  await answerWithText(app, 'Nickname', 'Nonny');
  await expect(questionHeading(app, 'What makes you smile?')).toBeVisible();
  // Drops what the page keeps in memory. The questions must then start at the second one, because
  // the first has been answered.
  await app.reload();
  await openProfileQuestions(app);
  await expect(questionHeading(app, 'What makes you smile?')).toBeVisible();
  await app.getByText('Skip').click();
  await answerWithText(app, 'Shoe size', '41');
  await expect(questionHeading(app, 'First swim')).toBeVisible();
  for (const question of ['First swim', 'Do you like rain?', 'Favourite colour', 'Colours of your towels']) {
    await expect(questionHeading(app, question)).toBeVisible();
    await app.getByText('Skip').click();
  }
  // Skipped questions still count: of seven questions, Nickname and Shoe size are answered, which
  // leaves five.
  await expect(app.getByText('5 more steps to complete profile')).toBeVisible();
});

test('an answer that could not be saved stays on the page', async ({ app, club }) => {
  await logInAsNora(app);
  await openProfileQuestions(app);
  // Hits one request, because `times` is not set. The second tap on next therefore succeeds with
  // the text that is still in the field.
  await club.addFault({ method: 'POST', path: ANSWERS_PATH, answer: { status: 500 } });
  await answerWithText(app, 'Nickname', 'Nonny');
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  await expect(questionHeading(app, 'Nickname')).toBeVisible();
  await expect(answerField(app)).toHaveValue('Nonny');
  await nextButton(app).click();
  await expect(questionHeading(app, 'What makes you smile?')).toBeVisible();
});

test('answering the last question completes the profile', async ({ app, club }) => {
  for (const questionId of [3, 4, 5, 6, 7]) await club.changeRecord('questions', questionId, { usedOnPerson: false });
  await logInAsNora(app);
  await openProfileQuestions(app);
  await answerWithText(app, 'Nickname', 'Nonny');
  await answerWithText(app, 'What makes you smile?', 'Otters');
  await app.getByRole('button', { name: 'OKAY' }).click();
  // Proves that the profile is open again. The next check alone would also pass on a page that
  // never had the button.
  await expect(app.getByRole('button', { name: 'Settings' })).toBeVisible();
  await expect(app.getByRole('button', { name: 'CONTINUE' })).toBeHidden();
});

test('an answer is saved only once despite a double tap and a failed reload', async ({ app, club }) => {
  await openOnboarding(app);
  await nextButton(app).click();
  // Affects loading the answers, not saving them: the POST succeeds, yet the member sees an error.
  await club.addFault({ method: 'GET', path: ANSWERS_PATH, answer: { status: 500 } });
  await answerField(app).fill('Nonny');
  await nextButton(app).dblclick();
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  await nextButton(app).click();
  await expect(questionHeading(app, 'What makes you smile?')).toBeVisible();
  expect(await getSentAnswers(club)).toEqual([{ parameter: 1, value: 'Nonny' }]);
});

test('a late or lost response to a saved answer does not keep the member from finishing the questions', async ({
  app,
  club,
}) => {
  for (const questionId of [3, 4, 5, 6, 7]) await club.changeRecord('questions', questionId, { usedOnPerson: false });
  await logInAsNora(app);
  await openProfileQuestions(app);
  await club.addFault({ method: 'POST', path: ANSWERS_PATH, delay: 60_000 });
  await answerWithText(app, 'Nickname', 'Nonny');
  // Leaves the first question while its POST is still pending. `clearFaults` then releases the
  // response when the second question is already filled in.
  await app.getByRole('link', { name: 'Skip' }).click();
  await answerField(app).fill('Otters');
  await club.clearFaults();
  await expect(nextButton(app)).toBeEnabled();

  await app.route(`**${ANSWERS_PATH}`, async (route) => {
    if (route.request().method() !== 'POST') return route.continue();
    // Lets the server save the answer before the connection fails, so the app gets an error for an
    // answer that exists. Other methods pass through, which lets the app load the saved answer.
    await route.fetch();
    return route.abort();
  });
  await nextButton(app).click();
  await expect(app.getByText('CONGRATULATIONS !')).toBeVisible();
});

test('answering a question does not skip the next one if the earlier answers failed to load at first', async ({
  app,
  club,
}) => {
  // The fault precedes the login, so the first load of the earlier answers fails and later ones
  // succeed.
  await club.addFault({ method: 'GET', path: '/customers/1001/owndefinedparametervalues', answer: { status: 500 } });
  await logIn(app);
  await openProfileQuestions(app);
  for (const question of ['Nickname', 'What makes you smile?']) {
    await expect(questionHeading(app, question)).toBeVisible();
    await app.getByRole('link', { name: 'Skip' }).click();
  }
  // Once saved, this question may drop out of the list of open ones. Moving from index 2 to 3 in
  // the shortened list would then land on 'Do you like rain?' and miss 'First swim'.
  await answerWithText(app, 'Shoe size', '41');
  await expect(questionHeading(app, 'First swim')).toBeVisible();
});

test('questions that failed to load can be loaded again', async ({ app, club }) => {
  await logInAsNora(app);
  const timeout = { delay: 600_000, answer: { status: 500 } };
  // `times: null` makes the fault last, so repeated requests are held back as well. When
  // `clearFaults` releases them, they still end with status 500, which brings up TRY AGAIN.
  await club.addFault({ method: 'GET', path: '/owndefinedparameters', times: null, ...timeout });
  await resetToScreen(app, 'Onboarding');
  await nextButton(app).click();
  await expect(app.getByText('Loading', { exact: true })).toBeVisible();
  await club.clearFaults(); // sends the delayed response
  await app.getByRole('button', { name: 'TRY AGAIN' }).click();
  await expect(questionHeading(app, 'Nickname')).toBeVisible();
});
