import {
  bank,
  choosePaymentMethod,
  coach,
  confirmButton,
  openCheckout,
  pressAtBank,
  tenClasses,
  yoga,
} from './checkout';
import { expect, test } from './club';
import { findBarriers } from './findAccessibilityIssues';
import { press } from './memberPages';
import { openScreen } from './openScreen';

const links = '/services/generatelink/payment';
const returnAddress = (address: string) => `${address}/paymentresult`;

test('a member pays with Swish or by card, and only Swish asks for a number', async ({ app, club }) => {
  const order = await openCheckout(app, club, tenClasses);
  await expect(confirmButton(app)).toBeEnabled();
  expect(await findBarriers(app)).toEqual([]);
  const number = app.getByRole('textbox', { name: 'Payer’s mobile number' });
  await number.fill('070');
  await confirmButton(app).click();
  await expect(app.getByText('You have entered too few characters.')).toBeVisible();
  expect(await club.requests('POST', links)).toEqual([]);

  await number.fill('070-174 06 06');
  await confirmButton(app).dblclick();
  await expect(bank(app).getByText('Swish')).toBeVisible();
  await pressAtBank(app, 'Cancel');
  await press(app, 'RETRY');

  await choosePaymentMethod(app, 'Klarna');
  await expect(number).toBeHidden();
  await confirmButton(app).click();
  await pressAtBank(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();

  const payer = { payerAlias: { number: '0701740606', countryCode: 46 }, returnUrl: returnAddress(club.address) };
  const asked = await club.requests('POST', links);
  expect(asked.map(({ body }) => body)).toEqual([
    { order, paymentMethod: 11, ...payer },
    { order, paymentMethod: 12, ...payer },
  ]);
  expect(asked.map(({ headers }) => headers.authorization)).toEqual([undefined, undefined]);
});

test('a payer whose number the club holds as people write it is led to it', async ({ app, club }) => {
  await club.change('members', 1001, { 'mobilePhone.number': '070-174 06 05' });
  await app.setViewportSize({ width: 390, height: 560 });
  await openCheckout(app, club, tenClasses);
  const message = app.getByText('Invalid phone number');
  await expect(message).not.toBeInViewport();
  await confirmButton(app).click();
  await expect(message).toBeInViewport();
  const number = app.getByRole('textbox', { name: 'Payer’s mobile number' });
  await expect(number).toBeFocused();
  expect(await club.requests('POST', links)).toEqual([]);
  await number.fill('070-174 06 0');
  await confirmButton(app).click();
  await expect(bank(app).getByText('Swish')).toBeVisible();
});

test('coupon and value cards can pay for everything', async ({ app, club }) => {
  await openCheckout(app, club, yoga);
  const total = app.getByTestId('test:id/confirm_total_amount');
  await expect(total).toHaveText('100 kr');
  await app.getByTestId('test:id/coupon_code_add_link').click();
  await press(app, 'ADD');
  await expect(app.getByText('Please enter your coupon code.')).toBeVisible();
  const code = app.getByTestId('test:id/coupon_modal_text_input');
  await code.fill('OTTER11');
  await press(app, 'ADD');
  await expect(app.getByText('Coupon code not found.')).toBeVisible();
  await code.fill('OTTER10');
  await press(app, 'ADD');
  await expect(app.getByText('Coupon code OTTER10 added Successfully')).toBeVisible();
  await expect(total).toHaveText('90 kr');

  await app.getByTestId('test:id/value_card_add_link').click();
  await app.getByTestId('test:id/value_card_number_input').fill('40010003');
  await app.getByRole('button', { name: 'APPLY' }).first().click();
  await press(app, 'CLOSE');
  await expect(total).toHaveText('0 kr');
  await expect(app.getByText('Select payment method').first()).toBeHidden();
  await confirmButton(app).click();
  await expect(bank(app).getByText('Klarna')).toBeVisible();
  await pressAtBank(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
});

test('what is chosen while a coupon is slow shows on the checkout, as the bank takes it', async ({ app, club }) => {
  await openCheckout(app, club, yoga);
  await app.getByTestId('test:id/coupon_code_add_link').click();
  await app.getByTestId('test:id/coupon_modal_text_input').fill('OTTER10');
  await club.addRule({ method: 'POST', path: '/orders/*/coupons', delay: 50_000 });
  await press(app, 'ADD');
  await press(app, 'cancel');
  await openScreen(app, 'GroupActivityDetails', { groupActivityId: 10703, businessUnitId: 1 });
  await press(app, 'ADD TO CART');
  await app.clock.runFor(6000); // the coupon gives way to the next request after a while
  await press(app, 'VIEW CART');
  await press(app, 'Checkout');
  const checkout = app.getByTestId('test:id/confirm_page_scroll_view');
  await expect(checkout).toContainText('180 kr');
  await expect(confirmButton(app)).toBeDisabled();
  await club.endRules(); // lets the answer go
  await expect(confirmButton(app)).toBeEnabled();
  await expect(checkout).toContainText('180 kr');
  await confirmButton(app).click();
  await expect(bank(app).getByText('180.00 SEK')).toBeVisible();
});

test('a service can be confirmed now and paid later', async ({ app, club }) => {
  const order = await openCheckout(app, club, coach);
  await app.getByRole('radio', { name: 'Pay later' }).click();
  await expect(app.getByLabel('Payer’s mobile number')).toBeHidden();
  await confirmButton(app).click();
  await pressAtBank(app, 'Confirm');
  await expect(app.getByText('Thank you for your reservation')).toBeVisible();
  const [asked] = await club.requests('POST', '/services/generatelink/confirmorder');
  expect(asked?.body).toEqual({ order, returnUrl: `${returnAddress(club.address)}?payLater=true` });
  expect(asked?.headers.authorization).toMatch(/^Bearer ./);
});

test('nobody pays for an event before agreeing to its terms', async ({ app, club }) => {
  const kim = { id: 1, firstName: 'Kim', lastName: 'Kettle', ssn: null, birthDate: '2011-05-05', isSelected: false };
  await club.addRule({ method: 'POST', path: '/orders/*/items/events/participants', answer: { status: 500 } });
  const order = await openCheckout(app, club, { path: 'events', body: { event: 502, participants: [kim] } });
  await press(app, 'TRY AGAIN');
  await expect(confirmButton(app)).toBeDisabled();
  const boxes = app.getByRole('checkbox');
  await boxes.first().click();
  await expect(confirmButton(app)).toBeDisabled();
  await boxes.last().click();
  await confirmButton(app).click();
  await pressAtBank(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
  const [saved] = await club.requests('PUT', `/orders/${order}/items/events/*`);
  expect(saved?.body).toMatchObject({
    participants: [{ firstName: 'Kim' }],
    acceptedRegistrationTerms: expect.stringMatching(/^2027-03-01T09:.*Z$/),
    haveParentalConsent: true,
  });
});

test('a guest buys a value card, and the receipt goes where the card goes', async ({ app, club }) => {
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await app.getByRole('link', { name: /Value Cards/ }).click();
  await app.getByRole('button', { name: /Select your facility/ }).click();
  await app.getByRole('dialog').getByText('Apple Yard', { exact: true }).click();
  await press(app, 'next');
  await app.getByRole('button', { name: 'select' }).first().click();
  await app.getByLabel('First Name').fill('Gina');
  await app.getByLabel('Last Name').fill('Gull');
  await app.getByRole('textbox', { name: /Email/ }).fill('gina@gull.test');
  await press(app, 'next');
  await press(app, 'DONE');
  await app.getByRole('dialog').getByRole('button', { name: 'VIEW CART' }).click();
  await press(app, 'Checkout');

  await confirmButton(app).click();
  await expect(app.getByText('Required.')).toBeVisible();
  await choosePaymentMethod(app, 'Klarna');
  await confirmButton(app).click();
  await pressAtBank(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
  const [, asked] = await club.requests('POST', links);
  expect(asked?.body).toMatchObject({ paymentMethod: 12, receiptEmail: ['gina@gull.test'] });
});
