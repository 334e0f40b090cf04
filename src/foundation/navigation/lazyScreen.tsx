import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';
import { watchReachability } from '@/platform/reachability';

/** A screen component. If its code is loaded lazily, `preload` loads it before the screen is opened. */
export type ScreenComponent = ComponentType & { preload?: () => Promise<void> };

/** Resolves to true once the phone is back online, or to false if it wasn't offline. */
const waitForReconnect = () =>
  new Promise<boolean>((resolve) => {
    let wasOffline = false;
    const stopWatching = watchReachability((isOnline) => {
      if (isOnline === false) {
        wasOffline = true;
        return;
      }
      resolve(wasOffline);
      queueMicrotask(() => stopWatching()); // later, because the first report may come before `stopWatching` is set
    });
  });

/** Creates a screen whose code is loaded when it is first shown or preloaded. React's own `lazy` would show an empty
 * view for at least 300 ms, even if the code loads faster. */
export const lazyScreen = (load: () => Promise<ComponentType>): ScreenComponent => {
  let Content: ComponentType | undefined;
  const fetchContent = async () => {
    Content ??= await load();
  };
  /** Loads the code. If that fails because a browser is offline, waits for the network and tries again. */
  const fetchWithRetry = async () => {
    try {
      await fetchContent();
    } catch (error) {
      if (!(await waitForReconnect())) throw error;
      await fetchWithRetry();
    }
  };
  function LazyScreen() {
    const [isLoaded, setIsLoaded] = useState(Boolean(Content));
    const [loadFailure, setLoadFailure] = useState<{ error: unknown }>();
    useEffect(() => {
      if (!isLoaded)
        fetchWithRetry().then(
          () => setIsLoaded(true),
          (error) => setLoadFailure({ error }),
        );
    }, [isLoaded]);
    if (loadFailure) throw loadFailure.error; // `ScreenFrame` catches it and shows an error page
    return Content ? <Content /> : <View />; // an empty page while the code is loading
  }
  /** Ignores failures, because the code is loaded again when the screen is shown. */
  const preload = () => fetchContent().catch(() => {});
  return Object.assign(LazyScreen, { preload });
};
