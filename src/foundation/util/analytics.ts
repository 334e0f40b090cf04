/*
 * Sends screen views, events, user ids and errors to the platform's analytics and crash reports.
 * Every exported sender is wrapped in `withoutThrowing`, so its promise resolves even if the
 * report was rejected, and callers such as ErrorHandler needn't wait for it or catch anything.
 */
import * as analytics from '@/platform/analytics';
import * as crashReports from '@/platform/crashReports';
import { logProblem } from './log';

/** Wraps `sendReport` so that a failure is only logged, because a failed report must never disturb the member. */
const withoutThrowing =
  <Args extends unknown[]>(reportName: string, sendReport: (...args: Args) => Promise<void>) =>
  (...args: Args) =>
    sendReport(...args).catch((error: unknown) => logProblem(`${reportName} was not reported:`, error));

/** Converts a string to camel case: "Booked a class" becomes "bookedAClass". */
export const toEventName = (text: string) =>
  text
    .replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean)
    .map((word, index) => {
      // Only a small letter followed by a capital starts a new word, so a run of capitals stays
      // together: "openQRCode" splits into "open" and "QRCode" and becomes "openQrcode".
      const lower = word.toLowerCase();
      return index === 0 ? lower : lower.charAt(0).toUpperCase() + lower.slice(1);
    })
    .join('');

export const trackScreenView = withoutThrowing('A screen view', (routeName: string) =>
  analytics.logScreenView(routeName),
);

/**
 * Only the name is converted by `toEventName`. The category, the action and the label are sent as
 * they are.
 */
export const trackEvent = withoutThrowing(
  'An event',
  (name: string, category: string, action: string, label?: string, value?: number) =>
    analytics.logEvent(toEventName(name), { category, action, label, value }),
);

export const setAnalyticsUserId = withoutThrowing('The user id', (userId: string | null) =>
  analytics.setUserId(userId),
);
export const setAnalyticsInstallation = withoutThrowing('The installation', (label: string) =>
  analytics.setUserProperty('installation', label),
);
export const enableAnalyticsCollection = withoutThrowing('The analytics setting', (enabled: boolean) =>
  analytics.setCollectionEnabled(enabled),
);

export const setCrashAttributes = withoutThrowing('The user id of crash reports', (userId: string) =>
  crashReports.setUserId(userId),
);
export const recordError = withoutThrowing('An error', (error: Error) => crashReports.recordError(error));
