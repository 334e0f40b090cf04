import { ownOrigin } from '@/platform/defaultServerUrl';

/** Build settings: read once from `EXPO_PUBLIC_…` values, each with a default that works out of the box. */
export const ConfigEnvTypes = { screenshot: 'screenshot', e2e: 'e2e', development: 'development' } as const;

/** An empty host means the web page's own origin; on an emulated phone, the computer that it runs on. */
const clubHost = process.env.EXPO_PUBLIC_CLUB_HOST || ownOrigin;

export const ENV_TYPE = process.env.EXPO_PUBLIC_ENV_TYPE ?? '';
export const APP_CODE = process.env.EXPO_PUBLIC_APP_CODE ?? '';

/** A bound build serves one installation; a generic one asks its user for an installation code. */
export const INDIVIDUAL_APP = process.env.EXPO_PUBLIC_INDIVIDUAL_APP !== 'false';
export const INDIVIDUAL_API3_URL = `${clubHost}/vyronline/api/ver3`;
export const INDIVIDUAL_APP_ID = Number(process.env.EXPO_PUBLIC_INDIVIDUAL_APP_ID || 20);

const directoryAddress = process.env.EXPO_PUBLIC_DIRECTORY_ADDRESS || `${clubHost}/directory`;
export const VYR_ZORVAT_URL =
  (ENV_TYPE === ConfigEnvTypes.e2e && process.env.EXPO_PUBLIC_VYR_ZORVAT_URL) || directoryAddress;

/** Where payment, consent and signing pages send the member back to. */
const returnHost = process.env.EXPO_PUBLIC_RETURN_HOST || clubHost;
export const PAYMENT_RESULT_URL = `${returnHost}/paymentresult`;
export const PAYMENT_DETAILS_URL = `${returnHost}/my-pages/payment-details`;
export const MY_SUBSCRIPTIONS_URL = `${returnHost}/my-pages/my-subscriptions`;
