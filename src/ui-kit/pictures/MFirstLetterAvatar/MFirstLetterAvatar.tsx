import { useThemeColors } from '@/foundation/store/theme';
import { ProgressRing } from '@/ui-kit/charts/ProgressRing/ProgressRing';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { Disc } from '../Disc/Disc';

type Props = {
  text?: string;
  /** The diameter where there is no ring. */
  size?: number;
  /** From 0 to 1: draws a ring that is filled so far. */
  percentage?: number;
};

export function MFirstLetterAvatar({ text, size = 62, percentage }: Props) {
  const { accent } = useThemeColors();
  const letter = <LightText type="secondary2XlExtraBold" title={text} />;
  return percentage === undefined ? (
    <Disc size={size} color={accent[200]}>
      {letter}
    </Disc>
  ) : (
    <ProgressRing percentage={percentage}>{letter}</ProgressRing>
  );
}
