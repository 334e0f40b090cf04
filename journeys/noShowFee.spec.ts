/*
 * Takes a blocked member from a server error, through a cancelled payment, to a paid fee, and ends
 * by booking the class that was refused at first. After leaving the class page the test starts
 * over with `tryToBookClass`, which clears the navigation history.
 */
import type { Page } from '@playwright/test';
import { confirmButton, pressOnBankPage } from './checkout';
import { expect, logIn, test } from './club';
import { findAccessibilityIssues } from './findAccessibilityIssues';
import { press } from './memberPages';
import { resetToScreen } from './openScreen';

const tryToBookClass = async (app: Page) => {
  await resetToScreen(app, 'GroupActivityDetails', { groupActivityId: 10201, businessUnitId: 1 });
  await press(app, 'JOIN CLASS');
};

test('a member who has missed too many classes can book again after paying the no-show fee', async ({ app, club }) => {
  await logIn(app, 'carla');
  await app.getByRole('tab').first().waitFor();
  // Fails one request, so the second press of ENABLE BOOKING reaches the fee details.
  await club.addFault({ method: 'POST', path: '/orders/*/items/articles', answer: { status: 500 } });
  await tryToBookClass(app);
  await press(app, 'ENABLE BOOKING');
  await expect(app.getByTestId('SOMETHING WENT WRONG')).toBeVisible();
  await press(app, 'Back');

  await press(app, 'JOIN CLASS');
  await press(app, 'ENABLE BOOKING');
  await expect(app.getByTestId('test:id/noShow_fee_details_price')).toHaveText('100 kr');
  expect(await findAccessibilityIssues(app)).toEqual([]);
  await confirmButton(app).click();
  await pressOnBankPage(app, 'Cancel');
  await press(app, 'cancel');
  // Cancelling leads back to the classes tab, with the fee still unpaid.
  await expect(app.getByRole('tab', { selected: true })).toHaveAccessibleName(/classes/i);

  await tryToBookClass(app);
  await press(app, 'ENABLE BOOKING');
  await confirmButton(app).click();
  await pressOnBankPage(app, 'Pay');
  await expect(app.getByText('Thank you for your payment')).toBeVisible();

  await tryToBookClass(app);
  // Now that the fee is paid, JOIN CLASS books at once, without ENABLE BOOKING in between.
  await expect(app.getByTestId('test:id/class_booked_message')).toBeVisible();
});
