import { useMemo } from 'react';
import { selectOrderForCart } from '@/features/commerce/store/orders/selectors';
import {
  setAllServiceOptions,
  setAllTimeOptions,
  setFacilityOptions,
} from '@/features/commerce/store/services/actions';
import { useBusinessUnitForPurchasableItems } from '@/features/commerce/useBusinessUnitForPurchasableItems';
import { VyrOrder } from '@/foundation/models/VyrOrder';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';
import { getServiceOptions, toggleOption } from './rules/serviceFilter';
import { getTimesOfDay, type TimeOfDayOption } from './rules/timesOfDay';

/** The service filter of the search form: its options, the selected ones, and functions to change the selection. The
 * options are "All" and the names of the services. */
export function useServiceFilter() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const products = useAppSelector((state) => state.services.serviceProducts);
  const storedNames = useAppSelector((state) => state.services.serviceOptionsForFilter);
  const allOption = t('groupActivity:all');
  const options = useMemo(() => getServiceOptions(products, allOption), [products, allOption]);
  // "All" means all services in the current list, which may have changed since the member selected "All".
  const selectedNames = storedNames.includes(allOption) ? options : storedNames;
  return {
    options,
    selectedNames,
    toggle: (name: string) => dispatch(setAllServiceOptions(toggleOption(options, selectedNames, name))),
    selectAll: () => dispatch(setAllServiceOptions(options)),
  };
}

const getName = ({ session }: TimeOfDayOption) => session;

/** The time-of-day filter of the search form: its options, the selected ones, and functions to change the selection. */
export function useTimeFilter() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const storedOptions = useAppSelector((state) => state.services.timeOptionsForFilter);
  const options = useMemo(() => getTimesOfDay(t), [t]);
  // Finds the options by start time, because the stored names may be in the previous language.
  const selectedNames = storedOptions.flatMap(({ startTime }) =>
    options.filter((option) => option.startTime === startTime).map(getName),
  );
  return {
    options,
    selectedNames,
    toggle: (name: string) => {
      // `toggleOption` works with names, but the store contains whole options.
      const newNames = toggleOption(options.map(getName), selectedNames, name);
      const newOptions = newNames.flatMap((newName) => options.filter((option) => getName(option) === newName));
      dispatch(setAllTimeOptions(newOptions));
    },
    selectAll: () => dispatch(setAllTimeOptions(options)),
  };
}

/** The facility filter of the search form. As long as something is in the cart, the filter is locked to the cart's
 * facility. */
export function useServiceFacilityFilter() {
  const dispatch = useAppDispatch();
  const cart = useAppSelector(selectOrderForCart);
  const facilities = useAppSelector((state) => state.businessUnits.businessUnits);
  const selectedName = useAppSelector((state) => state.services.facilityOptionsForFilter[0]);
  const currentFacilityId = useAppSelector((state) => state.businessUnits.currentBusinessUnitId);
  const [defaultFacility] = useBusinessUnitForPurchasableItems();
  const isLocked = !new VyrOrder(cart).isItemsForCartEmpty();
  const facilityOfCart = isLocked ? facilities?.find(({ id }) => id === cart?.businessUnit?.id) : undefined;
  // The filter stores only a name. If several facilities have this name, the current facility is preferred.
  const facilitiesWithName = facilities?.filter(({ name }) => name === selectedName) ?? [];
  const selectedFacility = facilitiesWithName.find(({ id }) => id === currentFacilityId) ?? facilitiesWithName[0];
  const facility = facilityOfCart ?? selectedFacility ?? defaultFacility;
  const selectFacility = (name: string | undefined) => {
    if (!name || name === facility?.name) return;
    dispatch(setAllServiceOptions([])); // clears the selection, because another facility offers other services
    dispatch(setFacilityOptions([name]));
  };
  return {
    facilities,
    facility,
    isLocked,
    selectFacility,
    selectDefaultFacility: () => selectFacility(defaultFacility?.name),
  };
}
