/*
 * Replays many things that a member can do in the app while the club's responses are faulty, and
 * expects no problems for the member. Small functions build steps, and the table of scenarios
 * combines them: `given` leads from the login page to the right place, and `when` is the action
 * whose requests are broken. The loop at the end turns each scenario into a test that passes it to
 * `breakResponses`. A full run also leaves out fields and registers a second test per scenario,
 * with late responses.
 */
import type { ScreenName } from '../src/foundation/navigation/ScreenNames';
import { breakResponses, isFullRun } from './breakResponses';
import { buyItems } from './buy';
import { coachingSession, createStoredCart, tenClassCard, yogaClass } from './checkout';
import { openTab } from './classes';
import { type Club, expect, logIn, test } from './club';
import { delayResponses } from './delayResponses';
import { leaveOutFields } from './leaveOutFields';
import { press } from './memberPages';
import { navigateToScreen } from './openScreen';
import type { Scenario, Step } from './scenario';
import { acceptTerms, chooseFacility, chooseMembership, enterCredentials, pressNext } from './signUp';

/** Returns a step that logs in, waits for the tabs, and then takes `nextStep`. The functions below return steps for the
 * scenarios, too. */
const logInAs =
  (firstName = 'anna', nextStep: Step = async () => {}): Step =>
  async (app, club) => {
    await logIn(app, firstName);
    // The login is complete only when the tabs are there. Without this wait, `nextStep` could
    // start while the login page is still open.
    await app.getByRole('tab').first().waitFor();
    await nextStep(app, club);
  };
const showScreen =
  (name: ScreenName, params?: object): Step =>
  (app) =>
    navigateToScreen(app, name, params);
/**
 * Loads the parameters anew whenever the step is taken, as the club is only known inside a test.
 * Use it for screens that expect a whole record instead of an id.
 */
const showScreenWith =
  (name: ScreenName, loadParams: (club: Club) => Promise<object>): Step =>
  async (app, club) =>
    navigateToScreen(app, name, await loadParams(club));
const pressTab =
  (name: string): Step =>
  (app) =>
    openTab(app, name);
const pressButton =
  (name: string): Step =>
  (app) =>
    press(app, name);
/**
 * Several elements can have the same test id, such as the cards of a list. A click on more than
 * one match would fail, so this takes the first visible one.
 */
const pressTestId =
  (name: string): Step =>
  (app) =>
    app.locator(`[data-testid="test:id/${name}"]:visible`).first().click();
/**
 * The label must match exactly. Otherwise "Password" would also find "Enter current password" and
 * "Confirm New Password" on the page where the password is changed, and `fill` would fail because
 * of several matches.
 */
const fillField =
  (label: string, text: string): Step =>
  (app) =>
    app.getByLabel(label, { exact: true }).fill(text);
const inSequence =
  (...steps: Step[]): Step =>
  async (app, club) => {
    // Each step starts when the previous one has finished. If one fails, the rest are skipped and
    // the whole sequence fails, which `breakResponses` reports as "cannot be retried" if it
    // happens in a `retry`.
    for (const step of steps) await step(app, club);
  };

/**
 * Takes the club in a second call, so that a record can be chosen before there is a club. The
 * control API is separate from the requests that the app itself sends.
 */
const loadRecord = (collection: string, id: number) => (club: Club) =>
  club.callControlApi('GET', `/records/${collection}/${id}`);
const stretchParams = { groupActivityId: 10201, businessUnitId: 1 };
const appleYard = { id: 1, name: 'Apple Yard' };
/**
 * Runs in the test's own process instead of the page, but reads the event from the API under
 * `/vyronline/api/ver3`, and not from the control API as `loadRecord` does.
 */
const loadPicnicRun = (club: Club) =>
  fetch(`${club.address}/vyronline/api/ver3/businessunits/1/events/501`).then((response) => response.json());

const yogaParams = { groupActivityId: 10303, businessUnitId: 1 };
/**
 * Part of the link's name is enough, in upper or lower case, so "Friendly Start" also finds a link
 * that has more text around it. The first match is used if there are several.
 */
const pressLink =
  (name: string): Step =>
  (app) =>
    app.getByRole('link', { name }).first().click();
/**
 * A click toggles the checkbox, so it must be unticked before this step.
 */
const tickCheckbox =
  (name: string): Step =>
  (app) =>
    app.getByRole('checkbox', { name }).click();
const pressFirstValueCard: Step = (app) => app.getByTestId('value card item').first().getByRole('button').click();

/**
 * Must come before the screen `BtConnect` is opened in the scenario for unlocking a door: the
 * phone then already has its permissions and sees the beacon when the screen starts. It changes
 * the simulated phone inside the page, so it needs a page in which the app has been loaded.
 */
const approachDoor: Step = (app) =>
  app.evaluate(() => {
    for (const permission of ['location', 'bluetoothScan'] as const)
      globalThis.phone?.permissions.set(permission, 'granted');
    globalThis.phone?.beacons.show({ major: 1, minor: 1 });
  });
/**
 * Finds the switch only while it is enabled, so the step waits until the door can be unlocked. The
 * key press focuses the switch first.
 */
const unlockDoor: Step = (app) => app.getByRole('switch', { name: 'Unlock Door', disabled: false }).press('Enter');
/** A dialog that is still closing would receive the key that `unlockDoor` presses. */
const waitForNoDialog: Step = (app) => expect(app.getByRole('dialog')).toHaveCount(0);
/**
 * Leads to the list of bookable times for scenarios that start from a search result. The scenario
 * "searching for bookable times" spells out similar steps, because there the last press has to be
 * `when`: only requests after `given` are broken.
 */
const searchCourts = inSequence(
  showScreen('Service', { webCategoryId: 5, name: 'Coaches and Courts' }),
  pressTestId('service_filter_selector'),
  pressTestId('Badminton_filter_option'),
  pressTestId('back_button'),
  pressButton('Filter Results'),
);
const openPicnicRun = showScreenWith('EventDetails', async (club) => ({
  selectedEvent: await loadPicnicRun(club),
  selectedBusinessUnit: appleYard,
}));
/**
 * Looks for the name only inside the dialog that the dropdown opens, as the same name may also
 * stand on the page behind it.
 */
const selectFacility =
  (name: string): Step =>
  async (app) => {
    await app.getByTestId('test:id/facility_dropdown').click();
    await app.getByRole('dialog').getByText(name, { exact: true }).click();
  };
const openValueCardShop = inSequence(
  showScreen('ValueCardFacility', { webCategoryId: 10 }),
  selectFacility('Apple Yard'),
);
/**
 * Starts at the login page, without a login, and ends after the first press of Next. The scenarios
 * that use it press Next once more, either as their action or on the way to the credentials.
 */
const enterPersonalNumber: Step = async (app) => {
  await app.getByText('Create account').click();
  await chooseFacility(app, 'Apple Yard');
  await app.getByPlaceholder('YYMMDD-NNNN').fill('900101-2383');
  await pressNext(app);
};
/**
 * Stops one press of Next before the additions to the membership, so that the scenario's `when` is
 * the press that requests them.
 */
const chooseEveryDayMembership: Step = async (app) => {
  await navigateToScreen(app, 'Subscription', { webCategoryId: 8 });
  await chooseFacility(app, 'Apple Yard');
  await chooseMembership(app, 'Every Day');
  await pressNext(app);
  await pressNext(app);
};
/**
 * Used twice in its scenario: before the request, and again in `retry`, where the dialog has been
 * closed and everything must be chosen anew. The month is pressed before the day.
 */
const fillInCertificate = inSequence(
  (app) => app.getByRole('button', { name: 'MANAGE SUBSCRIPTION' }).first().click(),
  (app) => app.getByText('Create payment certificate').first().click(),
  pressButton('February 2027'),
  pressButton('15 February 2027'),
);

/**
 * Begins at the "explore" tab and opens the cart from there, so that it doesn't depend on which
 * page of the cart or the checkout a scenario has reached. It needs a cart with at least one item.
 */
const removeCartItem = inSequence(
  pressTab('explore'),
  pressTestId('cart_button'),
  pressTestId('card_remove_button'),
  pressButton('YES'),
);
/**
 * Class 10301 is neither the one in `stretchParams` (10201) nor the one in `yogaParams` (10303).
 * Joining it is therefore a change of its own, and doesn't repeat what a scenario does with its
 * class.
 */
const joinAnotherClass = inSequence(
  showScreen('GroupActivityDetails', { groupActivityId: 10301, businessUnitId: 1 }),
  pressButton('JOIN CLASS'),
);

/**
 * The keys become test titles. The order matters outside a full run, as a scenario's position
 * selects its faults: "opening Info" is at index 5, so its first tested request gets fault 5 of 0
 * to 5, `emptyRecord`, and a second one would get (5 + 1) % 6 = 0, `error`. A new entry in the
 * middle shifts the faults of all scenarios after it. Add a `retry` where repeating `when` alone
 * can't work, for example because a dialog has to be opened again.
 */
const scenarios: Record<string, Scenario> = {
  'logging in': {
    given: inSequence(fillField('E-mail or member number', 'anna@otter.test'), fillField('Password', 'Sunny-Day-7')),
    when: pressButton('LOGIN'),
  },
  'restarting the app while logged in': { given: logInAs(), when: (app) => app.reload(), canBlockWhileLoading: true },
  'exploring as a guest': {
    canBlockWhileLoading: true,
    // There is no `given`, because the link is on the login page, where every scenario starts.
    when: (app) => app.getByRole('link', { name: 'Explore as a guest' }).click(),
  },
  'requesting a new password': {
    given: inSequence(
      (app) => app.getByRole('link', { name: 'Forgot Password' }).click(),
      fillField('Enter email', 'anna@otter.test'),
    ),
    when: pressButton('CONTINUE'),
  },
  'opening a group of offers': { given: logInAs(), when: showScreen('WebCategoryDetails', { webCategoryId: 4 }) },
  'opening Info': { given: logInAs(), when: pressTab('info') },
  'opening a facility': { given: logInAs(), when: showScreen('InfoDetail', { businessUnitId: 2 }) },
  'opening Profile': {
    given: logInAs(),
    when: pressTab('profile'),
    optionalRequests: ['GET /owndefinedparameters', 'GET /customers/{id}/owndefinedparametervalues'],
  },
  'saving personal data': {
    given: logInAs(
      'anna',
      inSequence(showScreen('EditProfile'), pressButton('Edit'), fillField('Address', 'Otter Street 2')),
    ),
    when: pressButton('SAVE'),
  },
  'changing the password': {
    given: logInAs(
      'anna',
      inSequence(
        showScreen('AccountInfo'),
        fillField('Enter current password', 'Sunny-Day-7'),
        fillField('Password', 'Windy-Day-9'),
        fillField('Confirm New Password', 'Windy-Day-9'),
      ),
    ),
    when: pressButton('UPDATE'),
  },
  'opening the consents': { given: logInAs(), when: showScreen('AgreementsConsents') },
  'saving a consent': {
    given: logInAs(
      'anna',
      inSequence(showScreen('AgreementsConsents'), (app) => app.getByRole('checkbox', { name: 'Post' }).click()),
    ),
    when: pressButton('save'),
  },
  'deleting an account': {
    given: logInAs('nora', showScreen('DeleteAccount')),
    when: pressButton('DELETE MY ACCOUNT'),
    retry: inSequence(pressButton('OKAY'), pressButton('DELETE MY ACCOUNT')),
  },
  "answering one of the club's questions": {
    given: logInAs(
      'nora',
      inSequence(pressTab('profile'), pressButton('CONTINUE'), (app) => app.getByRole('textbox').fill('Nonny')),
    ),
    when: pressButton('next'),
  },
  'opening the payment details': { given: logInAs('bo'), when: showScreen('PaymentDetails') },
  'changing the bank account': {
    given: logInAs(
      'bo',
      inSequence(
        showScreen('PaymentDetails'),
        (app) => app.getByText('Manage account', { exact: true }).first().click(),
        (app) => app.getByText('Change account details', { exact: true }).click(),
        fillField('Account number', '7654322'),
      ),
    ),
    when: pressButton('SAVE'),
  },

  'choosing facilities for the schedule': {
    given: logInAs(
      'anna',
      inSequence(pressTab('classes'), pressButton('OKAY'), (app) =>
        app.getByText('Apple Yard', { exact: true }).click(),
      ),
    ),
    when: pressButton('Save'),
  },
  'opening a class': {
    given: logInAs(),
    when: showScreen('GroupActivityDetails', stretchParams),
    changeWhileWaiting: joinAnotherClass,
  },
  'booking a class': {
    given: logInAs('anna', showScreen('GroupActivityDetails', stretchParams)),
    when: pressButton('JOIN CLASS'),
    changeWhileWaiting: joinAnotherClass,
  },
  'adding a class to the cart': {
    given: logInAs('anna', showScreen('GroupActivityDetails', { groupActivityId: 10303, businessUnitId: 1 })),
    when: pressButton('ADD TO CART'),
  },
  'opening My Bookings': {
    given: logInAs(),
    when: pressTab('My Bookings'),
    retry: inSequence(pressTab('info'), pressTab('My Bookings')),
    optionalRequests: ['GET /businessunits/{id}/groupactivities'],
    changeWhileWaiting: joinAnotherClass,
  },
  'cancelling a class booking': {
    given: logInAs(
      'anna',
      inSequence(pressTab('My Bookings'), pressTestId('card_item_box_and_smile'), pressButton('CANCEL BOOKING')),
    ),
    when: pressButton('YES'),
    retry: inSequence(pressButton('CANCEL BOOKING'), pressButton('YES')),
    changeWhileWaiting: joinAnotherClass,
  },

  'opening the services': {
    given: logInAs(),
    when: showScreen('Service', { webCategoryId: 5, name: 'Coaches and Courts' }),
  },
  'searching for bookable times': {
    given: logInAs(
      'anna',
      inSequence(
        showScreen('Service', { webCategoryId: 5 }),
        pressTestId('service_filter_selector'),
        pressTestId('Badminton_filter_option'),
        pressTestId('back_button'),
      ),
    ),
    when: pressButton('Filter Results'),
  },
  'opening the events': {
    given: logInAs(),
    when: showScreen('Events', { webCategoryId: 6, name: 'Out and About', businessUnit: appleYard }),
  },
  'opening an event': {
    given: logInAs(),
    when: showScreenWith('EventDetails', async (club) => ({
      selectedEvent: await loadPicnicRun(club),
      selectedBusinessUnit: appleYard,
    })),
  },

  'opening the choice of a facility for value cards': {
    given: logInAs(),
    when: showScreen('ValueCardFacility', { webCategoryId: 10 }),
  },
  'opening My Value Cards': {
    given: logInAs(),
    when: showScreen('MyValueCards'),
    optionalRequests: ['GET /products/valuecards'],
  },
  'opening the cart': {
    given: inSequence((app, club) => createStoredCart(app, club, tenClassCard, coachingSession, yogaClass), logInAs()),
    when: pressTestId('cart_button'),
    changeWhileWaiting: removeCartItem,
  },
  'removing an item from the cart': {
    given: inSequence(
      (app, club) => createStoredCart(app, club, tenClassCard, coachingSession),
      logInAs(),
      pressTestId('cart_button'),
      pressTestId('card_remove_button'),
    ),
    when: pressButton('YES'),
    retry: inSequence(pressTestId('card_remove_button'), pressButton('YES')),
    changeWhileWaiting: removeCartItem,
  },
  'opening the checkout': {
    given: inSequence(
      (app, club) => createStoredCart(app, club, tenClassCard, coachingSession),
      logInAs(),
      pressTestId('cart_button'),
    ),
    when: pressTestId('cart_checkout_button'),
    optionalRequests: ['GET /customers/{id}/valuecards', 'GET /products/valuecards'],
    changeWhileWaiting: removeCartItem,
  },
  'adding a coupon': {
    given: inSequence(
      (app, club) => createStoredCart(app, club, yogaClass, coachingSession),
      logInAs(),
      pressTestId('cart_button'),
      pressTestId('cart_checkout_button'),
      pressTestId('coupon_code_add_link'),
      (app) => app.getByTestId('test:id/coupon_modal_text_input').fill('OTTER10'),
    ),
    when: pressButton('ADD'),
    changeWhileWaiting: removeCartItem,
  },

  'opening the transactions': { given: logInAs(), when: showScreen('Transactions') },
  'opening the purchases': { given: logInAs('anna', showScreen('Transactions')), when: pressTab('Purchases') },
  'opening a purchase': { given: logInAs(), when: showScreen('PurchaseDetails', { receiptId: 8003 }) },
  'opening the receipt after a purchase': {
    given: logInAs(),
    when: showScreenWith('Receipt', (club) => buyItems(club, yogaClass)),
    optionalRequests: ['GET /receipts/{id}', 'GET /orders/{id}'],
    canBlockWhileLoading: true,
  },
  'opening the payment page of an invoice': {
    given: logInAs(),
    when: showScreenWith('InvoicePaymentConfirm', async (club) => ({
      invoiceDetails: await loadRecord('invoices', 7002)(club),
    })),
  },
  "opening an invoice's document": {
    given: logInAs(),
    when: showScreenWith('InvoiceReport', async (club) => ({
      invoiceDetails: await loadRecord('invoices', 7002)(club),
    })),
  },
  'opening My Subscriptions': {
    given: logInAs(),
    when: showScreen('MySubscriptions'),
    optionalRequests: ['GET /products/subscriptions'],
  },
  'unlocking a door': {
    given: logInAs('bo', inSequence(approachDoor, showScreen('BtConnect'), pressButton('Select'))),
    when: unlockDoor,
    retry: inSequence(pressButton('close'), waitForNoDialog, pressButton('Select'), unlockDoor),
  },
  'opening the payment page of a no-show fee': {
    given: logInAs('carla', inSequence(showScreen('GroupActivityDetails', stretchParams), pressButton('JOIN CLASS'))),
    when: pressButton('ENABLE BOOKING'),
    retry: inSequence(pressButton('Back'), pressButton('JOIN CLASS'), pressButton('ENABLE BOOKING')),
  },
  'booking a class with a value card': {
    given: logInAs(
      'anna',
      inSequence(
        showScreen('GroupActivityDetails', yogaParams),
        pressButton('Book with value card'),
        pressFirstValueCard,
      ),
    ),
    when: pressTestId('pay_confirm_button'),
  },
  'opening a bookable time': {
    given: logInAs('anna', searchCourts),
    when: pressTestId('service_card'),
    optionalRequests: ['GET /products/services/{id}/resources'],
  },
  'adding a bookable time to the cart': {
    given: logInAs('anna', inSequence(searchCourts, pressTestId('service_card'))),
    when: pressButton('BOOK'),
  },
  'opening a service booking': { given: logInAs('anna', pressTab('My Bookings')), when: pressLink('Friendly Start') },
  'cancelling a service booking': {
    given: logInAs(
      'anna',
      inSequence(pressTab('My Bookings'), pressLink('Friendly Start'), pressButton('Cancel Booking')),
    ),
    when: pressButton('I AGREE'),
    retry: inSequence(pressLink('Friendly Start'), pressButton('Cancel Booking'), pressButton('I AGREE')),
    changeWhileWaiting: joinAnotherClass,
  },
  'adding an event to the cart': {
    given: logInAs('anna', inSequence(openPicnicRun, pressButton('NEXT'), tickCheckbox('I am the participant'))),
    when: pressButton('CONTINUE'),
  },
  'listing the value cards for sale': { given: logInAs('anna', openValueCardShop), when: pressTestId('next_button') },
  'adding a value card to the cart': {
    given: logInAs(
      'anna',
      inSequence(
        openValueCardShop,
        pressTestId('next_button'),
        pressTestId('select_button'),
        pressTestId('next_button'),
      ),
    ),
    when: pressTestId('done_button'),
    closesOnFailure: true,
    retry: inSequence(pressTestId('select_button'), pressTestId('next_button'), pressTestId('done_button')),
  },
  'applying a value card at the checkout': {
    given: inSequence(
      (app, club) => createStoredCart(app, club, yogaClass, coachingSession),
      logInAs(),
      pressTestId('cart_button'),
      pressTestId('cart_checkout_button'),
      pressTestId('value_card_add_link'),
    ),
    // `nth` counts from zero, so this presses the second "APPLY" button and needs at least two of
    // them.
    when: (app) => app.getByRole('button', { name: 'APPLY' }).nth(1).click(),
    changeWhileWaiting: removeCartItem,
  },
  'requesting a payment certificate': {
    given: logInAs('anna', inSequence(showScreen('MySubscriptions'), fillInCertificate)),
    when: pressButton('request certificate'),
    retry: inSequence(pressButton('Close'), fillInCertificate, pressButton('request certificate')),
  },
  'listing the memberships for sale': {
    given: inSequence((app) => app.getByText('JOIN US').click(), selectFacility('Apple Yard')),
    when: pressNext,
  },
  'entering a personal number': {
    given: inSequence(
      (app) => app.getByText('Create account').click(),
      (app) => chooseFacility(app, 'Apple Yard'),
    ),
    // Typing the number is the whole action: the app sends its request without a press of Next.
    // After a failure the number is still in the field, so `retry` presses Next instead of typing
    // again.
    when: (app) => app.getByPlaceholder('YYMMDD-NNNN').fill('900101-2383'),
    retry: pressNext,
  },
  'opening the registration terms': {
    given: enterPersonalNumber,
    when: pressNext,
    optionalRequests: ['GET /messages/registrationTerms', 'GET /messages/parentalConsentToRegister'],
  },
  'creating an account': {
    given: inSequence(enterPersonalNumber, pressNext, (app) => enterCredentials(app), acceptTerms),
    when: pressNext,
  },
  'opening the additions to a membership': { given: logInAs('anna', chooseEveryDayMembership), when: pressNext },
};

// The outer `entries()` adds the position that `breakResponses` needs for its choice of faults.
for (const [index, [action, scenario]] of Object.entries(scenarios).entries()) {
  test(`${action} can be completed or retried when a response is missing or wrong`, async ({ app, club, errors }) => {
    // A full run needs far more time, since it replays the scenario for each request with all six
    // faults. With three requests, that makes 18 replays after the usual one, instead of at most
    // three.
    test.setTimeout(isFullRun ? 3_600_000 : 180_000);
    const problems = await breakResponses(app, club, errors, scenario, index);
    // Adds to the same list instead of checking it separately, so that a failed test shows the
    // problems of both parts at once.
    if (isFullRun) problems.push(...(await leaveOutFields(app, club, errors, scenario)));
    // Comparing with an empty list, rather than checking its length, prints every problem when the
    // test fails.
    expect(problems).toEqual([]);
  });
  // Outside a full run, the second test isn't even registered, so it doesn't appear as skipped.
  if (!isFullRun) continue;
  // Keep "come late" in the title: the command described at `isFullRun` selects these tests by
  // those words.
  test(`${action} does not disturb other pages or the next member when responses come late`, async ({
    app,
    club,
    errors,
  }) => {
    test.setTimeout(3_600_000);
    // Puts the action before each line, so that progress can be followed during a long run and
    // told apart from that of other scenarios.
    const log = (line: string) => console.log(`${action}: ${line}`);
    expect(await delayResponses(app, club, errors, scenario, log)).toEqual([]);
  });
}
