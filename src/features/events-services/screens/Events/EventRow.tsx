/*
 * Maps one event to a card in the list of events. The picture isn't part of the event: it is
 * looked up through the event's product, and handed on with the event when the row is pressed.
 */
import { memo } from 'react';
import { GROUP_ACTIVITY_CENTERED_IMG_WIDTH } from '@/foundation/config/constants';
import { extractEventsImage, ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import type { ClubEvent, EventProduct, ImageAsset } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { getFormattedStartTime } from '@/foundation/util/dateFormats';
import { useCurrentLanguage } from '@/foundation/util/translator';
import { MEventCard } from '../../components/MEventCard/MEventCard';

type Props = {
  event: ClubEvent;
  facilityName: string;
  products: EventProduct[];
  /**
   * The image is null when none could be picked, so the receiver has to handle that.
   */
  onPress: (event: ClubEvent, image: ImageAsset | null) => void;
};

/**
 * Created once and shared by the rows, since it depends only on a constant.
 */
const RENDITION = ImageSelectionOptionsFactory.byWidth(GROUP_ACTIVITY_CENTERED_IMG_WIDTH);

/**
 * `memo` skips a render only if all four props are the same references as before. A caller that
 * passes a new `products` array or a new `onPress` function each time makes the rows render again.
 */
export const EventRow = memo(function EventRow({ event, facilityName, products, onPress }: Props) {
  const language = useCurrentLanguage();
  const { getLocaleDate } = useDateTimeHelper();
  const { name, duration, occasions, slots, price, eventProduct } = event;
  // An event whose product isn't in the list passes undefined here, and the row is still drawn.
  const image = extractEventsImage(
    products.find(({ id }) => id === eventProduct?.id),
    RENDITION,
  );
  return (
    <MEventCard
      bookingName={name}
      startTime={getFormattedStartTime(occasions?.startTime, null, true, language)} // always in the 24-hour format
      startDate={getLocaleDate(duration?.start)}
      endDate={getLocaleDate(duration?.end)}
      location={facilityName}
      availableSlots={slots?.leftToBook}
      occasion={String(occasions?.numberOf ?? '')}
      price={price}
      imageAsset={image}
      onPress={() => onPress(event, image)}
    />
  );
});
