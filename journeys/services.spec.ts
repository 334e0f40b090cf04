/*
 * Searches for services, then books, pays for and cancels them, while the club's server can be
 * told to fail, wait or give a set answer. A search goes from openServices through selectServices
 * and showResults to the cards of timeCards, in that order, since each step needs the page that
 * the one before leaves open. Faults are set before the action whose request they should meet.
 * Several tests end by reading the requests that the server received, to check what was sent as
 * well as what was shown.
 */
import type { Page } from '@playwright/test';
import { choosePaymentMethod, coachingSession, confirmButton, openCheckout, pressOnBankPage } from './checkout';
import { clearStorageAndRestart, expect, logIn, test } from './club';
import { findAccessibilityIssues } from './findAccessibilityIssues';
import { press } from './memberPages';
import { pullToRefresh } from './pullToRefresh';

/**
 * Expects the filter page to be open and leaves it open again. A name becomes part of a test id
 * with its spaces replaced, so 'Boat Trip' presses Boat_Trip_filter_option. Going back uses the
 * last Back button in the document, because pages underneath can have one too.
 */
const selectServices = async (app: Page, ...names: string[]) => {
  await app.getByTestId('test:id/service_filter_selector').click();
  for (const name of names) await app.getByTestId(`test:id/${name.replaceAll(' ', '_')}_filter_option`).click();
  await app.getByRole('button', { name: 'Back' }).last().click();
};
const openServices = async (app: Page) => {
  await app.getByRole('link').getByText('Coaches and Courts', { exact: true }).click();
  // The word 'Select' stands there while no service is chosen, so waiting for it shows that the
  // filter page is ready and starts empty.
  await expect(app.getByTestId('test:id/service_filter_selector')).toContainText('Select');
};
const showResults = (app: Page) => app.getByRole('button', { name: 'Filter Results' }).click();
const timeCards = (app: Page) => app.getByTestId('test:id/service_card');

test('service search results begin with the first available time, even if it is ten days ahead', async ({ app }) => {
  await logIn(app);
  await openServices(app);
  await selectServices(app, 'Boat Trip');
  await showResults(app);
  // Today is 1 March, so the ten days without times, 1 to 10 March, share one heading, and the
  // first card belongs to the 11th.
  await expect(app.getByText('Today – 10 March')).toBeVisible();
  await expect(app.getByText('Thu. 11, March')).toBeVisible();
  await expect(timeCards(app).first()).toContainText(/08:00.*Boat Trip/);
});

test('a member can search for evening times at another facility, and retry after an error', async ({ app, club }) => {
  await logIn(app);
  await openServices(app);
  await app.getByTestId('test:id/facility_filter_selector').click();
  await app.getByTestId('test:id/Button_Mill_filter_option').click();
  await app.getByRole('button', { name: 'Back' }).last().click();
  // Choosing another facility must leave no service chosen, because the services on offer depend
  // on the facility.
  await expect(app.getByTestId('test:id/service_filter_selector')).toContainText('Select');
  await app.getByTestId('test:id/service_filter_selector').click();
  // This service is offered at the member's own facility but not at Button Mill, so its absence
  // shows that the list belongs to the new facility.
  await expect(app.getByText('Neck Massage')).toBeHidden();
  await app.getByTestId('test:id/Badminton_filter_option').click();
  await app.getByRole('button', { name: 'Back' }).last().click();
  await app.getByTestId('test:id/time_filter_selector').click();
  for (const time of ['All', 'Evening']) await app.getByTestId(`test:id/${time}_filter_option`).click();
  await app.getByRole('button', { name: 'Back' }).last().click();

  // With times set to null the fault stays until it is cleared, so a repeated request can't hide
  // the error. The star covers the id of whichever service is searched.
  await club.addFault({
    method: 'GET',
    path: '/products/services/*/suggestions',
    times: null,
    answer: { status: 500 },
  });
  await showResults(app);
  await expect(app.getByText('SOMETHING WENT WRONG', { exact: true })).toBeVisible();
  await club.clearFaults();
  await app.getByRole('button', { name: 'TRY AGAIN' }).click();
  // One card proves all three filters at once: 17:00 for the evening, then the service, then the
  // facility. It also shows that the retry kept them.
  await expect(timeCards(app).first()).toContainText(/17:00.*Badminton.*Button Mill/);

  await app.getByRole('button', { name: /Wednesday, 3rd Mar/ }).click();
  // Pressing a day scrolls the list to that day, and the button's pressed state has to agree with
  // it.
  await expect(app.getByText('Wed. 03, March')).toBeInViewport();
  await expect(app.getByRole('button', { name: /Wednesday, 3rd Mar/ })).toHaveAttribute('aria-pressed', 'true');
});

test('a member can select their own facility again, even if another one has the same name', async ({ app, club }) => {
  // Makes facility 2 the member's own and gives facility 1 the name 'Button Mill' as well, so a
  // name alone no longer tells which one is meant.
  await club.changeRecord('members', 1001, { 'businessUnit.id': 2 });
  await club.changeRecord('facilities', 1, { name: 'Button Mill' });
  // Comes after the changes to the records, so that the app starts without anything stored from
  // before them.
  await clearStorageAndRestart(app);
  await logIn(app);
  await openServices(app);
  const openFacilityFilter = () => app.getByTestId('test:id/facility_filter_selector').click();
  for (const name of ['Clover_Hill', 'Button_Mill']) {
    await openFacilityFilter();
    await app.getByTestId(`test:id/${name}_filter_option`).click();
    await app.getByRole('button', { name: 'Back' }).last().click();
  }
  await expect(app.getByTestId('test:id/facility_filter_selector')).toContainText('Button Mill');
  await expect(app.getByTestId('test:id/service_filter_selector')).toContainText('Select');
  const serviceRequests = await club.getRequests('GET', '/products/services');
  // The services are requested for the member's own facility 2, then for 3 after Clover Hill, then
  // for 2 again. A lookup by name could have ended with 1.
  expect(serviceRequests.map(({ query }) => query.businessUnit)).toEqual(['2', '3', '2']);
});

test('a day without available times shows a notice', async ({ app, club }) => {
  // Amounts are in hundredths: 6500 is shown as 65 kr. The price differs from the usual one so
  // that the total reveals which of the two the app uses.
  const createTimeOn = (day: string) => ({
    duration: { start: `2027-03-${day}T10:00:00.000Z`, end: `2027-03-${day}T11:00:00.000Z` },
    availableSlots: 1,
    price: { amount: 6500, currency: 'SEK' }, // the usual price of the sauna is 80 kr
  });
  // Only 2 and 5 March have a time, which leaves today, 1 March, and Wednesday the 3rd empty,
  // while Friday the 5th has one.
  const timesResponse = { status: 200, body: [createTimeOn('02'), createTimeOn('05')] };
  await club.addFault({
    method: 'GET',
    path: '/products/services/304/suggestions',
    times: null,
    answer: timesResponse,
  });
  await logIn(app);
  await openServices(app);
  await selectServices(app, 'Sauna Hour');
  await showResults(app);
  await expect(app.getByText('No available slots for today 😔')).toBeVisible();
  await app.getByRole('button', { name: /Wednesday, 3rd Mar/ }).click();
  await expect(app.getByText('No services found', { exact: true })).toBeVisible();
  await app.getByRole('button', { name: /Friday, 5th Mar/ }).click();
  await expect(app.getByText('No services found', { exact: true })).toBeHidden();
  // The last card is the one on 5 March, as the answer holds just two times.
  await timeCards(app).last().click();
  await expect(app.getByRole('button', { name: 'BOOK', exact: true })).toBeEnabled(); // the service has loaded
  // The total follows the price of the chosen time, 65 kr, and not the 80 kr of the service.
  await expect(app.getByTestId('test:id/confirm_total_amount')).toHaveText('65 kr');
  await app.getByRole('button', { name: 'Back' }).last().click();

  await app.getByRole('button', { name: 'Filter' }).click();
  // The filter page opened from the results must still hold the search that led to them.
  await expect(app.getByTestId('test:id/service_filter_selector')).toContainText('Sauna Hour');
});

test('pull-to-refresh repeats the latest service search, and ignores filters that have not been applied', async ({
  app,
  club,
}) => {
  await logIn(app);
  await openServices(app);
  await selectServices(app, 'Neck Massage');
  await showResults(app);
  // Chooses another facility but closes the page without pressing 'Filter Results', so the choice
  // is never applied.
  await app.getByRole('button', { name: 'Filter' }).click();
  await app.getByTestId('test:id/facility_filter_selector').click();
  await app.getByTestId('test:id/Button_Mill_filter_option').click();
  await app.getByRole('button', { name: 'Back' }).last().click();
  await app.getByTestId('test:id/close_button').last().click();
  const neckMassages = /Neck Massage.*Apple Yard/;
  const timesRequest = { method: 'GET', path: '/products/services/*/suggestions' };
  await club.addFault({ ...timesRequest, times: null, answer: { status: 500 } });
  await pullToRefresh(app);
  // The text of the message serves as its test id. The failed refresh must show it and still leave
  // the earlier results in place.
  await expect(app.getByTestId('Something went wrong.')).toBeInViewport();
  await expect(timeCards(app).first()).toContainText(neckMassages);
  await club.clearFaults();
  // Starts waiting before the pull, or a quick answer could be missed. The old cards already match
  // the text below, so without waiting for the whole answer the check could pass before the
  // refresh had any effect.
  const timesResponse = app.waitForResponse(/suggestions/);
  await pullToRefresh(app);
  await (await timesResponse).finished();
  await expect(timeCards(app).first()).toContainText(neckMassages);
});

test('a member can book several slots of a court, and try again if the server reports none available', async ({
  app,
  club,
}) => {
  await logIn(app);
  await openServices(app);
  await selectServices(app, 'Badminton');
  await showResults(app);
  await timeCards(app).first().click();
  const quantityDropdown = app.getByTestId('test:id/select_quantity_dropdown');
  // Before a court is chosen, up to 3 slots can be booked. Three of them cost 360 kr, so one costs
  // 120 kr.
  await expect(app.getByTestId('test:id/service_slots')).toHaveText('3 slots');
  await quantityDropdown.click();
  await app.getByRole('dialog').getByText('3 pcs', { exact: true }).click();
  await expect(app.getByText('360 kr', { exact: true })).toBeVisible();

  await app.getByTestId('test:id/select_resource_dropdown').click();
  await app.getByRole('dialog').getByText(/Court/).last().click();
  // The last court has 2 slots, fewer than the 3 pieces chosen before. The quantity falls back to
  // 1, and the dropdown no longer offers 3.
  await expect(app.getByTestId('test:id/service_slots')).toHaveText('2 slots');
  await expect(quantityDropdown).toContainText('1 pcs');
  await quantityDropdown.click();
  await expect(app.getByRole('dialog').getByText('3 pcs', { exact: true })).toBeHidden();
  await app.getByRole('dialog').getByText('2 pcs', { exact: true }).click();

  const notAvailable = { status: 409, body: { errorCode: 'NO_FREE_RESOURCES_AVAILABLE' } };
  // Without a value for times the fault meets one request: the first press of BOOK is refused and
  // the second goes through.
  await club.addFault({ method: 'POST', path: '/orders/*/items/services', answer: notAvailable });
  const bookButton = app.getByRole('button', { name: 'BOOK', exact: true });
  await bookButton.click();
  await expect(app.getByTestId('There are no free resources available.')).toBeVisible();
  await bookButton.click();
  await press(app, 'check-out');
  await expect(app.getByTestId('test:id/card_title_text')).toHaveText('BADMINTON');
  await app.getByTestId('test:id/close_button').last().click();
  await expect(timeCards(app).first()).toContainText('3 slots left');
  const requests = await club.getRequests('POST', '/orders/*/items/services');
  // Both attempts were sent with 2 pieces, so the refusal did not reset the choice. Other fields
  // of the bodies are not compared.
  expect(requests.map(({ body }) => body)).toMatchObject([{ quantity: 2 }, { quantity: 2, serviceProduct: 303 }]);
});

test('a member who leaves the page while a service is being added to the cart still sees the confirmation', async ({
  app,
  club,
}) => {
  await logIn(app);
  await openServices(app);
  await selectServices(app, 'Badminton');
  await showResults(app);
  await timeCards(app).first().click();
  // Holds the answer for a minute, which leaves time to go to another page while the request is
  // still open. Clearing the faults ends the wait, and the confirmation must then appear although
  // its page was left.
  await club.addFault({ method: 'POST', path: '/orders/*/items/services', delay: 60_000 });
  await press(app, 'BOOK');
  // The choices are locked while the request is open, so the page can't show something other than
  // what was sent.
  for (const choice of ['quantity', 'resource'])
    await expect(app.getByTestId(`test:id/select_${choice}_dropdown`)).toBeDisabled();
  await app.getByRole('button', { name: 'Back' }).last().click();
  await club.clearFaults();
  await expect(app.getByTestId('Item added to cart')).toBeVisible();
});

test('a member who books a service must give consent again if it could not be saved the first time', async ({
  app,
  club,
}) => {
  await logIn(app);
  await openServices(app);
  await selectServices(app, 'Neck Massage');
  await showResults(app);
  const consentCheckbox = app.getByRole('checkbox', { name: 'Health questions' });
  const bookButton = app.getByRole('button', { name: 'BOOK', exact: true });
  // Meets only the first attempt to save the consent. The booking itself still succeeds, which is
  // why 'book more' appears in both rounds.
  await club.addFault({ method: 'PUT', path: '/customers/1001', answer: { status: 500 } });
  // In round one the save fails with a message, so round two starts with the box unticked again.
  // Round two saves it, and the third visit, after the loop, finds the box ticked.
  for (const errorText of ['Something went wrong.', null]) {
    await timeCards(app).first().click();
    await expect(consentCheckbox).not.toBeChecked();
    await expect(bookButton).toBeDisabled();
    await consentCheckbox.click();
    await bookButton.click();
    if (errorText) await expect(app.getByTestId(errorText)).toBeVisible();
    await press(app, 'book more');
  }
  await timeCards(app).first().click();
  await expect(consentCheckbox).toBeChecked();
  const updateRequests = await club.getRequests('PUT', '/customers/1001');
  // Takes the last update, the one that was saved, and compares it whole: it may send nothing but
  // the consent.
  expect(updateRequests.at(-1)?.body).toEqual({ consents: [{ 5: true }] });
});

test('a guest can add a court to the cart, but must log in for a massage, which requires consent', async ({ app }) => {
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await openServices(app);
  await selectServices(app, 'Neck Massage', 'Badminton');
  await showResults(app);
  await timeCards(app).filter({ hasText: 'Badminton' }).first().click();
  await app.getByRole('button', { name: 'BOOK', exact: true }).click();
  await app.getByRole('button', { name: 'book more' }).click();
  await app.getByRole('button', { name: 'Filter' }).click();
  await app.getByTestId('test:id/facility_filter_selector').last().click();
  // The cart now holds a court at the current facility, and while it does, the facility can't be
  // changed.
  await expect(app.getByTestId(/^Unable to change the facility/)).toBeVisible();
  await app.getByTestId('test:id/close_button').last().click();
  await timeCards(app).filter({ hasText: 'Neck Massage' }).first().click();
  await app.getByRole('checkbox', { name: 'Health questions' }).click();
  await app.getByRole('button', { name: 'BOOK', exact: true }).click();
  // The request to log in comes only on booking: until then a guest can open the massage and tick
  // the consent.
  await expect(app.getByText(/log in to purchase this service/)).toBeVisible();
  await app.getByRole('button', { name: 'LOGIN' }).click();
  await expect(app.getByLabel('E-mail or member number')).toBeVisible();
});

test('a member who has paid for a service can add it to the calendar, and open the receipt', async ({ app, club }) => {
  // Copies the session and its body, so that the shared one stays as it is, and changes only the
  // start and the resource. Two sessions are needed to see that each gets a calendar button of its
  // own.
  const laterSession = {
    ...coachingSession,
    body: { ...coachingSession.body, start: '2027-03-05T11:00:00Z', resource: 811 },
  };
  await openCheckout(app, club, coachingSession, laterSession);
  await choosePaymentMethod(app, 'Klarna');
  await confirmButton(app).click();
  await pressOnBankPage(app, 'Pay');
  await expect(app.getByText('PAYMENT SUCCEEDED !')).toBeVisible();
  await press(app, 'next');
  await expect(app.getByText(/^Apple Yard - /)).toHaveCount(2);

  const calendarButtons = app.getByRole('button', { name: 'Add to calendar' });
  // Sets the phone's answer before the button is pressed. A cancelled entry must leave both
  // buttons as they were.
  await app.evaluate(() => globalThis.phone?.calendar.willAnswer('canceled'));
  await calendarButtons.first().click();
  await expect(calendarButtons).toHaveCount(2);
  await app.evaluate(() => globalThis.phone?.calendar.willAnswer('saved'));
  await calendarButtons.first().click();
  await expect(app.getByRole('button', { name: 'Added to calendar' })).toBeDisabled();
  const calendarEvents = await app.evaluate(() => globalThis.phone?.calendar.events);
  // Compares the whole calendar: the cancelled attempt left nothing behind, and the second session
  // was not added along with the first.
  expect(calendarEvents).toEqual([
    { title: 'Friendly Start', start: '2027-03-04T11:00:00.000Z', end: '2027-03-04T12:00:00.000Z' },
  ]);
  await press(app, 'View Receipt');
  await expect(app.getByRole('heading', { name: 'Receipt details' })).toBeVisible();
});

test('cancelling a service says whether the payment was refunded', async ({ app, club }) => {
  // Cancels the first upcoming booking with this name and checks the message. It ends on the list
  // of bookings with no faults set, so it can be called again.
  const cancelBooking = async (name: string, expectedToast: RegExp) => {
    await app.getByRole('tab', { name: /^My Bookings/ }).click();
    const bookings = app.getByRole('link', { name });
    // Counting does not wait, so the list must be on screen first, or the count could be 0.
    await expect(bookings.first()).toBeVisible();
    const count = await bookings.count();
    await bookings.first().click();
    await press(app, 'Cancel Booking');
    // Holds back the list of bookings for ten minutes. The cancelled booking must therefore vanish
    // through the app's own change to its list, not through a new answer from the server.
    await club.addFault({ method: 'GET', path: '/customers/*/bookings/services', times: null, delay: 600_000 });
    await press(app, 'I AGREE');
    await expect(app.getByTestId(expectedToast)).toBeVisible();
    await expect(app.getByText('Upcoming Bookings')).toBeVisible();
    await expect(bookings).toHaveCount(count - 1);
    await club.clearFaults();
  };
  await logIn(app);
  await cancelBooking('Friendly Start', /has been cancelled.$/);
  // The same service is cancelled twice, so the member needs two such bookings: the first is
  // refunded and the second ends with the message that the refund failed.
  await cancelBooking('Neck Massage', /has been cancelled and you got a refund.$/);
  await cancelBooking('Neck Massage', /not able to refund it automatically/);
  const requests = await club.getRequests('DELETE', '/customers/1001/bookings/services/*');
  // A refund is asked for only with the massages. The third request asks for one too, although its
  // message says that it did not work.
  expect(requests.map(({ query }) => query.tryToRefund)).toEqual(['false', 'true', 'true']);
});

test('the pages for finding and booking a service pass the accessibility checks', async ({ app }) => {
  // A soft check notes a failure and lets the test go on, so one run reports the issues of all
  // four pages, each under its name.
  const expectAccessible = async (pageName: string) =>
    expect.soft(await findAccessibilityIssues(app), pageName).toEqual([]);
  await logIn(app);
  await openServices(app);
  await expectAccessible('filter');
  await app.getByTestId('test:id/time_filter_selector').click();
  await expectAccessible('times of day');
  await app.getByRole('button', { name: 'Back' }).last().click();
  await selectServices(app, 'Neck Massage');
  await showResults(app);
  // Waits for the results, or the check could run on a page that is still loading.
  await expect(timeCards(app).first()).toBeVisible();
  await expectAccessible('available times');
  await timeCards(app).first().click();
  await expect(app.getByRole('checkbox', { name: 'Health questions' })).toBeVisible();
  await expectAccessible('details');
});
