/*
 * Checks buying a membership as a member or an applicant when data, additions, orders or payments
 * change along the way. The pages come in a fixed order: facility, membership, identity, personal
 * data, credentials or terms, then for some memberships a bank account and additions, and last the
 * confirmation that leads to the bank page. The tests compare the forms with the requests the club
 * logged, because a page can look right although a second order or a wrong profile was sent.
 * Changes to a member's record come before the login that loads it, and a fault before the request
 * it should hit.
 */
import type { Page } from '@playwright/test';
import { bankPage, pressOnBankPage } from './checkout';
import { expect, logIn, test } from './club';
import { openProfile, openSettings, press } from './memberPages';
import {
  acceptTerms,
  chooseFacility,
  chooseMembership,
  completePersonalPages,
  confirmMembership,
  enterCredentials,
  enterPersonalDetails,
  goToMembershipPayment,
  pickBirthDate,
  pressNext,
} from './signUp';

/**
 * The text may match any part of a card, so the name must occur in one card only; a click on
 * several matches fails.
 */
const additionCard = (app: Page, name: string) => app.getByTestId('test:id/addition_card').filter({ hasText: name });
const goBack = (app: Page) => app.getByRole('button', { name: 'Back' }).click();

test('a logged-in member buys a membership with prefilled data, and pays less with a coupon and a value card', async ({
  app,
  club,
}) => {
  await logIn(app);
  await app.getByRole('link', { name: 'Offers' }).click();
  await chooseFacility(app, 'Apple Yard');
  await expect(app.getByTestId('test:id/subscription_card').filter({ hasText: 'Newcomer Month' })).toHaveCount(0);
  await chooseMembership(app, 'Ten Weeks');
  // The identity number of a logged-in member is shown but locked, and so is the gender on the
  // next page.
  await expect(app.getByPlaceholder('YYMMDD-NNNN')).not.toBeEditable();
  await pressNext(app);
  await expect(app.getByLabel('First Name')).toHaveValue('Anna');
  await expect(app.getByRole('radio', { name: 'Female' })).toBeDisabled();
  await pressNext(app);
  // A member already has a password, so this step asks for no credentials and next can be pressed
  // at once.
  await expect(app.getByLabel('Password')).toHaveCount(0);
  await pressNext(app);

  // The coupon takes 10 percent, 99 kr, off 990 kr, which leaves 891 kr. The value card then
  // covers 250 kr, and 891 - 250 = 641 kr remain to be paid.
  const total = app.getByTestId('test:id/total_info_amount');
  await expect(total).toHaveText('990 kr');
  await app.getByTestId('test:id/coupon_code_add_link').click();
  await app.getByTestId('test:id/coupon_modal_text_input').fill('OTTER10');
  await app.getByTestId('test:id/coupon_modal_add_button').click();
  await expect(total).toHaveText('891 kr');
  await app.getByTestId('test:id/value_card_add_link').click();
  await app.getByTestId('value card item').filter({ hasText: '250 kr' }).getByRole('button').click();
  await expect(app.getByText('Successfully added to the order')).toBeVisible();
  // The value cards are on a page of their own, so the total can be read again only after going
  // back.
  await goBack(app);
  await expect(total).toHaveText('641 kr');
  await confirmMembership(app);
  await expect(bankPage(app).getByText('Ten Weeks')).toBeVisible();
  // The purchase belongs to the existing account, so no new one may be requested.
  expect(await club.getRequests('POST', '/customers')).toEqual([]);
});

test('an applicant who goes back through the sign-up finds all entries unchanged, and can remove an addition', async ({
  app,
  club,
}) => {
  await app.getByText('JOIN US').click();
  await chooseFacility(app, 'Apple Yard');
  await app.getByTestId('test:id/filter_button').click();
  await app.getByText('Membership type', { exact: true }).click();
  await app.getByRole('checkbox', { name: 'Youth' }).click();
  // Leaves the filter without pressing "filter results", so the ticked type must not narrow the
  // list, and Every Day can still be chosen.
  await goBack(app);
  await app.getByRole('button', { name: 'Close' }).click();
  await chooseMembership(app, 'Every Day');
  await app.getByPlaceholder('YYMMDD-NNNN').fill('900101-2385');
  await pressNext(app);
  await enterPersonalDetails(app, 'Other/Prefer not to mention');
  await goBack(app);
  await pressNext(app);
  await pressNext(app);
  await expect(app.getByLabel('First Name')).toHaveValue('Frida');
  await pressNext(app);
  await enterCredentials(app);
  await acceptTerms(app);
  await pressNext(app);
  await app.getByLabel('Clearing number').fill('8327');
  await app.getByLabel('Account number').fill('1234567');
  await pressNext(app);
  await expect(additionCard(app, 'Member Card')).toContainText('Required');
  // Adds an optional item, which has to survive the way back and forth below.
  await additionCard(app, 'Warm Socks').getByTestId('test:id/stepper_plus_button').click();
  await pressNext(app);
  await expect(app.getByTestId('test:id/total_info_amount')).toBeVisible();

  await goBack(app);
  // Pressing "Added" takes the item out again. This is the one deliberate change on the way back.
  await additionCard(app, 'Towel Service').getByRole('button', { name: 'Added' }).click();
  await goBack(app);
  // The first step back leads to the bank account and this one straight to the identity form,
  // because personal data and credentials are not separate steps when going back. Going forward,
  // each form has its own next button.
  await goBack(app);
  await expect(app.getByPlaceholder('YYMMDD-NNNN')).toHaveValue('900101-2385');
  await pressNext(app);
  await expect(app.getByRole('radio', { name: 'Other/Prefer not to mention' })).toBeChecked();
  await expect(app.getByLabel('Mobile phone', { exact: true })).toHaveValue('701740620');
  await pressNext(app);
  await expect(app.getByLabel('Enter email')).toHaveValue('frida@otter.test');
  await pressNext(app);
  await expect(app.getByLabel('Account number')).toHaveValue('1234567');
  await pressNext(app);
  await pressNext(app);
  const items = app.getByTestId('test:id/other_item_title');
  // A list of texts must match completely and in order, so this also proves that Towel Service is
  // gone and that nothing was added twice.
  await expect(items).toHaveText(['Member Card', 'Welcome Drink', 'Locker Key', 'Warm Socks']);
  await expect(app.getByTestId('test:id/cart_item_title')).toHaveText(['Every Day', 'App Access']);
  // Going back and removing an addition must change the existing order, not create another.
  expect(await club.getRequests('POST', '/orders')).toHaveLength(1);
});

test("buying a membership uses the member's saved profile, and ignores changes that were never saved", async ({
  app,
  club,
}) => {
  // Without a stored number, the field in the settings can be edited. The customer type is set so
  // that the order and the profile update can be checked for its id, 2.
  await club.changeRecord('members', 1001, { ssn: null, customerType: { id: 2, name: 'Student' } });
  await openProfile(app);
  await openSettings(app);
  await press(app, 'personal data');
  await press(app, 'Edit');
  await app.getByRole('checkbox').click();
  await app.getByTestId('swedish number input').fill('8001011231');
  // Waits until the number has filled in another person's name. Only then does the form hold
  // unsaved changes that could leak into the purchase.
  await expect(app.getByLabel('First Name')).toHaveValue('Frida');
  await goBack(app);
  await goBack(app);

  await app.getByLabel('Explore', { exact: true }).click();
  await app.getByRole('link', { name: 'Offers' }).click();
  await chooseFacility(app, 'Apple Yard');
  await chooseMembership(app, 'Ten Weeks');
  await pressNext(app);
  // The name comes from the saved profile, not from the form that was left.
  await expect(app.getByLabel('First Name')).toHaveValue('Anna');
  await pressNext(app);
  const customerTypeError = { status: 409, body: { errorCode: 'CUSTOMER_TYPE_NOT_APPLICABLE' } };
  // Refuses the membership once, so the same steps succeed after going back. The order itself was
  // created before the refusal, which is why its customer type can be checked below.
  await club.addFault({ method: 'POST', path: '/orders/*/items/subscriptions', answer: customerTypeError, times: 1 });
  await pressNext(app);
  await expect(app.getByText(/^The customer type is not applicable/)).toBeVisible();
  await expect(app.getByRole('button', { name: 'TRY AGAIN' })).toHaveCount(0);
  expect(await club.getRequests('POST', '/orders')).toMatchObject([{ body: { customerType: 2 } }]);

  await goBack(app);
  for (const form of ['identity', 'personal data', 'terms']) await test.step(form, () => pressNext(app));
  await confirmMembership(app);
  await pressOnBankPage(app, 'Cancel');
  await expect(app.getByRole('heading', { name: 'PAYMENT ERROR' })).toBeVisible();
  // Takes the first update of the member. If none was sent, the value is undefined and the
  // expectation fails with a clear message.
  const [updateRequest] = await club.getRequests('PUT', '/customers/1001');
  expect(updateRequest?.body).toMatchObject({ firstName: 'Anna', customerType: 2 });
});

test('cancelling a failed membership purchase opens the result page if the payment went through after all', async ({
  app,
  club,
}) => {
  await logIn(app);
  await goToMembershipPayment(app);
  // The bank page must be open before the order is read, so that the newest record is this
  // purchase, still unpaid.
  await bankPage(app).getByText('Pay your order').waitFor();
  const [order] = (await club.callControlApi('GET', '/records/orders')).slice(-1);
  // This copy is returned for the order from now on, so the app keeps seeing an unpaid order
  // although the payment succeeds.
  const unpaidOrder = { status: 200, body: order };
  await club.addFault({ method: 'GET', path: '/orders/*', times: null, answer: unpaidOrder });
  await pressOnBankPage(app, 'Pay');
  const failureMessage = app.getByText('The payment was unsuccessful');
  // Moves the app's clock by one second per round and looks briefly for the message, until the app
  // stops checking the order. The test needn't know how long the app waits.
  await expect(async () => {
    await app.clock.runFor(1000);
    await expect(failureMessage).toBeVisible({ timeout: 100 });
  }).toPass();
  await club.clearFaults();
  // Holds back the next answer about the order, so that "cancel" is pressed while the outcome is
  // still open. A request without a status has not been answered yet.
  await club.addFault({ method: 'GET', path: '/orders/*', times: null, delay: 600_000 });
  const isOrderRequestPending = async () =>
    (await club.getRequests('GET', '/orders/*')).some(({ status }) => status === null);
  await expect.poll(isOrderRequestPending).toBe(true);
  await press(app, 'cancel');
  // Releases the request, which now returns the real, paid order. The app must follow this answer
  // in spite of the cancellation.
  await club.clearFaults();
  await expect(app.getByText('Thank you for your purchase')).toBeVisible();
  await expect(failureMessage).toBeHidden();
});

test('a member whose membership order is refused can continue only after changing the additions', async ({
  app,
  club,
}) => {
  // The dotted name reaches into a nested field. These two additions start out unselected, while
  // Towel Service stays selected and can be removed later.
  await club.changeRecord('additions', 803, { 'selectOptions.SIGN_SUBSCRIPTION.preSelected': false });
  await club.changeRecord('additions', 805, { 'selectOptions.SIGN_SUBSCRIPTION.preSelected': false });
  await logIn(app);
  await app.getByRole('link', { name: 'Memberships' }).click();
  await chooseFacility(app, 'Apple Yard');
  await chooseMembership(app, 'Every Day');
  for (const form of ['identity', 'personal data', 'terms', 'bank account'])
    await test.step(form, () => pressNext(app));
  const towelService = additionCard(app, 'Towel Service');
  const customerTypeError = { status: 409, body: { errorCode: 'CUSTOMER_TYPE_NOT_APPLICABLE' } };
  await club.addFault({ method: 'POST', path: '/orders/*/items/subscriptions', answer: customerTypeError, times: 1 });
  await pressNext(app);
  const errorMessage = app.getByTestId('Error message text');
  await expect(errorMessage).toHaveText(/^The customer type is not applicable/);
  // The message must outlast a toast, and the button must not recover by itself as time passes.
  await app.clock.runFor(20_000);
  await expect(app.getByRole('button', { name: 'next', exact: true })).toBeDisabled();
  await expect(errorMessage).toBeInViewport();
  // Removing an addition makes the order a different one, which clears the error and enables the
  // button. The fault was used up, so the next attempt is accepted.
  await towelService.getByRole('button', { name: 'Added' }).click();
  await expect(errorMessage).toBeHidden();
  await pressNext(app);
  await expect(app.getByTestId('test:id/total_info_amount')).toBeVisible();
  await goBack(app);
  // The exact name matters here, because a loose match for "ADD" would also find "Added".
  await expect(towelService.getByRole('button', { name: 'ADD', exact: true })).toBeVisible();
});

test("cancelling a membership purchase at a foreign facility does not change the member's home facility", async ({
  app,
  club,
}) => {
  await logIn(app);
  // The second attempt starts with what the first one left behind, so a home facility changed by
  // the first would show up in the second update.
  for (const _ of ['first attempt', 'second attempt']) {
    await goToMembershipPayment(app);
    await pressOnBankPage(app, 'Cancel');
    await app.getByTestId('test:id/payment_error_modal_close_button').click();
  }
  // Exactly two updates are expected, both with the home facility and not the one where the
  // membership is sold.
  expect(await club.getRequests('PUT', '/customers/*')).toMatchObject([
    { body: { businessUnit: 1 } },
    { body: { businessUnit: 1 } },
  ]);
  expect(await club.callControlApi('GET', '/records/members/1001')).toMatchObject({
    businessUnit: { name: 'Apple Yard' },
  });
});

test('buying a membership keeps the gender and the consents of a member whose profile has unexpected values', async ({
  app,
  club,
}) => {
  // The gender is a value without an option of its own, the phone number is a number instead of a
  // text, and the consent ids are texts.
  await club.changeRecord('members', 1001, {
    sex: 'unspecified',
    mobilePhone: { number: 701740605, countryCode: 46 },
    consents: [{ id: '2' }, { id: '4' }],
  });
  await logIn(app);
  await app.getByRole('link', { name: 'Memberships' }).click();
  await chooseFacility(app, 'Honey Cove');
  await chooseMembership(app, 'Card Monthly');
  await pressNext(app);
  await expect(app.getByRole('radio', { name: 'Other/Prefer not to mention' })).toBeChecked();
  await pressNext(app);
  await pressNext(app);
  await confirmMembership(app);
  await expect(bankPage(app).getByText('Card Monthly')).toBeVisible();
  // The form shows the gender as "Other/Prefer not to mention" but must send back the original
  // value. The phone number becomes a text, and the two consents become one object with their ids
  // as keys: 2 and 4, both true.
  expect((await club.getRequests('PUT', '/customers/1001')).at(-1)?.body).toMatchObject({
    sex: 'unspecified',
    mobilePhone: { number: '701740605' },
    consents: [{ 2: true, 4: true }],
  });
});

test('an applicant who goes back and changes the birth date gets a new order', async ({ app, club }) => {
  await app.getByText('JOIN US').click();
  await chooseFacility(app, 'Apple Yard');
  await chooseMembership(app, 'Card Monthly');
  await app.getByRole('checkbox', { name: 'Register without' }).click();
  await completePersonalPages(app);
  await expect(app.getByTestId('test:id/total_info_amount')).toBeVisible();
  await goBack(app);
  // The button shows the date that completePersonalPages entered, and pressing it opens the date
  // field.
  await app.getByText('01/01/1990').click();
  await app.locator('input[type=date]').fill('2001-05-05');
  await app.getByRole('button', { name: 'OK' }).click();
  for (const form of ['identity', 'personal data', 'terms']) await test.step(form, () => pressNext(app));
  await expect(app.getByTestId('test:id/total_info_amount')).toBeVisible();
  // Unlike a changed addition, a changed birth date requires a new order. Each order gets the
  // membership once, with the birth date that applied at the time.
  expect(await club.getRequests('POST', '/orders')).toHaveLength(2);
  expect(await club.getRequests('POST', '/orders/*/items/subscriptions')).toMatchObject([
    { body: { birthDate: '1990-01-01' } },
    { body: { birthDate: '2001-05-05' } },
  ]);
});

test('in Croatia a minor filters the memberships, joins with parental consent, and pays by card', async ({
  app,
  club,
}) => {
  await app.getByText('JOIN US').click();
  await chooseFacility(app, 'Honey Cove');
  await app.getByTestId('test:id/filter_button').click();
  await app.getByText('Payment plan', { exact: true }).click();
  await app.getByRole('checkbox', { name: 'Recurring payment' }).click();
  // Returns from the list of payment plans to the filter itself, where the choice still has to be
  // applied.
  await goBack(app);
  await press(app, 'filter results');
  // The list must match completely, so the filter has left this one membership.
  await expect(app.getByTestId('test:id/subscription_card_title')).toHaveText(['Card Monthly']);
  await chooseMembership(app, 'Card Monthly');

  await app.getByPlaceholder('00000000000').fill('12345678901');
  await pressNext(app);
  // The number alone is not enough here: the form asks for a date of birth, which also decides
  // whether a parent has to agree.
  await expect(app.getByText('Please enter your date of birth')).toBeVisible();
  await pickBirthDate(app, '2012-03-01');
  await pressNext(app);
  await enterPersonalDetails(app);
  await enterCredentials(app);
  await acceptTerms(app);
  // This consent is separate from the terms accepted above, and the request to create the account
  // must report it.
  await app.getByRole('checkbox', { name: "A parent's consent" }).click();
  await pressNext(app);
  await confirmMembership(app);
  await pressOnBankPage(app, 'Pay');
  await press(app, 'View receipt');
  await press(app, 'RETURN TO MENU');
  await press(app, 'maybe later');
  await expect(app.getByLabel('Explore', { exact: true })).toBeVisible();
  // Checks what was sent and not only that joining worked, since the app could reach Explore even
  // if the consent were missing from the request.
  const [createRequest] = await club.getRequests('POST', '/customers');
  expect(createRequest?.body).toMatchObject({ ssn: '12345678901', birthDate: '2012-03-01', haveParentalConsent: true });
});
