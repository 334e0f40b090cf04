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
import { getTimesOfDay } from './rules/timesOfDay';

export function useServiceChoice() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const products = useAppSelector((state) => state.services.serviceProducts);
  const stored = useAppSelector((state) => state.services.serviceOptionsForFilter);
  const all = t('groupActivity:all');
  const options = useMemo(() => getServiceOptions(products, all), [products, all]);
  const chosen = stored.includes(all) ? options : stored; // also those that came after the choice
  return {
    options,
    chosen,
    toggle: (name: string) => dispatch(setAllServiceOptions(toggleOption(options, chosen, name))),
    chooseAll: () => dispatch(setAllServiceOptions(options)),
  };
}

export function useTimeChoice() {
  const dispatch = useAppDispatch();
  const { t } = useTranslation();
  const chosen = useAppSelector((state) => state.services.timeOptionsForFilter);
  const options = useMemo(() => getTimesOfDay(t), [t]);
  // Their names may be of the language before.
  const chosenNames = chosen.flatMap(({ startTime }) =>
    options.filter((option) => option.startTime === startTime).map(({ session }) => session),
  );
  return {
    options,
    chosenNames,
    toggle: (name: string) => {
      const names = toggleOption(
        options.map(({ session }) => session),
        chosenNames,
        name,
      );
      dispatch(setAllTimeOptions(names.flatMap((session) => options.filter((option) => option.session === session))));
    },
    chooseAll: () => dispatch(setAllTimeOptions(options)),
  };
}

/** Whose services are looked for: the member's own facility or another one, unless the cart has decided that. */
export function useFacilityOfServices() {
  const dispatch = useAppDispatch();
  const cart = useAppSelector(selectOrderForCart);
  const facilities = useAppSelector((state) => state.businessUnits.businessUnits);
  const chosenName = useAppSelector((state) => state.services.facilityOptionsForFilter[0]);
  const ownId = useAppSelector((state) => state.businessUnits.currentBusinessUnitId);
  const [ownFacility] = useBusinessUnitForPurchasableItems();
  const isFixed = !new VyrOrder(cart).isItemsForCartEmpty();
  const facilityOfCart = isFixed ? facilities?.find(({ id }) => id === cart?.businessUnit?.id) : undefined;
  const chosen = facilities?.filter(({ name }) => name === chosenName) ?? [];
  const facility = facilityOfCart ?? chosen.find(({ id }) => id === ownId) ?? chosen[0] ?? ownFacility;
  const choose = (name: string | undefined) => {
    if (!name || name === facility?.name) return;
    dispatch(setAllServiceOptions([])); // another facility has other services
    dispatch(setFacilityOptions([name]));
  };
  return { facilities, facility, isFixed, choose, chooseOwn: () => choose(ownFacility?.name) };
}
