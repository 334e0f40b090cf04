import { openInAppBrowser } from '@/platform/browser';
import { getNotificationPermission } from '@/platform/permissions';
import { deletePushToken, getPushToken } from '@/platform/push';
import { logProblem } from './log';

let lastDeletion: Promise<unknown> = Promise.resolve();

/** The phone's push token, or nothing when it cannot be had. Never the one that is just going with the last member. */
export const getFcmToken = () =>
  lastDeletion.then(getPushToken).catch((error: unknown) => {
    logProblem('No push token:', error);
    return undefined;
  });

export const deleteFcmToken = () => {
  lastDeletion = deletePushToken().catch((error: unknown) => logProblem('The push token was not deleted:', error));
};

export const getNotificationPermissionStatus = getNotificationPermission;
export const hasNotificationPermission = async () => (await getNotificationPermission()) === 'granted';

// Every repetition is told from what follows it by its first character, so that no text makes the match slow.
const scheme = 'https?:\\/\\/';
const label = '[a-z\\d]+(?:-+[a-z\\d]+)*';
const host = `(?:(?:${label}\\.)+[a-z]{2,}|\\d{1,3}(?:\\.\\d{1,3}){3})`;
const rest = '(?::\\d+)?(?:\\/[-a-z\\d%_.~+]*)*(?:\\?[;&a-z\\d%_.~+=-]*)?(?:#[-a-z\\d_]*)?';
const webAddress = new RegExp(`^(?:${scheme})?${host}${rest}$`, 'i');

export const isURL = (text: string) => webAddress.test(text);

/** Opens the address that a notification carries, if it carries one. */
export const openNotificationLink = async (data: Record<string, unknown> | undefined) => {
  const url = data?.url;
  if (typeof url !== 'string' || !isURL(url)) return;
  await openInAppBrowser(/^https?:/i.test(url) ? url : `https://${url}`).catch((error: unknown) =>
    logProblem("A notification's link could not be opened:", error),
  );
};
