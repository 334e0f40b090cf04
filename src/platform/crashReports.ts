/*
 * Sends errors and the user id to Crashlytics. Each function checks `hasFirebase` first, because
 * `getCrashlytics` fails without a configured Firebase app.
 */
import {
  setUserId as assignUserId,
  getCrashlytics,
  recordError as sendError,
} from '@react-native-firebase/crashlytics';
import type { CrashReports } from './crashReports.types';
import { hasFirebase } from './firebase';

export const recordError: CrashReports['recordError'] = async (error) => {
  if (hasFirebase()) sendError(getCrashlytics(), error);
};

export const setUserId: CrashReports['setUserId'] = async (id) => {
  if (hasFirebase()) await assignUserId(getCrashlytics(), id);
};
