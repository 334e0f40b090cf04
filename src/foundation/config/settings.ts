import { defaultServerUrl } from '@/platform/defaultServerUrl';

// These settings are fixed when the app is built. Each comes from an environment variable, and has a working default.

export const ConfigEnvTypes = { screenshot: 'screenshot', e2e: 'e2e', development: 'development' } as const;

/** The URL of the club's server. By default, a browser uses the server that the web page comes from, and an emulated
 * phone uses the computer on which it runs. */
const clubServerUrl = process.env.EXPO_PUBLIC_CLUB_HOST || defaultServerUrl;

export const ENV_TYPE = process.env.EXPO_PUBLIC_ENV_TYPE ?? '';
export const APP_CODE = process.env.EXPO_PUBLIC_APP_CODE ?? '';

/** True for an app that is built for a single club. Otherwise the member enters the code of their club. */
export const INDIVIDUAL_APP = process.env.EXPO_PUBLIC_INDIVIDUAL_APP !== 'false';
export const INDIVIDUAL_API3_URL = `${clubServerUrl}/vyronline/api/ver3`;
export const INDIVIDUAL_APP_ID = Number(process.env.EXPO_PUBLIC_INDIVIDUAL_APP_ID || 20);

const directoryUrl = process.env.EXPO_PUBLIC_DIRECTORY_ADDRESS || `${clubServerUrl}/directory`;
export const VYR_ZORVAT_URL =
  (ENV_TYPE === ConfigEnvTypes.e2e && process.env.EXPO_PUBLIC_VYR_ZORVAT_URL) || directoryUrl;

/** The server to which payment, consent and signing pages send the member back. */
const returnServerUrl = process.env.EXPO_PUBLIC_RETURN_HOST || clubServerUrl;
export const PAYMENT_RESULT_URL = `${returnServerUrl}/paymentresult`;
export const PAYMENT_DETAILS_URL = `${returnServerUrl}/my-pages/payment-details`;
export const MY_SUBSCRIPTIONS_URL = `${returnServerUrl}/my-pages/my-subscriptions`;
