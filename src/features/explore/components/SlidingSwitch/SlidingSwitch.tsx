import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Animated, type GestureResponderEvent, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { hasNativeDriver } from '@/platform/nativeDriver';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yLabel } from '@/ui-kit/util/a11y';
import { pressKey } from '@/ui-kit/util/getKeyPressProps';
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
  const touchStart = useRef(0);
  const canSlide = !isOn && !disabled;

  useEffect(() => move(thumb, isOn ? TRAVEL : 0), [thumb, isOn]);

  const getDistance = ({ nativeEvent }: GestureResponderEvent) =>
    Math.min(Math.max(nativeEvent.pageX - touchStart.current, 0), TRAVEL);
  const letGo = (event: GestureResponderEvent) => {
    const isDecided = canSlide && getDistance(event) > TRAVEL * DECIDED;
    move(thumb, isDecided ? TRAVEL : 0);
    if (isDecided) onSlide();
  };

  const titleOpacity = thumb.interpolate({ inputRange: [0, TRAVEL / 3], outputRange: [1, 0], extrapolate: 'clamp' });
  const slideWithoutTouch = canSlide ? onSlide : undefined;
  return (
    <View
      {...a11yLabel(title)}
      {...pressKey(slideWithoutTouch)}
      accessible
      accessibilityActions={[{ name: 'activate' }]}
      accessibilityRole="switch"
      aria-checked={isOn}
      aria-disabled={disabled}
      onAccessibilityAction={slideWithoutTouch}
      onResponderGrant={({ nativeEvent }) => {
        touchStart.current = nativeEvent.pageX;
      }}
      onResponderMove={(event) => thumb.setValue(getDistance(event))}
      onResponderRelease={letGo}
      onResponderTerminate={() => move(thumb, 0)}
      onResponderTerminationRequest={() => false}
      onStartShouldSetResponder={() => canSlide}
      style={[styles.track, disabled && styles.disabledTrack]}
      tabIndex={disabled ? -1 : 0}
    >
      <Animated.View style={{ opacity: titleOpacity }}>
        <MText accessible={false} type="primarySmBoldUpper" numberOfLines={1} style={styles.title} title={title} />
      </Animated.View>
      <Animated.View style={[styles.thumb, { transform: [{ translateX: thumb }] }]}>
        {isOn ? (
          <ActivityIndicator color={black[600]} />
        ) : (
          <Icon name="chevrons-right" size={28} color={disabled ? black[200] : black[600]} />
        )}
      </Animated.View>
    </View>
  );
}
