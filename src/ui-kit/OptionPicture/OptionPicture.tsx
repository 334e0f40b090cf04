/*
 * Draws an option's image, or a coloured circle with an initial if the image is null or absent.
 * The two cases carry separate test IDs.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { MImage } from '../MImage/MImage';
import { MText } from '../MText/MText';

/**
 * The radius of 18, for the image and in `circle`, is half of this. Change them together, or the
 * picture is no longer round.
 */
const DIAMETER = 36;

type Props = { name?: string; image?: ImageAsset | null; color?: string; testID?: string; imageTestID?: string };

/** The round picture before the name of an option; its first letter where it has none. */
export function OptionPicture({ name, image, color, testID, imageTestID }: Props) {
  // Stands before the early return, because hooks must run in the same order on every render.
  const colors = useThemeColors();
  if (image) {
    return (
      <MImage imageAsset={image} imageHeight={DIAMETER} imageWidth={DIAMETER} borderRadius={18} testID={imageTestID} />
    );
  }
  // The name "anna" gives "A"; an empty or absent name gives "I".
  return (
    <View style={[styles.circle, { backgroundColor: color }]}>
      <MText
        accessible={false}
        type="secondaryLgBold"
        color={colors.gray[100]}
        title={(name || 'I').charAt(0).toUpperCase()}
        testID={testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', borderRadius: 18, height: 36, justifyContent: 'center', width: 36 },
});
