/*
 * Wraps a `Feather` icon in `Turning`, passing on `isRotating` unchanged together with a fixed
 * round time of 2000 ms.
 */
import type { ComponentProps } from 'react';
import { Feather } from '@/ui-kit/pictures/Feather/Feather';
import { Turning } from './Turning';

/**
 * Derived from the props of `Feather`, so it follows the names accepted there.
 */
export type IconName = ComponentProps<typeof Feather>['name'];
type Props = { name: IconName; size: number; color: string; isRotating: boolean };

const TURN_MS = 2000;

/** An icon that may turn endlessly, while something loads. */
export function TurningIcon({ name, size, color, isRotating }: Props) {
  return (
    <Turning isTurning={isRotating} roundMs={TURN_MS}>
      <Feather name={name} size={size} color={color} />
    </Turning>
  );
}
