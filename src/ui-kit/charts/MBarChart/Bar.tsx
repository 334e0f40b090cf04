/*
 * Draws one bar of a chart and its label, both positioned absolutely around `centreX` within the
 * parent's bar area. The parent computes the sizes and owns the selection, so the bar only reports
 * presses and changes its colours through `isSelected`. The touch area carries the full spoken
 * text, which is why the visible label is hidden from screen readers.
 */
import { Animated, StyleSheet, TouchableOpacity, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { Gradient } from '@/ui-kit/pictures/Gradient/Gradient';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton, a11yInaccessibleWithChildren } from '@/ui-kit/util/a11y';
import { useFadeAnimation } from '@/ui-kit/util/useFadeAnimation';
import { getVisitsText } from './getVisitsText';

type Props = {
  /** A week, a year or the key of a month, such as "jan". */
  label: string;
  /**
   * Used only for the spoken text. The bar's size comes from `height`, which the parent has
   * already scaled.
   */
  count: number;
  width: number;
  height: number;
  centreX: number;
  growDurationMs: number;
  isSelected: boolean;
  onPress: () => void;
};

/**
 * The lower end of the gradient of an unselected bar. A selected bar passes the same colour twice,
 * which gives a flat fill.
 */
const BOTTOM_COLOR = '#656778';
const LABEL_WIDTH = 76;
const MIN_TOUCH_WIDTH = 44;

/** A bar with its label below the chart. The bar grows from the bottom when it appears. */
export function Bar({ label, count, width, height, centreX, growDurationMs, isSelected, onPress }: Props) {
  const { t } = useTranslation();
  const { gray, primary } = useThemeColors();
  const styles = useStyles();
  const scaleY = useFadeAnimation(growDurationMs, 0, 1); // scales the bar instead of fading it
  const periodName = t(`profilePage:${label}`, label); // only months have a translation
  // Narrow bars get a wider touch area without looking wider. A 40-point bar centred at 90 is
  // touchable from 68 to 112, and `alignItems` keeps the bar itself in the middle.
  const touchWidth = Math.max(width, MIN_TOUCH_WIDTH);
  return (
    <>
      <TouchableOpacity
        {...a11yButton({ label: `${periodName}: ${getVisitsText(t, count)}` })}
        onPress={onPress}
        style={[styles.touchArea, { left: centreX - touchWidth / 2, width: touchWidth }]}
      >
        <Animated.View style={[styles.bar, { height, width, transform: [{ scaleY }] }]}>
          <Gradient
            colors={isSelected ? [primary[200], primary[200]] : [gray[400], BOTTOM_COLOR]}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      </TouchableOpacity>
      <View {...a11yInaccessibleWithChildren()} style={[styles.label, { left: centreX - LABEL_WIDTH / 2 }]}>
        <MText accessible={false} color={gray[400]} numberOfLines={1} style={styles.labelText} title={periodName} />
      </View>
    </>
  );
}

/**
 * The touch area spans the parent's full height, so even a bar of height 0 can be pressed.
 * `transformOrigin` is needed for the growth from the bottom, since scaling works from the centre
 * by default. The label hangs 32 points below the bars, within the 40 points of padding that the
 * chart reserves there.
 */
const useStyles = makeStyles((_, fonts) => ({
  touchArea: { alignItems: 'center', bottom: 0, justifyContent: 'flex-end', position: 'absolute', top: 0 },
  bar: { transformOrigin: 'bottom' },
  label: { alignItems: 'center', bottom: -32, position: 'absolute', width: LABEL_WIDTH },
  labelText: { fontFamily: fonts.secondaryRegular, fontSize: 15, lineHeight: 22 },
}));
