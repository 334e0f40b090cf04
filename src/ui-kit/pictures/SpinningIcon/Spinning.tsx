/*
 * Rotates its children by looping a value from 0 to 1 and mapping it to an angle. Without
 * `isSpinning`, the rotation is dropped and the children stand upright.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { SpinningComponent } from './Spinning.types';

export const Spinning: SpinningComponent = ({ isSpinning, msPerTurn, children }) => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isSpinning) return undefined;
    const animation = Animated.loop(
      Animated.timing(progress, { toValue: 1, duration: msPerTurn, easing: Easing.linear, useNativeDriver: true }),
    );
    animation.start();
    // Also runs when `msPerTurn` changes, so the old loop ends before the new one starts.
    return () => animation.stop();
  }, [isSpinning, msPerTurn, progress]);
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return <Animated.View style={isSpinning && { transform: [{ rotate }] }}>{children}</Animated.View>;
};
