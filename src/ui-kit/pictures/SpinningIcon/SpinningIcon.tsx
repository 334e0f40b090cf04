import { useReducedMotion } from '@/platform/reducedMotion';
import { Icon, type IconName } from '@/ui-kit/pictures/Icon/Icon';
import { Turning } from './Spinning';

type Props = { name: IconName; size: number; color: string; isRotating: boolean };

const TURN_MS = 2000;

/** An icon that may turn endlessly, while something loads. */
export function TurningIcon({ name, size, color, isRotating }: Props) {
  const isStill = useReducedMotion();
  return (
    <Turning isTurning={isRotating && !isStill} roundMs={TURN_MS}>
      <Icon name={name} size={size} color={color} />
    </Turning>
  );
}
