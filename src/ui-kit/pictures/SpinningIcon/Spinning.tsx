import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import type { TurningComponent } from './Spinning.types';

export const Turning: TurningComponent = ({ isTurning, roundMs, children }) => {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isTurning) return undefined;
    const turning = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration: roundMs, easing: Easing.linear, useNativeDriver: true }),
    );
    turning.start();
    return () => turning.stop();
  }, [isTurning, roundMs, turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return <Animated.View style={isTurning && { transform: [{ rotate }] }}>{children}</Animated.View>;
};
