import { useThemeColors } from '@/foundation/store/theme';
import { RoundPicture } from '../Avatar/Avatar';

type Props = {
  text?: string | null;
  /** The diameter where there is no ring. */
  size?: number;
  /** From 0 to 1: draws a ring that is filled so far. */
  percentage?: number;
};

export function MFirstLetterAvatar({ text, size = 62, percentage }: Props) {
  const { accent } = useThemeColors();
  return (
    <RoundPicture
      name={text}
      color={accent[200]}
      size={size}
      percentage={percentage}
      letterType="secondary2XlExtraBold"
    />
  );
}
