import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { makeStyles } from '@/foundation/store/theme';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { WEB_CATEGORY_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { getResponsiveSize } from '@/ui-kit/util/getResponsiveSize';

type Props = ViewProps & {
  image?: ImageAsset | null;
  imageTestID?: string;
  texts: ReactNode;
  /** Shown on the right of the upper row. */
  end?: ReactNode;
};

/** A card for something that the member owns or is buying. The upper row has an image and texts, and the details
 * (`children`) follow below a line. */
export function PictureCard({ image, imageTestID, texts, end, children, ...viewProps }: Props) {
  const styles = useStyles();
  const size = getResponsiveSize(56, 80, 80);
  return (
    <View {...viewProps} style={styles.card}>
      <View style={styles.upperRow}>
        <MImage
          imageAsset={image}
          imagePlaceHolder={WEB_CATEGORY_PLACEHOLDER}
          imageHeight={size}
          imageWidth={size}
          borderRadius={4}
          testID={imageTestID}
        />
        <View style={styles.texts}>{texts}</View>
        {end}
      </View>
      <View style={styles.lowerPart}>{children}</View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  card: { backgroundColor: colors.black[500], borderRadius: 8, padding: 12 },
  upperRow: { alignItems: 'center', flexDirection: 'row', gap: 12, paddingBottom: 12 },
  texts: { flex: 1, gap: 2 },
  lowerPart: { borderTopColor: colors.black[400], borderTopWidth: 1, gap: 12, paddingTop: 12 },
}));
