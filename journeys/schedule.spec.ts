import type { Page } from '@playwright/test';
import { getCard, openSchedule, openTab, see, showNextWeek } from './classes';
import { type Club, expect, logIn, sayInstead, startAnew, test } from './club';
import { press } from './memberPages';
import { pull } from './pullToRefresh';

const getDay = (app: Page, date: string) => app.getByTestId('test:id/date_block').filter({ hasText: date });
const openFilter = (app: Page, name: string) => app.getByTestId(`test:id/${name}_filter_selector`).click();
const choose = async (app: Page, name: string) => {
  await app.getByTestId(`test:id/${name.replaceAll(' ', '_')}_filter_option`).click();
  await press(app, 'CONFIRM');
};

const passMidnight = async (app: Page, club: Club) => {
  await club.control('PUT', '/clock', { advance: 24 * 60 * 60 });
  await app.clock.fastForward('24:00:00');
};

test('a member looks through the days and weeks of the club', async ({ app, club }) => {
  await logIn(app);
  await openSchedule(app);
  await getDay(app, '04').click();
  await expect(app.getByText('Thu. 04, March')).toBeInViewport();
  await app.mouse.move(200, 500);
  await app.mouse.wheel(0, -300);
  await expect(getDay(app, '03')).toHaveAttribute('aria-pressed', 'true');
  await getDay(app, '05').click();
  await see(app, 'NO CLASSES ON THIS DAY');
  const covered = app.getByTestId('class_items_list').getByRole('link').first();
  await covered.focus();
  await expect(covered).not.toBeFocused();

  await showNextWeek(app);
  await getDay(app, '10').click();
  const wednesday = app.getByText('Wed. 10, March');
  await expect(wednesday).toBeInViewport();
  await app.mouse.click(200, 470); // the day's second class
  await see(app, 'JOIN WAITING LIST');
  await app.getByTestId('test:id/back_button').last().click();
  await expect(wednesday).toBeInViewport();

  await passMidnight(app, club);
  await expect(app.getByRole('button', { name: '02 Mar - 08 Mar, 2027' })).toBeVisible();
  await app.getByTestId('test:id/week_left_arrow').click();
  await see(app, '02 Mar - 08 Mar, 2027');
  await expect(app.getByTestId('test:id/week_left_arrow')).toBeDisabled();
  await passMidnight(app, club);
  await see(app, '03 Mar - 09 Mar, 2027');
});

test('a phone that slept over midnight shows the new day', async ({ app, club }) => {
  await logIn(app);
  await openSchedule(app);
  await club.control('PUT', '/clock', { advance: 24 * 60 * 60 });
  await app.clock.setSystemTime('2027-03-02T09:00:00Z'); // its timers slept, too
  await app.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await see(app, '02 Mar - 08 Mar, 2027');
  await see(app, 'Tue. 02, March');
});

test('a facility that is renamed is found by its new name', async ({ app }) => {
  await logIn(app);
  await openSchedule(app);
  await app.getByTestId('test:id/filter_button').click();
  const chosen = app.getByTestId('test:id/selected_options').first();
  await expect(chosen).toHaveText('Apple Yard');
  await sayInstead(app, '/**', 'Apple Yard', 'Apple Orchard');
  await app.reload();
  await openTab(app, 'classes');
  await app.getByTestId('test:id/filter_button').click();
  await app.clock.runFor(5000); // by then the club is asked what has changed
  await expect(chosen).toHaveText('Apple Orchard');
  await app.getByTestId('test:id/filter_results_button').click();
  await see(app, /[1-9]\d* Results found/);
});

test('a facility that has closed takes no other classes away, and no week is loaded twice', async ({ app, club }) => {
  const weeks = () => club.requests('GET', '/businessunits/1/groupactivities');
  await logIn(app);
  await openSchedule(app, ['Apple Yard', 'Button Mill']);
  await club.control('DELETE', '/records/facilities/2');
  await club.addRule({ method: 'GET', path: '/businessunits/2/groupactivities', answer: { status: 404 }, times: null });
  await openTab(app, 'explore');
  await pull(app);
  await openTab(app, 'classes');
  await expect(getCard(app, 'Sunrise Stretch')).toBeVisible();

  await app.reload();
  await club.control('DELETE', '/requests');
  await openTab(app, 'classes');
  await expect.poll(weeks).toHaveLength(2); // the week comes in two parts
  const renewal = app.waitForResponse((answer) => answer.url().endsWith('/apps/20'));
  await app.clock.runFor(6000); // by then the club is asked what has changed
  await renewal;
  await app.getByTestId('test:id/filter_button').click();
  await app.getByTestId('test:id/filter_results_button').click();
  await see(app, /[1-9]\d* Results found/);
  expect(await weeks()).toHaveLength(2);
});

test('of two with one name the filter lists one, and asks only the facility that is preferred', async ({
  app,
  club,
}) => {
  await club.change('facilities', 2, { name: 'Apple Yard' });
  await club.change('resources', 812, { name: 'Olive Oakley' });
  await startAnew(app);
  await logIn(app);
  await openTab(app, 'classes');
  await press(app, 'OKAY');
  await app.getByText('Apple Yard', { exact: true }).first().click();
  await press(app, 'Save');
  await app.getByTestId('test:id/filter_button').click();
  await openFilter(app, 'date');
  await press(app, '9 March 2027');
  await press(app, '11 March 2027');
  await press(app, 'CONFIRM');
  await openFilter(app, 'instructors');
  const olive = app.getByTestId('test:id/Olive_Oakley_filter_option');
  await expect(olive).toHaveCount(1);
  await app.getByTestId('search-bar').fill('Greta');
  await expect(olive).toBeHidden();
  expect(await club.requests('GET', '/businessunits/1/groupactivities')).not.toEqual([]);
  expect(await club.requests('GET', '/businessunits/2/groupactivities')).toEqual([]);
});

test('filters narrow the schedule, and outlive a restart', async ({ app }) => {
  await logIn(app);
  await openSchedule(app, ['Apple Yard', 'Button Mill']);
  await app.getByTestId('test:id/filter_button').click();
  await openFilter(app, 'facility');
  await choose(app, 'Apple Yard');
  await openFilter(app, 'group_classes');
  await app.getByTestId('search-bar').fill('YO');
  await choose(app, 'Garden Yoga');
  await openFilter(app, 'instructors');
  await choose(app, 'Olive Oakley');
  await openFilter(app, 'date');
  await press(app, '9 March 2027');
  await press(app, '11 March 2027');
  await press(app, 'CONFIRM');
  await app.getByTestId('test:id/filter_results_button').click();
  await see(app, '3 Results found');
  await see(app, 'Tue. 09, March');

  await app.reload();
  await openTab(app, 'classes');
  await app.getByTestId('test:id/filter_button').click();
  await expect(app.getByTestId('test:id/selected_options')).toHaveText(['Button Mill', 'Garden Yoga', 'Olive Oakley']);
});

test('results that are left open show no days that have passed, and give way to the week after the last one', async ({
  app,
  club,
}) => {
  await logIn(app);
  await openSchedule(app);
  await app.getByTestId('test:id/filter_button').click();
  await openFilter(app, 'date');
  await press(app, '1 March 2027');
  await press(app, '2 March 2027');
  await press(app, 'CONFIRM');
  await app.getByTestId('test:id/filter_results_button').click();
  await see(app, '12 Results found');
  await passMidnight(app, club);
  await see(app, '6 Results found');
  await expect(app.getByText('Mon. 01, March')).toBeHidden();
  await see(app, 'Tue. 02, March');
  await passMidnight(app, club);
  await see(app, '03 Mar - 09 Mar, 2027');
  await see(app, 'Wed. 03, March');
});

test('a filter that is closed while it searches changes nothing', async ({ app, club }) => {
  await logIn(app);
  await openSchedule(app);
  await app.getByTestId('test:id/filter_button').click();
  await club.addRule({ method: 'GET', path: '/businessunits/*/groupactivities', delay: 60_000 });
  await openFilter(app, 'date');
  await press(app, '9 March 2027');
  await press(app, '11 March 2027');
  await press(app, 'CONFIRM');
  await app.getByTestId('test:id/filter_results_button').click();
  await app.getByTestId('test:id/close_button').last().click();
  await see(app, 'Mon. 01, March');
  const answer = app.waitForResponse(/groupactivities/);
  await club.endRules();
  await (await answer).finished();
  await see(app, 'Mon. 01, March');
  await expect(app.getByText(/Results found/)).toBeHidden();
});

test('the filter rests while half of the week is still to come', async ({ app, club }) => {
  await club.addRule({ method: 'GET', path: '/businessunits/*/groupactivities', skip: 1, delay: 60_000 });
  await logIn(app);
  await openSchedule(app);
  const filter = app.getByTestId('test:id/filter_button');
  await expect(filter).toBeDisabled();
  await club.endRules();
  await filter.click();
  await expect(app.getByTestId('test:id/filter_results_button')).toBeVisible();
});

test('the filter opens with half a week, and finds its lists by itself', async ({ app, club }) => {
  const broken = { method: 'GET', times: null, answer: { status: 500 } };
  for (const path of ['/products/groupactivities', '/apps/*/resources']) await club.addRule({ ...broken, path });
  await club.addRule({ ...broken, path: '/businessunits/*/groupactivities', skip: 1 });
  await logIn(app);
  await openSchedule(app);
  await app.getByTestId('test:id/filter_button').click();
  const names = ['group_classes', 'instructors'];
  for (const name of names) await expect(app.getByTestId(`test:id/${name}_filter_selector`)).toContainText('TRY AGAIN');
  await club.endRules();
  for (const name of names) {
    await openFilter(app, name);
    await expect(app.getByTestId(`test:id/${name}_filter_selector`)).toContainText('Select your');
  }
});

test('what could not be loaded says so and can be asked for again', async ({ app, club }) => {
  const classes = { method: 'GET', path: '/businessunits/*/groupactivities' };
  await logIn(app);
  await openSchedule(app);
  await club.addRule({ ...classes, times: null, answer: { status: 500 } });
  await app.getByTestId('test:id/week_right_arrow').click();
  await see(app, 'SOMETHING WENT WRONG');
  await pull(app);
  await see(app, 'SOMETHING WENT WRONG');
  await club.endRules();
  await club.control('DELETE', '/requests');
  await press(app, 'TRY AGAIN');
  await expect(getCard(app, 'Sunrise Stretch')).toBeVisible();
  const getAnswers = async () => (await club.requests(classes.method, classes.path)).map(({ status }) => status);
  await expect.poll(getAnswers).toEqual([200, 200]); // a week comes in two parts

  await club.addRule({ ...classes, answer: { status: 500 } });
  await pull(app);
  await expect(app.getByTestId('Something went wrong.')).toBeInViewport();
  await expect(getCard(app, 'Sunrise Stretch')).toBeVisible();

  await club.addRule({ ...classes, times: null, delay: 60_000 });
  await app.getByTestId('test:id/week_left_arrow').click();
  await see(app, 'Fetching classes list');
  await app.getByTestId('test:id/week_right_arrow').click();
  await club.endRules();
  await see(app, 'Mon. 08, March');

  await club.addRule({ method: 'GET', path: '/businessunits/*/groupactivities/*', answer: { status: 500 } });
  await getCard(app, 'Sunrise Stretch').click();
  await press(app, 'TRY AGAIN');
  await app.getByRole('button', { name: 'JOIN CLASS' }).waitFor();
  await app.getByTestId('test:id/back_button').last().click();

  // The start itself needs the first answer.
  const own = { method: 'GET', path: '/customers/*/bookings/services', skip: 1, times: null };
  await club.addRule({ ...own, answer: { status: 500 } });
  await app.reload();
  await openTab(app, 'My Bookings');
  await see(app, 'SOMETHING WENT WRONG');
  await club.endRules();
  await press(app, 'TRY AGAIN');
  await see(app, 'Upcoming Bookings');
  const event = getCard(app, 'Climbing Evenings');
  await expect(event).toBeVisible();
  await club.addRule({ method: 'GET', path: '/customers/*/bookings/events', answer: { status: 500 } });
  await pull(app);
  await expect(app.getByTestId('Something went wrong.')).toBeInViewport();
  await expect(event).toBeVisible();
});
