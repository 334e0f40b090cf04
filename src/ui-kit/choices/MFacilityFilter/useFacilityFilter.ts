import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { VyrOrder } from '@/foundation/models/VyrOrder';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { type FacilityChoice, getFacilityOptions, getOnlyFacility } from '@/ui-kit/rules/facilities';
import { useCompareStrings } from '@/ui-kit/rules/useCompareStrings';
import type { FacilityFilterProps } from './MFacilityFilter';

type Drawer = 'REGION' | 'FACILITY';

const refusals: Record<Drawer, TranslationKey> = {
  REGION: 'services:unableToChangeRegionToastMsg',
  FACILITY: 'services:unableToChangeFacilityToastMsg',
};

export function useFacilityFilter({
  regions,
  businessUnits,
  currentBusinessUnit,
  selectedFacility,
  setSelectedFacility,
  considerOnGoingOrder,
  orderDetails,
}: FacilityFilterProps) {
  const { t } = useTranslation();
  const { compareStrings } = useCompareStrings();
  const showToast = useShowToast();
  const [chosenRegion, setChosenRegion] = useState<string>();
  const [openDrawer, setOpenDrawer] = useState<Drawer | null>(null);
  const all = t('common:all');
  const onlyRegion = regions?.length === 1 ? regions[0] : undefined;
  const region = onlyRegion ?? chosenRegion;

  const choose = (facility: FacilityChoice | null, regionName?: string) => {
    setSelectedFacility(facility && { id: facility.id, name: facility.name });
    setChosenRegion(regionName || all);
    setOpenDrawer(null);
  };
  const chooseRegion = (name: string) => choose(getOnlyFacility(businessUnits, name, all), name);
  const chooseFacility = (facility: FacilityChoice) =>
    choose(facility, businessUnits?.find(({ id }) => id === facility.id)?.region?.name);

  const press = (drawer: Drawer) => {
    const isRefused = considerOnGoingOrder && !new VyrOrder(orderDetails).isItemsForCartEmpty();
    if (isRefused) showToast(t(refusals[drawer]), 'error');
    else setOpenDrawer(drawer);
  };

  // What the member does not choose. By id, because callers may build their records anew at each drawing.
  const onlyFacility = onlyRegion && !selectedFacility ? getOnlyFacility(businessUnits, onlyRegion, all) : null;
  const given = currentBusinessUnit ?? onlyFacility;
  const takeGiven = useEffectEvent(() => given && choose(given, currentBusinessUnit?.region?.name));
  const givenId = given?.id;
  useEffect(() => {
    if (givenId) takeGiven();
  }, [givenId]);

  const facilities = useMemo(
    () => getFacilityOptions(businessUnits, region, all, compareStrings),
    [businessUnits, region, all, compareStrings],
  );
  return { region, facilities, openDrawer, setOpenDrawer, press, chooseRegion, chooseFacility };
}
