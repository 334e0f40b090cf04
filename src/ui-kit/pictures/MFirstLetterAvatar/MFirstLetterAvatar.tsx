import { useThemeColors } from '@/foundation/store/theme';
import { Avatar } from '../Avatar/Avatar';

type Props = {
  /** The member's name, of which only the first letter is shown. */
  text?: string | null;
  /** The diameter. Ignored if `percentage` is set. */
  size?: number;
  /** From 0 to 1. Shows a progress ring around the letter. */
  percentage?: number;
};

export function MFirstLetterAvatar({ text, size = 62, percentage }: Props) {
  const { accent } = useThemeColors();
  return (
    <Avatar name={text} color={accent[200]} size={size} percentage={percentage} letterType="secondary2XlExtraBold" />
  );
}
