/*
 * Draws the gradient with Expo's `LinearGradient`, which runs from top to bottom unless `start`
 * and `end` override it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { GradientComponent } from './Gradient.types';

/**
 * `y` grows downwards, so the lower left corner is (0, 1).
 */
const bottomLeftToTopRight = { start: { x: 0, y: 1 }, end: { x: 1, y: 0 } };

export const Gradient: GradientComponent = ({ towardsTopRight = false, ...gradientProps }) => (
  <LinearGradient {...gradientProps} {...(towardsTopRight && bottomLeftToTopRight)} />
);
