import { StyleSheet, View } from 'react-native';
import {
  CLASS_OR_SERVICE_CARD_IMAGE_RATIO_FOR_LARGER_SCREENS,
  CLASS_OR_SERVICE_CARD_IMAGE_RATIO_FOR_SMALLER_SCREENS,
} from '@/foundation/config/constants';
import type { ImageAsset } from '@/foundation/models/records';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { setOpacity } from '@/foundation/util/colors';
import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { MImage } from '@/ui-kit/pictures/MImage/MImage';
import { BOOKING_CARD_PLACEHOLDER } from '@/ui-kit/pictures/MImage/placeholders';
import { Shade } from '@/ui-kit/pictures/Shade/Shade';
import { MText } from '@/ui-kit/text/MText/MText';
import { isLargerThanBreakpoint } from '@/ui-kit/util/breakpoints';
import type { BookingStatus } from '../../rules/bookingStatus';
import { CARD_HEIGHT } from './cardSizes';

type Props = { imageAsset?: ImageAsset | null; status?: BookingStatus; startTime: string };

const labels: Partial<Record<BookingStatus, TranslationKey>> = {
  Booked: 'bookingsPage:booked',
  'In queue': 'bookingsPage:inQueue',
  Cancelled: 'bookingsPage:cancelled',
  'Drop in': 'bookingsPage:dropIn',
};

/** The picture of a card under the word on it, or under the start time while the class can be booked. */
export function BookingCardImage({ imageAsset, status, startTime }: Props) {
  const { t } = useTranslation();
  const { accent, black, gray } = useThemeColors();
  const styles = useStyles();
  const label = status && labels[status];
  const overlays: Partial<Record<BookingStatus, string>> = {
    Booked: accent[1700],
    'In queue': accent[2100],
    Cancelled: accent[1300],
    'Drop in': gray[400],
  };
  const ratio = isLargerThanBreakpoint('sm')
    ? CLASS_OR_SERVICE_CARD_IMAGE_RATIO_FOR_LARGER_SCREENS
    : CLASS_OR_SERVICE_CARD_IMAGE_RATIO_FOR_SMALLER_SCREENS;
  const width = CARD_HEIGHT * ratio;
  return (
    <View style={{ width }}>
      <MImage
        imageAsset={imageAsset}
        imageHeight={CARD_HEIGHT}
        imagePlaceHolder={BOOKING_CARD_PLACEHOLDER}
        imageWidth={width}
      />
      {label ? (
        <View style={[styles.overlay, { backgroundColor: setOpacity(overlays[status] ?? gray[400], 0.7) }]}>
          <MText
            type="secondaryMdExtraBold"
            color={gray[100]}
            numberOfLines={1}
            style={styles.label}
            testID="booking_card_status"
            textAlign="center"
            title={t(label)}
          />
        </View>
      ) : (
        <Shade colors={[black[600], black[0]]} locations={[0, 0.5]} style={styles.shade}>
          <MText
            type="primarySmBoldUpper"
            color={gray[100]}
            numberOfLines={1}
            testID="booking_card_image_start_time"
            textAlign="center"
            title={startTime}
          />
        </Shade>
      )}
    </View>
  );
}

const useStyles = makeStyles(() => ({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  /** Read from the bottom up, along the whole height. */
  label: { maxWidth: CARD_HEIGHT, paddingHorizontal: 10, transform: [{ rotate: '270deg' }], width: CARD_HEIGHT },
  shade: { ...StyleSheet.absoluteFill, paddingTop: 16 },
}));
