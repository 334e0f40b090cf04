/*
 * Drives the app through booking classes: joining, cancelling, waiting lists, booking terms, fees,
 * payment and guests. The tests press what a member would press, while `club` changes the server's
 * records, delays or breaks its responses and reports the requests it received. Many outcomes are
 * therefore checked both on the screen and in the request log. Tests of one worker share a club,
 * but the `app` fixture resets it before each test, so Anna starts with 7 bookings. The page's
 * clock is simulated and can jump past a timeout, whereas the server's delays run in real time
 * unless `clearFaults` ends them.
 */
import { choosePaymentMethod, confirmButton, openCheckout, pressOnBankPage, yogaClass } from './checkout';
import { chooseFacilities, expectText, getCard, openClass, openSchedule, openTab, scrollUntilVisible } from './classes';
import { expect, logIn, loseResponse, replaceInResponses, respondWithEmptyBody, test } from './club';
import { leaveAppFor, press } from './memberPages';
import { resetToScreen } from './openScreen';

const BOOKINGS_PATH = '/customers/*/bookings/groupactivities';

test('a member books a class, adds it to the calendar, and cancels the booking', async ({ app, club }) => {
  await openClass(app, 'Sunrise Stretch');
  await press(app, 'JOIN CLASS');
  await expectText(app, 'YOUR CLASS IS BOOKED!');

  const calendarButton = app.getByTestId('test:id/add_to_calendar_button');
  // 'saved' comes last because it changes the button's text. After 'refused' and 'canceled' the
  // button has to stay usable, and neither may leave an event, so three taps end with one entry in
  // the calendar.
  await app.evaluate(() => globalThis.phone?.calendar.willAnswer('refused'));
  await calendarButton.click();
  await expectText(app, 'Something went wrong.');
  await app.evaluate(() => globalThis.phone?.calendar.willAnswer('canceled'));
  await calendarButton.click();
  await expect(calendarButton).toBeEnabled();
  await app.evaluate(() => globalThis.phone?.calendar.willAnswer('saved'));
  await calendarButton.click();
  await expect(calendarButton).toHaveText('Added to calendar');
  expect(await app.evaluate(() => globalThis.phone?.calendar.events)).toEqual([
    { title: 'Sunrise Stretch', start: '2027-03-08T06:00:00.000Z', end: '2027-03-08T06:45:00.000Z' },
  ]);

  await press(app, 'RETURN TO MENU');
  await expect(getCard(app, 'Sunrise Stretch')).toContainText('Booked');
  await openTab(app, 'My Bookings 8');
  await scrollUntilVisible(app, getCard(app, 'Sunrise Stretch'));
  await getCard(app, 'Sunrise Stretch').click();
  await press(app, 'CANCEL BOOKING');
  // Holds back the list of bookings for ten minutes. The card's disappearance and the count's drop
  // from 8 to 7 must then come from the app's own update after the cancellation, not from a
  // reloaded list.
  await club.addFault({ method: 'GET', path: BOOKINGS_PATH, times: null, delay: 600_000 });
  await press(app, 'YES');
  await expectText(app, 'Successfully cancelled');
  await expectText(app, 'Upcoming Bookings');
  await expect(getCard(app, 'Sunrise Stretch')).toBeHidden();
  await expect(app.getByRole('tab', { name: 'My Bookings 7' })).toBeVisible();
  expect(await club.getRequests('POST', '/customers/1001/bookings/groupactivities')).toHaveLength(1);
});

test('a member who leaves the page while a booking is pending stays on the page they went to', async ({
  app,
  club,
}) => {
  await openClass(app, 'Sunrise Stretch');
  await club.addFault({ method: 'POST', path: BOOKINGS_PATH, delay: 60_000 });
  await press(app, 'JOIN CLASS');
  // A click fails if its locator matches several elements, so `last()` picks one Back button in
  // case more than one page is in the document.
  await app.getByRole('button', { name: 'Back' }).last().click();
  // Sends the delayed response now that the member is back on the schedule, so the success has to
  // be reported there and not on the class's page.
  await club.clearFaults();
  await expectText(app, 'Successfully class booked');
  await expect(getCard(app, 'Sunrise Stretch')).toContainText('Booked');

  await getCard(app, 'Box and Smile').click();
  // This delay is longer than the jump of the page's clock below, and it runs in real time. The
  // app gives up on the request before its response arrives, so the later success message cannot
  // rest on that response.
  await club.addFault({ method: 'POST', path: BOOKINGS_PATH, delay: 120_000 });
  await press(app, 'JOIN CLASS');
  await app.getByRole('button', { name: 'Back' }).last().click();
  await getCard(app, 'Easy Cycling').click();
  await expectText(app, 'Class is fully booked!');
  await app.clock.fastForward(60_000);
  await expectText(app, 'Successfully class booked');
  // The late success must not replace the page of the other class. This text exists on the page of
  // Easy Cycling, so finding it again shows that the member is still there.
  await expectText(app, 'Class is fully booked!');
  await app.getByRole('button', { name: 'Back' }).last().click();
  // The 7 initial bookings plus Sunrise Stretch and Box and Smile make 9, so the booking whose
  // response timed out is counted too.
  await expect(app.getByRole('tab', { name: 'My Bookings 9' })).toBeVisible();
});

test('a member can join and leave the waiting list of a full class, even if the response to joining is lost', async ({
  app,
  club,
}) => {
  await openClass(app, 'Easy Cycling');
  await expectText(app, 'Class is fully booked!');
  // The server adds the member to the list, but the app times out. It must still report success,
  // with the position that the server gave: 3 people were waiting, so Anna is No. 4, and after she
  // leaves the card says 3 again.
  await loseResponse(app, club, 'POST', '/customers/1001/bookings/groupactivities', () =>
    press(app, 'JOIN WAITING LIST'),
  );
  await expectText(app, 'Successfully added to the waiting list');
  await expectText(app, 'No. 4 on waiting list');
  await press(app, 'LEAVE WAITING LIST');
  await expectText(app, 'Are you sure you want to drop out from waiting list?');
  await press(app, 'YES');
  await expectText(app, 'Successfully removed');
  await expect(getCard(app, 'Easy Cycling')).toContainText('3 on waiting list');
});

test('a drop-in class cannot be booked', async ({ app }) => {
  await openClass(app, 'Family Dance');
  await expectText(app, 'This class is drop in only');
  await expect(app.getByRole('button', { name: 'JOIN CLASS' })).toBeDisabled();
});

test('a member who has missed too many classes is asked to pay a no-show fee', async ({ app, club }) => {
  await openClass(app, 'Sunrise Stretch', 'carla');
  await press(app, 'JOIN CLASS');
  await press(app, 'ENABLE BOOKING');
  await expectText(app, 'No-show fee');
  // Takes the first order in the log. If the app had created none, `order` would be undefined and
  // the check below would fail.
  const [order] = await club.getRequests('POST', '/orders');
  expect(order?.body).toMatchObject({ businessUnit: 1, customer: 1003 });
});

test('accepting the booking terms continues the interrupted booking, and the terms are not shown again', async ({
  app,
  club,
}) => {
  await club.changeRecord('members', 1001, { acceptedBookingTerms: false });
  await openClass(app, 'Garden Yoga');
  await press(app, 'ADD TO CART');
  await press(app, 'I AGREE');
  await expectText(app, 'SUCCESSFULLY ADDED TO THE CART');
  // Garden Yoga has a price, so accepting the terms must continue with the cart. A booking request
  // at this point would mean that the class was booked without payment.
  expect(await club.getRequests('POST', '/customers/1001/bookings/groupactivities')).toHaveLength(0);
  await press(app, 'Continue Shopping');

  await getCard(app, 'Sunrise Stretch').click();
  // No 'I AGREE' is pressed this time. If the terms appeared again, the booking would stop there
  // and the text below would not show up.
  await press(app, 'JOIN CLASS');
  await expectText(app, 'YOUR CLASS IS BOOKED!');
});

test('a class is not booked if the member closes the booking terms before their acceptance is saved', async ({
  app,
  club,
}) => {
  await club.changeRecord('members', 1001, { acceptedBookingTerms: false });
  await openClass(app, 'Sunrise Stretch');
  // Keeps the acceptance unsaved long enough for the member to close the terms. The rule must be
  // in place before 'I AGREE' sends the request.
  await club.addFault({ method: 'PUT', path: '/customers/1001', delay: 60_000 });
  await press(app, 'JOIN CLASS');
  await press(app, 'I AGREE');
  await app.getByTestId('test:id/confirm_modal_close_button').click();
  await expect(app.getByRole('button', { name: 'JOIN CLASS' })).toBeDisabled();
  await club.clearFaults();
  // Waits until the app has handled the saved acceptance. Counting the bookings earlier would
  // prove nothing, because a wrongly continued booking might not have been sent yet.
  await expect(app.getByRole('button', { name: 'JOIN CLASS' })).toBeEnabled();
  expect(await club.getRequests('POST', '/customers/1001/bookings/groupactivities')).toHaveLength(0);
});

test("a class shows the member's personal price", async ({ app }) => {
  // Matches only product requests that carry Anna's id, so the test also fails if the app asks for
  // prices without naming the member. Amounts are in hundredths: 7500 is shown as 75 kr, instead
  // of 100 kr for 10000.
  await replaceInResponses(app, '/products/groupactivities?*customer=1001*', '"amount":10000', '"amount":7500');
  await openClass(app, 'Garden Yoga');
  await expect(app.getByTestId('test:id/confirm_total_amount')).toHaveText('75 kr');
  await expect(app.getByRole('button', { name: 'ADD TO CART' })).toBeEnabled();
});

test('a class paid at the checkout is added to My Bookings', async ({ app, club }) => {
  await openCheckout(app, club, yogaClass);
  await choosePaymentMethod(app, 'Klarna');
  await confirmButton(app).click();
  await pressOnBankPage(app, 'Pay');
  await expectText(app, 'PAYMENT SUCCEEDED !');
  await press(app, 'View receipt');
  await press(app, 'RETURN TO MENU');
  await expect(app.getByRole('tab', { name: 'My Bookings 8' })).toBeVisible();
});

test("My Bookings marks a class as cancelled even if another facility's classes fail to load", async ({
  app,
  club,
}) => {
  const dance = { id: 20104, name: 'Family Dance' };
  await club.changeRecord('classes', dance.id, { cancelled: true });
  // Turns one of Anna's bookings into a booking of the cancelled class at facility 2. The faults
  // below hit facility 1, so the two facilities' responses differ in the same list.
  await club.changeRecord('classBookings', 9001, {
    groupActivity: dance,
    businessUnit: { id: 2, name: 'Button Mill' },
  });
  const appleYardClasses = { method: 'GET', path: '/businessunits/1/groupactivities', times: null };
  const toast = app.getByTestId('Something went wrong.');
  await club.addFault({ ...appleYardClasses, answer: { status: 403 } });
  await logIn(app);
  // Starts listening before the tab is opened, since the response could otherwise arrive
  // unnoticed. The check for a hidden toast passes at once if no toast has appeared yet, so it
  // makes sense only after this response has finished.
  const refusedResponse = app.waitForResponse(/businessunits.1.groupactivities/);
  await openTab(app, 'My Bookings');
  await (await refusedResponse).finished();
  await expect(getCard(app, 'Family Dance')).toContainText('Cancelled');
  await expect(toast).toBeHidden();

  await club.clearFaults();
  // A refusal with status 403 stays silent, but a server error must show the toast. In both cases
  // the other facility's class is still marked as cancelled. The reload needs no new login.
  await club.addFault({ ...appleYardClasses, answer: { status: 500 } });
  await app.reload();
  await openTab(app, 'My Bookings');
  await expect(toast).toBeVisible();
  await expect(getCard(app, 'Family Dance')).toContainText('Cancelled');
});

test('bookings without a facility are listed and can be opened', async ({ app, club }) => {
  // Sets nothing and removes `businessUnit`, first from a class booking and then from a service
  // booking, because both kinds appear in the same list.
  await club.changeRecord('classBookings', 9001, {}, ['businessUnit']);
  await club.changeRecord('serviceBookings', 9101, {}, ['businessUnit']);
  await logIn(app);
  await openTab(app, 'My Bookings');
  await getCard(app, 'Box and Smile').click();
  await expect(app.getByRole('button', { name: 'CANCEL BOOKING' })).toBeEnabled();
  await app.getByRole('button', { name: 'Back' }).last().click();
  await getCard(app, 'Friendly Start').click();
  await expectText(app, 'CANCEL BOOKING');
});

test('accepting the booking terms works when the server responds with an empty body', async ({ app, club }) => {
  await club.changeRecord('members', 1001, { acceptedBookingTerms: false });
  await respondWithEmptyBody(app, '/customers/1001');
  await openClass(app, 'Garden Yoga');
  await press(app, 'ADD TO CART');
  await press(app, 'I AGREE');
  await expectText(app, 'SUCCESSFULLY ADDED TO THE CART');
  // An array in `toMatchObject` must also match in length, so this demands exactly one order, made
  // for Anna although the response to the acceptance had no body to read her id from.
  expect(await club.getRequests('POST', '/orders')).toMatchObject([{ body: { customer: 1001 } }]);
});

test('cancelling a paid class says whether the refund succeeded', async ({ app }) => {
  await logIn(app);
  await openTab(app, 'My Bookings');
  // The locator is evaluated anew at each use and takes the first visible card. After the first
  // booking is cancelled, the second pass of the loop therefore finds the next Garden Yoga
  // booking. The class has to leave the list even when the refund fails.
  const yogaCard = getCard(app, 'Garden Yoga');
  for (const outcome of ['you got a refund.', 'the refund has failed.']) {
    await yogaCard.scrollIntoViewIfNeeded();
    await yogaCard.click();
    await press(app, 'CANCEL BOOKING');
    await expectText(app, 'The booking has been debited 100 kr');
    await press(app, 'I AGREE');
    await expectText(app, outcome);
  }
  await expect(yogaCard).toBeHidden();
});

test('a guest who opens My Bookings or books a class is asked to log in or join', async ({ app }) => {
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await openTab(app, 'My Bookings');
  await expectText(app, 'Join us or Login to continue?');
  await app.getByText('Back to Explore').click();
  await openTab(app, 'classes');
  await press(app, 'OKAY');
  await app.getByText('Select a region', { exact: true }).click();
  await app.getByText('North', { exact: true }).click();
  await chooseFacilities(app, ['Apple Yard']);
  // The lookahead rejects '07:00 AM', so the time must be shown in the 24-hour format.
  await expect(getCard(app, 'Sunrise Stretch')).toContainText(/07:00(?! AM)/);
  await getCard(app, 'Sunrise Stretch').click();
  await press(app, 'JOIN CLASS');
  await expectText(app, 'Join us or Login to continue?');
});

test('a class is booked only once despite a double tap, a timeout and lost connections', async ({ app, club }) => {
  await openClass(app, 'Sunrise Stretch');
  await club.addFault({ method: 'POST', path: BOOKINGS_PATH, delay: 120_000 });
  await app.getByRole('button', { name: 'JOIN CLASS' }).dblclick();
  // Waits until the booking has reached the server before the clock jumps. A second request from
  // the double tap could still come later, which is why the count is repeated at the end of the
  // test.
  await expect.poll(() => club.getRequests('POST', '/customers/1001/bookings/groupactivities')).toHaveLength(1);
  // Makes the app's request for the list of bookings fail too, so after the timeout it cannot
  // learn at once whether the class was booked. It shows an error, but must still end up offering
  // the cancellation.
  await club.addFault({ method: 'GET', path: BOOKINGS_PATH, answer: { status: 500 } });
  await app.clock.fastForward(60_000); // longer than the app waits for any response
  await expectText(app, 'Something went wrong.');
  await expect(app.getByRole('button', { name: 'CANCEL BOOKING' })).toBeEnabled();
  await app.getByRole('button', { name: 'Back' }).last().click();
  await expect(app.getByRole('tab', { name: 'My Bookings 8' })).toBeVisible();
  await getCard(app, 'Sunrise Stretch').click();

  // Breaks the connection of the cancellation requests. The booking must remain and the button
  // must become usable again, so that the member can retry.
  await club.addFault({ method: 'DELETE', path: `${BOOKINGS_PATH}/*`, times: null, drop: true });
  await press(app, 'CANCEL BOOKING');
  await press(app, 'YES');
  await expect(app.getByRole('button', { name: 'CANCEL BOOKING' })).toBeEnabled();
  await club.clearFaults();

  // Without any network the page offers 'TRY AGAIN' instead. The member has to reload the class
  // with it before cancelling once more.
  await app.context().setOffline(true);
  await press(app, 'CANCEL BOOKING');
  await press(app, 'YES');
  await expect(app.getByRole('button', { name: 'TRY AGAIN' })).toBeVisible();
  await app.context().setOffline(false);
  await press(app, 'TRY AGAIN');
  await press(app, 'CANCEL BOOKING');
  await press(app, 'YES');
  await expectText(app, 'Successfully cancelled');
  expect(await club.getRequests('POST', '/customers/1001/bookings/groupactivities')).toHaveLength(1);
});

test('a member who comes back to the app after an hour sees the current position on the waiting list', async ({
  app,
  club,
}) => {
  // `.?` accepts both spellings in the app, 'No. 4' and 'No 9'. The filter skips matches on pages
  // that are hidden behind the current one.
  const expectPosition = (position: number) =>
    expect(app.getByText(new RegExp(`^No.? ${position} on waiting list`)).filter({ visible: true })).toBeVisible();
  const changePositionWhileAway = async (position: number) => {
    await club.changeRecord('classBookings', 9004, { 'waitingListBooking.waitingListPosition': position });
    // Empties the log, so that the check after 59 seconds counts only requests made since then. So
    // short an absence must not reload the bookings, but an hour must. Each call uses a new
    // position, since an old one could pass without a reload.
    await club.callControlApi('DELETE', '/requests');
    await leaveAppFor(app, '00:59');
    expect(await club.getRequests('GET', BOOKINGS_PATH)).toEqual([]);
    await leaveAppFor(app, '01:00:00');
    await expectPosition(position);
  };
  await logIn(app);
  await openSchedule(app);
  await app.getByTestId('test:id/date_block').filter({ hasText: '03' }).click();
  await expectPosition(2);
  await changePositionWhileAway(9);
  await app.getByText('No 9 on waiting list').click();
  await press(app, 'LEAVE WAITING LIST');
  // The question about leaving the list is still open here, so the position must be updated on the
  // page beneath it.
  await changePositionWhileAway(8);
  await press(app, 'NO');
  await resetToScreen(app, 'BottomTab');
  await openTab(app, 'My Bookings');
  await expectPosition(8);
  await changePositionWhileAway(7);
});

test('leaving the waiting list does not cancel the booking of a member who has just been given a place', async ({
  app,
  club,
}) => {
  await logIn(app);
  await app.getByRole('tab').first().waitFor();
  await resetToScreen(app, 'GroupActivityDetails', { groupActivityId: 10202, businessUnitId: 1 });
  await press(app, 'LEAVE WAITING LIST');
  // Gives the member a place while the question is open: the same record becomes a real booking
  // and loses its waiting list part.
  await club.changeRecord('classBookings', 9004, { type: 'groupActivityBooking', groupActivityBooking: { id: 9104 } }, [
    'waitingListBooking',
  ]);
  await leaveAppFor(app, '01:00:00');
  await expect(app.getByRole('button', { name: 'CANCEL BOOKING' })).toBeVisible();
  await expectText(app, 'Are you sure you want to drop out from waiting list?');
  await press(app, 'YES');
  await expect(app.getByRole('button', { name: 'CANCEL BOOKING' })).toBeEnabled();
  // The request must name the waiting list, which is what the member agreed to leave, although the
  // page already shows a booking. The real booking survives, as the enabled 'CANCEL BOOKING'
  // shows.
  expect(await club.getRequests('DELETE', `${BOOKINGS_PATH}/*`)).toMatchObject([
    { query: { bookingType: 'waitingListBooking' } },
  ]);
});

test('a member who joins the waiting list while the class is reloading stays on the list', async ({ app, club }) => {
  const productPath = '/products/groupactivities/202';
  await club.changeRecord('members', 1001, { acceptedBookingTerms: false });
  await logIn(app);
  await app.getByRole('tab').first().waitFor();
  await resetToScreen(app, 'GroupActivityDetails', { groupActivityId: 10702, businessUnitId: 1 });
  await press(app, 'JOIN WAITING LIST');
  // Joining has stopped at the booking terms. Clearing the log here makes the poll below count
  // only the product request that the reload sends.
  await club.callControlApi('DELETE', '/requests');
  await club.addFault({ method: 'GET', path: productPath, delay: 60_000 });
  await leaveAppFor(app, '01:00:00');
  await expect.poll(() => club.getRequests('GET', productPath)).toHaveLength(1);
  await press(app, 'I AGREE');
  await expectText(app, 'LEAVE WAITING LIST');
  // Lets the reload finish after the member has joined. The data it began with is older than the
  // joining, and it must not bring back the state from before; the button also has to become
  // enabled again.
  await club.clearFaults();
  await expect(app.getByRole('button', { name: 'LEAVE WAITING LIST' })).toBeEnabled();
});
