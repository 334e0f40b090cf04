/*
 * Records analytics on the simulated phone. Screens and events are added only while collection is
 * on, but the user id and properties are stored either way.
 */
import type { Analytics } from './analytics.types';
import { simulatedPhone } from './simulatedPhone.web';

export const logScreenView: Analytics['logScreenView'] = async (screenName) => {
  if (simulatedPhone.analytics.isCollecting) simulatedPhone.analytics.screens.push(screenName);
};

export const logEvent: Analytics['logEvent'] = async (name, parameters) => {
  if (simulatedPhone.analytics.isCollecting) simulatedPhone.analytics.events.push({ name, parameters });
};

export const setUserId: Analytics['setUserId'] = async (id) => {
  simulatedPhone.analytics.userId = id;
};

export const setUserProperty: Analytics['setUserProperty'] = async (name, value) => {
  simulatedPhone.analytics.userProperties[name] = value;
};

/**
 * Switching collection off drops later screens and events, and leaves the ones already recorded.
 */
export const setCollectionEnabled: Analytics['setCollectionEnabled'] = async (isEnabled) => {
  simulatedPhone.analytics.isCollecting = isEnabled;
};
