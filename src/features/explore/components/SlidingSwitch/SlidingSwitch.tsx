import Feather from '@expo/vector-icons/Feather';
import { useEffect, useMemo, useState } from 'react';
import { ActivityIndicator, Animated, PanResponder, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { hasNativeDriver } from '@/platform/nativeDriver';
import { MText } from '@/ui-kit/MText/MText';
import { a11yLabel } from '@/ui-kit/util/a11y';
import { pressKey } from '@/ui-kit/util/pressKey';
import { TRAVEL, useStyles } from './SlidingSwitch.styles';

type Props = {
  title: string;
  isOn: boolean;
  disabled: boolean;
  onSlide: () => void;
};

/** Whoever lets go beyond this share of the way means it. */
const DECIDED = 0.75;

const move = (thumb: Animated.Value, toValue: number) =>
  Animated.timing(thumb, { toValue, duration: 150, useNativeDriver: hasNativeDriver }).start();

/** For what must not happen by a stray touch. The thumb waits at the far end while the switch is on. */
export function SlidingSwitch({ title, isOn, disabled, onSlide }: Props) {
  const { black } = useThemeColors();
  const styles = useStyles();
  const [thumb] = useState(() => new Animated.Value(0));
  const isIdle = isOn || disabled;

  useEffect(() => move(thumb, isOn ? TRAVEL : 0), [thumb, isOn]);

  const { panHandlers } = useMemo(() => {
    const letGo = (distance: number) => {
      if (distance < TRAVEL * DECIDED) return move(thumb, 0);
      move(thumb, TRAVEL);
      onSlide();
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => !isIdle,
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dx }) => thumb.setValue(Math.min(Math.max(dx, 0), TRAVEL)),
      onPanResponderRelease: (_, { dx }) => letGo(dx),
      onPanResponderTerminate: () => letGo(0),
    });
  }, [thumb, isIdle, onSlide]);

  const slideWithoutTouch = isIdle ? undefined : onSlide;
  return (
    <View
      {...a11yLabel(title)}
      {...panHandlers}
      {...pressKey('Enter', slideWithoutTouch)}
      accessible
      accessibilityActions={[{ name: 'activate' }]}
      accessibilityRole="switch"
      accessibilityState={{ checked: isOn, disabled }}
      onAccessibilityAction={slideWithoutTouch}
      style={[styles.track, disabled && styles.disabledTrack]}
      tabIndex={disabled ? -1 : 0}
    >
      <MText accessible={false} type="primarySmBoldUpper" numberOfLines={1} style={styles.title} title={title} />
      <Animated.View style={[styles.thumb, { transform: [{ translateX: thumb }] }]}>
        {isOn ? (
          <ActivityIndicator color={black[600]} />
        ) : (
          <Feather name="chevrons-right" size={28} color={disabled ? black[200] : black[600]} />
        )}
      </Animated.View>
    </View>
  );
}
