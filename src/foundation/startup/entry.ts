/*
 * Starts the app: it begins the setup that should be under way before the first render, then
 * registers the root component. The registration doesn't wait for the language, the stored login
 * or the notification channel.
 */
import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';
import { enableFocusRestoration } from '@/platform/focusRestoration';
import { enableKeyboardPresses } from '@/platform/keyPress';
import { enableBatchedMeasuring } from '@/platform/measuring';
import { createNotificationChannel } from '@/platform/push';
import { keepSplash } from '@/platform/splash';
import { withUpdates } from '@/platform/updates';
import { ConfigEnvTypes, ENV_TYPE } from '../config/settings';
import { logProblem } from '../util/log';
import { applyDeviceLanguage } from '../util/translator';
import { App } from './App';
import { preloadHomeForStoredLogin } from './preloadHome';

/**
 * Keeps log messages from covering the screen in screenshots and end-to-end tests.
 */
const isTestBuild = ENV_TYPE === ConfigEnvTypes.screenshot || ENV_TYPE === ConfigEnvTypes.e2e;
if (isTestBuild) LogBox.ignoreAllLogs();

void keepSplash();
enableKeyboardPresses();
enableFocusRestoration();
enableBatchedMeasuring();
void applyDeviceLanguage();
void preloadHomeForStoredLogin();
createNotificationChannel().catch((error: unknown) =>
  logProblem('The notification channel could not be created:', error),
);

registerRootComponent(withUpdates(App));
