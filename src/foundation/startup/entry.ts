import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';
import { keepFocus } from '@/platform/focusRestoration';
import { pressByKeys } from '@/platform/keyPress';
import { measureTogether } from '@/platform/measuring';
import { createNotificationChannel } from '@/platform/push';
import { keepSplash } from '@/platform/splash';
import { withUpdates } from '@/platform/updates';
import { ConfigEnvTypes, ENV_TYPE } from '../config/settings';
import { logProblem } from '../util/log';
import { applyDeviceLanguage } from '../util/translator';
import { App } from './App';
import { prepareHomeForMember } from './preloadHome';

const isTestBuild = ENV_TYPE === ConfigEnvTypes.screenshot || ENV_TYPE === ConfigEnvTypes.e2e;
if (isTestBuild) LogBox.ignoreAllLogs();

void keepSplash();
pressByKeys();
keepFocus();
measureTogether();
void applyDeviceLanguage();
void prepareHomeForMember();
createNotificationChannel().catch((error: unknown) => logProblem('No notification channel:', error));

registerRootComponent(withUpdates(App));
