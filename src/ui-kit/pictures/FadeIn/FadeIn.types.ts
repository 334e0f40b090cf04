import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';

/** A view that fades in after the first render. `duration` is in milliseconds. */
export type FadeInComponent = ComponentType<ViewProps & { duration: number }>;
