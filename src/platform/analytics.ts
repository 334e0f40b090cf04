/*
 * Forwards screen views, events, user details and the collection switch to Firebase Analytics.
 * Each function asks hasFirebase() at every call and resolves without doing anything if the answer
 * is no, so getAnalytics() runs only after a yes.
 */
import {
  setUserId as assignUserId,
  setUserProperty as assignUserProperty,
  getAnalytics,
  logEvent as sendEvent,
  logScreenView as sendScreenView,
  setAnalyticsCollectionEnabled,
} from '@react-native-firebase/analytics';
import type { Analytics } from './analytics.types';
import { hasFirebase } from './firebase';

export const logScreenView: Analytics['logScreenView'] = async (screenName) => {
  if (hasFirebase()) await sendScreenView(getAnalytics(), { screen_name: screenName, screen_class: screenName });
};

/**
 * Unlike its neighbours, it does not await the Firebase call, so its promise may resolve before
 * the event has been handed over.
 */
export const logEvent: Analytics['logEvent'] = async (name, parameters) => {
  if (hasFirebase()) sendEvent(getAnalytics(), name, parameters);
};

export const setUserId: Analytics['setUserId'] = async (id) => {
  if (hasFirebase()) await assignUserId(getAnalytics(), id);
};

export const setUserProperty: Analytics['setUserProperty'] = async (name, value) => {
  if (hasFirebase()) await assignUserProperty(getAnalytics(), name, value);
};

export const setCollectionEnabled: Analytics['setCollectionEnabled'] = async (isEnabled) => {
  if (hasFirebase()) await setAnalyticsCollectionEnabled(getAnalytics(), isEnabled);
};
