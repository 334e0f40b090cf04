/*
 * Stacks a heading above a smaller line, which is left out if its label is missing or empty.
 * Without a colour prop, a text keeps the colour of its type.
 */
import { View } from 'react-native';
import { MText } from '../MText/MText';

type Props = { primaryLabel?: string; secondaryLabel?: string; primaryColor?: string; secondaryColor?: string };

/** A heading with an optional second line. */
export function MLabelBlockOne({ primaryLabel, secondaryLabel, primaryColor, secondaryColor }: Props) {
  return (
    <View>
      <MText accessibilityRole="header" type="primaryMdBoldUpper" color={primaryColor} title={primaryLabel} />
      {secondaryLabel ? <MText type="secondaryMdBold" color={secondaryColor} title={secondaryLabel} /> : null}
    </View>
  );
}
