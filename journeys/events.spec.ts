/*
 * Books events as a member or a guest, from the list of a facility's events through the event's
 * page and the participants' details to the cart. Small helpers take each test to the page it is
 * about, and the tests then check messages, disabled buttons and the participants that were sent
 * to the server. Those requests are the main evidence, because they show who was booked, whether a
 * double click booked twice, and which personal data was included. Faults and changed records on
 * the server create the special cases, such as a late answer or an offer without a name.
 */
import type { Page } from '@playwright/test';
import { type Club, expect, logIn, test } from './club';
import { findAccessibilityIssues } from './findAccessibilityIssues';

const openEvents = async (app: Page, facility = 'Apple Yard') => {
  await app.getByRole('link').getByText('Out and About', { exact: true }).click();
  await app.getByRole('button', { name: /Select your facility/ }).click();
  await app.getByRole('dialog').getByText(facility, { exact: true }).click();
  await app.getByRole('button', { name: 'next', exact: true }).click();
};
/**
 * The name may be just a part of the link's text, which also contains details such as the number
 * of free slots.
 */
const openEvent = async (app: Page, name: string, facility?: string) => {
  await openEvents(app, facility);
  await app.getByRole('link', { name }).click();
};
/**
 * `exact` also compares upper and lower case, so this doesn't match the button "next" that
 * confirms the facility. In the same way, `continueButton` doesn't match "CONTINUE SHOPPING".
 */
const nextButton = (app: Page) => app.getByRole('button', { name: 'NEXT', exact: true });
const continueButton = (app: Page) => app.getByRole('button', { name: 'CONTINUE', exact: true });
const selectThreeParticipants = async (app: Page) => {
  await app.getByRole('button', { name: /1 participant/ }).click();
  await app.getByRole('dialog').getByText('3 participants', { exact: true }).click();
};
/** Fills in the card of a participant. The first card is open from the start, the others are opened here. */
const enterParticipant = async (app: Page, position: number, firstName: string, personalNumber?: string) => {
  // A click on the card's button opens or closes it, so clicking the first card, which is already
  // open, would hide its fields. Fill in the cards in order: a card has no fields until it is
  // first opened, and `nth` counts from 0, so participant 3 uses the third set of fields at index
  // 2.
  if (position > 1) await app.getByRole('button', { name: `participant ${position}` }).click();
  await app
    .getByTestId('test:id/first_name_input')
    .nth(position - 1)
    .fill(firstName);
  await app
    .getByTestId('test:id/last_name_input')
    .nth(position - 1)
    .fill('Applegate');
  if (personalNumber)
    await app
      .getByTestId('swedish number input')
      .nth(position - 1)
      .fill(personalNumber);
};
/**
 * Returns one list of participants for each request, so the length of the result is the number of
 * times that an event was submitted. `Object` turns a missing body into an empty object, which
 * avoids an error when reading the property.
 */
const getSubmittedParticipants = async (club: Club) =>
  (await club.getRequests('POST', '/orders/*/items/events')).map(({ body }) => Object(body).participants);

test('a member can add an event for three named participants to the cart', async ({ app, club }) => {
  await logIn(app);
  await openEvent(app, 'Picnic Run');
  await selectThreeParticipants(app);
  await expect(app.getByText('450 kr', { exact: true })).toBeVisible();
  await nextButton(app).click();
  await app.getByRole('checkbox', { name: 'I am the participant' }).click();
  await expect(app.getByTestId('test:id/first_name_input')).toHaveValue('Anna');
  // Opens the second card and closes it again, so that `enterParticipant` has to reopen a card
  // that was left empty.
  await app.getByRole('button', { name: 'participant 2' }).click();
  await app.getByRole('button', { name: 'participant 2' }).click();
  await enterParticipant(app, 2, 'Alma');
  await continueButton(app).click();
  await expect(app.getByTestId('Please add all participants details')).toBeVisible();
  await enterParticipant(app, 3, 'Arvid');
  // The double click must not add the event twice. The check below allows exactly one request,
  // since `toMatchObject` compares the length of arrays.
  await continueButton(app).dblclick();
  await expect(app.getByText(/You have 1 product in your cart/)).toBeVisible();
  expect(await getSubmittedParticipants(club)).toMatchObject([
    [
      { firstName: 'Anna', customer: 1001 },
      { firstName: 'Alma', ssn: null },
      { firstName: 'Arvid', lastName: 'Applegate' },
    ],
  ]);
  await app.getByRole('button', { name: 'CONTINUE SHOPPING' }).click();
  await expect(app.getByRole('link', { name: /Picnic Run/ })).toContainText('27 slots available');
  await app.getByRole('link', { name: /Family Quiz/ }).click();
  await nextButton(app).click();
  await continueButton(app).click();
  await expect(app.getByText(/You have 2 products in your cart/)).toBeVisible();
  expect(await getSubmittedParticipants(club)).toHaveProperty('1.0', {
    id: 1,
    firstName: 'Anna',
    lastName: 'Applegate',
    ssn: null,
    birthDate: '',
    isSelected: false,
  });
});

test('an event rejects personal numbers that are invalid, used twice, or belong to somebody too young', async ({
  app,
  club,
}) => {
  await logIn(app);
  await openEvent(app, 'Climbing Evenings');
  // Five dates are listed at first, and "View More" reveals the sixth.
  await expect(app.getByText('Saturday')).toHaveCount(5);
  await app.getByRole('link', { name: 'View More' }).click();
  await expect(app.getByText('Saturday')).toHaveCount(6);
  await selectThreeParticipants(app);
  await nextButton(app).click();
  await app.getByRole('checkbox', { name: 'I am the participant' }).click();
  // The two typed numbers differ from each other. The one given for Alma is a duplicate because it
  // is Anna's own, which counts since she has ticked that she takes part.
  await enterParticipant(app, 2, 'Alma', '9005142387');
  await enterParticipant(app, 3, 'Arvid', '1203021234');
  await continueButton(app).click();
  await expect(app.getByTestId('SSN cannot be used twice')).toBeVisible();
  // The duplicate is found in the app, before any number is sent to the server for validation.
  expect(await club.getRequests('GET', '/services/validate/ssn')).toEqual([]);

  const personalNumberFields = app.getByTestId('swedish number input');
  // Removes the duplicate, so the next problem comes to light: the third participant was born on 2
  // March 2012 and is too young. The replacement below has a birth date in 2008, which is old
  // enough, but the number itself is invalid until its last digit is changed.
  await personalNumberFields.nth(1).fill('0801011235');
  await continueButton(app).click();
  await expect(app.getByTestId('The participant needs to be at least 15 years old')).toBeVisible();
  await personalNumberFields.nth(2).fill('0801011230');
  await continueButton(app).click();
  await expect(app.getByTestId('Invalid SSN 080101-1230')).toBeVisible();
  await personalNumberFields.nth(2).fill('0801011236');
  await continueButton(app).click();
  await app.getByRole('button', { name: 'VIEW CART' }).click();
  await expect(app.getByTestId('test:id/card_title_text')).toHaveText(/Climbing Evenings/i);
});

test('ticking "I am the participant" removes a personal number that was typed for somebody else', async ({
  app,
  club,
}) => {
  // Without a number in her account, Anna has to type her own, so the field stays available after
  // the box is ticked.
  await club.changeRecord('members', 1001, { ssn: null });
  await logIn(app);
  await openEvent(app, 'Climbing Evenings');
  await nextButton(app).click();
  await enterParticipant(app, 1, 'Alma', '9005142387');
  const ownParticipationBox = app.getByRole('checkbox', { name: 'I am the participant' });
  await ownParticipationBox.click();
  const personalNumberField = app.getByTestId('swedish number input');
  await expect(personalNumberField).toHaveValue('');
  await ownParticipationBox.click();
  // Now the number is entered together with Anna's own name, so ticking the box must keep it.
  // Under the name Alma, the same click removed the number.
  await enterParticipant(app, 1, 'Anna', '8505121238');
  await ownParticipationBox.click();
  // Compares just the end, because the field may format the number with a separator.
  await expect(personalNumberField).toHaveValue(/1238$/);
});

test('a member who leaves the page while an event is being added to the cart still sees the confirmation', async ({
  app,
  club,
}) => {
  await logIn(app);
  await openEvent(app, 'Picnic Run');
  await nextButton(app).click();
  await enterParticipant(app, 1, 'Alma');
  await club.addFault({ method: 'POST', path: '/orders/*/items/events', delay: 60_000 });
  await continueButton(app).click();
  // Waits until the request has reached the server. If the member went back earlier, the test
  // might leave the page before anything was submitted.
  await expect.poll(() => getSubmittedParticipants(club)).toHaveLength(1);
  await app.getByRole('button', { name: 'Back' }).last().click();
  // Lets the held answer arrive while the member is already back on the event's page, where the
  // confirmation has to appear.
  await club.clearFaults();
  await expect(app.getByTestId('Item added to cart')).toBeVisible();
  await expect(nextButton(app)).toBeVisible();
});

test('participants need a birth date if the club does not require personal numbers', async ({ app, club }) => {
  await club.callControlApi('PATCH', '/settings', { set: { requireSsnForAgeCheckFromEvent: false } });
  // The setting was changed while the app was already open, so the app is reloaded to start with
  // the new value.
  await app.reload();
  await logIn(app);
  await openEvent(app, 'Climbing Evenings');
  await nextButton(app).click();
  await enterParticipant(app, 1, 'Alma');
  await continueButton(app).click();
  await expect(app.getByTestId('Please add participant details')).toBeVisible();
  await app.getByRole('button', { name: 'MM/DD/YYYY' }).click();
  await app.locator('input[type=date]').fill('2010-02-03');
  await app.getByRole('button', { name: 'OKAY' }).click();
  await continueButton(app).click();
  await expect(app.getByText(/You have 1 product in your cart/)).toBeVisible();
  // The date is sent as year, month and day, whatever format the button shows, and no personal
  // number is included.
  expect(await getSubmittedParticipants(club)).toMatchObject([[{ ssn: null, birthDate: '2010-02-03' }]]);
});

test('a member with a priority offer can book an event before its booking period', async ({ app, club }) => {
  // The first request for the offers fails, which is why the page has to offer "TRY AGAIN" before
  // it can mention the priority offer.
  await club.addFault({ method: 'GET', path: '/customers/1001/offers/events', answer: { status: 500 } });
  // Keys with dots change nested fields. Without a name, the second participant of the offer is
  // listed as "participant 2".
  await club.changeRecord('offers', 2, { 'participant.firstName': '', 'participant.lastName': '' });
  await logIn(app);
  await openEvent(app, 'Island Weekend');
  await app.getByRole('button', { name: 'TRY AGAIN' }).click();
  await expect(app.getByText(/^Because of your priority offer/)).toBeVisible();
  await nextButton(app).click();
  // Nobody is chosen yet, and at least one of the offered participants must be ticked before the
  // member can continue.
  await expect(continueButton(app)).toBeDisabled();
  await expect(app.getByRole('checkbox', { name: 'Anna Applegate' })).toBeVisible();
  await app.getByRole('checkbox', { name: 'participant 2' }).click();
  await continueButton(app).click();
  await expect(app.getByText(/You have 1 product in your cart/)).toBeVisible();
  // Anna was offered too but not ticked, so the request contains the other participant alone, even
  // though that one has no name.
  expect(await getSubmittedParticipants(club)).toMatchObject([[{ firstName: '', isSelected: true }]]);
});

test('a member without a priority offer cannot book an event before its booking period', async ({ app }) => {
  await logIn(app, 'bo');
  await openEvent(app, 'Island Weekend');
  // Bo has no offer for this event, so the page states the booking period instead, and the button
  // stays disabled.
  await expect(app.getByText(/^Can be booked between/)).toBeVisible();
  await expect(nextButton(app)).toBeDisabled();
});

test('a full event cannot be booked', async ({ app }) => {
  await logIn(app);
  await openEvent(app, 'Pancake Brunch');
  await expect(app.getByText('0 of 20 available')).toBeVisible();
  await expect(nextButton(app)).toBeDisabled();
});

test('an event that is already on screen can be booked as soon as its booking period begins', async ({ app, club }) => {
  // Moves the start of the booking period to shortly after the time at which the test begins.
  // Running the clock for two hours passes 11:00 UTC, and the button must become enabled without
  // reloading the page.
  await club.changeRecord('events', 504, { 'bookingPeriod.start': '2027-03-01T11:00:00.000Z' });
  await logIn(app, 'bo');
  await openEvent(app, 'Island Weekend');
  await expect(nextButton(app)).toBeDisabled();
  await app.clock.runFor('02:00:00');
  await expect(nextButton(app)).toBeEnabled();
});

test('a guest can reload events that failed to load, and must log in to book one', async ({ app, club }) => {
  // Business unit 4 is Daisy Lane, so the fault affects the list that the guest opens, and "TRY
  // AGAIN" then loads it.
  await club.addFault({ method: 'GET', path: '/businessunits/4/events', answer: { status: 500 } });
  await app.getByRole('link', { name: 'Explore as a guest' }).click();
  await openEvents(app, 'Daisy Lane');
  await app.getByRole('button', { name: 'TRY AGAIN' }).click();
  await app.getByRole('link', { name: /Lantern Walk/ }).click();
  await expect(app.getByText('You can book this event only for yourselves.')).toBeVisible();
  await nextButton(app).click();
  await app.getByRole('button', { name: 'LOGIN', exact: true }).click();
  await expect(app.getByLabel('E-mail or member number')).toBeVisible();
});

test('the pages for booking an event pass the accessibility checks', async ({ app }) => {
  // A soft expectation lets the test go on after a failure, so one run reports the issues of all
  // three pages, labelled with the page's name.
  const expectAccessible = async (pageName: string) =>
    expect.soft(await findAccessibilityIssues(app), pageName).toEqual([]);
  await logIn(app);
  await openEvents(app);
  // Waits for the content before checking, here and on the next pages, because a page that is
  // still loading would be checked without its real elements.
  await expect(app.getByRole('link', { name: /Climbing/ })).toBeVisible();
  await expectAccessible('events');
  await app.getByRole('link', { name: /Climbing/ }).click();
  await expect(app.getByText('DATE AND TIME')).toBeVisible();
  await expectAccessible('event');
  await nextButton(app).click();
  await expect(app.getByText('BOOKING DETAILS')).toBeVisible();
  await expectAccessible('participants');
});
