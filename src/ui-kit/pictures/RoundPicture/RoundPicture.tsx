import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { MText } from '@/ui-kit/text/MText/MText';
import type { MTextType } from '@/ui-kit/text/MText/textTypes';
import { Disc } from '../Disc/Disc';
import { MImage } from '../MImage/MImage';

type Props = {
  name?: string;
  image?: ImageAsset | null;
  color?: string;
  size?: number;
  letterType?: MTextType;
  letterTestID?: string;
  imageTestID?: string;
};

const getLetter = (name?: string) => [...(name || 'I')][0]?.toUpperCase();

/** What a person or an option of a list is known by: its picture, or the first letter of its name. */
export function RoundPicture({
  name,
  image,
  color,
  size = 36,
  letterType = 'secondaryLgBold',
  letterTestID,
  imageTestID,
}: Props) {
  const { gray } = useThemeColors();
  return (
    <Disc size={size} color={color}>
      {image ? (
        <MImage imageAsset={image} testID={imageTestID} />
      ) : (
        <MText accessible={false} type={letterType} color={gray[100]} title={getLetter(name)} testID={letterTestID} />
      )}
    </Disc>
  );
}
