import { LinearGradient } from 'expo-linear-gradient';
import type { ShadeComponent } from './Gradient.types';

const fromCornerToCorner = { start: { x: 0, y: 1 }, end: { x: 1, y: 0 } };

/** Darkens a picture under a text. */
export const Shade: ShadeComponent = ({ towardsCorner = false, ...gradient }) => (
  <LinearGradient {...gradient} {...(towardsCorner && fromCornerToCorner)} />
);
