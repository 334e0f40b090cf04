/*
 * Renders a product card with texts on the left and an image on the right, in a shop form and a
 * cart form chosen by `screen`. In the shop form, the button runs `select`, which reports the
 * choice to the parent, with an amount if the buyer may set one. The entered amount and its error
 * flag live here and are shared with the price field, while the parent decides on selection and
 * can ask for a reset. In the cart form, a disabled stepper shows the quantity and a remove button
 * can appear.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { MStepper } from '@/ui-kit/buttons/MStepper/MStepper';
import { MValueCardEditablePrice } from '@/ui-kit/fields/MValueCardEditablePrice/MValueCardEditablePrice';
import { CloseCircleIcon } from '@/ui-kit/pictures/CloseCircleIcon/CloseCircleIcon';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { WEB_CATEGORY_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton, a11yGroup, getTestID } from '@/ui-kit/util/a11y';
import { cardTouchProps } from '@/ui-kit/util/cardTouchProps';
import { MValueCardBanner } from '../MValueCardBanner/MValueCardBanner';
import { MValueCardText } from '../MValueCardText/MValueCardText';

type Props = {
  title: string;
  /** May be HTML. */
  description?: string;
  /** The unit of the price, such as "per pc.". */
  period?: string;
  /**
   * Already formatted for display. It is not shown on the card when the buyer can choose the
   * amount, but still goes into the hint for screen readers.
   */
  price?: string;
  image?: ImageAsset | null;
  bannerText?: string;
  bannerBackgroundColor?: string;
  /** "cart" for an item that is already in the cart. Its card has a Remove button instead of a Select button. */
  screen?: 'cart';
  /** True locks the amount that the buyer has entered. The card has a frame unless this is false. */
  selected?: boolean;
  /**
   * Makes the area with the texts and image pressable. Without it, that area is a plain group.
   */
  onPressReadMore?: () => void;
  /** Called with the amount in minor units, such as cents, if the buyer can choose the amount. */
  onPressSelect?: (amount?: number) => void;
  allowOptionalAmount?: boolean;
  /** The currency of the amount. Defaults to the club's own. */
  currency?: string;
  /** Clears the entered amount when it changes to true. */
  resetPrice?: boolean;
  /**
   * Read only in the cart form, where a missing quantity is shown as 1.
   */
  quantity?: string;
  /**
   * The remove button needs this, `orderId` and the callback. An ID of 0 counts as missing.
   */
  id?: number;
  orderId?: number;
  /**
   * Takes the order first and the item second, the reverse of the order in which the props are
   * listed.
   */
  removeCartItemFromOrder?: (orderId: number, id: number) => void;
};

/** A product that is for sale or already in the cart. */
export function MCartItem({
  title,
  description = '',
  period = '',
  price = '',
  image,
  bannerText,
  bannerBackgroundColor,
  screen,
  selected,
  onPressReadMore,
  onPressSelect,
  allowOptionalAmount = false,
  currency,
  resetPrice = false,
  quantity,
  id,
  orderId,
  removeCartItemFromOrder,
}: Props) {
  const { t } = useTranslation();
  const { black, primary, transparent } = useThemeColors();
  const styles = useStyles();
  // Undefined until the buyer enters an amount. The price field writes it through `setAmount`.
  const [amount, setAmount] = useState<number>();
  const [isAmountMissing, setIsAmountMissing] = useState(false);
  // Runs after the first render and whenever `resetPrice` changes. The parent therefore has to set
  // it back to false before it can clear another amount.
  useEffect(() => {
    if (resetPrice) setAmount(undefined);
  }, [resetPrice]);

  // Reports a fixed-price product at once and without an argument, but an amount chosen by the
  // buyer only after checking it.
  const select = () => {
    if (!allowOptionalAmount) {
      onPressSelect?.();
      return;
    }
    // Undefined and 0 both count as missing. With no amount, the flag turns true and the parent is
    // not called. With 2500, the flag turns false and the parent receives 2500, so a second press
    // after a correction also removes the error.
    setIsAmountMissing(!amount);
    if (amount) onPressSelect?.(amount);
  };
  // Shared by both wrappers below, so the card reads the same whether or not it can be pressed.
  // The label keeps the title as given, while the card displays it in capitals.
  const accessibilityTexts = {
    label: title,
    hint: t('accessibility:cartItemHint', { title, description, price }),
  };
  // Built once because the wrapper varies: a touchable or a plain view. The gradient ends at 1.2
  // times the image height, so its middle stop lies at 0.6. The shade begins there and is about
  // two thirds of the way to `black[600]` at the bottom edge.
  const cardContent = (
    <>
      <View style={styles.half}>
        <View style={styles.details}>
          <MValueCardText
            title={title.toUpperCase()}
            description={description}
            allowOptionalAmount={allowOptionalAmount}
            showReadMore={!screen}
          />
          {allowOptionalAmount ? null : (
            <View style={styles.priceRow}>
              <LightText
                type="secondary3XsRegular"
                numberOfLines={1}
                testID={getTestID('card_period_text')}
                title={period}
              />
              <MText
                type="primaryMdBoldUpper"
                color={primary[100]}
                numberOfLines={1}
                testID={getTestID('card_price_text')}
                title={price}
              />
            </View>
          )}
        </View>
      </View>
      <View style={styles.half}>
        <MImage imageAsset={image} imagePlaceHolder={WEB_CATEGORY_PLACEHOLDER} />
        <LinearGradient
          colors={[transparent, transparent, black[600]]}
          end={{ x: 0.5, y: 1.2 }}
          style={StyleSheet.absoluteFill}
        />
        {bannerText ? <MValueCardBanner bannerText={bannerText} bannerBackgroundColor={bannerBackgroundColor} /> : null}
      </View>
    </>
  );
  // The amount field, the button or stepper and the remove button are siblings of the pressable
  // area, not children. They lie on top of it, so pressing one of them does not also call
  // `onPressReadMore`.
  return (
    <View style={[styles.card, selected !== false && styles.framed]}>
      {onPressReadMore ? (
        <TouchableOpacity
          {...a11yButton(accessibilityTexts)}
          {...cardTouchProps}
          onPress={onPressReadMore}
          style={styles.halves}
          testID={getTestID('card_item')}
        >
          {cardContent}
        </TouchableOpacity>
      ) : (
        <View {...a11yGroup(accessibilityTexts)} style={styles.halves} testID={getTestID('card_item')}>
          {cardContent}
        </View>
      )}
      {allowOptionalAmount ? (
        <View style={styles.amount}>
          <MValueCardEditablePrice
            currency={currency}
            maxLength={7}
            optionalAmount={amount}
            optionalAmountValidation={isAmountMissing}
            selected={selected}
            setOptionalAmount={setAmount}
            setOptionalAmountValidation={setIsAmountMissing}
          />
        </View>
      ) : null}
      <View style={styles.control}>
        {screen ? (
          <MStepper label={quantity || '1'} product={title} disabled />
        ) : (
          <MButton
            accessibilityHint={title}
            buttonType="cta_1_outlined"
            onPress={select}
            style={styles.select}
            testID={getTestID('select_button')}
            title={t('profilePage:select')}
          />
        )}
      </View>
      {screen && orderId && id && removeCartItemFromOrder ? (
        <TouchableOpacity
          {...a11yButton({ label: t('accessibility:removeButton'), hint: title })}
          onPress={() => removeCartItemFromOrder(orderId, id)}
          style={styles.remove}
          testID={getTestID('card_remove_button')}
        >
          <CloseCircleIcon />
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

/**
 * Fixed, because the amount field and the controls are positioned from the bottom edge and take up
 * no space in the layout.
 */
const HEIGHT = 162;
/** Enlarges the touch area of the remove button, which is small. */
const TOUCH_PADDING = 10;

/**
 * `box-none` lets presses on the empty parts of `control` through to the card, while its button
 * still works. `remove` is moved outwards by its own padding, so the icon stays put when the
 * padding changes: `right` is -10 - 10 = -20, and 10 of padding brings the icon back to -10. It
 * sticks out of the card, so hiding the card's overflow would clip it.
 */
const useStyles = makeStyles((colors) => ({
  card: { backgroundColor: colors.black[500], borderColor: colors.transparent, borderWidth: 1, height: HEIGHT },
  framed: { borderColor: colors.primary[100] },
  halves: { flex: 1, flexDirection: 'row' },
  half: { overflow: 'hidden', width: '50%' },
  details: { flex: 1, justifyContent: 'space-between', padding: 10 },
  priceRow: {
    alignItems: 'baseline',
    columnGap: 6,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
  },
  amount: { bottom: 8, left: 10, position: 'absolute', width: '45%' },
  control: {
    alignItems: 'center',
    bottom: 10,
    pointerEvents: 'box-none',
    position: 'absolute',
    right: 0,
    width: '50%',
  },
  select: { minWidth: 80, width: 'auto' },
  remove: {
    padding: TOUCH_PADDING,
    position: 'absolute',
    right: -10 - TOUCH_PADDING,
    top: -15 - TOUCH_PADDING,
    zIndex: 1,
  },
}));
