import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { TextLink } from '@/ui-kit/buttons/TextLink/TextLink';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';

type Props = { question: string; hint: string; name: string; onPress: () => void };

/** A question followed by a link, such as "Have a coupon code? Add it here". `name` is part of the test ids. */
export function DiscountQuestion({ question, hint, name, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <LightText type="secondary2XsRegular" numberOfLines={1} testID={getTestID(`have_a_${name}`)} title={question} />
      <TextLink
        variant="besideQuestion"
        title={t('subscription:addItHere')}
        hint={hint}
        onPress={onPress}
        testID={getTestID(`${name}_add_link`)}
        textTestID={getTestID(`${name}_add_link_text`)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
});
