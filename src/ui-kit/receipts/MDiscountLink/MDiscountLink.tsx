/*
 * Offers up to three ways into two actions. A value card can be added through the banner or
 * through the question below it, and both call the same handler. A coupon code has only its
 * question. The enabling flags come from the caller, and this component keeps no state of its own:
 * it just reports presses.
 */
import { TouchableOpacity, View } from 'react-native';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yButton, getTestID } from '@/ui-kit/util/a11y';
import { DiscountQuestion } from './DiscountQuestion';

type Props = {
  /**
   * Must be set for the banner as well as for the value card question.
   */
  valueCardEnabled?: boolean;
  /** Shows a banner that offers to pay with one of the member's value cards. */
  valueCardBannerEnabled?: boolean;
  couponCodeEnabled?: boolean;
  onPressValueCardAdd: () => void;
  onPressCouponCodeAdd: () => void;
};

/** Offers to add a value card or a coupon code, if the facility accepts them. */
export function MDiscountLink({
  valueCardEnabled = false,
  valueCardBannerEnabled = false,
  couponCodeEnabled = false,
  onPressValueCardAdd,
  onPressCouponCodeAdd,
}: Props) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  const styles = useStyles();
  // Without this return, the block would still draw the bottom line of `questions` with nothing
  // above it. The banner flag needs no check here, since it has no effect on its own: with only
  // `valueCardBannerEnabled` set, nothing is rendered. The return comes after the hooks, so that
  // their order stays the same when the flags change.
  if (!valueCardEnabled && !couponCodeEnabled) return null;
  // Used both as the label of the whole banner and as its visible text. The inner text is marked
  // as not accessible, so that a screen reader meets the banner as one button.
  const bannerText = t('subscription:youHaveAPersonalValueCardAvailableClickHereToUseIt');
  return (
    <View style={styles.block}>
      {valueCardEnabled && valueCardBannerEnabled ? (
        <TouchableOpacity
          {...a11yButton({ label: bannerText })}
          onPress={onPressValueCardAdd}
          style={styles.banner}
          testID={getTestID('value_card_available_banner')}
        >
          <MText
            accessible={false}
            type="secondary2XsRegular"
            color={primary[100]}
            numberOfLines={2}
            testID={getTestID('value_card_available_banner_text')}
            title={bannerText}
          />
        </TouchableOpacity>
      ) : null}
      <View style={styles.questions}>
        {valueCardEnabled ? (
          <DiscountQuestion
            question={t('subscription:haveAValueCard')}
            hint={t('accessibility:valueCardAdd')}
            name="value_card"
            onPress={onPressValueCardAdd}
          />
        ) : null}
        {couponCodeEnabled ? (
          <DiscountQuestion
            question={t('subscription:haveACouponCode')}
            hint={t('accessibility:couponCodeAdd')}
            name="coupon_code"
            onPress={onPressCouponCodeAdd}
          />
        ) : null}
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  block: { gap: 12 },
  banner: {
    backgroundColor: colors.primary[600],
    borderRadius: 4,
    justifyContent: 'center',
    minHeight: 44,
    padding: 12,
  },
  questions: { borderBottomColor: colors.gray[200], borderBottomWidth: 2, gap: 4, paddingBottom: 12 },
}));
