import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { TurningIcon } from '@/ui-kit/pictures/SpinningIcon/SpinningIcon';
import type { PullToRefreshComponent } from './PullToRefresh.types';

/** The finger goes further than the badge. */
const RESISTANCE = 0.5;
const TOUCH_SLOP = 5;
const ENOUGH = 64;
const FARTHEST = 96;
const BADGE_SIZE = 40;

/** The browser's toolkit has no such control: it is told from the touches on a list that stands at its top. */
export const PullToRefresh: PullToRefreshComponent = ({ refreshing, onRefresh, progressViewOffset = 0, ...given }) => {
  const { gray } = useThemeColors();
  const styles = useStyles();
  const frame = useRef<View>(null);
  const [pulled] = useState(() => new Animated.Value(0));
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    const element = frame.current;
    const list = element instanceof HTMLElement ? element.firstElementChild : null;
    if (!(list instanceof HTMLElement)) return undefined;
    list.style.overscrollBehaviorY = 'contain'; // or the browser would load the whole page again
    let start = 0;
    let distance = 0;
    let touching = new AbortController();
    const pull = (to: number) => {
      // What lies under the finger must not take the end of the pull for a press: a scroll relieves it.
      if (distance < TOUCH_SLOP && to >= TOUCH_SLOP) list.dispatchEvent(new Event('scroll'));
      distance = to;
      pulled.setValue(to);
    };
    const follow = ({ touches: [touch] }: TouchEvent) => {
      if (touch) pull(Math.min(Math.max((touch.pageY - start) * RESISTANCE, 0), FARTHEST));
    };
    const letGo = () => {
      touching.abort();
      pull(0);
    };
    const end = () => {
      if (distance >= ENOUGH) refresh();
      letGo();
    };
    const begin = ({ target, touches: [touch, another] }: TouchEvent) => {
      letGo();
      if (list.scrollTop > 0 || !touch || another) return;
      start = touch.pageY;
      touching = new AbortController();
      const options = { passive: true, signal: touching.signal };
      // The list may draw itself anew under the finger. What has gone from the page still hears of its touch, alone.
      target?.addEventListener('touchmove', (event) => follow(event as TouchEvent), options);
      target?.addEventListener('touchend', end, options);
      target?.addEventListener('touchcancel', end, options);
    };
    list.addEventListener('touchstart', begin, { passive: true });
    // The toolkit looks where a scroll has ended a moment later. On a page that is hidden by then it finds the top, and
    // would draw only that when the page shows again.
    const shown = new ResizeObserver(() => list.scrollTop > 0 && list.dispatchEvent(new Event('scroll')));
    shown.observe(list);
    return () => {
      list.removeEventListener('touchstart', begin);
      touching.abort();
      shown.disconnect();
    };
  }, [pulled]);

  const opacity = pulled.interpolate({ inputRange: [0, ENOUGH], outputRange: [0, 1], extrapolate: 'clamp' });
  const rotate = pulled.interpolate({ inputRange: [0, FARTHEST], outputRange: ['0deg', '360deg'] });
  return (
    <View {...given} ref={frame}>
      {given.children}
      <Animated.View
        pointerEvents="none"
        style={[
          styles.badge,
          { top: progressViewOffset - BADGE_SIZE },
          refreshing ? styles.resting : { opacity, transform: [{ translateY: pulled }, { rotate }] },
        ]}
      >
        <TurningIcon name="loader" size={20} color={gray[100]} isRotating={refreshing} />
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
  resting: { transform: [{ translateY: ENOUGH }] },
}));
