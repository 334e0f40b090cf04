import type { Page } from '@playwright/test';
import { choosePaymentMethod, coach, confirmButton, openCheckout, pressAtBank } from './checkout';
import { expect, logIn, startAnew, test } from './club';
import { findBarriers } from './findAccessibilityIssues';
import { press } from './memberPages';
import { pull } from './pullToRefresh';

const chooseService = async (app: Page, ...names: string[]) => {
  await app.getByTestId('test:id/service_filter_selector').click();
  for (const name of names) await app.getByTestId(`test:id/${name.replaceAll(' ', '_')}_filter_option`).click();
  await app.getByRole('button', { name: 'Back' }).last().click();
};
const openServices = async (app: Page) => {
  await app.getByRole('link').getByText('Coaches and Courts', { exact: true }).click();
  await expect(app.getByTestId('test:id/service_filter_selector')).toContainText('Select');
};
const search = (app: Page) => app.getByRole('button', { name: 'Filter Results' }).click();
const cards = (app: Page) => app.getByTestId('test:id/service_card');

test('the first free time is shown without searching for it, even ten days ahead', async ({ app }) => {
  await logIn(app);
  await openServices(app);
  await chooseService(app, 'Boat Trip');
  await search(app);
  await expect(app.getByText('Today – 10 March')).toBeVisible();
  await expect(app.getByText('Thu. 11, March')).toBeVisible();
  await expect(cards(app).first()).toContainText(/08:00.*Boat Trip/);
});

test('a member looks for a service at another club and in the evening', async ({ app, club }) => {
  await logIn(app);
  await openServices(app);
  await app.getByTestId('test:id/facility_filter_selector').click();
  await app.getByTestId('test:id/Button_Mill_filter_option').click();
  await app.getByRole('button', { name: 'Back' }).last().click();
  await expect(app.getByTestId('test:id/service_filter_selector')).toContainText('Select');
  await app.getByTestId('test:id/service_filter_selector').click();
  await expect(app.getByText('Neck Massage')).toBeHidden();
  await app.getByTestId('test:id/Badminton_filter_option').click();
  await app.getByRole('button', { name: 'Back' }).last().click();
  await app.getByTestId('test:id/time_filter_selector').click();
  for (const time of ['All', 'Evening']) await app.getByTestId(`test:id/${time}_filter_option`).click();
  await app.getByRole('button', { name: 'Back' }).last().click();

  await club.addRule({ method: 'GET', path: '/products/services/*/suggestions', times: null, answer: { status: 500 } });
  await search(app);
  await expect(app.getByText('SOMETHING WENT WRONG', { exact: true })).toBeVisible();
  await club.endRules();
  await app.getByRole('button', { name: 'TRY AGAIN' }).click();
  await expect(cards(app).first()).toContainText(/17:00.*Badminton.*Button Mill/);

  await app.getByRole('button', { name: /Wednesday, 3rd Mar/ }).click();
  await expect(app.getByText('Wed. 03, March')).toBeInViewport();
  await expect(app.getByRole('button', { name: /Wednesday, 3rd Mar/ })).toHaveAttribute('aria-pressed', 'true');
});

test('a member whose facility has a namesake comes back to his own', async ({ app, club }) => {
  await club.change('members', 1001, { 'businessUnit.id': 2 });
  await club.change('facilities', 1, { name: 'Button Mill' });
  await startAnew(app);
  await logIn(app);
  await openServices(app);
  const open = () => app.getByTestId('test:id/facility_filter_selector').click();
  for (const name of ['Clover_Hill', 'Button_Mill']) {
    await open();
    await app.getByTestId(`test:id/${name}_filter_option`).click();
    await app.getByRole('button', { name: 'Back' }).last().click();
  }
  await expect(app.getByTestId('test:id/facility_filter_selector')).toContainText('Button Mill');
  await expect(app.getByTestId('test:id/service_filter_selector')).toContainText('Select');
  const asked = await club.requests('GET', '/products/services');
  expect(asked.map(({ query }) => query.businessUnit)).toEqual(['2', '3', '2']);
});

test('a day without free times says so', async ({ app, club }) => {
  const freeOn = (day: string) => ({
    duration: { start: `2027-03-${day}T10:00:00.000Z`, end: `2027-03-${day}T11:00:00.000Z` },
    availableSlots: 1,
    price: { amount: 6500, currency: 'SEK' }, // the sauna's own is 80
  });
  const answer = { status: 200, body: [freeOn('02'), freeOn('05')] };
  await club.addRule({ method: 'GET', path: '/products/services/304/suggestions', times: null, answer });
  await logIn(app);
  await openServices(app);
  await chooseService(app, 'Sauna Hour');
  await search(app);
  await expect(app.getByText('No available slots for today 😔')).toBeVisible();
  await app.getByRole('button', { name: /Wednesday, 3rd Mar/ }).click();
  await expect(app.getByText('No services found', { exact: true })).toBeVisible();
  await app.getByRole('button', { name: /Friday, 5th Mar/ }).click();
  await expect(app.getByText('No services found', { exact: true })).toBeHidden();
  await cards(app).last().click();
  await expect(app.getByRole('button', { name: 'BOOK', exact: true })).toBeEnabled(); // the service is known
  await expect(app.getByTestId('test:id/confirm_total_amount')).toHaveText('65 kr');
  await app.getByRole('button', { name: 'Back' }).last().click();

  await app.getByRole('button', { name: 'Filter' }).click();
  await expect(app.getByTestId('test:id/service_filter_selector')).toContainText('Sauna Hour');
});

test('a search stays as it is while the next one is being thought about', async ({ app, club }) => {
  await logIn(app);
  await openServices(app);
  await chooseService(app, 'Neck Massage');
  await search(app);
  await app.getByRole('button', { name: 'Filter' }).click();
  await app.getByTestId('test:id/facility_filter_selector').click();
  await app.getByTestId('test:id/Button_Mill_filter_option').click();
  await app.getByRole('button', { name: 'Back' }).last().click();
  await app.getByTestId('test:id/close_button').last().click();
  const neckMassages = /Neck Massage.*Apple Yard/;
  const suggestions = { method: 'GET', path: '/products/services/*/suggestions' };
  await club.addRule({ ...suggestions, times: null, answer: { status: 500 } });
  await pull(app);
  await expect(app.getByTestId('Something went wrong.')).toBeInViewport();
  await expect(cards(app).first()).toContainText(neckMassages);
  await club.endRules();
  const answer = app.waitForResponse(/suggestions/);
  await pull(app);
  await (await answer).finished();
  await expect(cards(app).first()).toContainText(neckMassages);
});

test('a court for two, and one that somebody else was faster to take', async ({ app, club }) => {
  await logIn(app);
  await openServices(app);
  await chooseService(app, 'Badminton');
  await search(app);
  await cards(app).first().click();
  const quantity = app.getByTestId('test:id/select_quantity_dropdown');
  await expect(app.getByTestId('test:id/service_slots')).toHaveText('3 slots');
  await quantity.click();
  await app.getByRole('dialog').getByText('3 pcs', { exact: true }).click();
  await expect(app.getByText('360 kr', { exact: true })).toBeVisible();

  await app.getByTestId('test:id/select_resource_dropdown').click();
  await app.getByRole('dialog').getByText(/Court/).last().click();
  await expect(app.getByTestId('test:id/service_slots')).toHaveText('2 slots');
  await expect(quantity).toContainText('1 pcs');
  await quantity.click();
  await expect(app.getByRole('dialog').getByText('3 pcs', { exact: true })).toBeHidden();
  await app.getByRole('dialog').getByText('2 pcs', { exact: true }).click();

  const taken = { status: 409, body: { errorCode: 'NO_FREE_RESOURCES_AVAILABLE' } };
  await club.addRule({ method: 'POST', path: '/orders/*/items/services', answer: taken });
  const book = app.getByRole('button', { name: 'BOOK', exact: true });
  await book.click();
  await expect(app.getByTestId('There are no free resources available.')).toBeVisible();
  await book.click();
  await press(app, 'check-out');
  await expect(app.getByTestId('test:id/card_title_text')).toHaveText('BADMINTON');
  await app.getByTestId('test:id/close_button').last().click();
  await expect(cards(app).first()).toContainText('3 slots left');
  const requests = await club.requests('POST', '/orders/*/items/services');
  expect(requests.map(({ body }) => body)).toMatchObject([{ quantity: 2 }, { quantity: 2, serviceProduct: 303 }]);
});

test('who leaves before the club has answered hears that the time is in the cart', async ({ app, club }) => {
  await logIn(app);
  await openServices(app);
  await chooseService(app, 'Badminton');
  await search(app);
  await cards(app).first().click();
  await club.addRule({ method: 'POST', path: '/orders/*/items/services', delay: 60_000 });
  await press(app, 'BOOK');
  for (const choice of ['quantity', 'resource'])
    await expect(app.getByTestId(`test:id/select_${choice}_dropdown`)).toBeDisabled();
  await app.getByRole('button', { name: 'Back' }).last().click();
  await club.endRules();
  await expect(app.getByTestId('Item added to cart')).toBeVisible();
});

test('consent is asked until it is saved', async ({ app, club }) => {
  await logIn(app);
  await openServices(app);
  await chooseService(app, 'Neck Massage');
  await search(app);
  const consent = app.getByRole('checkbox', { name: 'Health questions' });
  const book = app.getByRole('button', { name: 'BOOK', exact: true });
  await club.addRule({ method: 'PUT', path: '/customers/1001', answer: { status: 500 } });
  for (const problem of ['Something went wrong.', null]) {
    await cards(app).first().click();
    await expect(consent).not.toBeChecked();
    await expect(book).toBeDisabled();
    await consent.click();
    await book.click();
    if (problem) await expect(app.getByTestId(problem)).toBeVisible();
    await press(app, 'book more');
  }
  await cards(app).first().click();
  await expect(consent).toBeChecked();
  const saved = await club.requests('PUT', '/customers/1001');
  expect(saved.at(-1)?.body).toEqual({ consents: [{ 5: true }] });
});

test('a guest books a court, but is asked to log in for a massage', async ({ app }) => {
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await openServices(app);
  await chooseService(app, 'Neck Massage', 'Badminton');
  await search(app);
  await cards(app).filter({ hasText: 'Badminton' }).first().click();
  await app.getByRole('button', { name: 'BOOK', exact: true }).click();
  await app.getByRole('button', { name: 'book more' }).click();
  await app.getByRole('button', { name: 'Filter' }).click();
  await app.getByTestId('test:id/facility_filter_selector').last().click();
  await expect(app.getByTestId(/^Unable to change the facility/)).toBeVisible();
  await app.getByTestId('test:id/close_button').last().click();
  await cards(app).filter({ hasText: 'Neck Massage' }).first().click();
  await app.getByRole('checkbox', { name: 'Health questions' }).click();
  await app.getByRole('button', { name: 'BOOK', exact: true }).click();
  await expect(app.getByText(/log in to purchase this service/)).toBeVisible();
  await app.getByRole('button', { name: 'LOGIN' }).click();
  await expect(app.getByLabel('E-mail or member number')).toBeVisible();
});

test('a paid time is put into the calendar, and leads to the receipt', async ({ app, club }) => {
  const later = { ...coach, body: { ...coach.body, start: '2027-03-05T11:00:00Z', resource: 811 } };
  await openCheckout(app, club, coach, later);
  await choosePaymentMethod(app, 'Klarna');
  await confirmButton(app).click();
  await pressAtBank(app, 'Pay');
  await expect(app.getByText('PAYMENT SUCCEEDED !')).toBeVisible();
  await press(app, 'next');
  await expect(app.getByText(/^Apple Yard - /)).toHaveCount(2);

  const addToCalendar = app.getByRole('button', { name: 'Add to calendar' });
  await app.evaluate(() => globalThis.phone?.calendar.willAnswer('canceled'));
  await addToCalendar.first().click();
  await expect(addToCalendar).toHaveCount(2);
  await app.evaluate(() => globalThis.phone?.calendar.willAnswer('saved'));
  await addToCalendar.first().click();
  await expect(app.getByRole('button', { name: 'Added to calendar' })).toBeDisabled();
  const saved = await app.evaluate(() => globalThis.phone?.calendar.events);
  expect(saved).toEqual([
    { title: 'Friendly Start', start: '2027-03-04T11:00:00.000Z', end: '2027-03-04T12:00:00.000Z' },
  ]);
  await press(app, 'View Receipt');
  await expect(app.getByRole('heading', { name: 'Receipt details' })).toBeVisible();
});

test('a booking is given back, with its money where that can be had', async ({ app, club }) => {
  const cancel = async (name: string, answer: RegExp) => {
    await app.getByRole('tab', { name: /^My Bookings/ }).click();
    const booked = app.getByRole('link', { name });
    await expect(booked.first()).toBeVisible();
    const count = await booked.count();
    await booked.first().click();
    await press(app, 'Cancel Booking');
    await club.addRule({ method: 'GET', path: '/customers/*/bookings/services', times: null, delay: 600_000 });
    await press(app, 'I AGREE');
    await expect(app.getByTestId(answer)).toBeVisible();
    await expect(app.getByText('Upcoming Bookings')).toBeVisible();
    await expect(booked).toHaveCount(count - 1);
    await club.endRules();
  };
  await logIn(app);
  await cancel('Friendly Start', /has been cancelled.$/);
  await cancel('Neck Massage', /has been cancelled and you got a refund.$/);
  await cancel('Neck Massage', /not able to refund it automatically/);
  const requests = await club.requests('DELETE', '/customers/1001/bookings/services/*');
  expect(requests.map(({ query }) => query.tryToRefund)).toEqual(['false', 'true', 'true']);
});

test('free times can be found and booked without seeing', async ({ app }) => {
  const expectNoBarriers = async (place: string) => expect.soft(await findBarriers(app), place).toEqual([]);
  await logIn(app);
  await openServices(app);
  await expectNoBarriers('filter');
  await app.getByTestId('test:id/time_filter_selector').click();
  await expectNoBarriers('times of day');
  await app.getByRole('button', { name: 'Back' }).last().click();
  await chooseService(app, 'Neck Massage');
  await search(app);
  await expect(cards(app).first()).toBeVisible();
  await expectNoBarriers('free times');
  await cards(app).first().click();
  await expect(app.getByRole('checkbox', { name: 'Health questions' })).toBeVisible();
  await expectNoBarriers('details');
});
