/*
 * Spins an icon for as long as `isRotating` holds. An effect loops one animated value from 0 to 1,
 * and the style maps that value to an angle.
 */
import Feather from '@expo/vector-icons/Feather';
import { type ComponentProps, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { hasNativeDriver } from '@/platform/nativeDriver';

export type IconName = ComponentProps<typeof Feather>['name'];
type Props = { name: IconName; size: number; color: string; isRotating: boolean };

const TURN_MS = 2000;

/** An icon that may turn endlessly, while something loads. */
export function TurningIcon({ name, size, color, isRotating }: Props) {
  // The initialiser keeps the same value across renders, so a new render doesn't replace the one
  // that the loop drives.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isRotating) return undefined;
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: TURN_MS,
        easing: Easing.linear,
        useNativeDriver: hasNativeDriver,
      }),
    );
    turning.start();
    // Ends the loop when the rotation is switched off or the icon unmounts.
    return () => turning.stop();
  }, [isRotating, turn]);
  // 0 and 360 degrees look alike and the easing is linear, so the restart can't be seen. After 500
  // ms the value is 0.25, which gives 90 degrees.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={isRotating && { transform: [{ rotate }] }}>
      <Feather name={name} size={size} color={color} />
    </Animated.View>
  );
}
