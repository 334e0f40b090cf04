import type { Page } from '@playwright/test';
import { type Club, expect, logIn, test } from './club';
import { findBarriers } from './findAccessibilityIssues';

const openEvents = async (app: Page, facility = 'Apple Yard') => {
  await app.getByRole('link').getByText('Out and About', { exact: true }).click();
  await app.getByRole('button', { name: /Select your facility/ }).click();
  await app.getByRole('dialog').getByText(facility, { exact: true }).click();
  await app.getByRole('button', { name: 'next', exact: true }).click();
};
const openEvent = async (app: Page, name: string, facility?: string) => {
  await openEvents(app, facility);
  await app.getByRole('link', { name }).click();
};
const next = (app: Page) => app.getByRole('button', { name: 'NEXT', exact: true });
const goOn = (app: Page) => app.getByRole('button', { name: 'CONTINUE', exact: true });
const chooseThree = async (app: Page) => {
  await app.getByRole('button', { name: /1 participant/ }).click();
  await app.getByRole('dialog').getByText('3 participants', { exact: true }).click();
};
/** Fills in the open card that comes next. */
const enter = async (app: Page, position: number, firstName: string, personalId?: string) => {
  if (position > 1) await app.getByRole('button', { name: `participant ${position}` }).click();
  await app
    .getByTestId('test:id/first_name_input')
    .nth(position - 1)
    .fill(firstName);
  await app
    .getByTestId('test:id/last_name_input')
    .nth(position - 1)
    .fill('Applegate');
  if (personalId)
    await app
      .getByTestId('swedish number input')
      .nth(position - 1)
      .fill(personalId);
};
const getParticipants = async (club: Club) =>
  (await club.requests('POST', '/orders/*/items/events')).map(({ body }) => Object(body).participants);

test('three friends are entered by name, and the event is in the cart', async ({ app, club }) => {
  await logIn(app);
  await openEvent(app, 'Picnic Run');
  await chooseThree(app);
  await expect(app.getByText('450 kr', { exact: true })).toBeVisible();
  await next(app).click();
  await app.getByRole('checkbox', { name: 'I am the participant' }).click();
  await expect(app.getByTestId('test:id/first_name_input')).toHaveValue('Anna');
  await app.getByRole('button', { name: 'participant 2' }).click();
  await app.getByRole('button', { name: 'participant 2' }).click();
  await enter(app, 2, 'Alma');
  await goOn(app).click();
  await expect(app.getByTestId('Please add all participants details')).toBeVisible();
  await enter(app, 3, 'Arvid');
  await goOn(app).dblclick();
  await expect(app.getByText(/You have 1 product in your cart/)).toBeVisible();
  expect(await getParticipants(club)).toMatchObject([
    [
      { firstName: 'Anna', customer: 1001 },
      { firstName: 'Alma', ssn: null },
      { firstName: 'Arvid', lastName: 'Applegate' },
    ],
  ]);
  await app.getByRole('button', { name: 'CONTINUE SHOPPING' }).click();
  await expect(app.getByRole('link', { name: /Picnic Run/ })).toContainText('27 slots available');
  await app.getByRole('link', { name: /Family Quiz/ }).click();
  await next(app).click();
  await goOn(app).click();
  await expect(app.getByText(/You have 2 products in your cart/)).toBeVisible();
  expect(await getParticipants(club)).toHaveProperty('1.0', {
    id: 1,
    firstName: 'Anna',
    lastName: 'Applegate',
    ssn: null,
    birthDate: '',
    isSelected: false,
  });
});

test('personal ids tell who is too young and who is entered twice', async ({ app, club }) => {
  await logIn(app);
  await openEvent(app, 'Climbing Evenings');
  await expect(app.getByText('Saturday')).toHaveCount(5);
  await app.getByRole('link', { name: 'View More' }).click();
  await expect(app.getByText('Saturday')).toHaveCount(6);
  await chooseThree(app);
  await next(app).click();
  await app.getByRole('checkbox', { name: 'I am the participant' }).click();
  await enter(app, 2, 'Alma', '9005142387');
  await enter(app, 3, 'Arvid', '1203021234');
  await goOn(app).click();
  await expect(app.getByTestId('SSN cannot be used twice')).toBeVisible();
  expect(await club.requests('GET', '/services/validate/ssn')).toEqual([]);

  const ids = app.getByTestId('swedish number input');
  await ids.nth(1).fill('0801011235');
  await goOn(app).click();
  await expect(app.getByTestId('The participant needs to be at least 15 years old')).toBeVisible();
  await ids.nth(2).fill('0801011230');
  await goOn(app).click();
  await expect(app.getByTestId('Invalid SSN 080101-1230')).toBeVisible();
  await ids.nth(2).fill('0801011236');
  await goOn(app).click();
  await app.getByRole('button', { name: 'VIEW CART' }).click();
  await expect(app.getByTestId('test:id/card_title_text')).toHaveText(/Climbing Evenings/i);
});

test('what was typed for a friend is not sent as the member’s own', async ({ app, club }) => {
  await club.change('members', 1001, { ssn: null });
  await logIn(app);
  await openEvent(app, 'Climbing Evenings');
  await next(app).click();
  await enter(app, 1, 'Alma', '9005142387');
  const isMember = app.getByRole('checkbox', { name: 'I am the participant' });
  await isMember.click();
  const id = app.getByTestId('swedish number input');
  await expect(id).toHaveValue('');
  await isMember.click();
  await enter(app, 1, 'Anna', '8505121238');
  await isMember.click();
  await expect(id).toHaveValue(/1238$/);
});

test('who leaves before the club has answered hears that the event is in the cart', async ({ app, club }) => {
  await logIn(app);
  await openEvent(app, 'Picnic Run');
  await next(app).click();
  await enter(app, 1, 'Alma');
  await club.addRule({ method: 'POST', path: '/orders/*/items/events', delay: 60_000 });
  await goOn(app).click();
  await expect.poll(() => getParticipants(club)).toHaveLength(1);
  await app.getByRole('button', { name: 'Back' }).last().click();
  await club.endRules();
  await expect(app.getByTestId('Item added to cart')).toBeVisible();
  await expect(next(app)).toBeVisible();
});

test('where the club asks no personal ids, a birth date is picked', async ({ app, club }) => {
  await club.control('PATCH', '/settings', { set: { requireSsnForAgeCheckFromEvent: false } });
  await app.reload();
  await logIn(app);
  await openEvent(app, 'Climbing Evenings');
  await next(app).click();
  await enter(app, 1, 'Alma');
  await goOn(app).click();
  await expect(app.getByTestId('Please add participant details')).toBeVisible();
  await app.getByRole('button', { name: 'MM/DD/YYYY' }).click();
  await app.locator('input[type=date]').fill('2010-02-03');
  await app.getByRole('button', { name: 'OKAY' }).click();
  await goOn(app).click();
  await expect(app.getByText(/You have 1 product in your cart/)).toBeVisible();
  expect(await getParticipants(club)).toMatchObject([[{ ssn: null, birthDate: '2010-02-03' }]]);
});

test('an event that is not open yet is for those with a priority offer', async ({ app, club }) => {
  await club.addRule({ method: 'GET', path: '/customers/1001/offers/events', answer: { status: 500 } });
  await club.change('offers', 2, { 'participant.firstName': '', 'participant.lastName': '' });
  await logIn(app);
  await openEvent(app, 'Island Weekend');
  await app.getByRole('button', { name: 'TRY AGAIN' }).click();
  await expect(app.getByText(/^Because of your priority offer/)).toBeVisible();
  await next(app).click();
  await expect(goOn(app)).toBeDisabled();
  await expect(app.getByRole('checkbox', { name: 'Anna Applegate' })).toBeVisible();
  await app.getByRole('checkbox', { name: 'participant 2' }).click();
  await goOn(app).click();
  await expect(app.getByText(/You have 1 product in your cart/)).toBeVisible();
  expect(await getParticipants(club)).toMatchObject([[{ firstName: '', isSelected: true }]]);
});

test('others read when they can book, and that an event is full', async ({ app }) => {
  await logIn(app, 'bo');
  await openEvent(app, 'Island Weekend');
  await expect(app.getByText(/^Can be booked between/)).toBeVisible();
  await expect(next(app)).toBeDisabled();
  await app.getByRole('button', { name: 'Back' }).last().click();
  await app.getByRole('link', { name: /Pancake Brunch/ }).click();
  await expect(app.getByText('0 of 20 available')).toBeVisible();
  await expect(next(app)).toBeDisabled();
});

test('who waits for the booking to begin need not open the event anew', async ({ app, club }) => {
  await club.change('events', 504, { 'bookingPeriod.start': '2027-03-01T11:00:00.000Z' });
  await logIn(app, 'bo');
  await openEvent(app, 'Island Weekend');
  await expect(next(app)).toBeDisabled();
  await app.clock.runFor('02:00:00');
  await expect(next(app)).toBeEnabled();
});

test('a list that does not come says so, and a guest is asked to log in', async ({ app, club }) => {
  await club.addRule({ method: 'GET', path: '/businessunits/4/events', answer: { status: 500 } });
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await openEvents(app, 'Daisy Lane');
  await app.getByRole('button', { name: 'TRY AGAIN' }).click();
  await app.getByRole('link', { name: /Lantern Walk/ }).click();
  await expect(app.getByText('You can book this event only for yourselves.')).toBeVisible();
  await next(app).click();
  await app.getByRole('button', { name: 'LOGIN', exact: true }).click();
  await expect(app.getByLabel('E-mail or member number')).toBeVisible();
});

test('an event can be booked without seeing', async ({ app }) => {
  const expectNoBarriers = async (place: string) => expect.soft(await findBarriers(app), place).toEqual([]);
  await logIn(app);
  await openEvents(app);
  await expect(app.getByRole('link', { name: /Climbing/ })).toBeVisible();
  await expectNoBarriers('events');
  await app.getByRole('link', { name: /Climbing/ }).click();
  await expect(app.getByText('DATE AND TIME')).toBeVisible();
  await expectNoBarriers('event');
  await next(app).click();
  await expect(app.getByText('BOOKING DETAILS')).toBeVisible();
  await expectNoBarriers('participants');
});
