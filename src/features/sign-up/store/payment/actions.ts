import { createAction } from '@reduxjs/toolkit';
import type { AvtalegiroConsent } from '@/foundation/models/records';
import { operation } from '@/foundation/store/operation';
import type { RequiredAction } from './requiredActions';

/** The member registers on the page, or finds the new consent among the payment details. */
export type AvtalegiroConsentOutcome =
  { status: 'web-registration'; registrationUrl: string } | { status: 'newly-created'; consent: AvtalegiroConsent };

export const CREATE_DIRECT_DEBIT_NO_CONSENT_FOR_MY_SUBSCRIPTIONS = operation<AvtalegiroConsentOutcome>(
  'CREATE_DIRECT_DEBIT_NO_CONSENT_FOR_MY_SUBSCRIPTIONS',
);
export const clearAvtalegiroConsentInMySubscriptions = createAction(
  'CLEAR_DIRECT_DEBIT_NO_CONSENT_STATUS_IN_MY_SUBSCRIPTIONS',
);

export const CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES = operation<RequiredAction[]>('CHECK_REQUIRED_ACTIONS_FOR_MY_PAGES');
export const clearRequiredActionsForMyPages = createAction('CLEAR_REQUIRED_ACTIONS_FOR_MY_PAGES');
