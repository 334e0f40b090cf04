import { StyleSheet, View } from 'react-native';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { getSimpleTextFormatWithRegex } from '@/ui-kit/util/htmlText';

type Props = {
  title: string;
  /** May be HTML. */
  description?: string;
  /** The amount to choose takes the room of two lines. */
  allowOptionalAmount?: boolean;
  showReadMore?: boolean;
};

export function MValueCardText({ title, description, allowOptionalAmount = false, showReadMore = false }: Props) {
  const linesBesidePrice = showReadMore ? 4 : 5;
  return (
    <View style={styles.texts}>
      <LightText type="primaryXsBold" numberOfLines={2} testID={getTestID('card_title_text')} title={title} />
      <LightText
        type="secondary3XsRegular"
        numberOfLines={allowOptionalAmount ? 2 : linesBesidePrice}
        testID={getTestID('card_description_text')}
        title={getSimpleTextFormatWithRegex(description)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ texts: { gap: 6 } });
