import type { Page } from '@playwright/test';
import { confirmButton, pressAtBank } from './checkout';
import { expect, logIn, test } from './club';
import { findBarriers } from './findAccessibilityIssues';
import { press } from './memberPages';
import { openScreen } from './openScreen';

const book = async (app: Page) => {
  await openScreen(app, 'GroupActivityDetails', { groupActivityId: 10201, businessUnitId: 1 });
  await press(app, 'JOIN CLASS');
};

test('who missed too many classes pays for it, and books again', async ({ app, club }) => {
  await logIn(app, 'carla');
  await app.getByRole('tab').first().waitFor();
  await club.addRule({ method: 'POST', path: '/orders/*/items/articles', answer: { status: 500 } });
  await book(app);
  await press(app, 'ENABLE BOOKING');
  await expect(app.getByTestId('SOMETHING WENT WRONG')).toBeVisible();
  await press(app, 'Back');

  await press(app, 'JOIN CLASS');
  await press(app, 'ENABLE BOOKING');
  await expect(app.getByTestId('test:id/noShow_fee_details_price')).toHaveText('100 kr');
  expect(await findBarriers(app)).toEqual([]);
  await confirmButton(app).click();
  await pressAtBank(app, 'Cancel');
  await press(app, 'cancel');
  await expect(app.getByRole('tab', { selected: true })).toHaveAccessibleName(/classes/i);

  await book(app);
  await press(app, 'ENABLE BOOKING');
  await confirmButton(app).click();
  await pressAtBank(app, 'Pay');
  await expect(app.getByText('Thank you for your payment')).toBeVisible();

  await book(app);
  await expect(app.getByTestId('test:id/class_booked_message')).toBeVisible();
});
