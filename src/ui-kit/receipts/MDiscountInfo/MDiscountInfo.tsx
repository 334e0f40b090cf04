/*
 * Draws a dark band with a title at the start and an already formatted amount at the end.
 */
import { View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { MText } from '@/ui-kit/text/MText/MText';
import { getTestID } from '@/ui-kit/util/a11y';

type Props = { title: string; amount?: string };

/** Shows by how much a coupon or value cards reduce the price. Renders nothing without an amount. */
export function MDiscountInfo({ title, amount }: Props) {
  const { primary } = useThemeColors();
  const styles = useStyles();
  // The hooks above must run before this return, because React needs the same hooks in each
  // render, even if the amount appears or disappears later. An empty string counts as no amount,
  // but a formatted zero such as "0 kr" is still shown.
  if (!amount) return null;
  return (
    <View style={styles.row}>
      <MText
        type="secondary2XsRegular"
        color={primary[100]}
        numberOfLines={2}
        style={styles.title}
        testID={getTestID('discount_info_title')}
        title={title}
      />
      <MText
        type="secondary2XsBold"
        color={primary[100]}
        numberOfLines={1}
        testID={getTestID('discount_info_amount')}
        title={amount}
      />
    </View>
  );
}

/**
 * The title's limit of 75% keeps space for the amount beside it.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    alignItems: 'center',
    backgroundColor: colors.black[500],
    borderRadius: 4,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 12,
  },
  title: { maxWidth: '75%' },
}));
