import { StyleSheet, View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { CardImage } from '@/ui-kit/cards/CardImage/CardImage';
import { BOOKING_CARD_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { MText } from '@/ui-kit/text/MText/MText';
import type { BookingStatus } from '../../rules/bookingStatus';
import { CARD_HEIGHT } from './cardSizes';

type Props = { imageAsset?: ImageAsset | null; status?: BookingStatus; startTime: string };

const labelKeys: Partial<Record<BookingStatus, TranslationKey>> = {
  Booked: 'bookingsPage:booked',
  'In queue': 'bookingsPage:inQueue',
  Cancelled: 'bookingsPage:cancelled',
  'Drop in': 'bookingsPage:dropIn',
};

/** Longer labels, such as "Auf Warteliste", get a smaller font, so that they aren't cut off. */
const MAX_LENGTH_OF_LARGE_LABEL = 12;

/** The image of a booking card, covered by a label such as "Booked". If the status has no label, the image shows the
 * start time instead. */
export function BookingCardImage({ imageAsset, status, startTime }: Props) {
  const { t } = useTranslation();
  const { accent, gray } = useThemeColors();
  const labelKey = status && labelKeys[status];
  const label = labelKey && t(labelKey);
  const overlayColors: Partial<Record<BookingStatus, string>> = {
    Booked: accent[1700],
    'In queue': accent[2100],
    Cancelled: accent[1300],
    'Drop in': gray[400],
  };
  return (
    <CardImage
      cardHeight={CARD_HEIGHT}
      imageAsset={imageAsset}
      imagePlaceHolder={BOOKING_CARD_PLACEHOLDER}
      startTime={startTime}
      startTimeTestID="booking_card_image_start_time"
    >
      {label ? (
        <View style={[styles.overlay, { backgroundColor: setOpacity(overlayColors[status] ?? gray[400], 0.7) }]}>
          <MText
            type={label.length > MAX_LENGTH_OF_LARGE_LABEL ? 'secondaryBaseExtraBold' : 'secondaryMdExtraBold'}
            color={gray[100]}
            numberOfLines={1}
            style={styles.label}
            testID="booking_card_status"
            textAlign="center"
            title={label}
          />
        </View>
      ) : null}
    </CardImage>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  /** Reads from bottom to top, along the full height of the card. */
  label: { maxWidth: CARD_HEIGHT, paddingHorizontal: 10, transform: [{ rotate: '270deg' }], width: CARD_HEIGHT },
});
