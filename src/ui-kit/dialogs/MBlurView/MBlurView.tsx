import { BlurView } from 'expo-blur';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { watchReducedTransparency } from '@/platform/reducedTransparency';

type Props = { blurAmount?: number; opacity?: number };

/** Dims and blurs the page behind a dialog or sheet. If the member has chosen reduced transparency in the system
 * settings, covers the page with white instead. */
export function MBlurView({ blurAmount = 80, opacity = 0.9 }: Props) {
  const { gray } = useThemeColors();
  const [isTransparencyReduced, setIsTransparencyReduced] = useState(false);
  useEffect(() => watchReducedTransparency(setIsTransparencyReduced), []);
  return isTransparencyReduced ? (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: gray[100], opacity }]} />
  ) : (
    <BlurView tint="dark" intensity={blurAmount} style={[StyleSheet.absoluteFill, { opacity }]} />
  );
}
