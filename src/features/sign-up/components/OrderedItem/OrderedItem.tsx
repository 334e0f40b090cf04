/*
 * Lays out one item of an order as a row with a square image, the title and the price, and leaves
 * the rest to the caller. `children` go into the title's column and `footer` into a separate strip
 * below the row, which is left out together with its line when there is no footer. The component
 * keeps no state and prints the price as it gets it, so the text must already be formatted.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { makeStyles } from '@/foundation/store/theme';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { WEB_CATEGORY_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yGroup, getTestID } from '@/ui-kit/util/a11y';

type Props = {
  /** Prefix of all test ids in the component. */
  name: 'cart_item' | 'other_item';
  /**
   * Read with the title as the accessibility hint of the whole item.
   */
  spokenHint: string;
  image?: ImageAsset | null;
  title?: string;
  price?: string;
  /** Shown below the title. */
  children?: ReactNode;
  /** Shown at the bottom, below a line. */
  footer?: ReactNode;
};

export function OrderedItem({ name, spokenHint, image, title, price, children, footer }: Props) {
  const styles = useStyles();
  return (
    <View {...a11yGroup({ label: title, hint: spokenHint })} style={styles.card} testID={getTestID(name)}>
      <View style={styles.row}>
        <MImage imageAsset={image} imagePlaceHolder={WEB_CATEGORY_PLACEHOLDER} imageHeight={80} imageWidth={80} />
        <View style={styles.texts}>
          <LightText type="secondaryBaseBold" numberOfLines={1} testID={getTestID(`${name}_title`)} title={title} />
          {children}
        </View>
        <View style={styles.price}>
          <LightText
            type="secondarySmBold"
            numberOfLines={2}
            textAlign="right"
            testID={getTestID(`${name}_price`)}
            title={price}
          />
        </View>
      </View>
      {footer ? <View style={styles.footer}>{footer}</View> : null}
    </View>
  );
}

/**
 * The texts take the width that the image and the price leave over. The price may use at most 30%
 * of the row, so a long one wraps to its second line instead of squeezing out the title. The row
 * has no padding, so the image touches the card's edge and needs `overflow` to get rounded
 * corners.
 */
const useStyles = makeStyles((colors) => ({
  card: { backgroundColor: colors.black[500], borderRadius: 8, overflow: 'hidden' },
  row: { alignItems: 'center', flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4, paddingVertical: 8 },
  price: { maxWidth: '30%', paddingRight: 12 },
  footer: { borderColor: colors.black[400], borderTopWidth: 1, flexDirection: 'row', gap: 16, padding: 12 },
}));
