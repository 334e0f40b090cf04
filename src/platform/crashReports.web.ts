/*
 * Keeps errors and the user id on the simulated phone: errors add up, while a new id replaces the
 * last.
 */
import type { CrashReports } from './crashReports.types';
import { simulatedPhone } from './simulatedPhone.web';

export const recordError: CrashReports['recordError'] = async (error) => {
  simulatedPhone.crashReports.errors.push(error);
};

export const setUserId: CrashReports['setUserId'] = async (id) => {
  simulatedPhone.crashReports.userId = id;
};
