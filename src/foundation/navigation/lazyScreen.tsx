import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';

/** `prepare` fetches the code of a screen that will be wanted soon. */
export type ScreenComponent = ComponentType & { prepare?: () => Promise<void> };

/** A screen's code is fetched when the screen is first shown, or ahead of that. React's own `lazy` would keep the empty
 * view for 300 ms, however soon the code is there. */
export const lazyScreen = (load: () => Promise<ComponentType>): ScreenComponent => {
  let Content: ComponentType | undefined;
  const fetchContent = async () => {
    Content ??= await load();
  };
  function LazyScreen() {
    const [isReady, setIsReady] = useState(Boolean(Content));
    const [failure, setFailure] = useState<{ error: unknown }>();
    useEffect(() => {
      if (!isReady)
        fetchContent().then(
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
