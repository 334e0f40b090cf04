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
import { followBrowserBack } from '@/platform/browserBack';
import { lockToPortrait } from '@/platform/orientation';
import type { RouteParams } from '../navigation/routeParams';
import { trackScreenView } from '../util/analytics';
import { logProblem } from '../util/log';
import { NotificationListener } from './NotificationListener';
import { RootContent } from './RootContent';
import { restoreStore } from './restoreStore';
import { ToastProvider } from './toasts/ToastProvider';

/** The only difference is `dark`, by which the navigation chooses its system bars. */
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

type Navigation = RefObject<NavigationContainerRef<RouteParams> | null>;

/** The tabs themselves, and the stack in each: current for a moment, until the page within them is there. */
const isFrame = (route: string) => /^BottomTab$|Stack$/.test(route);

/** Reports each screen under its route's name, but for the one that shows first. */
const useScreenViews = (navigation: Navigation) => {
  const lastRoute = useRef<string>(undefined);
  const readRoute = () => navigation.current?.getCurrentRoute()?.name;
  return {
    onReady: () => {
      lastRoute.current = readRoute();
    },
    onStateChange: () => {
      const route = readRoute();
      if (!route || isFrame(route)) return;
      if (route !== lastRoute.current) void trackScreenView(route);
      lastRoute.current = route;
    },
  };
};

const goBack = ({ current }: Navigation) => {
  if (!current?.canGoBack()) return false;
  current.goBack();
  return true;
};

/** Begun before the first drawing, and in a browser done by then. */
let restoredStore: Awaited<ReturnType<typeof restoreStore>> | undefined;
const restoration = restoreStore().then((store) => {
  restoredStore = store;
});

/** Browsers tell their insets only later, and most have none. */
const firstMetrics = initialWindowMetrics ?? {
  frame: { ...Dimensions.get('window'), x: 0, y: 0 },
  insets: { bottom: 0, left: 0, right: 0, top: 0 },
};

export function App() {
  const [store, setStore] = useState(restoredStore);
  const theme = chooseTheme(useColorScheme());
  const navigation = useRef<NavigationContainerRef<RouteParams>>(null);
  const screenViews = useScreenViews(navigation);

  useEffect(() => followBrowserBack(() => goBack(navigation)), []);
  useEffect(() => {
    void restoration.then(() => setStore(restoredStore));
    lockToPortrait().catch((error: unknown) => logProblem('The screen could not be locked to portrait:', error));
  }, []);

  return (
    <SafeAreaProvider initialMetrics={firstMetrics} style={styles.root}>
      {store && (
        <Provider store={store}>
          <NavigationContainer ref={navigation} theme={theme} documentTitle={{ enabled: false }} {...screenViews}>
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
