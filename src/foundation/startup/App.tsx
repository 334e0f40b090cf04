import {
  DarkTheme as ContainerDarkTheme,
  DefaultTheme,
  NavigationContainer,
  type NavigationContainerRef,
} from '@react-navigation/native';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { Dimensions, StyleSheet, useColorScheme } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { handleBrowserBack } from '@/platform/browserBack';
import { lockToPortrait } from '@/platform/orientation';
import type { RouteParams } from '../navigation/routeParams';
import { trackScreenView } from '../util/analytics';
import { logProblem } from '../util/log';
import { NotificationListener } from './NotificationListener';
import { RootContent } from './RootContent';
import { restoreStore } from './restoreStore';
import { ToastProvider } from './toasts/ToastProvider';

/** The navigation library's light and dark themes share these colours. */
const themeColors = {
  primary: '#293845',
  background: '#0A0E11',
  text: '#FFFFFF',
  border: '#9370DB',
  notification: '#FF577F',
};
const LightTheme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, ...themeColors } };
const DarkTheme = { ...ContainerDarkTheme, colors: { ...DefaultTheme.colors, ...themeColors } };

const chooseTheme = (scheme: ReturnType<typeof useColorScheme>) => {
  if (!scheme || scheme === 'unspecified') return DefaultTheme;
  return scheme === 'dark' ? DarkTheme : LightTheme;
};

type NavigationRef = RefObject<NavigationContainerRef<RouteParams> | null>;

/** Says whether a route is the tab navigator or the stack in a tab. These are current only for a moment, until the
 * screen in them has loaded. */
const isContainerRoute = (route: string) => /^BottomTab$|Stack$/.test(route);

/** Returns props for the navigation container that report each screen to analytics, except for the first one. */
const useScreenTracking = (navigation: NavigationRef) => {
  const previousRoute = useRef<string>(undefined);
  const getCurrentRouteName = () => navigation.current?.getCurrentRoute()?.name;
  return {
    onReady: () => {
      previousRoute.current = getCurrentRouteName();
    },
    onStateChange: () => {
      const route = getCurrentRouteName();
      if (!route || isContainerRoute(route)) return;
      if (route !== previousRoute.current) void trackScreenView(route);
      previousRoute.current = route;
    },
  };
};

const goBack = ({ current }: NavigationRef) => {
  if (!current?.canGoBack()) return false;
  current.goBack();
  return true;
};

/** The store, once it has been restored. In a browser, that is before the first render. */
let restoredStore: Awaited<ReturnType<typeof restoreStore>> | undefined;
const storeRestoration = restoreStore().then((store) => {
  restoredStore = store;
  return store;
});

/** Starts with zero insets in a browser, which reports them only after the first render, and usually has none. */
const initialMetrics = initialWindowMetrics ?? {
  frame: { ...Dimensions.get('window'), x: 0, y: 0 },
  insets: { bottom: 0, left: 0, right: 0, top: 0 },
};

/** The whole app. It stays empty until the store has been restored from the phone. */
export function App() {
  const [store, setStore] = useState(restoredStore); // in a browser, the store has already been restored
  const theme = chooseTheme(useColorScheme());
  const navigation = useRef<NavigationContainerRef<RouteParams>>(null);
  const screenTrackingProps = useScreenTracking(navigation);

  useEffect(() => handleBrowserBack(() => goBack(navigation)), []);
  useEffect(() => {
    void storeRestoration.then(setStore);
    lockToPortrait().catch((error: unknown) => logProblem('The screen could not be locked to portrait:', error));
  }, []);

  return (
    <SafeAreaProvider initialMetrics={initialMetrics} style={styles.root}>
      {store && (
        <Provider store={store}>
          <NavigationContainer
            ref={navigation}
            theme={theme}
            documentTitle={{ enabled: false }}
            {...screenTrackingProps}
          >
            <ToastProvider>
              <RootContent />
            </ToastProvider>
          </NavigationContainer>
          <NotificationListener />
        </Provider>
      )}
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ root: { backgroundColor: '#121212' } });
