import type { ImageResizeMode, StyleProp, ViewStyle } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { ProgressRing } from '@/ui-kit/charts/ProgressRing/ProgressRing';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';
import { Disc } from '../Disc/Disc';
import { Icon } from '../Icon/Icon';
import { MImage, type PictureSource } from '../MImage/MImage';

type ContentProps = {
  name?: string | null;
  image?: ImageAsset | null;
  source?: PictureSource | null;
  resizeMode?: ImageResizeMode;
  /** An icon stands for everyone, whether there is a picture or not. */
  isAnonymous?: boolean;
  letterType?: MTextType;
  letterTestID?: string;
  imageTestID?: string;
};
type Props = ContentProps & {
  color?: string;
  size?: number;
  /** From 0 to 1: draws a ring that is filled so far, in place of the colour and size. */
  percentage?: number;
  style?: StyleProp<ViewStyle>;
};

/** What a person or an option of a list is known by: its picture, or the first letter of its name. */
export function RoundPicture({ color, size = 36, percentage, style, ...content }: Props) {
  return percentage === undefined ? (
    <Disc size={size} color={color} style={style}>
      <PictureOrLetter {...content} />
    </Disc>
  ) : (
    <ProgressRing percentage={percentage}>
      <PictureOrLetter {...content} />
    </ProgressRing>
  );
}

const getLetter = (name?: string | null) => [...(name || 'I')][0]?.toUpperCase();

function PictureOrLetter({
  name,
  image,
  source,
  resizeMode,
  isAnonymous,
  letterType = 'secondaryLgBold',
  letterTestID,
  imageTestID,
}: ContentProps) {
  const { primary } = useThemeColors();
  if (isAnonymous) return <Icon name="user" size={50} color={primary[200]} />;
  const letter = <LightText accessible={false} type={letterType} title={getLetter(name)} testID={letterTestID} />;
  if (!image && !source) return letter;
  return (
    <MImage
      fallback={letter}
      imageAsset={image}
      source={source ?? undefined}
      style={{ resizeMode }}
      testID={imageTestID}
    />
  );
}
