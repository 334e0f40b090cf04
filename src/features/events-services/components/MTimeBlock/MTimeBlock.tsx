/*
 * Stacks a title and a description in a block as wide as its parent, and passes colours and
 * alignment on unchanged.
 */
import type { TextStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { MCardDescription } from '@/ui-kit/cards/MCardDescription/MCardDescription';
import { MCardTitle } from '@/ui-kit/cards/MCardTitle/MCardTitle';

type Props = {
  text1: string;
  text2: string;
  color1?: string;
  color2?: string;
  /**
   * Applies to the first line only; the second gets no alignment from here.
   */
  alignText1?: TextStyle['textAlign'];
};

/** Two lines of text, such as a start time and a duration. */
export function MTimeBlock({ text1, text2, color1, color2, alignText1 }: Props) {
  return (
    <View style={styles.block}>
      <MCardTitle text={text1} color={color1} alignText={alignText1} />
      <MCardDescription text={text2} color={color2} />
    </View>
  );
}

const styles = StyleSheet.create({ block: { width: '100%' } });
