/*
 * Draws a track with a thumb that follows the finger, and calls `onSlide` when the thumb is
 * released far enough to the right. The track itself handles the touch: it notes where the touch
 * began, moves the animated value during the drag, and decides on release. `isOn` belongs to the
 * parent, and an effect moves the thumb when it changes. Keyboards and screen readers skip the
 * drag and call `onSlide` directly.
 */
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Animated, type GestureResponderEvent, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { hasNativeDriver } from '@/platform/nativeDriver';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yLabel } from '@/ui-kit/util/a11y';
import { getKeyPressProps } from '@/ui-kit/util/getKeyPressProps';
import { THUMB_TRAVEL, useStyles } from './SlidingSwitch.styles';

type Props = {
  title: string;
  isOn: boolean;
  disabled: boolean;
  onSlide: () => void;
};

/** How far the member must drag the thumb to turn the switch on, as a share of the whole distance. */
const MIN_SLIDE_SHARE = 0.75;

const animateThumb = (thumb: Animated.Value, toValue: number) =>
  Animated.timing(thumb, { toValue, duration: 150, useNativeDriver: hasNativeDriver }).start();

/** A switch that the member has to drag, for actions that an accidental touch must not start. The thumb stays at the
 * far end while `isOn` is true. */
export function SlidingSwitch({ title, isOn, disabled, onSlide }: Props) {
  const { black } = useThemeColors();
  const styles = useStyles();
  const [thumb] = useState(() => new Animated.Value(0));
  // A ref, because a new start position needs no render.
  const touchStart = useRef(0);
  const canSlide = !isOn && !disabled;

  useEffect(() => animateThumb(thumb, isOn ? THUMB_TRAVEL : 0), [thumb, isOn]);

  // Measured from where the touch began, so a drag can start anywhere on the track. Dragging left
  // gives 0, and dragging past the end gives 190.
  const getSlideDistance = ({ nativeEvent }: GestureResponderEvent) =>
    Math.min(Math.max(nativeEvent.pageX - touchStart.current, 0), THUMB_TRAVEL);
  const handleRelease = (event: GestureResponderEvent) => {
    // The limit is 190 * 0.75 = 142.5, so 143 turns the switch on and 142 doesn't. `canSlide` is
    // checked again because the props may have changed during the drag.
    const isFarEnough = canSlide && getSlideDistance(event) > THUMB_TRAVEL * MIN_SLIDE_SHARE;
    animateThumb(thumb, isFarEnough ? THUMB_TRAVEL : 0);
    if (isFarEnough) onSlide();
  };

  // The title is gone after a third of the way, about 63. At 30, its opacity is about 0.53.
  const titleOpacity = thumb.interpolate({
    inputRange: [0, THUMB_TRAVEL / 3],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  /** For keyboards and screen readers, which can't drag. */
  const activateWithoutTouch = canSlide ? onSlide : undefined;
  return (
    <View
      {...a11yLabel(title)}
      {...getKeyPressProps(activateWithoutTouch)}
      accessible
      accessibilityActions={[{ name: 'activate' }]}
      accessibilityRole="switch"
      aria-checked={isOn}
      aria-disabled={disabled}
      onAccessibilityAction={activateWithoutTouch}
      onResponderGrant={({ nativeEvent }) => {
        touchStart.current = nativeEvent.pageX;
      }}
      onResponderMove={(event) => thumb.setValue(getSlideDistance(event))}
      onResponderRelease={handleRelease}
      onResponderTerminate={() => animateThumb(thumb, 0)}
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
