/*
 * Takes orders through the checkout, over the bank's page and back to the thank-you message.
 * `openCheckout` prepares an order and returns its id, and the tests compare that id with the
 * requests the club has recorded. What the member sees and what the app sends are therefore
 * checked together. Recorded requests are read after the screen has shown the outcome, since
 * reading them earlier could miss one that is still on its way.
 */
import {
  bankPage,
  choosePaymentMethod,
  coachingSession,
  confirmButton,
  openCheckout,
  pressOnBankPage,
  tenClassCard,
  yogaClass,
} from './checkout';
import { expect, test } from './club';
import { findAccessibilityIssues } from './findAccessibilityIssues';
import { press } from './memberPages';
import { resetToScreen } from './openScreen';

/**
 * Given without the `/vyronline/api/ver3` prefix, as the club's faults and recorded requests
 * expect.
 */
const PAYMENT_LINK_PATH = '/services/generatelink/payment';
const getReturnUrl = (address: string) => `${address}/paymentresult`;

test('a member can pay with Swish or Klarna, and only Swish requires a mobile number', async ({ app, club }) => {
  const order = await openCheckout(app, club, tenClassCard);
  // Confirm is enabled before the number has been checked; the check happens when it is pressed.
  await expect(confirmButton(app)).toBeEnabled();
  expect(await findAccessibilityIssues(app)).toEqual([]);
  const numberField = app.getByRole('textbox', { name: 'Payer’s mobile number' });
  await numberField.fill('070');
  await confirmButton(app).click();
  await expect(app.getByText('You have entered too few characters.')).toBeVisible();
  // A number that is too short must stop the payment before a link is requested.
  expect(await club.getRequests('POST', PAYMENT_LINK_PATH)).toEqual([]);

  await numberField.fill('070-174 06 06');
  // Two quick presses must create only one payment link. The list of requests below would
  // otherwise hold a second entry for method 11.
  await confirmButton(app).dblclick();
  await expect(bankPage(app).getByText('Swish')).toBeVisible();
  await pressOnBankPage(app, 'Cancel');
  await press(app, 'RETRY');

  await choosePaymentMethod(app, 'Klarna');
  await expect(numberField).toBeHidden();
  await confirmButton(app).click();
  await pressOnBankPage(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();

  // The typed `070-174 06 06` is sent as `0701740606`: the hyphen and spaces go, the leading zero
  // stays, and the country code travels separately.
  const payer = { payerAlias: { number: '0701740606', countryCode: 46 }, returnUrl: getReturnUrl(club.address) };
  const requests = await club.getRequests('POST', PAYMENT_LINK_PATH);
  // The order matters: Swish (11) was cancelled first, then Klarna (12) was paid. Klarna's request
  // still carries the number although its field was hidden.
  expect(requests.map(({ body }) => body)).toEqual([
    { order, paymentMethod: 11, ...payer },
    { order, paymentMethod: 12, ...payer },
  ]);
  // Payment links are requested without a token even for a logged-in member, unlike the
  // confirmation of an order that is paid later.
  expect(requests.map(({ headers }) => headers.authorization)).toEqual([undefined, undefined]);
});

test('pressing Confirm with an invalid stored phone number scrolls to the field and focuses it', async ({
  app,
  club,
}) => {
  // Changed before the checkout opens, so the field is filled with the invalid number from the
  // start.
  await club.changeRecord('members', 1001, { 'mobilePhone.number': '070-174 06 05' });
  // A low window keeps the number field outside the visible part, so that Confirm has something to
  // scroll to.
  await app.setViewportSize({ width: 390, height: 560 });
  await openCheckout(app, club, tenClassCard);
  const errorMessage = app.getByText('Invalid phone number');
  await expect(errorMessage).not.toBeInViewport();
  await confirmButton(app).click();
  await expect(errorMessage).toBeInViewport();
  const numberField = app.getByRole('textbox', { name: 'Payer’s mobile number' });
  await expect(numberField).toBeFocused();
  expect(await club.getRequests('POST', PAYMENT_LINK_PATH)).toEqual([]);
  // Nine digits, one fewer than the stored number, are accepted here.
  await numberField.fill('070-174 06 0');
  await confirmButton(app).click();
  await expect(bankPage(app).getByText('Swish')).toBeVisible();
});

test('a coupon and a value card together can cover the whole price', async ({ app, club }) => {
  await openCheckout(app, club, yogaClass);
  const total = app.getByTestId('test:id/confirm_total_amount');
  await expect(total).toHaveText('100 kr');
  await app.getByTestId('test:id/coupon_code_add_link').click();
  // Pressed with an empty field, which must ask for a code instead of looking one up.
  await press(app, 'ADD');
  await expect(app.getByText('Please enter your coupon code.')).toBeVisible();
  const codeField = app.getByTestId('test:id/coupon_modal_text_input');
  await codeField.fill('OTTER11');
  await press(app, 'ADD');
  await expect(app.getByText('Coupon code not found.')).toBeVisible();
  // The dialog stays open after an unknown code, so the next one can be typed straight away. This
  // coupon takes 10 kr off the 100 kr.
  await codeField.fill('OTTER10');
  await press(app, 'ADD');
  await expect(app.getByText('Coupon code OTTER10 added Successfully')).toBeVisible();
  await expect(total).toHaveText('90 kr');

  await app.getByTestId('test:id/value_card_add_link').click();
  await app.getByTestId('test:id/value_card_number_input').fill('40010003');
  await app.getByRole('button', { name: 'APPLY' }).first().click();
  await press(app, 'CLOSE');
  // The value card covers the 90 kr left after the coupon, so there is no payment method to
  // choose.
  await expect(total).toHaveText('0 kr');
  await expect(app.getByText('Select payment method').first()).toBeHidden();
  await confirmButton(app).click();
  // Even an order with nothing left to pay passes the bank's page, and it goes there with Klarna.
  await expect(bankPage(app).getByText('Klarna')).toBeVisible();
  await pressOnBankPage(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
});

test("the totals at the checkout and on the bank's page include an item added while a coupon was loading", async ({
  app,
  club,
}) => {
  await openCheckout(app, club, yogaClass);
  await app.getByTestId('test:id/coupon_code_add_link').click();
  await app.getByTestId('test:id/coupon_modal_text_input').fill('OTTER10');
  // Set after the dialog has opened and before ADD, so the coupon's response is what gets held
  // back.
  await club.addFault({ method: 'POST', path: '/orders/*/coupons', delay: 50_000 });
  await press(app, 'ADD');
  // Closes the dialog only; the coupon's request stays open while the next item is added.
  await press(app, 'cancel');
  await resetToScreen(app, 'GroupActivityDetails', { groupActivityId: 10703, businessUnitId: 1 });
  await press(app, 'ADD TO CART');
  await app.clock.runFor(6000); // the next request about the order waits up to 5 seconds for the coupon
  await press(app, 'VIEW CART');
  await press(app, 'Checkout');
  const checkout = app.getByTestId('test:id/confirm_page_scroll_view');
  // The yoga class costs 90 kr with the coupon, so the added class accounts for the other 90 kr.
  await expect(checkout).toContainText('180 kr');
  // Confirm stays disabled while the coupon is pending, so no one pays an amount that may still
  // change.
  await expect(confirmButton(app)).toBeDisabled();
  await club.clearFaults(); // sends the delayed response
  await expect(confirmButton(app)).toBeEnabled();
  // Checked again because the late response must not replace the newer order with one that lacks
  // the added class.
  await expect(checkout).toContainText('180 kr');
  await confirmButton(app).click();
  await expect(bankPage(app).getByText('180.00 SEK')).toBeVisible();
});

test('a service can be confirmed now and paid later', async ({ app, club }) => {
  const order = await openCheckout(app, club, coachingSession);
  await app.getByRole('radio', { name: 'Pay later' }).click();
  // Nothing is paid now, so no payer's number is needed.
  await expect(app.getByLabel('Payer’s mobile number')).toBeHidden();
  await confirmButton(app).click();
  await pressOnBankPage(app, 'Confirm');
  await expect(app.getByText('Thank you for your reservation')).toBeVisible();
  const [request] = await club.getRequests('POST', '/services/generatelink/confirmorder');
  // An exact match: neither a payment method nor a number may be sent, and `payLater=true` in the
  // return address marks the outcome as a reservation.
  expect(request?.body).toEqual({ order, returnUrl: `${getReturnUrl(club.address)}?payLater=true` });
  expect(request?.headers.authorization).toMatch(/^Bearer ./);
});

test('an event can be paid only after its terms have been accepted', async ({ app, club }) => {
  // Kim is fifteen on the test's date in March 2027, as the birthday is in May.
  const kim = { id: 1, firstName: 'Kim', lastName: 'Kettle', ssn: null, birthDate: '2011-05-05', isSelected: false };
  // Makes the participants' request fail as the checkout opens, so the terms are reached by way of
  // TRY AGAIN.
  await club.addFault({ method: 'POST', path: '/orders/*/items/events/participants', answer: { status: 500 } });
  const order = await openCheckout(app, club, { path: 'events', body: { event: 502, participants: [kim] } });
  await press(app, 'TRY AGAIN');
  await expect(confirmButton(app)).toBeDisabled();
  const checkboxes = app.getByRole('checkbox');
  await checkboxes.first().click();
  // One of the two checkboxes is not enough to enable Confirm.
  await expect(confirmButton(app)).toBeDisabled();
  await checkboxes.last().click();
  await confirmButton(app).click();
  await pressOnBankPage(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
  const [updateRequest] = await club.getRequests('PUT', `/orders/${order}/items/events/*`);
  // Ignores other fields. The terms are recorded as a UTC time from the page's clock, not as a
  // plain yes or no.
  expect(updateRequest?.body).toMatchObject({
    participants: [{ firstName: 'Kim' }],
    acceptedRegistrationTerms: expect.stringMatching(/^2027-03-01T09:.*Z$/),
    haveParentalConsent: true,
  });
});

test("the receipt for a guest's value card is sent to the card's recipient", async ({ app, club }) => {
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
  // Limited to the dialog, so a button of the same name elsewhere on the page is not pressed.
  await app.getByRole('dialog').getByRole('button', { name: 'VIEW CART' }).click();
  await press(app, 'Checkout');

  await confirmButton(app).click();
  // A guest has no stored number to fill in, so the first attempt ends at the empty field. Klarna
  // needs none.
  await expect(app.getByText('Required.')).toBeVisible();
  await choosePaymentMethod(app, 'Klarna');
  await confirmButton(app).click();
  await pressOnBankPage(app, 'Pay');
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
  // Skips the first recorded request; the payment with Klarna is expected as the second.
  const [, request] = await club.getRequests('POST', PAYMENT_LINK_PATH);
  // The guest types no address at the checkout, so the receipt's address can only come from the
  // card's recipient.
  expect(request?.body).toMatchObject({ paymentMethod: 12, receiptEmail: ['gina@gull.test'] });
});
