import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';

/** A view that appears over so many milliseconds once it is drawn. */
export type FadeInComponent = ComponentType<ViewProps & { duration: number }>;
