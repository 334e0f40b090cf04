import type { ScreenName } from '../src/foundation/navigation/ScreenNames';
import { breakAnswers, breaksAll } from './breakResponses';
import { buy } from './buy';
import { coach, fillCart, tenClasses, yoga } from './checkout';
import { openTab } from './classes';
import { type Club, expect, logIn, test } from './club';
import { delayAnswers } from './delayResponses';
import { leaveOutFields } from './leaveOutFields';
import { press } from './memberPages';
import { goToScreen } from './openScreen';
import type { Place, Step } from './scenario';
import { acceptTerms, chooseFacility, chooseMembership, introduce, pressNext } from './signUp';

const come =
  (member = 'anna', then: Step = async () => {}): Step =>
  async (app, club) => {
    await logIn(app, member);
    await app.getByRole('tab').first().waitFor();
    await then(app, club);
  };
const open =
  (name: ScreenName, params?: object): Step =>
  (app) =>
    goToScreen(app, name, params);
const openWith =
  (name: ScreenName, params: (club: Club) => Promise<object>): Step =>
  async (app, club) =>
    goToScreen(app, name, await params(club));
const tab =
  (name: string): Step =>
  (app) =>
    openTab(app, name);
const button =
  (name: string): Step =>
  (app) =>
    press(app, name);
const id =
  (name: string): Step =>
  (app) =>
    app.locator(`[data-testid="test:id/${name}"]:visible`).first().click();
const fill =
  (label: string, text: string): Step =>
  (app) =>
    app.getByLabel(label, { exact: true }).fill(text);
const all =
  (...steps: Step[]): Step =>
  async (app, club) => {
    for (const step of steps) await step(app, club);
  };

const record = (collection: string, number: number) => (club: Club) =>
  club.control('GET', `/records/${collection}/${number}`);
const aClass = { groupActivityId: 10201, businessUnitId: 1 };
const appleYard = { id: 1, name: 'Apple Yard' };
const someEvent = (club: Club) =>
  fetch(`${club.address}/vyronline/api/ver3/businessunits/1/events/501`).then((answer) => answer.json());

const yogaClass = { groupActivityId: 10303, businessUnitId: 1 };
const link =
  (name: string): Step =>
  (app) =>
    app.getByRole('link', { name }).first().click();
const tick =
  (name: string): Step =>
  (app) =>
    app.getByRole('checkbox', { name }).click();
const firstCard: Step = (app) => app.getByTestId('value card item').first().getByRole('button').click();

const nearDoor: Step = (app) =>
  app.evaluate(() => {
    for (const permission of ['location', 'bluetoothScan'] as const)
      globalThis.phone?.permissions.set(permission, 'granted');
    globalThis.phone?.beacons.show({ major: 1, minor: 1 });
  });
const unlock: Step = (app) => app.getByRole('switch', { name: 'Unlock Door', disabled: false }).press('Enter');
/** One that still closes takes the keys. */
const noDialog: Step = (app) => expect(app.getByRole('dialog')).toHaveCount(0);
const findCourts = all(
  open('Service', { webCategoryId: 5, name: 'Coaches and Courts' }),
  id('service_filter_selector'),
  id('Badminton_filter_option'),
  id('back_button'),
  button('Filter Results'),
);
const openRun = openWith('EventDetails', async (club) => ({
  selectedEvent: await someEvent(club),
  selectedBusinessUnit: appleYard,
}));
const pickFacility =
  (name: string): Step =>
  async (app) => {
    await app.getByTestId('test:id/facility_dropdown').click();
    await app.getByRole('dialog').getByText(name, { exact: true }).click();
  };
const chooseShop = all(open('ValueCardFacility', { webCategoryId: 10 }), pickFacility('Apple Yard'));
const describeNewcomer: Step = async (app) => {
  await app.getByText('Create account').click();
  await chooseFacility(app, 'Apple Yard');
  await app.getByPlaceholder('YYMMDD-NNNN').fill('900101-2383');
  await pressNext(app);
};
const chooseTenWeeks: Step = async (app) => {
  await goToScreen(app, 'Subscription', { webCategoryId: 8 });
  await chooseFacility(app, 'Apple Yard');
  await chooseMembership(app, 'Every Day');
  await pressNext(app);
  await pressNext(app);
};
const chooseCertificate = all(
  (app) => app.getByRole('button', { name: 'MANAGE SUBSCRIPTION' }).first().click(),
  (app) => app.getByText('Create payment certificate').first().click(),
  button('February 2027'),
  button('15 February 2027'),
);

const takeOneOut = all(tab('explore'), id('cart_button'), id('card_remove_button'), button('YES'));
const joinAnother = all(
  open('GroupActivityDetails', { groupActivityId: 10301, businessUnitId: 1 }),
  button('JOIN CLASS'),
);

const places: Record<string, Place> = {
  'a login': {
    given: all(fill('E-mail or member number', 'anna@otter.test'), fill('Password', 'Sunny-Day-7')),
    when: button('LOGIN'),
  },
  'a start with a stored login': { given: come(), when: (app) => app.reload(), mayWait: true },
  'a visit as a guest': { mayWait: true, when: (app) => app.getByRole('link', { name: 'Explore as a guest' }).click() },
  'a forgotten password': {
    given: all(
      (app) => app.getByRole('link', { name: 'Forgot Password' }).click(),
      fill('Enter email', 'anna@otter.test'),
    ),
    when: button('CONTINUE'),
  },
  'a group of offers': { given: come(), when: open('WebCategoryDetails', { webCategoryId: 4 }) },
  Info: { given: come(), when: tab('info') },
  'a facility': { given: come(), when: open('InfoDetail', { businessUnitId: 2 }) },
  Profile: {
    given: come(),
    when: tab('profile'),
    extras: ['GET /owndefinedparameters', 'GET /customers/{id}/owndefinedparametervalues'],
  },
  'new personal data': {
    given: come('anna', all(open('EditProfile'), button('Edit'), fill('Address', 'Otter Street 2'))),
    when: button('SAVE'),
  },
  'a new password': {
    given: come(
      'anna',
      all(
        open('AccountInfo'),
        fill('Enter current password', 'Sunny-Day-7'),
        fill('Password', 'Windy-Day-9'),
        fill('Confirm New Password', 'Windy-Day-9'),
      ),
    ),
    when: button('UPDATE'),
  },
  consents: { given: come(), when: open('AgreementsConsents') },
  'a new consent': {
    given: come(
      'anna',
      all(open('AgreementsConsents'), (app) => app.getByRole('checkbox', { name: 'Post' }).click()),
    ),
    when: button('save'),
  },
  'the end of an account': {
    given: come('nora', open('DeleteAccount')),
    when: button('DELETE MY ACCOUNT'),
    again: all(button('OKAY'), button('DELETE MY ACCOUNT')),
  },
  'an answer': {
    given: come(
      'nora',
      all(tab('profile'), button('CONTINUE'), (app) => app.getByRole('textbox').fill('Nonny')),
    ),
    when: button('next'),
  },
  'payment details': { given: come('bo'), when: open('PaymentDetails') },
  'a new account number': {
    given: come(
      'bo',
      all(
        open('PaymentDetails'),
        (app) => app.getByText('Manage account', { exact: true }).first().click(),
        (app) => app.getByText('Change account details', { exact: true }).click(),
        fill('Account number', '7654322'),
      ),
    ),
    when: button('SAVE'),
  },

  'the first look at classes': {
    given: come(
      'anna',
      all(tab('classes'), button('OKAY'), (app) => app.getByText('Apple Yard', { exact: true }).click()),
    ),
    when: button('Save'),
  },
  'a class': { given: come(), when: open('GroupActivityDetails', aClass), meanwhile: joinAnother },
  'a place in a class': {
    given: come('anna', open('GroupActivityDetails', aClass)),
    when: button('JOIN CLASS'),
    meanwhile: joinAnother,
  },
  'a class that is paid': {
    given: come('anna', open('GroupActivityDetails', { groupActivityId: 10303, businessUnitId: 1 })),
    when: button('ADD TO CART'),
  },
  'my bookings': {
    given: come(),
    when: tab('My Bookings'),
    again: all(tab('info'), tab('My Bookings')),
    extras: ['GET /businessunits/{id}/groupactivities'],
    meanwhile: joinAnother,
  },
  'a place given back': {
    given: come('anna', all(tab('My Bookings'), id('card_item_box_and_smile'), button('CANCEL BOOKING'))),
    when: button('YES'),
    again: all(button('CANCEL BOOKING'), button('YES')),
    meanwhile: joinAnother,
  },

  services: { given: come(), when: open('Service', { webCategoryId: 5, name: 'Coaches and Courts' }) },
  'free times': {
    given: come(
      'anna',
      all(
        open('Service', { webCategoryId: 5 }),
        id('service_filter_selector'),
        id('Badminton_filter_option'),
        id('back_button'),
      ),
    ),
    when: button('Filter Results'),
  },
  events: {
    given: come(),
    when: open('Events', { webCategoryId: 6, name: 'Out and About', businessUnit: appleYard }),
  },
  'an event': {
    given: come(),
    when: openWith('EventDetails', async (club) => ({
      selectedEvent: await someEvent(club),
      selectedBusinessUnit: appleYard,
    })),
  },

  'value cards': { given: come(), when: open('ValueCardFacility', { webCategoryId: 10 }) },
  'my value cards': { given: come(), when: open('MyValueCards'), extras: ['GET /products/valuecards'] },
  'a cart': {
    given: all((app, club) => fillCart(app, club, tenClasses, coach, yoga), come()),
    when: id('cart_button'),
    meanwhile: takeOneOut,
  },
  'a thing taken out of the cart': {
    given: all(
      (app, club) => fillCart(app, club, tenClasses, coach),
      come(),
      id('cart_button'),
      id('card_remove_button'),
    ),
    when: button('YES'),
    again: all(id('card_remove_button'), button('YES')),
    meanwhile: takeOneOut,
  },
  checkout: {
    given: all((app, club) => fillCart(app, club, tenClasses, coach), come(), id('cart_button')),
    when: id('cart_checkout_button'),
    extras: ['GET /customers/{id}/valuecards', 'GET /products/valuecards'],
    meanwhile: takeOneOut,
  },
  'a coupon': {
    given: all(
      (app, club) => fillCart(app, club, yoga, coach),
      come(),
      id('cart_button'),
      id('cart_checkout_button'),
      id('coupon_code_add_link'),
      (app) => app.getByTestId('test:id/coupon_modal_text_input').fill('OTTER10'),
    ),
    when: button('ADD'),
    meanwhile: takeOneOut,
  },

  transactions: { given: come(), when: open('Transactions') },
  purchases: { given: come('anna', open('Transactions')), when: tab('Purchases') },
  'a purchase': { given: come(), when: open('PurchaseDetails', { receiptId: 8003 }) },
  'a receipt': {
    given: come(),
    when: openWith('Receipt', (club) => buy(club, yoga)),
    extras: ['GET /receipts/{id}', 'GET /orders/{id}'],
    mayWait: true,
  },
  'an invoice': {
    given: come(),
    when: openWith('InvoicePaymentConfirm', async (club) => ({ invoiceDetails: await record('invoices', 7002)(club) })),
  },
  'an invoice to read': {
    given: come(),
    when: openWith('InvoiceReport', async (club) => ({ invoiceDetails: await record('invoices', 7002)(club) })),
  },
  'my subscriptions': { given: come(), when: open('MySubscriptions'), extras: ['GET /products/subscriptions'] },
  'a door unlocked': {
    given: come('bo', all(nearDoor, open('BtConnect'), button('Select'))),
    when: unlock,
    again: all(button('close'), noDialog, button('Select'), unlock),
  },
  'a no-show fee': {
    given: come('carla', all(open('GroupActivityDetails', aClass), button('JOIN CLASS'))),
    when: button('ENABLE BOOKING'),
    again: all(button('Back'), button('JOIN CLASS'), button('ENABLE BOOKING')),
  },
  'a class paid with a value card': {
    given: come('anna', all(open('GroupActivityDetails', yogaClass), button('Book with value card'), firstCard)),
    when: id('pay_confirm_button'),
  },
  'a free time': {
    given: come('anna', findCourts),
    when: id('service_card'),
    extras: ['GET /products/services/{id}/resources'],
  },
  'a free time in the cart': { given: come('anna', all(findCourts, id('service_card'))), when: button('BOOK') },
  'a booked time': { given: come('anna', tab('My Bookings')), when: link('Friendly Start') },
  'a booked time given back': {
    given: come('anna', all(tab('My Bookings'), link('Friendly Start'), button('Cancel Booking'))),
    when: button('I AGREE'),
    again: all(link('Friendly Start'), button('Cancel Booking'), button('I AGREE')),
    meanwhile: joinAnother,
  },
  'participants of an event': {
    given: come('anna', all(openRun, button('NEXT'), tick('I am the participant'))),
    when: button('CONTINUE'),
  },
  'value cards for sale': { given: come('anna', chooseShop), when: id('next_button') },
  'a value card in the cart': {
    given: come('anna', all(chooseShop, id('next_button'), id('select_button'), id('next_button'))),
    when: id('done_button'),
    closes: true,
    again: all(id('select_button'), id('next_button'), id('done_button')),
  },
  'a value card for an order': {
    given: all(
      (app, club) => fillCart(app, club, yoga, coach),
      come(),
      id('cart_button'),
      id('cart_checkout_button'),
      id('value_card_add_link'),
    ),
    when: (app) => app.getByRole('button', { name: 'APPLY' }).nth(1).click(),
    meanwhile: takeOneOut,
  },
  'a certificate of payments': {
    given: come('anna', all(open('MySubscriptions'), chooseCertificate)),
    when: button('request certificate'),
    again: all(button('Close'), chooseCertificate, button('request certificate')),
  },
  'memberships for sale': {
    given: all((app) => app.getByText('JOIN US').click(), pickFacility('Apple Yard')),
    when: pressNext,
  },
  'a personal number': {
    given: all(
      (app) => app.getByText('Create account').click(),
      (app) => chooseFacility(app, 'Apple Yard'),
    ),
    when: (app) => app.getByPlaceholder('YYMMDD-NNNN').fill('900101-2383'),
    again: pressNext,
  },
  'the terms of an account': {
    given: describeNewcomer,
    when: pressNext,
    extras: ['GET /messages/registrationTerms', 'GET /messages/parentalConsentToRegister'],
  },
  'a new account': {
    given: all(describeNewcomer, pressNext, (app) => introduce(app), acceptTerms),
    when: pressNext,
  },
  'additions to a membership': { given: come('anna', chooseTenWeeks), when: pressNext },
};

for (const [index, [name, place]] of Object.entries(places).entries()) {
  test(`${name}: every answer may be missing or wrong`, async ({ app, club, errors }) => {
    test.setTimeout(breaksAll ? 3_600_000 : 180_000);
    const faults = await breakAnswers(app, club, errors, place, index);
    if (breaksAll) faults.push(...(await leaveOutFields(app, club, errors, place)));
    expect(faults).toEqual([]);
  });
  if (!breaksAll) continue;
  test(`${name}: every answer may come late`, async ({ app, club, errors }) => {
    test.setTimeout(3_600_000);
    const tell = (line: string) => console.log(`${name}: ${line}`);
    expect(await delayAnswers(app, club, errors, place, tell)).toEqual([]);
  });
}
