import { useReducedMotion } from '@/platform/reducedMotion';
import { Icon, type IconName } from '@/ui-kit/pictures/Icon/Icon';
import { Spinning } from './Spinning';

type Props = { name: IconName; size: number; color: string; isRotating: boolean };

const MS_PER_TURN = 2000;

/** An icon that can spin, for example while something loads. It stays still if the device is set to reduce motion. */
export function SpinningIcon({ name, size, color, isRotating }: Props) {
  const isMotionReduced = useReducedMotion();
  return (
    <Spinning isSpinning={isRotating && !isMotionReduced} msPerTurn={MS_PER_TURN}>
      <Icon name={name} size={size} color={color} />
    </Spinning>
  );
}
