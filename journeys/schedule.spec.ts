/*
 * Browses, filters and reloads the class schedule as a member, and checks it across midnight, with
 * deleted or renamed data, and with slow or failed requests. The expected dates count from a start
 * on Monday, 1 March 2027. Server and app have separate clocks, which the tests move by hand. A
 * week arrives in two requests, which is why some faults skip the first. Faults and changed
 * records must come before the step that loads the data, and listeners for a response before its
 * release.
 */
import type { Page } from '@playwright/test';
import { expectText, getCard, openSchedule, openTab, showNextWeek } from './classes';
import { type Club, clearStorageAndRestart, expect, logIn, replaceInResponses, test } from './club';
import { press } from './memberPages';
import { pullToRefresh } from './pullToRefresh';

const getDayButton = (app: Page, date: string) => app.getByTestId('test:id/date_block').filter({ hasText: date });
const openFilter = (app: Page, name: string) => app.getByTestId(`test:id/${name}_filter_selector`).click();
const selectDates = async (app: Page, firstDay: string, lastDay: string) => {
  await openFilter(app, 'date');
  for (const name of [firstDay, lastDay, 'CONFIRM']) await press(app, name);
};
/**
 * Switches an option on, or off if it was already selected. Test ids have underscores for spaces:
 * 'Garden Yoga' becomes `Garden_Yoga_filter_option`.
 */
const toggleOption = async (app: Page, name: string) => {
  await app.getByTestId(`test:id/${name.replaceAll(' ', '_')}_filter_option`).click();
  await press(app, 'CONFIRM');
};

/** Moves the clocks of the server and the app to the same time on the next day. */
const passMidnight = async (app: Page, club: Club) => {
  // Given in seconds. The server goes first, because timers that fire during `fastForward` may
  // send requests that need the new date.
  await club.callControlApi('PUT', '/clock', { advance: 24 * 60 * 60 });
  await app.clock.fastForward('24:00:00');
};

test('a member can browse the schedule by day and week, and past days disappear at midnight', async ({ app, club }) => {
  await logIn(app);
  await openSchedule(app);
  await getDayButton(app, '04').click();
  await expect(app.getByText('Thu. 04, March')).toBeInViewport();
  // The wheel acts where the pointer is, so it must be over the list first. Scrolling up from
  // Thursday marks Wednesday as the current day.
  await app.mouse.move(200, 500);
  await app.mouse.wheel(0, -300);
  await expect(getDayButton(app, '03')).toHaveAttribute('aria-pressed', 'true');
  await getDayButton(app, '05').click();
  await expectText(app, 'NO CLASSES ON THIS DAY');
  // The notice covers the classes, so they must not get the keyboard focus.
  const coveredClass = app.getByTestId('class_items_list').getByRole('link').first();
  await coveredClass.focus();
  await expect(coveredClass).not.toBeFocused();

  await showNextWeek(app);
  await getDayButton(app, '10').click();
  const wednesday = app.getByText('Wed. 10, March');
  // The tap below uses screen coordinates, so the list must have reached this day first.
  await expect(wednesday).toBeInViewport();
  await app.mouse.click(200, 470); // the day's second class
  await expectText(app, 'JOIN WAITING LIST');
  await app.getByTestId('test:id/back_button').last().click();
  await expect(wednesday).toBeInViewport();

  await passMidnight(app, club);
  // The week starts with the current day: 1 to 7 March becomes 2 to 8 March at midnight. From the
  // second week, the left arrow then leads back to that range and no further.
  await expect(app.getByRole('button', { name: '02 Mar - 08 Mar, 2027' })).toBeVisible();
  await app.getByTestId('test:id/week_left_arrow').click();
  await expectText(app, '02 Mar - 08 Mar, 2027');
  await expect(app.getByTestId('test:id/week_left_arrow')).toBeDisabled();
  await passMidnight(app, club);
  await expectText(app, '03 Mar - 09 Mar, 2027');
});

test('the schedule shows the new day on a phone that was asleep at midnight', async ({ app, club }) => {
  await logIn(app);
  await openSchedule(app);
  await club.callControlApi('PUT', '/clock', { advance: 24 * 60 * 60 });
  // Changes the time without running timers, because they stop while a phone sleeps.
  await app.clock.setSystemTime('2027-03-02T09:00:00Z');
  // Tells the app that the phone is awake again. No timer has fired, so this event has to bring
  // the new date.
  await app.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expectText(app, '02 Mar - 08 Mar, 2027');
  await expectText(app, 'Tue. 02, March');
});

test('the schedule filter uses the new name of a renamed facility', async ({ app }) => {
  await logIn(app);
  await openSchedule(app);
  await app.getByTestId('test:id/filter_button').click();
  const selectedFacility = app.getByTestId('test:id/selected_options').first();
  await expect(selectedFacility).toHaveText('Apple Yard');
  // Affects responses from now on. The app starts from its stored data, and the filter is already
  // open when the refresh brings the new name.
  await replaceInResponses(app, '/**', 'Apple Yard', 'Apple Orchard');
  await app.reload();
  await openTab(app, 'classes');
  await app.getByTestId('test:id/filter_button').click();
  await app.clock.runFor(5000); // 5 seconds after the start, the app refreshes its stored data
  await expect(selectedFacility).toHaveText('Apple Orchard');
  await app.getByTestId('test:id/filter_results_button').click();
  // The first digit can't be 0, so the renamed facility must still give at least one result.
  await expectText(app, /[1-9]\d* Results found/);
});

/** Opens the schedule of two preferred facilities, one of which is then deleted from the club. */
const openScheduleWithDeletedFacility = async (app: Page, club: Club) => {
  await logIn(app);
  await openSchedule(app, ['Apple Yard', 'Button Mill']);
  // Facility 2 can be chosen only while it exists, so the deletion comes after that. From then on
  // its classes answer 404, however often the app asks.
  await club.callControlApi('DELETE', '/records/facilities/2');
  await club.addFault({
    method: 'GET',
    path: '/businessunits/2/groupactivities',
    answer: { status: 404 },
    times: null,
  });
  await openTab(app, 'explore');
  await pullToRefresh(app);
  await openTab(app, 'classes');
  await expect(getCard(app, 'Sunrise Stretch')).toBeVisible();
};

test("a preferred facility that no longer exists does not hide the other facilities' classes", async ({
  app,
  club,
}) => {
  await openScheduleWithDeletedFacility(app, club);
});

test('no week of the schedule is loaded twice if a preferred facility no longer exists', async ({ app, club }) => {
  const getScheduleRequests = () => club.getRequests('GET', '/businessunits/1/groupactivities');
  await openScheduleWithDeletedFacility(app, club);
  await app.reload();
  // Empties the log after the reload, so that the count starts with the newly opened schedule.
  await club.callControlApi('DELETE', '/requests');
  await openTab(app, 'classes');
  await expect.poll(getScheduleRequests).toHaveLength(2); // the app loads a week in two parts
  // Listens before the clock moves, because the response could otherwise arrive unnoticed.
  const refreshResponse = app.waitForResponse((response) => response.url().endsWith('/apps/20'));
  await app.clock.runFor(6000); // 5 seconds after the start, the app refreshes its stored data
  await refreshResponse;
  await app.getByTestId('test:id/filter_button').click();
  await app.getByTestId('test:id/filter_results_button').click();
  await expectText(app, /[1-9]\d* Results found/);
  // Still the two parts of one week: neither the refresh nor the filter has loaded them again.
  expect(await getScheduleRequests()).toHaveLength(2);
});

test('the schedule filter lists instructors with the same name only once', async ({ app, club }) => {
  // Gives a second instructor a name that is already in use. Clearing the storage makes the app
  // load the changed name.
  await club.changeRecord('resources', 812, { name: 'Olive Oakley' });
  await clearStorageAndRestart(app);
  await logIn(app);
  await openSchedule(app);
  await app.getByTestId('test:id/filter_button').click();
  await openFilter(app, 'instructors');
  const instructorOption = app.getByTestId('test:id/Olive_Oakley_filter_option');
  // Options get their test id from the name, so a duplicate would raise the count to 2.
  await expect(instructorOption).toHaveCount(1);
  await app.getByTestId('search-bar').fill('Greta');
  await expect(instructorOption).toBeHidden();
});

test('the schedule loads only the selected one of two facilities with the same name', async ({ app, club }) => {
  await club.changeRecord('facilities', 2, { name: 'Apple Yard' });
  await clearStorageAndRestart(app);
  await logIn(app);
  await openTab(app, 'classes');
  await press(app, 'OKAY');
  // Two entries have this text, and a click needs a single match. The first belongs to facility 1,
  // as the requests below confirm.
  await app.getByText('Apple Yard', { exact: true }).first().click();
  await press(app, 'Save');
  await app.getByTestId('test:id/filter_button').click();
  await selectDates(app, '9 March 2027', '11 March 2027');
  await app.getByTestId('test:id/filter_results_button').click();
  await expectText(app, /[1-9]\d* Results found/);
  // Without this check, the next one would also pass if no classes were requested at all.
  expect(await club.getRequests('GET', '/businessunits/1/groupactivities')).not.toEqual([]);
  expect(await club.getRequests('GET', '/businessunits/2/groupactivities')).toEqual([]);
});

test('the schedule shows only classes that match the filters, which are kept after a restart', async ({ app }) => {
  await logIn(app);
  await openSchedule(app, ['Apple Yard', 'Button Mill']);
  await app.getByTestId('test:id/filter_button').click();
  await openFilter(app, 'facility');
  // Both preferred facilities start out selected, so this switches Apple Yard off and leaves
  // Button Mill.
  await toggleOption(app, 'Apple Yard');
  await openFilter(app, 'group_classes');
  // The search ignores case: 'YO' finds 'Garden Yoga'.
  await app.getByTestId('search-bar').fill('YO');
  await toggleOption(app, 'Garden Yoga');
  await openFilter(app, 'instructors');
  await toggleOption(app, 'Olive Oakley');
  await selectDates(app, '9 March 2027', '11 March 2027');
  await app.getByTestId('test:id/filter_results_button').click();
  await expectText(app, '3 Results found');
  await expectText(app, 'Tue. 09, March');

  await app.reload();
  await openTab(app, 'classes');
  await app.getByTestId('test:id/filter_button').click();
  await expect(app.getByTestId('test:id/selected_options')).toHaveText(['Button Mill', 'Garden Yoga', 'Olive Oakley']);
});

test('filter results that stay open past midnight hide past days, and close after the last filtered day', async ({
  app,
  club,
}) => {
  await logIn(app);
  await openSchedule(app);
  await app.getByTestId('test:id/filter_button').click();
  await selectDates(app, '1 March 2027', '2 March 2027');
  await app.getByTestId('test:id/filter_results_button').click();
  await expectText(app, '12 Results found');
  // Each of the two days has six classes: 12 results become 6 when 1 March has passed. After the
  // second midnight no filtered day is left, and the unfiltered week from 3 March returns.
  await passMidnight(app, club);
  await expectText(app, '6 Results found');
  await expect(app.getByText('Mon. 01, March')).toBeHidden();
  await expectText(app, 'Tue. 02, March');
  await passMidnight(app, club);
  await expectText(app, '03 Mar - 09 Mar, 2027');
  await expectText(app, 'Wed. 03, March');
});

test('closing the filter while its results are loading leaves the schedule unfiltered', async ({ app, club }) => {
  await logIn(app);
  await openSchedule(app);
  await app.getByTestId('test:id/filter_button').click();
  await club.addFault({ method: 'GET', path: '/businessunits/*/groupactivities', delay: 60_000 });
  await selectDates(app, '9 March 2027', '11 March 2027');
  await app.getByTestId('test:id/filter_results_button').click();
  await app.getByTestId('test:id/close_button').last().click();
  await expectText(app, 'Mon. 01, March');
  // Starts to listen before `clearFaults` releases the response. `finished` waits for its body, so
  // the checks after it run when the late results have arrived.
  const lateResponse = app.waitForResponse(/groupactivities/);
  await club.clearFaults();
  await (await lateResponse).finished();
  await expectText(app, 'Mon. 01, March');
  await expect(app.getByText(/Results found/)).toBeHidden();
});

test("the schedule's filter button is disabled until the whole week has loaded", async ({ app, club }) => {
  // `skip: 1` lets the first part of the week through and holds back the second, so the schedule
  // is there but incomplete.
  await club.addFault({ method: 'GET', path: '/businessunits/*/groupactivities', skip: 1, delay: 60_000 });
  await logIn(app);
  await openSchedule(app);
  const filterButton = app.getByTestId('test:id/filter_button');
  await expect(filterButton).toBeDisabled();
  await club.clearFaults();
  await filterButton.click();
  await expect(app.getByTestId('test:id/filter_results_button')).toBeVisible();
});

test('the schedule filter opens even if classes and instructors failed to load, and can reload them', async ({
  app,
  club,
}) => {
  const serverError = { method: 'GET', times: null, answer: { status: 500 } };
  for (const path of ['/products/groupactivities', '/apps/*/resources']) await club.addFault({ ...serverError, path });
  // One part of the week loads, so the schedule itself can be shown. The other part, the class
  // names and the instructors fail until `clearFaults`.
  await club.addFault({ ...serverError, path: '/businessunits/*/groupactivities', skip: 1 });
  await logIn(app);
  await openSchedule(app);
  await app.getByTestId('test:id/filter_button').click();
  const filterNames = ['group_classes', 'instructors'];
  for (const name of filterNames)
    await expect(app.getByTestId(`test:id/${name}_filter_selector`)).toContainText('TRY AGAIN');
  await club.clearFaults();
  for (const name of filterNames) {
    await openFilter(app, name);
    await expect(app.getByTestId(`test:id/${name}_filter_selector`)).toContainText('Select your');
  }
});

test('the schedule, a class and My Bookings show an error when they fail to load, and can be loaded again', async ({
  app,
  club,
}) => {
  const scheduleRequest = { method: 'GET', path: '/businessunits/*/groupactivities' };
  await logIn(app);
  await openSchedule(app);
  await club.addFault({ ...scheduleRequest, times: null, answer: { status: 500 } });
  await app.getByTestId('test:id/week_right_arrow').click();
  await expectText(app, 'SOMETHING WENT WRONG');
  await pullToRefresh(app);
  await expectText(app, 'SOMETHING WENT WRONG');
  await club.clearFaults();
  // Removes the failed requests from the log, so the statuses below belong to the retry.
  await club.callControlApi('DELETE', '/requests');
  await press(app, 'TRY AGAIN');
  await expect(getCard(app, 'Sunrise Stretch')).toBeVisible();
  const getStatuses = async () =>
    (await club.getRequests(scheduleRequest.method, scheduleRequest.path)).map(({ status }) => status);
  await expect.poll(getStatuses).toEqual([200, 200]); // the app loads a week in two parts

  // Fails once while classes are on the page: a toast reports it, and the classes stay.
  await club.addFault({ ...scheduleRequest, answer: { status: 500 } });
  await pullToRefresh(app);
  await expect(app.getByTestId('Something went wrong.')).toBeInViewport();
  await expect(getCard(app, 'Sunrise Stretch')).toBeVisible();

  await club.addFault({ ...scheduleRequest, times: null, delay: 60_000 });
  await app.getByTestId('test:id/week_left_arrow').click();
  await expectText(app, 'Fetching classes list');
  // Leaves the week before its responses arrive. Released by `clearFaults`, they must not replace
  // the week from 8 March, which the member has chosen last.
  await app.getByTestId('test:id/week_right_arrow').click();
  await club.clearFaults();
  await expectText(app, 'Mon. 08, March');

  // The extra path segment stands for a single class rather than the schedule. As the fault hits
  // one request, TRY AGAIN succeeds.
  await club.addFault({ method: 'GET', path: '/businessunits/*/groupactivities/*', answer: { status: 500 } });
  await getCard(app, 'Sunrise Stretch').click();
  await press(app, 'TRY AGAIN');
  await app.getByRole('button', { name: 'JOIN CLASS' }).waitFor();
  await app.getByTestId('test:id/back_button').last().click();

  // The first request must succeed, because otherwise the app would open the login page.
  const bookingsRequest = { method: 'GET', path: '/customers/*/bookings/services', skip: 1, times: null };
  await club.addFault({ ...bookingsRequest, answer: { status: 500 } });
  await app.reload();
  await openTab(app, 'My Bookings');
  await expectText(app, 'SOMETHING WENT WRONG');
  await club.clearFaults();
  await press(app, 'TRY AGAIN');
  await expectText(app, 'Upcoming Bookings');
  const eventCard = getCard(app, 'Climbing Evenings');
  await expect(eventCard).toBeVisible();
  // Bookings for events have their own request. When it fails during a refresh, the event card
  // loaded earlier must remain.
  await club.addFault({ method: 'GET', path: '/customers/*/bookings/events', answer: { status: 500 } });
  await pullToRefresh(app);
  await expect(app.getByTestId('Something went wrong.')).toBeInViewport();
  await expect(eventCard).toBeVisible();
});
