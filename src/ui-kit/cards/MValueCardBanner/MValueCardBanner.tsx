import { StyleSheet, View } from 'react-native';
import { isColor, setOpacity } from '@/foundation/util/colors';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getTestID } from '@/ui-kit/util/a11y';

type Props = {
  bannerText: string;
  /** Entered by the club, so it might not be a valid colour. */
  bannerBackgroundColor?: string;
  /** "detail" makes the banner larger, for the page of a single product. */
  type?: string;
};

/** A banner across the top of a product's image. */
export function MValueCardBanner({ bannerText, bannerBackgroundColor = '', type }: Props) {
  const isLarge = type === 'detail';
  const backgroundColor = isColor(bannerBackgroundColor) ? setOpacity(bannerBackgroundColor, 0.8) : undefined;
  return (
    <View style={[styles.strip, { backgroundColor, height: isLarge ? 41 : 23 }]}>
      <LightText
        type={isLarge ? 'primaryLgBold' : 'primary2XsBold'}
        numberOfLines={1}
        testID={getTestID('value_card_banner_text')}
        title={bannerText.toUpperCase()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { alignItems: 'center', justifyContent: 'center', left: 0, position: 'absolute', right: 0, top: 0 },
});
