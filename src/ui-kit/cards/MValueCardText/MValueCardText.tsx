import { StyleSheet, View } from 'react-native';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';
import { getSimpleTextFormatWithRegex } from '@/ui-kit/util/htmlText';

type Props = {
  title: string;
  /** May be HTML. */
  description?: string;
  /** Shortens the description, because the field for the amount needs the space. */
  allowOptionalAmount?: boolean;
  /** Despite its name, doesn't show a link. It only shortens the description by one line. */
  showReadMore?: boolean;
};

/** The title and the description of a product. The two flags only shorten the description. */
export function MValueCardText({ title, description, allowOptionalAmount = false, showReadMore = false }: Props) {
  const linesWithFixedPrice = showReadMore ? 4 : 5;
  const descriptionLines = allowOptionalAmount ? 2 : linesWithFixedPrice; // the field for the amount needs space
  return (
    <View style={styles.texts}>
      <LightText type="primaryXsBold" numberOfLines={2} testID={getTestID('card_title_text')} title={title} />
      <LightText
        type="secondary3XsRegular"
        numberOfLines={descriptionLines}
        testID={getTestID('card_description_text')}
        title={getSimpleTextFormatWithRegex(description)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ texts: { gap: 6 } });
