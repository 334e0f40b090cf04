import { type ComponentProps, memo } from 'react';
import { usePeriodicCartOrderValidator } from '@/features/commerce/usePeriodicCartOrderValidator';
import { RootNavigator } from '../navigation/RootNavigator';
import { ErrorHandler } from '../util/ErrorHandler';
import { Screens } from './currentScreen';
import { FallBackComponent } from './FallBackComponent';
import { useFontsReady } from './fonts';
import { InstallationChange } from './InstallationChange';
import { NoInternetDetector } from './NoInternetDetector';
import { usePreparedHome } from './preloadHome';
import { useAppInitialization } from './useAppInitialization';
import {
  useAppInitializationTracker,
  useCurrentScreen,
  useLogoSplashHandler,
  useNoticeableWait,
  useSplashScreenHandler,
} from './useCurrentScreen';
import { useDynamicLinkActionExecutor, useDynamicLinkHandler } from './useDynamicLinks';
import { useLanguageChangeHandler } from './useLanguageChangeHandler';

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
  usePreparedHome();
  const areFontsReady = useFontsReady();
  const shownScreen = areFontsReady ? screen : Screens.LOADING;
  const isWaitNoticeable = useNoticeableWait();
  const isAnythingShown = isStartUpDone || isWaitNoticeable || shownScreen !== Screens.LOADING;

  return (
    <ShownContent
      screen={isAnythingShown ? shownScreen : null}
      installationChange={installationChange}
      action={dynamicLinkAction}
    />
  );
}

type ShownProps = {
  screen: Screens | null;
  installationChange: ComponentProps<typeof InstallationChange>['change'];
  action: ComponentProps<typeof InstallationChange>['action'];
};

/** Most steps of a start change nothing that shows. */
const ShownContent = memo(function ShownContent({ screen, installationChange, action }: ShownProps) {
  return (
    <ErrorHandler renderFailure={() => <FallBackComponent />}>
      <NoInternetDetector>
        {screen === null ? null : <RootNavigator screen={screen} />}
        <InstallationChange change={installationChange} action={action} />
      </NoInternetDetector>
    </ErrorHandler>
  );
});
