import { type ComponentType, lazy, Suspense } from 'react';
import { View } from 'react-native';

/** A screen's code is fetched and evaluated when it is first shown. */
export const lazyScreen = (load: () => Promise<ComponentType>): ComponentType => {
  const Screen = lazy(async () => ({ default: await load() }));
  return () => (
    <Suspense fallback={<View />}>
      <Screen />
    </Suspense>
  );
};
