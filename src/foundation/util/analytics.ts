import * as analytics from '@/platform/analytics';
import * as crashReports from '@/platform/crashReports';
import { logProblem } from './log';

/** Reports must never get in the member's way: a failed one is logged and forgotten. */
const quietly =
  <Args extends unknown[]>(what: string, report: (...args: Args) => Promise<void>) =>
  (...args: Args) =>
    report(...args).catch((error: unknown) => logProblem(`${what} was not reported:`, error));

export const toEventName = (text: string) =>
  text
    .replace(/(\p{Ll})(\p{Lu})/gu, '$1 $2')
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean)
    .map((word, index) => {
      const lower = word.toLowerCase();
      return index === 0 ? lower : lower.charAt(0).toUpperCase() + lower.slice(1);
    })
    .join('');

export const trackScreenView = quietly('A screen view', (routeName: string) => analytics.logScreenView(routeName));

export const trackEvent = quietly(
  'An event',
  (name: string, category: string, action: string, label?: string, value?: number) =>
    analytics.logEvent(toEventName(name), { category, action, label, value }),
);

export const setAnalyticsUserId = quietly('The user id', (userId: string | null) => analytics.setUserId(userId));
export const setAnalyticsInstallation = quietly('The installation', (label: string) =>
  analytics.setUserProperty('installation', label),
);
export const enableAnalyticsCollection = quietly('The wish to collect', (enabled: boolean) =>
  analytics.setCollectionEnabled(enabled),
);

export const setCrashAttributes = quietly('The user id of crash reports', (userId: string) =>
  crashReports.setUserId(userId),
);
export const recordError = quietly('An error', (error: Error) => crashReports.recordError(error));
