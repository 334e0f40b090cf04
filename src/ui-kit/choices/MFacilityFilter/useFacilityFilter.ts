import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { VyrOrder } from '@/foundation/models/VyrOrder';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import type { TranslationKey } from '@/translations/tables';
import { type FacilityChoice, getFacilityOptions, getOnlyFacility } from '@/ui-kit/rules/facilities';
import { useCompareStrings } from '@/ui-kit/rules/useCompareStrings';
import type { FacilityFilterProps } from './MFacilityFilter';

type Drawer = 'REGION' | 'FACILITY';

const lockedMessageKeys: Record<Drawer, TranslationKey> = {
  REGION: 'services:unableToChangeRegionToastMsg',
  FACILITY: 'services:unableToChangeFacilityToastMsg',
};

/** Calls `select` with the preselected facility at first, and again whenever it changes. Compares the ids, because the
 * parent may pass a new object on every render. */
const usePreselection = (facility: FacilityChoice | null, select: (facility: FacilityChoice) => void) => {
  const selectFacility = useEffectEvent(() => facility && select(facility));
  const facilityId = facility?.id;
  useEffect(() => {
    if (facilityId) selectFacility();
  }, [facilityId]);
};

/** Keeps the selected region and the open drawer of `MFacilityFilter`. The parent keeps the selected facility. */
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
  const [selectedRegion, setSelectedRegion] = useState<string>();
  const [openDrawer, setOpenDrawer] = useState<Drawer | null>(null);
  const allRegions = t('common:all');
  const onlyRegion = regions?.length === 1 ? regions[0] : undefined;
  const region = onlyRegion ?? selectedRegion;

  const applySelection = (facility: FacilityChoice | null, regionName?: string) => {
    setSelectedFacility(facility && { id: facility.id, name: facility.name });
    setSelectedRegion(regionName || allRegions);
    setOpenDrawer(null);
  };
  /** If the region has only one facility, selects that, too. Otherwise, deselects the facility. */
  const selectRegion = (name: string) => applySelection(getOnlyFacility(businessUnits, name, allRegions), name);
  const selectFacility = (facility: FacilityChoice) =>
    applySelection(facility, businessUnits?.find(({ id }) => id === facility.id)?.region?.name);

  const openDrawerUnlessLocked = (drawer: Drawer) => {
    const isLockedByCart = considerOnGoingOrder && !new VyrOrder(orderDetails).isItemsForCartEmpty();
    if (isLockedByCart) showToast(t(lockedMessageKeys[drawer]), 'error');
    else setOpenDrawer(drawer);
  };

  // Preselects the current facility. If there is none, preselects the only facility of the only region.
  const onlyFacility = onlyRegion && !selectedFacility ? getOnlyFacility(businessUnits, onlyRegion, allRegions) : null;
  usePreselection(currentBusinessUnit ?? onlyFacility, (facility) =>
    applySelection(facility, currentBusinessUnit?.region?.name),
  );

  const facilities = useMemo(
    () => getFacilityOptions(businessUnits, region, allRegions, compareStrings),
    [businessUnits, region, allRegions, compareStrings],
  );
  return { region, facilities, openDrawer, setOpenDrawer, openDrawerUnlessLocked, selectRegion, selectFacility };
}
