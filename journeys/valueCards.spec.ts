/*
 * Follows value cards from the shop to their use: buying them for oneself or as a gift, applying
 * them to a cart, and paying for a class with them. Elements are mostly found through
 * `visibleById`, since earlier pages stay in the document and would otherwise match too. Faults on
 * the server's paths create errors, slow answers and lost responses at a chosen step, and the
 * recorded requests then show what was really sent. Several tests depend on the balances and ids
 * of the same few cards, so changing that data affects more than one of them.
 */
import type { Page } from '@playwright/test';
import { openCheckout, tenClassCard, yogaClass } from './checkout';
import { type Club, expect, logIn, loseResponse, test } from './club';
import { findAccessibilityIssues } from './findAccessibilityIssues';
import { openProfile, press } from './memberPages';
import { resetToScreen } from './openScreen';

/** Returns a function that finds visible elements by test id. Hidden elements must be left out, because the previous
 * pages stay in the document. */
const visibleById = (app: Page) => (name: string) => app.locator(`[data-testid="test:id/${name}"]:visible`);
/**
 * The `*` stands for the order's id, so the requests of every order are included, also those that
 * were answered with an error.
 */
const getAddRequests = (club: Club) => club.getRequests('POST', '/orders/*/items/valuecards');

/**
 * Goes from the start page to the shop of one facility. It ends only when the 3 cards are listed,
 * so callers can select one right away, but it can't be used where loading is meant to fail.
 */
const openShop = async (app: Page) => {
  const byId = visibleById(app);
  await app.getByRole('link').getByText('Value Cards', { exact: true }).click();
  await byId('facility_dropdown').click();
  await app.getByRole('button', { name: 'Apple Yard' }).click();
  await byId('next_button').click();
  await expect(byId('value_card_item')).toHaveCount(3);
};
/**
 * The visible card is picked first and the button is then searched inside it, because every card
 * has a button with the same test id.
 */
const selectCard = (app: Page, product: string) =>
  visibleById(app)('value_card_item').filter({ hasText: product }).getByTestId('test:id/select_button').click();

test('a member can add two value cards to the cart: one for themselves and one as a gift', async ({ app, club }) => {
  const byId = visibleById(app);
  await logIn(app);
  await openShop(app);
  expect(await findAccessibilityIssues(app)).toEqual([]);
  // The cart is still empty, and the button to view it has to be disabled until something has been
  // added.
  await expect(byId('view_cart_button')).toBeDisabled();

  await selectCard(app, 'TEN CLASSES');
  await byId('next_button').click();
  await byId('done_button').click();
  await press(app, 'Continue Shopping');

  await byId('value_card_item').filter({ hasText: 'OPEN GIFT CARD' }).getByText('You choose the amount').click();
  // Tries to add the card without an amount, which must show a message and send no request; the
  // check of the requests at the end would reveal one.
  await byId('add_to_cart_button').click();
  await expect(app.getByText('Enter an amount')).toBeVisible();
  await byId('editable_price_field').fill('250');
  await byId('add_to_cart_button').click();
  await byId('personal_detail_modal_first_name').fill('Bo');
  await byId('personal_detail_modal_last_name').fill('Button');
  await byId('personal_detail_modal_email').fill('bo@otter.test');
  await byId('next_button').click();
  await app.getByText('Somebody else').click();
  await byId('done_button').click();
  await byId('greeting_modal_textarea_input').fill('Happy birthday');
  // The double click checks that the card is added only once. A second request would end up in
  // `otherRequests`, and the cart would hold more than 2 products.
  await app.getByRole('button', { name: 'DONE', exact: true }).dblclick();
  await expect(app.getByText('You have 2 product in your cart')).toBeVisible();
  await byId('view_cart_button').click();
  await expect(byId('card_title_text')).toHaveText(['TEN CLASSES', 'OPEN GIFT CARD']);

  // Requests are listed in the order in which they arrived, so the member's own card comes first
  // and the gift second.
  const [ownCardRequest, giftCardRequest, ...otherRequests] = await getAddRequests(club);
  // `toEqual` also rejects additional fields with a value, so a card for oneself must not carry
  // `receiverDetails`.
  expect(ownCardRequest?.body).toEqual({
    valueCardProduct: 601,
    senderDetails: { name: 'Anna Applegate', greeting: '' },
    externalMessage: '',
  });
  // The amount is sent in hundredths: the 250 typed above becomes 25000. The two name fields of
  // the receiver are joined to "Bo Button".
  expect(giftCardRequest?.body).toEqual({
    valueCardProduct: 602,
    receiverDetails: { name: 'Bo Button', target: 'bo@otter.test' },
    senderDetails: { name: 'Anna Applegate', greeting: 'Happy birthday' },
    amount: 25000,
    externalMessage: '',
  });
  expect(otherRequests).toEqual([]);
});

/** Selects a value card as a gift, and opens the dialog for its greeting. */
const openGreeting = async (app: Page) => {
  await selectCard(app, 'TEN CLASSES');
  await visibleById(app)('next_button').click();
  await app.getByText('Somebody else').click();
  await press(app, 'NEXT');
  await app.getByRole('dialog', { name: 'Greeting message' }).waitFor(); // a dialog ignores keys while it opens
};

test("a gift card's greeting is kept until the card is in the cart", async ({ app, club }) => {
  // A locator is looked up at each use, so this one keeps working although the dialog is closed
  // and opened several times.
  const greetingField = visibleById(app)('greeting_modal_textarea_input');
  await logIn(app);
  await openShop(app);
  // Only the first attempt to add the card fails, which gives the test both outcomes: a failure
  // that must keep the greeting and a success that must clear it.
  await club.addFault({ method: 'POST', path: '/orders/*/items/valuecards', times: 1, answer: { status: 500 } });
  await openGreeting(app);
  await greetingField.fill('Happy birthday');
  // Leaving the dialog and coming back must not lose the text either, even before anything was
  // sent.
  await press(app, 'BACK');
  await press(app, 'NEXT');
  await expect(greetingField).toHaveValue('Happy birthday');
  await press(app, 'DONE');
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  // Goes through the whole selection again after the error, so the greeting has to outlive the
  // dialog and not just stay in an open field.
  await openGreeting(app);
  await expect(greetingField).toHaveValue('Happy birthday');
  await press(app, 'DONE');
  await press(app, 'Continue Shopping');
  await openGreeting(app);
  // Once the card is in the cart, the next gift starts without the previous greeting.
  await expect(greetingField).toHaveValue('');
});

test('a late response to adding a gift card does not interrupt the next purchase', async ({ app, club }) => {
  const byId = visibleById(app);
  await logIn(app);
  await openShop(app);
  await openGreeting(app);
  // Set after `openGreeting`, so that the delay is in place just before DONE sends the request.
  await club.addFault({ method: 'POST', path: '/orders/*/items/valuecards', times: 1, delay: 50_000 });
  await press(app, 'DONE');
  // Closes the dialog while the request is still on its way, which leaves the member free to start
  // another purchase.
  await app.keyboard.press('Escape');
  await selectCard(app, "FRIENDS' CARD");
  // The second purchase has to be at its form before the delayed response is released, or else
  // there would be nothing to interrupt.
  await byId('personal_detail_modal_first_name').waitFor();
  await club.clearFaults(); // sends the delayed response
  // Status 200 shows that the first card was added after all. Only from then on do the checks
  // below say something about the late response.
  await expect.poll(async () => (await getAddRequests(club)).map(({ status }) => status)).toEqual([200]);
  await expect(byId('view_cart_button')).toBeVisible();
  await expect(byId('personal_detail_modal_first_name')).toBeVisible();
  await expect(app.getByText('product in your cart')).toBeHidden();
});

test('a member who leaves the page while a value card is being added to the cart still sees the confirmation', async ({
  app,
  club,
}) => {
  await logIn(app);
  await openShop(app);
  await club.addFault({ method: 'POST', path: '/orders/*/items/valuecards', delay: 60_000 });
  await selectCard(app, 'TEN CLASSES');
  await visibleById(app)('next_button').click();
  await visibleById(app)('done_button').click();
  // Waits until the server has the request. If the page were left earlier, the test might only
  // show that nothing was sent.
  await expect.poll(() => getAddRequests(club)).toHaveLength(1);
  await app.getByRole('dialog').waitFor(); // a dialog ignores keys while it opens
  await app.keyboard.press('Escape');
  // During the change of pages, the buttons of two pages can be visible together, and a click on
  // more than one match fails. A count of 1 means that the change is over.
  await expect(visibleById(app)('back_button')).toHaveCount(1);
  await visibleById(app)('back_button').click();
  // Releases the response only after the member has left, so the confirmation has to appear on a
  // different page from the one that sent the request.
  await club.clearFaults();
  await expect(app.getByTestId('Item added to cart')).toBeVisible();
});

test('a guest can buy a value card, but must log in for a card that only members can buy', async ({ app, club }) => {
  const byId = visibleById(app);
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await openShop(app);
  await selectCard(app, 'TEN CLASSES');
  // A guest has no stored details, so the form for the receiver appears even though the card isn't
  // a gift.
  await byId('personal_detail_modal_first_name').fill('Gus');
  await byId('personal_detail_modal_last_name').fill('Guest');
  await byId('personal_detail_modal_email').fill('gus@otter.test');
  await byId('next_button').click();
  await byId('done_button').click();
  await press(app, 'Continue Shopping');
  const [addRequest] = await getAddRequests(club);
  // What the guest typed is sent as `receiverDetails`, whereas a logged-in member's own card is
  // sent without them.
  expect(addRequest?.body).toMatchObject({ receiverDetails: { name: 'Gus Guest', target: 'gus@otter.test' } });

  await selectCard(app, "FRIENDS' CARD");
  // Selecting this card brings up a request to log in where the first card asked for personal
  // details.
  await byId('guest_login_modal_login_button').click();
  await expect(app.getByLabel('E-mail or member number')).toBeVisible();
});

test('value cards that failed to load can be loaded again', async ({ app, club }) => {
  const byId = visibleById(app);
  await logIn(app);
  // The `query` limits the fault to product requests with this category, so other requests to the
  // same path don't use up its single failure.
  await club.addFault({
    method: 'GET',
    path: '/products/valuecards',
    query: { webCategory: '10' },
    times: 1,
    answer: { status: 500 },
  });
  // Repeats the steps of `openShop` without its final check, since the 3 cards can appear only
  // after the retry.
  await app.getByRole('link').getByText('Value Cards', { exact: true }).click();
  await byId('facility_dropdown').click();
  await app.getByRole('button', { name: 'Apple Yard' }).click();
  await byId('next_button').click();
  await press(app, 'TRY AGAIN');
  await expect(byId('value_card_item')).toHaveCount(3);
});

test('the cart stays empty if adding a value card fails', async ({ app, club }) => {
  const byId = visibleById(app);
  await logIn(app);
  await openShop(app);
  await club.addFault({ method: 'POST', path: '/orders/*/items/valuecards', times: 1, answer: { status: 500 } });
  await selectCard(app, 'TEN CLASSES');
  await byId('next_button').click();
  await byId('done_button').click();
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  // A disabled button shows that the failed card wasn't counted as added.
  await expect(byId('view_cart_button')).toBeDisabled();
});

test('a member can apply several value cards to a cart, and remove each of them again', async ({ app, club }) => {
  await openCheckout(app, club, yogaClass, tenClassCard);
  const total = visibleById(app)('confirm_total_amount');
  await expect(total).toHaveText('1000 kr');
  await visibleById(app)('value_card_add_link').click();
  // Filters by the balance, as this text tells the member's cards apart in the dialog.
  const cardItem = (name: string) => app.getByTestId('value card item').filter({ hasText: name });
  const numberField = visibleById(app)('value_card_number_input');
  await cardItem('Balance - 5 units').getByRole('button', { name: 'APPLY' }).click();
  await expect(app.getByText('Successfully added to the order')).toBeVisible();

  // Spaces and hyphens are removed from the number, so "4001 99-98" becomes "40019998". That
  // number is unknown and stays in the field for correction, while a number that is accepted
  // empties it.
  await numberField.fill('4001 99-98');
  await numberField.press('Enter');
  await expect(app.getByText('Value card not found.')).toBeVisible();
  await expect(numberField).toHaveValue('40019998');
  await numberField.fill('40019999');
  await numberField.press('Enter');
  await expect(cardItem('Balance - 100 kr').getByRole('button', { name: 'APPLIED' })).toBeVisible();
  await expect(numberField).toHaveValue('');
  expect(await findAccessibilityIssues(app)).toEqual([]);
  await press(app, 'CLOSE');
  // Each of the two cards takes 100 kr off: 1000 - 100 - 100 = 800. Removing the one with units
  // brings the total back to 900.
  await expect(total).toHaveText('800 kr');

  await visibleById(app)('value_card_add_link').click();
  // The same button applies a card and removes it again; its name tells which state the card is
  // in.
  await cardItem('Balance - 5 units').getByRole('button', { name: 'APPLIED' }).click();
  await expect(cardItem('Balance - 5 units').getByRole('button', { name: 'APPLY' })).toBeVisible();
  await press(app, 'CLOSE');
  await expect(total).toHaveText('900 kr');

  // The reload drops everything held in the page's memory, so the card that is still shown as
  // applied must have been kept with the cart.
  await app.reload();
  await app.getByTestId('test:id/cart_button').click();
  await app.getByTestId('test:id/cart_checkout_button').click();
  await visibleById(app)('value_card_add_link').click();
  await cardItem('Balance - 100 kr').getByRole('button', { name: 'APPLIED' }).click();
  await press(app, 'CLOSE');
  await expect(total).toHaveText('1000 kr');
});

/**
 * Jumps straight to a class and opens its list of cards. The id can be changed because a test that
 * has already booked the default class needs another one.
 */
const openCardsForClass = async (app: Page, groupActivityId = 10303) => {
  await resetToScreen(app, 'GroupActivityDetails', { groupActivityId, businessUnitId: 1 });
  await press(app, 'Book with value card');
};

test('a member can choose the value card that pays for a class', async ({ app, club }) => {
  await logIn(app);
  // Waits until the app shows its tabs after the login, before `openCardsForClass` resets the
  // navigation.
  await app.getByRole('tab').first().waitFor();
  await openCardsForClass(app);
  const bookNowButton = visibleById(app)('pay_confirm_button');
  // Nothing is selected yet, because this member has several cards that suit the class.
  await expect(bookNowButton).toBeDisabled();
  expect(await findAccessibilityIssues(app)).toEqual([]);
  await app.getByTestId('value card item').filter({ hasText: '1 unit' }).getByRole('button').click();
  const tooManyNoShows = { status: 409, body: { errorCode: 'TOO_MANY_NOSHOWS' } };
  // The booking is refused first, before any card is touched. Answering NO must leave the page
  // usable, so that the same button can start the next attempt.
  await club.addFault({
    method: 'POST',
    path: '/customers/*/bookings/groupactivities',
    times: 1,
    answer: tooManyNoShows,
  });
  await bookNowButton.click();
  await expect(app.getByRole('button', { name: 'ENABLE BOOKING' })).toBeVisible();
  await press(app, 'NO');
  // Now the booking passes and the reservation of the card fails, which is the second step at
  // which a purchase can break off.
  await club.addFault({ method: 'POST', path: '/orders/*/valuecardreservations', times: 1, answer: { status: 500 } });
  await bookNowButton.click();
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  // The double click must not reserve the card twice, as it has just one unit left.
  await bookNowButton.dblclick();
  await expect(app.getByText('This value card is now expended.')).toBeVisible();
  const reservationRequests = await club.getRequests('POST', '/orders/*/valuecardreservations');
  // Two reservations are expected in total: the one that failed with status 500 and the one that
  // succeeded. The attempt refused at the booking must not have made any.
  expect(reservationRequests.map(({ body }) => body)).toEqual(Array(2).fill({ valueCardNumber: '40010002' }));

  await openCardsForClass(app, 10703);
  await expect(app.getByTestId('value card item'), 'without the used-up card').toHaveCount(2);
});

test('the value card for a class is selected automatically if the member has only one that is valid', async ({
  app,
  club,
}) => {
  await logIn(app);
  await app.getByRole('tab').first().waitFor();
  await openCardsForClass(app);
  await expect(app.getByTestId('value card item')).toHaveCount(3);
  // Of the 3 cards counted above, 2 become invalid. The other class is opened afterwards, so that
  // the list is checked again with a single card left.
  for (const id of [2, 5]) await club.changeRecord('valueCards', id, { isValid: false });
  await openCardsForClass(app, 10703);
  await expect(app.getByText('You only have one eligible value card for this class.')).toBeVisible();
  await expect(visibleById(app)('pay_confirm_button')).toBeEnabled();
});

test('a member without a valid value card for a class can go back to the class', async ({ app, club }) => {
  // These are all the cards that could pay for the class. They are changed before the login, so
  // the app never sees them as valid.
  for (const id of [1, 2, 5]) await club.changeRecord('valueCards', id, { isValid: false });
  await logIn(app);
  await app.getByRole('tab').first().waitFor();
  await openCardsForClass(app);
  await expect(app.getByText('No value cards available')).toBeVisible();
  await press(app, 'Back');
  await expect(app.getByText('GARDEN YOGA').first()).toBeVisible();
});

test('a class that was paid with a value card stays booked if the response to the payment is lost', async ({
  app,
  club,
}) => {
  const paymentLinkPath = '/services/generatelink/payment';
  // The pattern accepts 4 or 5 units because the same card is used twice: it has 5 units at the
  // first class and 4 at the second.
  const openClassAndChooseCard = async (groupActivityId: number) => {
    await resetToScreen(app, 'GroupActivityDetails', { groupActivityId, businessUnitId: 1 });
    await press(app, 'Book with value card');
    await app
      .getByTestId('value card item')
      .filter({ hasText: /[45] units/ })
      .getByRole('button')
      .click();
  };
  await logIn(app);
  await app.getByRole('tab').first().waitFor();
  await openClassAndChooseCard(10303);
  const bookNowButton = visibleById(app)('pay_confirm_button');
  await loseResponse(app, club, 'POST', paymentLinkPath, () => bookNowButton.click());
  await expect(app.getByText('YOUR CLASS IS BOOKED!')).toBeVisible();
  // The balance went from 5 to 4, so the payment did go through although its response was lost.
  await expect(app.getByText(/4 pcs/)).toBeVisible();

  await openClassAndChooseCard(10703);
  // Forgets the requests of the first class, so the check for cancelled bookings concerns the
  // second one alone.
  await club.callControlApi('DELETE', '/requests');
  // `skip: 1` lets the first request for the order pass and fails the following one. The app then
  // can't find out whether the payment went through.
  await club.addFault({ method: 'GET', path: '/orders/*', skip: 1, answer: { status: 500 } });
  await loseResponse(app, club, 'POST', paymentLinkPath, () => bookNowButton.click());
  await expect(app.getByTestId(/^Your class may be booked/)).toBeVisible();
  // With an unknown outcome the booking must stay, because cancelling it could take away a class
  // that has been paid for.
  expect(await club.getRequests('DELETE', '/customers/*/bookings/groupactivities/*')).toEqual([]);
  // The server's record settles it: 5 units minus one for each class leaves 3, so the second
  // payment had succeeded too.
  expect(await club.callControlApi('GET', '/records/valueCards/1')).toMatchObject({ unitsLeft: 3 });
});

test('a member without value cards can go to the shop from the empty list', async ({ app, club }) => {
  // The first load fails, so the retry is needed before the empty list with its link to the shop
  // can appear.
  await club.addFault({ method: 'GET', path: '/customers/*/valuecards', times: 1, answer: { status: 500 } });
  await openProfile(app, 'nora');
  await app.getByTestId('MY VALUE CARDS').click();
  await press(app, 'TRY AGAIN');
  await app.getByText('Purchase now').click();
  await expect(app.getByText('Select facility')).toBeVisible();
});

test("the list of value cards shows each card's remaining balance", async ({ app }) => {
  await openProfile(app);
  await app.getByTestId('MY VALUE CARDS').click();
  const cards = app.getByTestId('value card');
  await expect(cards).toHaveCount(5);
  // The text of a whole card is matched by one pattern, which also fixes the order of name,
  // balance, price and expiry. A card with units shows "pcs", and one with money shows "kr".
  await expect(cards.first()).toHaveText(/Ten Classes.*Balance - 5 pcs.*900 kr.*VALID UNTIL.*2028/);
  await expect(cards.nth(2)).toHaveText(/Open Gift Card.*Balance - 250 kr.*250 kr/);
  expect(await findAccessibilityIssues(app)).toEqual([]);
});
