import type { ImageResizeMode, StyleProp, ViewStyle } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { ProgressRing } from '@/ui-kit/charts/ProgressRing/ProgressRing';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';
import { Disc } from '../Disc/Disc';
import { Icon } from '../Icon/Icon';
import { type ImageSource, MImage } from '../MImage/MImage';

type ContentProps = {
  name?: string | null;
  image?: ImageAsset | null;
  source?: ImageSource | null;
  resizeMode?: ImageResizeMode;
  /** Shows an icon, even if there is an image or a name. */
  isAnonymous?: boolean;
  letterType?: MTextType;
  letterTestID?: string;
  imageTestID?: string;
};
type Props = ContentProps & {
  color?: string;
  size?: number;
  /** From 0 to 1. Shows a progress ring around the avatar; `color`, `size` and `style` are then ignored. */
  percentage?: number;
  style?: StyleProp<ViewStyle>;
};

/** A round image of a person or of an option in a list. Without an image, it shows the first letter of the name. */
export function Avatar({ color, size = 36, percentage, style, ...contentProps }: Props) {
  const content = <AvatarContent {...contentProps} />;
  // The ring has a size and a colour of its own.
  if (percentage !== undefined) return <ProgressRing percentage={percentage}>{content}</ProgressRing>;
  return (
    <Disc size={size} color={color} style={style}>
      {content}
    </Disc>
  );
}

const getFirstLetter = (name?: string | null) => [...(name || 'I')][0]?.toUpperCase();

function AvatarContent({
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
  const letter = <LightText accessible={false} type={letterType} title={getFirstLetter(name)} testID={letterTestID} />;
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
