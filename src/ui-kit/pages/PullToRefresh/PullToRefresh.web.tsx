import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { SpinningIcon } from '@/ui-kit/pictures/SpinningIcon/SpinningIcon';
import type { PullToRefreshComponent } from './PullToRefresh.types';

/** The badge moves half as far as the finger. */
const RESISTANCE = 0.5;
/** A shorter movement still counts as a tap. */
const TOUCH_SLOP = 5;
const REFRESH_DISTANCE = 64;
const MAX_DISTANCE = 96;
const BADGE_SIZE = 40;

/** Replaces React Native's refresh control, which does nothing in browsers. Follows the touches on a list that is
 * scrolled to its top, and calls `onRefresh` when the member has pulled it down far enough. */
export const PullToRefresh: PullToRefreshComponent = ({
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  ...viewProps
}) => {
  const { gray } = useThemeColors();
  const styles = useStyles();
  const container = useRef<View>(null);
  const [pullDistance] = useState(() => new Animated.Value(0));
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    const element = container.current;
    const list = element instanceof HTMLElement ? element.firstElementChild : null;
    if (!(list instanceof HTMLElement)) return undefined;
    list.style.overscrollBehaviorY = 'contain'; // otherwise the browser would reload the whole page
    let startY = 0;
    let distance = 0;
    let touchListeners = new AbortController();
    const setDistance = (newDistance: number) => {
      // A scroll event cancels the press on the item under the finger. Otherwise the end of the pull would count as a
      // tap on it.
      if (distance < TOUCH_SLOP && newDistance >= TOUCH_SLOP) list.dispatchEvent(new Event('scroll'));
      distance = newDistance;
      pullDistance.setValue(newDistance);
    };
    const handleTouchMove = ({ touches: [touch] }: TouchEvent) => {
      if (touch) setDistance(Math.min(Math.max((touch.pageY - startY) * RESISTANCE, 0), MAX_DISTANCE));
    };
    const reset = () => {
      touchListeners.abort();
      setDistance(0);
    };
    const handleTouchEnd = () => {
      if (distance >= REFRESH_DISTANCE) refresh();
      reset();
    };
    const handleTouchStart = ({ target, touches: [touch, secondTouch] }: TouchEvent) => {
      reset();
      if (list.scrollTop > 0 || !touch || secondTouch) return;
      startY = touch.pageY;
      touchListeners = new AbortController();
      const options = { passive: true, signal: touchListeners.signal };
      // Listens on the touched element, not on the list: if the list re-renders and removes the element, the browser
      // sends the events only to the removed element.
      target?.addEventListener('touchmove', (event) => handleTouchMove(event as TouchEvent), options);
      target?.addEventListener('touchend', handleTouchEnd, options);
      target?.addEventListener('touchcancel', handleTouchEnd, options);
    };
    list.addEventListener('touchstart', handleTouchStart, { passive: true });
    // Makes the list read its scroll position again when a hidden page becomes visible, which changes the list's size.
    // If the page was hidden right after a scroll, the list has read a position of 0, and would only render its first
    // items.
    const visibilityObserver = new ResizeObserver(() => list.scrollTop > 0 && list.dispatchEvent(new Event('scroll')));
    visibilityObserver.observe(list);
    return () => {
      list.removeEventListener('touchstart', handleTouchStart);
      touchListeners.abort();
      visibilityObserver.disconnect();
    };
  }, [pullDistance]);

  const opacity = pullDistance.interpolate({
    inputRange: [0, REFRESH_DISTANCE],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  const rotate = pullDistance.interpolate({ inputRange: [0, MAX_DISTANCE], outputRange: ['0deg', '360deg'] });
  return (
    <View {...viewProps} ref={container}>
      {viewProps.children}
      <Animated.View
        pointerEvents="none"
        style={[
          styles.badge,
          { top: progressViewOffset - BADGE_SIZE },
          refreshing ? styles.resting : { opacity, transform: [{ translateY: pullDistance }, { rotate }] },
        ]}
      >
        <SpinningIcon name="loader" size={20} color={gray[100]} isRotating={refreshing} />
      </Animated.View>
    </View>
  );
};

const useStyles = makeStyles((colors) => ({
  badge: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: colors.primary[200],
    borderRadius: BADGE_SIZE / 2,
    height: BADGE_SIZE,
    justifyContent: 'center',
    position: 'absolute',
    width: BADGE_SIZE,
  },
  resting: { transform: [{ translateY: REFRESH_DISTANCE }] },
}));
