import { type ComponentProps, memo } from 'react';
import { usePeriodicCartOrderValidator } from '@/features/commerce/usePeriodicCartOrderValidator';
import { RootNavigator } from '../navigation/RootNavigator';
import { ErrorHandler } from '../util/ErrorHandler';
import { Screens } from './currentScreen';
import { FallBackComponent } from './FallBackComponent';
import { useFontsReady } from './fonts';
import { InstallationChange } from './InstallationChange';
import { NoInternetDetector } from './NoInternetDetector';
import { usePreloadHome } from './preloadHome';
import { useAppInitialization } from './useAppInitialization';
import {
  useAppInitializationTracker,
  useCurrentScreen,
  useIsStartupSlow,
  useLogoSplashHandler,
  useSplashScreenHandler,
} from './useCurrentScreen';
import { useDynamicLinkActionExecutor, useDynamicLinkHandler } from './useDynamicLinks';
import { useLanguageChangeHandler } from './useLanguageChangeHandler';

/** Runs the startup and renders the current screen. Don't reorder the hooks: if several of them react to the same
 * change of the store, they do so in this sequence. */
export function RootContent() {
  const isLanguageReady = useLanguageChangeHandler();
  const { dynamicLinkAction, canContinueWithAppInit } = useDynamicLinkHandler(isLanguageReady);
  useAppInitialization(canContinueWithAppInit, isLanguageReady);
  const showLogo = useLogoSplashHandler();
  const screen = useCurrentScreen(showLogo);
  const isStartupDone = useAppInitializationTracker(screen);
  useSplashScreenHandler(screen);
  const linkDialog = useDynamicLinkActionExecutor(dynamicLinkAction, isStartupDone);
  usePeriodicCartOrderValidator();
  usePreloadHome();
  const areFontsReady = useFontsReady();
  const visibleScreen = areFontsReady ? screen : Screens.LOADING;
  const isStartupSlow = useIsStartupSlow();
  // Shows nothing at first, because the loading page would only flicker during a quick startup.
  const isContentVisible = isStartupDone || isStartupSlow || visibleScreen !== Screens.LOADING;

  return (
    <VisibleContent
      screen={isContentVisible ? visibleScreen : null}
      linkDialog={linkDialog}
      linkAction={dynamicLinkAction}
    />
  );
}

type VisibleContentProps = {
  screen: Screens | null;
  linkDialog: ComponentProps<typeof InstallationChange>['linkDialog'];
  linkAction: ComponentProps<typeof InstallationChange>['linkAction'];
};

/** Memoized, because most steps of the startup change nothing that is visible. */
const VisibleContent = memo(function VisibleContent({ screen, linkDialog, linkAction }: VisibleContentProps) {
  return (
    <ErrorHandler renderFailure={() => <FallBackComponent />}>
      <NoInternetDetector>
        {screen === null ? null : <RootNavigator screen={screen} />}
        <InstallationChange linkDialog={linkDialog} linkAction={linkAction} />
      </NoInternetDetector>
    </ErrorHandler>
  );
});
