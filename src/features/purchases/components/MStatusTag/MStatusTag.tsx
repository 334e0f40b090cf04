/*
 * Draws a short status text, optionally with a coloured dot to its left.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { MText } from '@/ui-kit/text/MText/MText';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';

type Props = {
  text?: string;
  textType?: MTextType;
  textColor?: string;
  hasLeftDot?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Falls back to `textColor`, so dot and text match unless told otherwise. The default refers to
   * another prop, so `textColor` must stay before it in the parameter list.
   */
  dotColor?: string;
};

export function MStatusTag({
  text = '',
  textType = 'secondarySmRegular',
  textColor,
  hasLeftDot = false,
  textStyle,
  dotColor = textColor,
}: Props) {
  return (
    <View style={styles.tag}>
      {hasLeftDot ? <View style={[styles.dot, { backgroundColor: dotColor }]} /> : null}
      <MText type={textType} color={textColor} style={[styles.text, textStyle]} textAlign="center" title={text} />
    </View>
  );
}

/**
 * A radius of half the size makes the dot a circle. The text may shrink, so a long one wraps
 * instead of pushing past the edge.
 */
const styles = StyleSheet.create({
  tag: { alignItems: 'center', flexDirection: 'row', gap: 6 },
  dot: { borderRadius: 4, height: 8, width: 8 },
  text: { flexShrink: 1 },
});
