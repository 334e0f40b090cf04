/*
 * Shows a title in one fixed text type on a single line, leaving the colour and alignment to the
 * caller.
 */
import type { TextStyle } from 'react-native';
import { MText } from '@/ui-kit/text/MText/MText';

type Props = { text?: string; color?: string; alignText?: TextStyle['textAlign'] };

export function MCardTitle({ text, color, alignText = 'left' }: Props) {
  return <MText type="secondaryBaseExtraBold" color={color} numberOfLines={1} textAlign={alignText} title={text} />;
}
