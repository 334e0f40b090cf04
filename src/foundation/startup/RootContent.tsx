import { usePeriodicCartOrderValidator } from '@/features/commerce/usePeriodicCartOrderValidator';
import { RootNavigator } from '../navigation/RootNavigator';
import { ErrorHandler } from '../util/ErrorHandler';
import { Screens } from './currentScreen';
import { FallBackComponent } from './FallBackComponent';
import { useFontsReady } from './fonts';
import { InstallationChange } from './InstallationChange';
import { NoInternetDetector } from './NoInternetDetector';
import { useAppInitialization } from './useAppInitialization';
import {
  useAppInitializationTracker,
  useCurrentScreen,
  useLogoSplashHandler,
  useNoticeableWait,
  useSplashScreenHandler,
} from './useCurrentScreen';
import { useDynamicLinkActionExecutor, useDynamicLinkHandler } from './useDynamicLinks';
import { useKeptLogin } from './useKeptLogin';
import { useLanguageChangeHandler } from './useLanguageChangeHandler';
import { usePreparedHome } from './usePreparedHome';

/** When one change of the store calls for several of these routines, they react in this order. */
export function RootContent() {
  const isLanguageReady = useLanguageChangeHandler();
  const { dynamicLinkAction, canContinueWithAppInit } = useDynamicLinkHandler(isLanguageReady);
  useAppInitialization(canContinueWithAppInit, isLanguageReady);
  const screen = useCurrentScreen(useLogoSplashHandler());
  const isStartUpDone = useAppInitializationTracker(screen);
  useSplashScreenHandler(screen);
  const installationChange = useDynamicLinkActionExecutor(dynamicLinkAction, isStartUpDone);
  usePeriodicCartOrderValidator();
  useKeptLogin();
  usePreparedHome();
  const areFontsReady = useFontsReady();
  const shownScreen = areFontsReady ? screen : Screens.LOADING;
  const isWaitNoticeable = useNoticeableWait();

  return (
    <ErrorHandler renderFailure={() => <FallBackComponent />}>
      <NoInternetDetector>
        {isStartUpDone || isWaitNoticeable || shownScreen !== Screens.LOADING ? (
          <RootNavigator screen={shownScreen} />
        ) : null}
        <InstallationChange change={installationChange} action={dynamicLinkAction} />
      </NoInternetDetector>
    </ErrorHandler>
  );
}
