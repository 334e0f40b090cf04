/**
 * Collects fixed values that don't depend on the environment or on a club: fallbacks, delays,
 * limits, layout sizes, storage keys and the names of message and booking types. Code elsewhere
 * reads them directly, for example `VyrAppInfo`, which uses the default name if a club's name is
 * missing or empty.
 */
export const DEFAULT_APP_NAME = 'App';

export const ENABLE_APP_LINKING_USING_WEB_CATEGORY = false;
export const LINKED_APP_URL_LINK = 'linkedappurlscheme://';
export const LINKED_APP_NAME = 'linkedappname';

export const HTTP_RESPONSE_TIMEOUT = 50000;
export const MAX_LANGUAGE_LOAD_TIMEOUT_MS = 2500;
export const REFRESH_APP_INFO_DELAY_MS = 5000;
export const ANALYTICS_DATA_SETTING_DELAY_MS = 5000;
export const LOGO_SPLASH_DURATION_MS = 2000;
export const MAX_SPLASH_DURATION_MS = 5000;

export const INSTALLATION_CODE_LENGTH = 6;
export const MIN_AGE = 0;
export const MAX_AGE = 120;
/** Members below this age need a guardian's consent, unless the club's settings name another age. */
export const DEFAULT_AGE = 16;
export const MIN_DIGITS_OF_CLEARING_NUMBER = 4;
export const MAX_DIGITS_OF_CLEARING_NUMBER = 5;

export const HEADER_IMG_HEIGHT_PERCENT = 32;
export const HEADER_MAX_HEIGHT = 328;
export const SCROLL_HEIGHT_TO_HIDE_STATUS_BAR = 25;
export const GROUP_ACTIVITY_CENTERED_IMG_WIDTH = 85;
export const VALUE_CARD_LIST_IMAGE_WIDTH = 161;
/**
 * About 0.65 here and 0.69 in the next constant, so the two kinds of screens differ only slightly.
 */
export const CLASS_OR_SERVICE_CARD_IMAGE_RATIO_FOR_SMALLER_SCREENS = 77 / 118;
export const CLASS_OR_SERVICE_CARD_IMAGE_RATIO_FOR_LARGER_SCREENS = 82 / 118;

/**
 * Changing one of these strings makes the data that a phone has stored under the old string
 * unreachable.
 */
export const AsyncStorageKeys = {
  AUTH_DATA: 'AUTH_DATA',
  APP_DATA: 'APP_DATA',
  NOTIFICATION_STATUS: 'NOTIFICATION_STATUS',
  CACHED_PROVIDER_CODE: 'CACHED_PROVIDER_CODE',
  ORDER_DATA: 'ORDER_DATA',
} as const;
export const PREFERRED_FACILITIES_KEY = 'preferredFacilities';
export const PREFERRED_REGION_KEY = 'preferredRegion';

/** The types of a facility's messages, in the order in which the app shows them. */
export const INFO_ENDPOINTS = ['openingHours', 'appInfo'] as const;
export const BOOKING_INFO_ENDPOINTS = [
  'bookingTerms',
  'bookingCancellationTerms',
  'waitingListTerms',
  'noShowTerms',
] as const;

/**
 * The values must match the `type` of a booking record. `VyrGroupActivityBooking` also uses that
 * type as the name of the field that holds the booking's id.
 */
export const BOOKING_TYPES = {
  groupActivityBooking: 'groupActivityBooking',
  waitingListBooking: 'waitingListBooking',
} as const;
/**
 * The values are entirely in lower case, unlike the keys, so compare with `RECEIVER_TYPES.mySelf`
 * and not with the text 'mySelf'.
 */
export const RECEIVER_TYPES = { mySelf: 'myself', somebodyElse: 'somebodyelse' } as const;

/** Sample data that guests see in the chart of visits. */
export const dummyGraphData = [10, 30, 8, 15, 25, 18].map((count, index) => ({
  columnLabel: `${index + 1} WK`,
  count,
}));
