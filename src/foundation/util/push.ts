import { openInAppBrowser } from '@/platform/browser';
import { getNotificationPermission } from '@/platform/permissions';
import { deletePushToken, getPushToken } from '@/platform/push';
import { logProblem } from './log';

let latestDeletion: Promise<unknown> = Promise.resolve();

/** Returns the phone's push token, or undefined if there is none. Waits for a deletion in progress, so that no member
 * gets the previous member's token. */
export const getFcmToken = () =>
  latestDeletion.then(getPushToken).catch((error: unknown) => {
    logProblem('The push token could not be read:', error);
    return undefined;
  });

export const deleteFcmToken = () => {
  latestDeletion = deletePushToken().catch((error: unknown) => logProblem('The push token was not deleted:', error));
};

export const getNotificationPermissionStatus = getNotificationPermission;
export const hasNotificationPermission = async () => (await getNotificationPermission()) === 'granted';

// A string can be split into the repeated parts in only one way, so even a malicious one can't make the match slow.
const scheme = 'https?:\\/\\/';
const domainLabel = '[a-z\\d]+(?:-+[a-z\\d]+)*';
const host = `(?:(?:${domainLabel}\\.)+[a-z]{2,}|\\d{1,3}(?:\\.\\d{1,3}){3})`;
const portPathQueryAndHash = '(?::\\d+)?(?:\\/[-a-z\\d%_.~+]*)*(?:\\?[;&a-z\\d%_.~+=-]*)?(?:#[-a-z\\d_]*)?';
const urlPattern = new RegExp(`^(?:${scheme})?${host}${portPathQueryAndHash}$`, 'i');

/** Returns whether a string is a web URL, with or without "https://". */
export const isURL = (text: string) => urlPattern.test(text);

export const openNotificationLink = async (data: Record<string, unknown> | undefined) => {
  const url = data?.url;
  if (typeof url !== 'string' || !isURL(url)) return;
  await openInAppBrowser(/^https?:/i.test(url) ? url : `https://${url}`).catch((error: unknown) =>
    logProblem("A notification's link could not be opened:", error),
  );
};
