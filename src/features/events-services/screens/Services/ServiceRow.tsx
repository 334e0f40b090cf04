/*
 * Turns one bookable time into a service card. The time supplies the texts, slots and price, the
 * matching product supplies the picture, and a press hands the whole time back to the page.
 */
import { memo } from 'react';
import type { BookableTime } from '@/features/commerce/store/services/actions';
import { GROUP_ACTIVITY_CENTERED_IMG_WIDTH } from '@/foundation/config/constants';
import { extractServiceImage, ImageSelectionOptionsFactory } from '@/foundation/models/imageAssets';
import type { ServiceProduct } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { MServiceCard } from '../../components/MServiceCard/MServiceCard';

/**
 * Created once for the module, because it is the same for each row.
 */
const RENDITION = ImageSelectionOptionsFactory.byWidth(GROUP_ACTIVITY_CENTERED_IMG_WIDTH);

type Props = {
  time: BookableTime;
  facilityName: string;
  products: ServiceProduct[];
  onPress: (time: BookableTime) => void;
};

/**
 * `memo` skips rendering while the props are identical, so the caller must pass a stable `onPress`
 * and `products`. An inline function from the caller would make each row render again.
 */
export const ServiceRow = memo(function ServiceRow({ time, facilityName, products, onPress }: Props) {
  const { t } = useTranslation();
  const { getFormattedDuration, getLocaleDate, getLocaleTime } = useDateTimeHelper();
  const { name, serviceId, duration, availableSlots, capacity, price, selectableResources = [] } = time;
  // Undefined if the time has no resources, which is why its name and type are read with `?.`
  // below. With two or more, the card shows the "view resources" text instead of a name, but the
  // type still comes from the first one.
  const [resource] = selectableResources;
  const hasSeveralResources = selectableResources.length > 1;
  return (
    <MServiceCard
      startTime={getLocaleTime(duration.start)}
      startDate={getLocaleDate(duration.start)}
      duration={getFormattedDuration(duration.start, duration.end)}
      bookingName={name}
      location={facilityName}
      availableSlots={availableSlots}
      capacity={capacity}
      price={price}
      imageAsset={extractServiceImage(
        products.find(({ id }) => id === serviceId),
        RENDITION,
      )}
      selectableResource={hasSeveralResources ? t('bookingsPage:viewResources') : resource?.name}
      resourceType={resource?.type}
      multipleInstructors={hasSeveralResources}
      onPress={() => onPress(time)}
    />
  );
});
