import { StyleSheet, View } from 'react-native';
import type { ImageAsset } from '@/foundation/models/records';
import { useThemeColors } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { CardPicture } from '@/ui-kit/cards/CardImage/CardImage';
import { BOOKING_CARD_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { MText } from '@/ui-kit/text/MText/MText';
import type { BookingStatus } from '../../rules/bookingStatus';
import { CARD_HEIGHT } from './cardSizes';

type Props = { imageAsset?: ImageAsset | null; status?: BookingStatus; startTime: string };

const labels: Partial<Record<BookingStatus, TranslationKey>> = {
  Booked: 'bookingsPage:booked',
  'In queue': 'bookingsPage:inQueue',
  Cancelled: 'bookingsPage:cancelled',
  'Drop in': 'bookingsPage:dropIn',
};

/** "Auf Warteliste" would be cut. */
const MOST_LARGE_LETTERS = 12;

/** The picture of a card under the word on it, or under the start time while the class can be booked. */
export function BookingCardImage({ imageAsset, status, startTime }: Props) {
  const { t } = useTranslation();
  const { accent, gray } = useThemeColors();
  const key = status && labels[status];
  const label = key && t(key);
  const overlays: Partial<Record<BookingStatus, string>> = {
    Booked: accent[1700],
    'In queue': accent[2100],
    Cancelled: accent[1300],
    'Drop in': gray[400],
  };
  return (
    <CardPicture
      cardHeight={CARD_HEIGHT}
      imageAsset={imageAsset}
      imagePlaceHolder={BOOKING_CARD_PLACEHOLDER}
      startTime={startTime}
      startTimeTestID="booking_card_image_start_time"
    >
      {label ? (
        <View style={[styles.overlay, { backgroundColor: setOpacity(overlays[status] ?? gray[400], 0.7) }]}>
          <MText
            type={label.length > MOST_LARGE_LETTERS ? 'secondaryBaseExtraBold' : 'secondaryMdExtraBold'}
            color={gray[100]}
            numberOfLines={1}
            style={styles.label}
            testID="booking_card_status"
            textAlign="center"
            title={label}
          />
        </View>
      ) : null}
    </CardPicture>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  /** Read from the bottom up, along the whole height. */
  label: { maxWidth: CARD_HEIGHT, paddingHorizontal: 10, transform: [{ rotate: '270deg' }], width: CARD_HEIGHT },
});
