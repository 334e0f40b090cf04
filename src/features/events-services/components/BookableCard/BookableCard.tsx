/*
 * Lays out a pressable row with a picture first and a column of texts beside it: the name on top,
 * the caller's children below it, and the price pinned to the bottom right corner. Time and date
 * arrive as finished texts, while the price is formatted here. The height is fixed and exported
 * together with the gap, so a list can work out row positions without measuring.
 */
import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';
import type { ImageAsset, Money } from '@/foundation/models/records';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useCurrencyFormatter } from '@/foundation/store/useCurrencyFormatter';
import { useTranslation } from '@/foundation/util/translator';
import { CardImage } from '@/ui-kit/cards/CardImage/CardImage';
import { SERVICE_HEADER_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { MText } from '@/ui-kit/text/MText/MText';
import { a11yLinkButton, getTestID } from '@/ui-kit/util/a11y';
import { cardTouchProps } from '@/ui-kit/util/cardTouchProps';

/**
 * Used for the card's style and for the picture, so that the two stay equally high.
 */
const HEIGHT = 121;
const GAP = 15;
/**
 * The space that one card takes up in a list, with the margin below it: 121 + 15 = 136. After two
 * cards, the third starts at 272.
 */
export const BOOKABLE_ROW_HEIGHT = HEIGHT + GAP;

type Props = {
  bookingName: string;
  startTime: string;
  startDate: string;
  imageAsset?: ImageAsset | null;
  /**
   * Handed to the formatter even if undefined, so the price text is rendered in every case.
   */
  price?: Money;
  onPress: () => void;
  accessibilityHint?: string;
  testID: string;
  /** Prefix for the test ids of the name and the price. */
  testIDPrefix: string;
  /** Shown between the name and the price. */
  children: ReactNode;
};

/** The card layout shared by events and bookable service times. */
export function BookableCard({
  bookingName,
  startTime,
  startDate,
  imageAsset,
  price,
  onPress,
  accessibilityHint,
  testID,
  testIDPrefix,
  children,
}: Props) {
  const { t } = useTranslation();
  const { gray, primary } = useThemeColors();
  const { getFormattedPrice } = useCurrencyFormatter();
  const styles = useStyles();
  return (
    <TouchableOpacity
      {...a11yLinkButton({ hint: accessibilityHint })}
      {...cardTouchProps}
      onPress={onPress}
      style={styles.card}
      testID={testID}
    >
      <CardImage
        accessibilityLabel={t('accessibility:serviceCardStartTimeLabel', { startTime, startDate })}
        cardHeight={HEIGHT}
        imageAsset={imageAsset}
        imagePlaceHolder={SERVICE_HEADER_PLACEHOLDER}
        startTime={startTime}
      />
      <View style={styles.texts}>
        <MText
          type="primarySmBoldUpper"
          color={gray[100]}
          numberOfLines={1}
          testID={getTestID(`${testIDPrefix}_title`)}
          title={bookingName}
        />
        {children}
        <MText
          type="secondary2XsBold"
          color={primary[100]}
          style={styles.price}
          testID={getTestID(`${testIDPrefix}_price`)}
          title={getFormattedPrice(price)}
        />
      </View>
    </TouchableOpacity>
  );
}

/**
 * The card clips what doesn't fit its fixed height: the padding leaves 121 - 2 * 9 = 103 points
 * for the texts. The price is positioned absolutely and takes no room in the column, so long
 * children can run beneath it.
 */
const useStyles = makeStyles((colors) => ({
  card: {
    backgroundColor: colors.black[500],
    flexDirection: 'row',
    height: HEIGHT,
    marginBottom: GAP,
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: 3, paddingHorizontal: 16, paddingVertical: 9 },
  price: { bottom: 9, position: 'absolute', right: 16 },
}));
