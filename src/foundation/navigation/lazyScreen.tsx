import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';
import { watchReachability } from '@/platform/reachability';

/** `prepare` fetches the code of a screen that will be wanted soon. */
export type ScreenComponent = ComponentType & { prepare?: () => Promise<void> };

/** Resolves when the network is there, and tells whether it had been away. */
const waitForNetwork = () =>
  new Promise<boolean>((resolve) => {
    let wasAway = false;
    const stop = watchReachability((isOnline) => {
      if (isOnline === false) {
        wasAway = true;
        return;
      }
      resolve(wasAway);
      queueMicrotask(() => stop());
    });
  });

/** A screen's code is fetched when the screen is first shown, or ahead of that. React's own `lazy` would keep the empty
 * view for 300 ms, however soon the code is there. */
export const lazyScreen = (load: () => Promise<ComponentType>): ScreenComponent => {
  let Content: ComponentType | undefined;
  const fetchContent = async () => {
    Content ??= await load();
  };
  /** In a browser, code comes over the network. */
  const fetchPatiently = async () => {
    try {
      await fetchContent();
    } catch (error) {
      if (!(await waitForNetwork())) throw error;
      await fetchPatiently();
    }
  };
  function LazyScreen() {
    const [isReady, setIsReady] = useState(Boolean(Content));
    const [failure, setFailure] = useState<{ error: unknown }>();
    useEffect(() => {
      if (!isReady)
        fetchPatiently().then(
          () => setIsReady(true),
          (error) => setFailure({ error }),
        );
    }, [isReady]);
    if (failure) throw failure.error;
    return Content ? <Content /> : <View />;
  }
  /** What fails now is tried again when the screen is shown. */
  const prepare = () => fetchContent().catch(() => {});
  return Object.assign(LazyScreen, { prepare });
};
