import { useThemeColors } from '@/foundation/store/theme';
import { MText, type MTextProps } from '../MText/MText';

/** Text as most of the app has it: light on the dark page. */
export function LightText(props: Omit<MTextProps, 'color'>) {
  return <MText color={useThemeColors().gray[100]} {...props} />;
}
