import { choosePaymentMethod, confirmButton, openCheckout, pressAtBank, yoga } from './checkout';
import { chooseFacilities, getCard, openClass, openSchedule, openTab, scrollTo, see } from './classes';
import { answerWithNothing, expect, logIn, loseAnswer, sayInstead, test } from './club';
import { lookElsewhere, press } from './memberPages';
import { openScreen } from './openScreen';

const bookings = '/customers/*/bookings/groupactivities';

test('a member takes a place, notes it in the calendar, finds it again and gives it back', async ({ app, club }) => {
  await openClass(app, 'Sunrise Stretch');
  await press(app, 'JOIN CLASS');
  await see(app, 'YOUR CLASS IS BOOKED!');

  const calendar = app.getByTestId('test:id/add_to_calendar_button');
  await app.evaluate(() => globalThis.phone?.calendar.willAnswer('refused'));
  await calendar.click();
  await see(app, 'Something went wrong.');
  await app.evaluate(() => globalThis.phone?.calendar.willAnswer('canceled'));
  await calendar.click();
  await expect(calendar).toBeEnabled();
  await app.evaluate(() => globalThis.phone?.calendar.willAnswer('saved'));
  await calendar.click();
  await expect(calendar).toHaveText('Added to calendar');
  expect(await app.evaluate(() => globalThis.phone?.calendar.events)).toEqual([
    { title: 'Sunrise Stretch', start: '2027-03-08T06:00:00.000Z', end: '2027-03-08T06:45:00.000Z' },
  ]);

  await press(app, 'RETURN TO MENU');
  await expect(getCard(app, 'Sunrise Stretch')).toContainText('Booked');
  await openTab(app, 'My Bookings 8');
  await scrollTo(app, getCard(app, 'Sunrise Stretch'));
  await getCard(app, 'Sunrise Stretch').click();
  await press(app, 'CANCEL BOOKING');
  await club.addRule({ method: 'GET', path: bookings, times: null, delay: 600_000 });
  await press(app, 'YES');
  await see(app, 'Successfully cancelled');
  await see(app, 'Upcoming Bookings');
  await expect(getCard(app, 'Sunrise Stretch')).toBeHidden();
  await expect(app.getByRole('tab', { name: 'My Bookings 7' })).toBeVisible();
  expect(await club.requests('POST', '/customers/1001/bookings/groupactivities')).toHaveLength(1);
});

test('a member who goes on while the place is being taken stays where he is', async ({ app, club }) => {
  await openClass(app, 'Sunrise Stretch');
  await club.addRule({ method: 'POST', path: bookings, delay: 60_000 });
  await press(app, 'JOIN CLASS');
  await app.getByRole('button', { name: 'Back' }).last().click();
  await club.endRules();
  await see(app, 'Successfully class booked');
  await expect(getCard(app, 'Sunrise Stretch')).toContainText('Booked');

  await getCard(app, 'Box and Smile').click();
  await club.addRule({ method: 'POST', path: bookings, delay: 120_000 });
  await press(app, 'JOIN CLASS');
  await app.getByRole('button', { name: 'Back' }).last().click();
  await getCard(app, 'Easy Cycling').click();
  await see(app, 'Class is fully booked!');
  await app.clock.fastForward(60_000);
  await see(app, 'Successfully class booked');
  await see(app, 'Class is fully booked!');
  await app.getByRole('button', { name: 'Back' }).last().click();
  await expect(app.getByRole('tab', { name: 'My Bookings 9' })).toBeVisible();
});

test('who comes too late queues, though the answer was lost, and leaves the queue', async ({ app, club }) => {
  await openClass(app, 'Easy Cycling');
  await see(app, 'Class is fully booked!');
  await loseAnswer(app, club, 'POST', '/customers/1001/bookings/groupactivities', () =>
    press(app, 'JOIN WAITING LIST'),
  );
  await see(app, 'Successfully added to the waiting list');
  await see(app, 'No. 4 on waiting list');
  await press(app, 'LEAVE WAITING LIST');
  await see(app, 'Are you sure you want to drop out from waiting list?');
  await press(app, 'YES');
  await see(app, 'Successfully removed');
  await expect(getCard(app, 'Easy Cycling')).toContainText('3 on waiting list');

  await getCard(app, 'Family Dance').click();
  await see(app, 'This class is drop in only');
  await expect(app.getByRole('button', { name: 'JOIN CLASS' })).toBeDisabled();
});

test('who has missed too many classes is offered to pay for them', async ({ app, club }) => {
  await openClass(app, 'Sunrise Stretch', 'carla');
  await press(app, 'JOIN CLASS');
  await press(app, 'ENABLE BOOKING');
  await see(app, 'No-show fee');
  const [order] = await club.requests('POST', '/orders');
  expect(order?.body).toMatchObject({ businessUnit: 1, customer: 1003 });
});

test('the terms are accepted once, and what was pressed goes on', async ({ app, club }) => {
  await club.change('members', 1001, { acceptedBookingTerms: false });
  await openClass(app, 'Garden Yoga');
  await press(app, 'ADD TO CART');
  await press(app, 'I AGREE');
  await see(app, 'SUCCESSFULLY ADDED TO THE CART');
  expect(await club.requests('POST', '/customers/1001/bookings/groupactivities')).toHaveLength(0);
  await press(app, 'Continue Shopping');

  await getCard(app, 'Sunrise Stretch').click();
  await press(app, 'JOIN CLASS');
  await see(app, 'YOUR CLASS IS BOOKED!');
});

test('terms that are closed while they are being accepted book nothing', async ({ app, club }) => {
  await club.change('members', 1001, { acceptedBookingTerms: false });
  await openClass(app, 'Sunrise Stretch');
  await club.addRule({ method: 'PUT', path: '/customers/1001', delay: 60_000 });
  await press(app, 'JOIN CLASS');
  await press(app, 'I AGREE');
  await app.getByTestId('test:id/confirm_modal_close_button').click();
  await expect(app.getByRole('button', { name: 'JOIN CLASS' })).toBeDisabled();
  await club.endRules();
  await expect(app.getByRole('button', { name: 'JOIN CLASS' })).toBeEnabled();
  expect(await club.requests('POST', '/customers/1001/bookings/groupactivities')).toHaveLength(0);
});

test('a price of the member’s own stands on the class as in the schedule', async ({ app }) => {
  await sayInstead(app, '/products/groupactivities?*customer=1001*', '"amount":10000', '"amount":7500');
  await openClass(app, 'Garden Yoga');
  await expect(app.getByTestId('test:id/confirm_total_amount')).toHaveText('75 kr');
  await expect(app.getByRole('button', { name: 'ADD TO CART' })).toBeEnabled();
});

test('a class paid in the cart counts among the bookings', async ({ app, club }) => {
  await openCheckout(app, club, yoga);
  await choosePaymentMethod(app, 'Klarna');
  await confirmButton(app).click();
  await pressAtBank(app, 'Pay');
  await see(app, 'PAYMENT SUCCEEDED !');
  await press(app, 'View receipt');
  await press(app, 'RETURN TO MENU');
  await expect(app.getByRole('tab', { name: 'My Bookings 8' })).toBeVisible();
});

test('a cancelled class says so among the bookings, wherever it takes place', async ({ app, club }) => {
  const dance = { id: 20104, name: 'Family Dance' };
  await club.change('classes', dance.id, { cancelled: true });
  await club.change('classBookings', 9001, { groupActivity: dance, businessUnit: { id: 2, name: 'Button Mill' } });
  const elsewhere = { method: 'GET', path: '/businessunits/1/groupactivities', times: null };
  const toast = app.getByTestId('Something went wrong.');
  await club.addRule({ ...elsewhere, answer: { status: 403 } });
  await logIn(app);
  const refused = app.waitForResponse(/businessunits.1.groupactivities/);
  await openTab(app, 'My Bookings');
  await (await refused).finished();
  await expect(getCard(app, 'Family Dance')).toContainText('Cancelled');
  await expect(toast).toBeHidden();

  await club.endRules();
  await club.addRule({ ...elsewhere, answer: { status: 500 } });
  await app.reload();
  await openTab(app, 'My Bookings');
  await expect(toast).toBeVisible();
  await expect(getCard(app, 'Family Dance')).toContainText('Cancelled');
});

test('bookings that name no facility are listed, and open', async ({ app, club }) => {
  await club.change('classBookings', 9001, {}, ['businessUnit']);
  await club.change('serviceBookings', 9101, {}, ['businessUnit']);
  await logIn(app);
  await openTab(app, 'My Bookings');
  await getCard(app, 'Box and Smile').click();
  await expect(app.getByRole('button', { name: 'CANCEL BOOKING' })).toBeEnabled();
  await app.getByRole('button', { name: 'Back' }).last().click();
  await getCard(app, 'Friendly Start').click();
  await see(app, 'CANCEL BOOKING');
});

test('who has accepted the terms is known, though the club says nothing of it', async ({ app, club }) => {
  await club.change('members', 1001, { acceptedBookingTerms: false });
  await answerWithNothing(app, '/customers/1001');
  await openClass(app, 'Garden Yoga');
  await press(app, 'ADD TO CART');
  await press(app, 'I AGREE');
  await see(app, 'SUCCESSFULLY ADDED TO THE CART');
  expect(await club.requests('POST', '/orders')).toMatchObject([{ body: { customer: 1001 } }]);
});

test('paid places are given back with their money, unless the refund fails', async ({ app }) => {
  await logIn(app);
  await openTab(app, 'My Bookings');
  const yoga = getCard(app, 'Garden Yoga');
  for (const outcome of ['you got a refund.', /refund/i]) {
    await yoga.scrollIntoViewIfNeeded();
    await yoga.click();
    await press(app, 'CANCEL BOOKING');
    await see(app, 'The booking has been debited 100 kr');
    await press(app, 'I AGREE');
    await see(app, outcome);
  }
  await expect(yoga).toBeHidden();
});

test('a guest is asked to become a member', async ({ app }) => {
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await openTab(app, 'My Bookings');
  await see(app, 'Join us or Login to continue?');
  await app.getByText('Back to Explore').click();
  await openTab(app, 'classes');
  await press(app, 'OKAY');
  await app.getByText('Select a region', { exact: true }).click();
  await app.getByText('North', { exact: true }).click();
  await chooseFacilities(app, ['Apple Yard']);
  await expect(getCard(app, 'Sunrise Stretch')).toContainText(/07:00(?! AM)/);
  await getCard(app, 'Sunrise Stretch').click();
  await press(app, 'JOIN CLASS');
  await see(app, 'Join us or Login to continue?');
});

test('nothing is booked twice, however the club answers', async ({ app, club }) => {
  await openClass(app, 'Sunrise Stretch');
  await club.addRule({ method: 'POST', path: bookings, delay: 120_000 });
  await app.getByRole('button', { name: 'JOIN CLASS' }).dblclick();
  await expect.poll(() => club.requests('POST', '/customers/1001/bookings/groupactivities')).toHaveLength(1);
  await club.addRule({ method: 'GET', path: bookings, answer: { status: 500 } });
  await app.clock.fastForward(60_000); // longer than the app waits for any answer
  await see(app, 'Something went wrong.');
  await expect(app.getByRole('button', { name: 'CANCEL BOOKING' })).toBeEnabled();
  await app.getByRole('button', { name: 'Back' }).last().click();
  await expect(app.getByRole('tab', { name: 'My Bookings 8' })).toBeVisible();
  await getCard(app, 'Sunrise Stretch').click();

  await club.addRule({ method: 'DELETE', path: `${bookings}/*`, times: null, drop: true });
  await press(app, 'CANCEL BOOKING');
  await press(app, 'YES');
  await expect(app.getByRole('button', { name: 'CANCEL BOOKING' })).toBeEnabled();
  await club.endRules();

  await app.context().setOffline(true);
  await press(app, 'CANCEL BOOKING');
  await press(app, 'YES');
  await expect(app.getByRole('button', { name: 'TRY AGAIN' })).toBeVisible();
  await app.context().setOffline(false);
  await press(app, 'TRY AGAIN');
  await press(app, 'CANCEL BOOKING');
  await press(app, 'YES');
  await see(app, 'Successfully cancelled');
  expect(await club.requests('POST', '/customers/1001/bookings/groupactivities')).toHaveLength(1);
});

test('who comes back to the app after hours sees what is true by then', async ({ app, club }) => {
  const seePosition = (position: number) =>
    expect(app.getByText(new RegExp(`^No.? ${position} on waiting list`)).filter({ visible: true })).toBeVisible();
  const moveTo = async (position: number) => {
    await club.change('classBookings', 9004, { 'waitingListBooking.waitingListPosition': position });
    await club.control('DELETE', '/requests');
    await lookElsewhere(app, '00:59');
    expect(await club.requests('GET', bookings)).toEqual([]);
    await lookElsewhere(app, '01:00:00');
    await seePosition(position);
  };
  await logIn(app);
  await openSchedule(app);
  await app.getByTestId('test:id/date_block').filter({ hasText: '03' }).click();
  await seePosition(2);
  await moveTo(9);
  await app.getByText('No 9 on waiting list').click();
  await press(app, 'LEAVE WAITING LIST');
  await moveTo(8);
  await press(app, 'NO');
  await openScreen(app, 'BottomTab');
  await openTab(app, 'My Bookings');
  await seePosition(8);
  await moveTo(7);
});

test('who is asked whether to leave the waiting list does not lose the place that the club gave him meanwhile', async ({
  app,
  club,
}) => {
  await logIn(app);
  await app.getByRole('tab').first().waitFor();
  await openScreen(app, 'GroupActivityDetails', { groupActivityId: 10202, businessUnitId: 1 });
  await press(app, 'LEAVE WAITING LIST');
  await club.change('classBookings', 9004, { type: 'groupActivityBooking', groupActivityBooking: { id: 9104 } }, [
    'waitingListBooking',
  ]);
  await lookElsewhere(app, '01:00:00');
  await expect(app.getByRole('button', { name: 'CANCEL BOOKING' })).toBeVisible();
  await see(app, 'Are you sure you want to drop out from waiting list?');
  await press(app, 'YES');
  await expect(app.getByRole('button', { name: 'CANCEL BOOKING' })).toBeEnabled();
  expect(await club.requests('DELETE', `${bookings}/*`)).toMatchObject([
    { query: { bookingType: 'waitingListBooking' } },
  ]);
});

test('who joins the waiting list while the class is still being read anew stays on it', async ({ app, club }) => {
  const product = '/products/groupactivities/202';
  await club.change('members', 1001, { acceptedBookingTerms: false });
  await logIn(app);
  await app.getByRole('tab').first().waitFor();
  await openScreen(app, 'GroupActivityDetails', { groupActivityId: 10702, businessUnitId: 1 });
  await press(app, 'JOIN WAITING LIST');
  await club.control('DELETE', '/requests');
  await club.addRule({ method: 'GET', path: product, delay: 60_000 });
  await lookElsewhere(app, '01:00:00');
  await expect.poll(() => club.requests('GET', product)).toHaveLength(1);
  await press(app, 'I AGREE');
  await see(app, 'LEAVE WAITING LIST');
  await club.endRules();
  await expect(app.getByRole('button', { name: 'LEAVE WAITING LIST' })).toBeEnabled();
});
