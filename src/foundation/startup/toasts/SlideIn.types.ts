import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';

/** A view that slides in from below when it is mounted. */
export type SlideInComponent = ComponentType<ViewProps>;
export const SLIDE_MS = 250;
export const SLIDE_DISTANCE = 160;
