import { useThemeColors } from '@/foundation/store/theme';
import { MText, type MTextProps } from '../MText/MText';

/** Text in the light colour that most of the app uses on its dark background. */
export function LightText(props: Omit<MTextProps, 'color'>) {
  return <MText color={useThemeColors().gray[100]} {...props} />;
}
