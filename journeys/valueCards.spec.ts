import type { Page } from '@playwright/test';
import { openCheckout, tenClasses, yoga } from './checkout';
import { type Club, expect, logIn, loseAnswer, test } from './club';
import { findBarriers } from './findAccessibilityIssues';
import { openProfile, press } from './memberPages';
import { openScreen } from './openScreen';

/** Only what the member sees: a page that lies below keeps its buttons. */
const see = (app: Page) => (name: string) => app.locator(`[data-testid="test:id/${name}"]:visible`);
const added = (club: Club) => club.requests('POST', '/orders/*/items/valuecards');

const openShop = async (app: Page) => {
  const id = see(app);
  await app.getByRole('link').getByText('Value Cards', { exact: true }).click();
  await id('facility_dropdown').click();
  await app.getByRole('button', { name: 'Apple Yard' }).click();
  await id('next_button').click();
  await expect(id('value_card_item')).toHaveCount(3);
};
const select = (app: Page, product: string) =>
  see(app)('value_card_item').filter({ hasText: product }).getByTestId('test:id/select_button').click();

test('a member buys a card for herself, and another as a gift', async ({ app, club }) => {
  const id = see(app);
  await logIn(app);
  await openShop(app);
  expect(await findBarriers(app)).toEqual([]);
  await expect(id('view_cart_button')).toBeDisabled();

  await select(app, 'TEN CLASSES');
  await id('next_button').click();
  await id('done_button').click();
  await press(app, 'Continue Shopping');

  await id('value_card_item').filter({ hasText: 'OPEN GIFT CARD' }).getByText('You choose the amount').click();
  await id('add_to_cart_button').click();
  await expect(app.getByText('Enter an amount')).toBeVisible();
  await id('editable_price_field').fill('250');
  await id('add_to_cart_button').click();
  await id('personal_detail_modal_first_name').fill('Bo');
  await id('personal_detail_modal_last_name').fill('Button');
  await id('personal_detail_modal_email').fill('bo@otter.test');
  await id('next_button').click();
  await app.getByText('Somebody else').click();
  await id('done_button').click();
  await id('greeting_modal_textarea_input').fill('Happy birthday');
  await app.getByRole('button', { name: 'DONE', exact: true }).dblclick();
  await expect(app.getByText('You have 2 product in your cart')).toBeVisible();
  await id('view_cart_button').click();
  await expect(id('card_title_text')).toHaveText(['TEN CLASSES', 'OPEN GIFT CARD']);

  const [own, gift, ...more] = await added(club);
  expect(own?.body).toEqual({
    valueCardProduct: 601,
    senderDetails: { name: 'Anna Applegate', greeting: '' },
    externalMessage: '',
  });
  expect(gift?.body).toEqual({
    valueCardProduct: 602,
    receiverDetails: { name: 'Bo Button', target: 'bo@otter.test' },
    senderDetails: { name: 'Anna Applegate', greeting: 'Happy birthday' },
    amount: 25000,
    externalMessage: '',
  });
  expect(more).toEqual([]);
});

test('a greeting stays with its gift, and a late card leaves the next one alone', async ({ app, club }) => {
  const id = see(app);
  const greeting = id('greeting_modal_textarea_input');
  const openGreeting = async () => {
    await select(app, 'TEN CLASSES');
    await id('next_button').click();
    await app.getByText('Somebody else').click();
    await press(app, 'NEXT');
    await app.getByRole('dialog', { name: 'Greeting message' }).waitFor(); // it hears no key before it has risen
  };
  await logIn(app);
  await openShop(app);
  await club.addRule({ method: 'POST', path: '/orders/*/items/valuecards', times: 1, answer: { status: 500 } });
  await openGreeting();
  await greeting.fill('Happy birthday');
  await press(app, 'BACK');
  await press(app, 'NEXT');
  await expect(greeting).toHaveValue('Happy birthday');
  await press(app, 'DONE');
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  await openGreeting();
  await expect(greeting).toHaveValue('Happy birthday');
  await press(app, 'DONE');
  await press(app, 'Continue Shopping');
  await openGreeting();
  await expect(greeting).toHaveValue('');

  await club.addRule({ method: 'POST', path: '/orders/*/items/valuecards', times: 1, delay: 50_000 });
  await press(app, 'DONE');
  await app.keyboard.press('Escape');
  await select(app, "FRIENDS' CARD");
  await id('personal_detail_modal_first_name').waitFor();
  await club.endRules(); // lets the answer go
  await expect.poll(async () => (await added(club)).map(({ status }) => status)).toEqual([500, 200, 200]);
  await expect(id('view_cart_button')).toBeVisible();
  await expect(id('personal_detail_modal_first_name')).toBeVisible();
  await expect(app.getByText('product in your cart')).toBeHidden();
});

test('who leaves before the club has answered hears that the card is in the cart', async ({ app, club }) => {
  await logIn(app);
  await openShop(app);
  await club.addRule({ method: 'POST', path: '/orders/*/items/valuecards', delay: 60_000 });
  await select(app, 'TEN CLASSES');
  await see(app)('next_button').click();
  await see(app)('done_button').click();
  await expect.poll(() => added(club)).toHaveLength(1);
  await app.getByRole('dialog').waitFor(); // it hears no key before it has risen
  await app.keyboard.press('Escape');
  await expect(see(app)('back_button')).toHaveCount(1);
  await see(app)('back_button').click();
  await club.endRules();
  await expect(app.getByTestId('Item added to cart')).toBeVisible();
});

test('a guest buys a card, but none of those for members', async ({ app, club }) => {
  const id = see(app);
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await openShop(app);
  await select(app, 'TEN CLASSES');
  await id('personal_detail_modal_first_name').fill('Gus');
  await id('personal_detail_modal_last_name').fill('Guest');
  await id('personal_detail_modal_email').fill('gus@otter.test');
  await id('next_button').click();
  await id('done_button').click();
  await press(app, 'Continue Shopping');
  const [bought] = await added(club);
  expect(bought?.body).toMatchObject({ receiverDetails: { name: 'Gus Guest', target: 'gus@otter.test' } });

  await select(app, "FRIENDS' CARD");
  await id('guest_login_modal_login_button').click();
  await expect(app.getByLabel('E-mail or member number')).toBeVisible();
});

test('a shop that does not answer says so, and sells nothing', async ({ app, club }) => {
  const id = see(app);
  const failure = { times: 1, answer: { status: 500 } };
  await logIn(app);
  await club.addRule({ method: 'GET', path: '/products/valuecards', query: { webCategory: '10' }, ...failure });
  await app.getByRole('link').getByText('Value Cards', { exact: true }).click();
  await id('facility_dropdown').click();
  await app.getByRole('button', { name: 'Apple Yard' }).click();
  await id('next_button').click();
  await press(app, 'TRY AGAIN');

  await club.addRule({ method: 'POST', path: '/orders/*/items/valuecards', ...failure });
  await select(app, 'TEN CLASSES');
  await id('next_button').click();
  await id('done_button').click();
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  await expect(id('view_cart_button')).toBeDisabled();
});

test('a cart is paid by several cards, of which one is taken off again', async ({ app, club }) => {
  await openCheckout(app, club, yoga, tenClasses);
  const total = see(app)('confirm_total_amount');
  await expect(total).toHaveText('1000 kr');
  await see(app)('value_card_add_link').click();
  const item = (name: string) => app.getByTestId('value card item').filter({ hasText: name });
  const number = see(app)('value_card_number_input');
  await item('Balance - 5 units').getByRole('button', { name: 'APPLY' }).click();
  await expect(app.getByText('Successfully added to the order')).toBeVisible();

  await number.fill('4001 99-98');
  await number.press('Enter');
  await expect(app.getByText('Value card not found.')).toBeVisible();
  await expect(number).toHaveValue('40019998');
  await number.fill('40019999');
  await number.press('Enter');
  await expect(item('Balance - 100 kr').getByRole('button', { name: 'APPLIED' })).toBeVisible();
  await expect(number).toHaveValue('');
  expect(await findBarriers(app)).toEqual([]);
  await press(app, 'CLOSE');
  await expect(total).toHaveText('800 kr');

  await see(app)('value_card_add_link').click();
  await item('Balance - 5 units').getByRole('button', { name: 'APPLIED' }).click();
  await expect(item('Balance - 5 units').getByRole('button', { name: 'APPLY' })).toBeVisible();
  await press(app, 'CLOSE');
  await expect(total).toHaveText('900 kr');

  await app.reload();
  await app.getByTestId('test:id/cart_button').click();
  await app.getByTestId('test:id/cart_checkout_button').click();
  await see(app)('value_card_add_link').click();
  await item('Balance - 100 kr').getByRole('button', { name: 'APPLIED' }).click();
  await press(app, 'CLOSE');
  await expect(total).toHaveText('1000 kr');
});

test('a class is paid with the card that the member chooses, or with the only one', async ({ app, club }) => {
  const openClass = async (groupActivityId: number) => {
    await openScreen(app, 'GroupActivityDetails', { groupActivityId, businessUnitId: 1 });
    await press(app, 'Book with value card');
  };
  await logIn(app);
  await app.getByRole('tab').first().waitFor();
  await openClass(10303);
  const bookNow = see(app)('pay_confirm_button');
  await expect(bookNow).toBeDisabled();
  expect(await findBarriers(app)).toEqual([]);
  await app.getByTestId('value card item').filter({ hasText: '1 unit' }).getByRole('button').click();
  const suspended = { status: 409, body: { errorCode: 'TOO_MANY_NOSHOWS' } };
  await club.addRule({ method: 'POST', path: '/customers/*/bookings/groupactivities', times: 1, answer: suspended });
  await bookNow.click();
  await expect(app.getByRole('button', { name: 'ENABLE BOOKING' })).toBeVisible();
  await press(app, 'NO');
  await club.addRule({ method: 'POST', path: '/orders/*/valuecardreservations', times: 1, answer: { status: 500 } });
  await bookNow.click();
  await expect(app.getByTestId('Something went wrong.')).toBeVisible();
  await bookNow.dblclick();
  await expect(app.getByText('This value card is now expended.')).toBeVisible();
  const reserved = await club.requests('POST', '/orders/*/valuecardreservations');
  expect(reserved.map(({ body }) => body)).toEqual(Array(2).fill({ valueCardNumber: '40010002' }));

  await club.change('valueCards', 5, { isValid: false });
  await openClass(10703);
  await expect(app.getByText('You only have one eligible value card for this class.')).toBeVisible();
  await expect(bookNow).toBeEnabled();
  await club.change('valueCards', 1, { isValid: false });
  await openClass(10703);
  await expect(app.getByText('No value cards available')).toBeVisible();
  await press(app, 'Back');
  await expect(app.getByText('GARDEN YOGA').first()).toBeVisible();
});

test('a class that was paid is booked, though no answer came, and nobody gives away what may be paid', async ({
  app,
  club,
}) => {
  const link = '/services/generatelink/payment';
  const openCards = async (groupActivityId: number) => {
    await openScreen(app, 'GroupActivityDetails', { groupActivityId, businessUnitId: 1 });
    await press(app, 'Book with value card');
    await app
      .getByTestId('value card item')
      .filter({ hasText: /[45] units/ })
      .getByRole('button')
      .click();
  };
  await logIn(app);
  await app.getByRole('tab').first().waitFor();
  await openCards(10303);
  const bookNow = see(app)('pay_confirm_button');
  await loseAnswer(app, club, 'POST', link, () => bookNow.click());
  await expect(app.getByText('YOUR CLASS IS BOOKED!')).toBeVisible();
  await expect(app.getByText(/4 pcs/)).toBeVisible();

  await openCards(10703);
  await club.control('DELETE', '/requests');
  await club.addRule({ method: 'GET', path: '/orders/*', skip: 1, answer: { status: 500 } });
  await loseAnswer(app, club, 'POST', link, () => bookNow.click());
  await expect(app.getByTestId(/^Your class may be booked/)).toBeVisible();
  expect(await club.requests('DELETE', '/customers/*/bookings/groupactivities/*')).toEqual([]);
  expect(await club.control('GET', '/records/valueCards/1')).toMatchObject({ unitsLeft: 3 });
});

test('a member without value cards is led to the shop', async ({ app, club }) => {
  await club.addRule({ method: 'GET', path: '/customers/*/valuecards', times: 1, answer: { status: 500 } });
  await openProfile(app, 'nora');
  await app.getByTestId('MY VALUE CARDS').click();
  await press(app, 'TRY AGAIN');
  await app.getByText('Purchase now').click();
  await expect(app.getByText('Select facility')).toBeVisible();
});

test('a member sees what is left on each of her cards', async ({ app }) => {
  await openProfile(app);
  await app.getByTestId('MY VALUE CARDS').click();
  const cards = app.getByTestId('value card');
  await expect(cards).toHaveCount(5);
  await expect(cards.first()).toHaveText(/Ten Classes.*Balance - 5 pcs.*900 kr.*VALID UNTIL.*2028/);
  await expect(cards.nth(2)).toHaveText(/Open Gift Card.*Balance - 250 kr.*250 kr/);
  expect(await findBarriers(app)).toEqual([]);
});
