/*
 * Places a question and a link in one row, where only the link reacts to a press. The question,
 * the hint and the handler come from the caller, while the link's text is translated here.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yLinkButton, getTestID } from '@/ui-kit/util/a11y';

/**
 * `name` is never displayed; it only builds the test IDs. For example, `coupon` passes
 * `have_a_coupon`, `coupon_add_link` and `coupon_add_link_text` to `getTestID`.
 */
type Props = { question: string; hint: string; name: string; onPress: () => void };

/** "Have a coupon code? Add it here" */
export function DiscountQuestion({ question, hint, name, onPress }: Props) {
  const { t } = useTranslation();
  const { primary } = useThemeColors();
  // Serves as both the visible text and the button's accessibility label. The inner text is
  // therefore not accessible itself, so that a screen reader doesn't stop at it separately.
  const link = t('subscription:addItHere');
  return (
    <View style={styles.row}>
      <LightText type="secondary2XsRegular" numberOfLines={1} testID={getTestID(`have_a_${name}`)} title={question} />
      <TouchableOpacity
        {...a11yLinkButton({ label: link, hint })}
        onPress={onPress}
        style={styles.link}
        testID={getTestID(`${name}_add_link`)}
      >
        <MText
          accessible={false}
          type="secondary2XsRegular"
          color={primary[100]}
          numberOfLines={1}
          testID={getTestID(`${name}_add_link_text`)}
          title={link}
        />
      </TouchableOpacity>
    </View>
  );
}

/**
 * The minimum height makes the area to press taller than the small text.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  link: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 7 },
});
