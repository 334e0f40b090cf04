import type { ImageAsset } from '@/foundation/models/records';
import { LightText } from '@/ui-kit/text/LightText/LightText';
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
  return (
    <Disc size={size} color={color}>
      {image ? (
        <MImage imageAsset={image} testID={imageTestID} />
      ) : (
        <LightText accessible={false} type={letterType} title={getLetter(name)} testID={letterTestID} />
      )}
    </Disc>
  );
}
