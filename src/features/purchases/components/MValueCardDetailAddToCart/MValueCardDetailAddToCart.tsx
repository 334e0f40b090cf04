import { View } from 'react-native';
import type { ValueCardProduct } from '@/foundation/models/records';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';

type Props = {
  valueCard: ValueCardProduct;
  addToCart: (valueCard: ValueCardProduct) => void;
  /** True if the value card is already in the cart. */
  selected?: boolean;
  /** True if the buyer chooses the amount of the card. They must enter it before they press the button. */
  allowOptionalAmount?: boolean;
  optionalAmount?: number;
  setOptionalAmountValidation: (isMissing: boolean) => void;
};

/** The button that adds a value card to the cart. The quantity next to it is always 1, because value cards are bought
 * one at a time. */
export function MValueCardDetailAddToCart({
  valueCard,
  addToCart,
  selected = false,
  allowOptionalAmount = false,
  optionalAmount,
  setOptionalAmountValidation,
}: Props) {
  const { t } = useTranslation();
  const { gray } = useThemeColors();
  const styles = useStyles();
  const handlePress = () => {
    if (selected) return;
    const isAmountMissing = allowOptionalAmount && !optionalAmount;
    setOptionalAmountValidation(isAmountMissing);
    if (!isAmountMissing) addToCart(valueCard);
  };
  return (
    <View style={{ gap: 8 }}>
      <LightText type="secondary2XsRegular" title={t('valueCards:quantity')} />
      <View style={styles.row}>
        <View style={styles.quantity}>
          <LightText
            type="secondaryMdBold"
            accessibilityHint={t('accessibility:quantitySelector')}
            testID={getTestID('quantity_text')}
            title="1"
          />
          <Icon name="chevron-down" size={20} color={gray[100]} />
        </View>
        <MButton
          buttonType="large_contained"
          onPress={handlePress}
          style={styles.button}
          testID={getTestID('add_to_cart_button')}
          title={t(selected ? 'common:addedToCart' : 'common:addToCart')}
        />
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: 16 },
  quantity: {
    alignItems: 'center',
    backgroundColor: colors.black[500],
    borderRadius: 4,
    flexDirection: 'row',
    gap: 12,
    height: 48,
    paddingHorizontal: 16,
  },
  button: { flex: 1 },
}));
