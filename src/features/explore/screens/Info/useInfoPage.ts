import { useEffect, useEffectEvent, useState } from 'react';
import { getMessagesInfo, refreshAppInfo } from '@/foundation/store/actionIndex';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { type FacilityChoice, getSelectedBusinessUnit } from '@/ui-kit/rules/facilities';
import { useBusinessUnitsRegionList } from '@/ui-kit/rules/useBusinessUnitsRegionList';

export function useInfoPage() {
  const dispatch = useAppDispatch();
  const { businessUnits, currentBusinessUnitId } = useAppSelector((state) => state.businessUnits);
  const { isLoading, infoTypes } = useAppSelector((state) => state.messageInfo);
  const { api3Url, appId } = useAppSelector((state) => state.app);
  const [selectedFacility, setSelectedFacility] = useState<FacilityChoice | null>(null);
  const ownUnit = getSelectedBusinessUnit(currentBusinessUnitId, businessUnits);

  /** Until another facility is chosen, the texts of the last one stay. */
  const selectFacility = (facility: FacilityChoice | null, noCache = false) => {
    setSelectedFacility(facility);
    const isNew = facility?.id !== selectedFacility?.id;
    if (facility && (isNew || noCache)) void dispatch(getMessagesInfo(facility.id, false, noCache));
  };

  const returnToOwnUnit = (noCache = false) => {
    if (ownUnit) selectFacility({ id: ownUnit.id, name: ownUnit.name }, noCache);
  };
  const followOwnUnit = useEffectEvent(() => returnToOwnUnit());
  useEffect(() => {
    if (ownUnit) followOwnUnit();
  }, [ownUnit]);

  return {
    isLoading: isLoading !== false && Boolean(ownUnit),
    texts: infoTypes.filter(({ data }) => data),
    hasOwnUnit: Boolean(ownUnit),
    regions: useBusinessUnitsRegionList(),
    businessUnits,
    shownUnit: businessUnits?.find(({ id }) => id === selectedFacility?.id),
    selectedFacility,
    selectFacility: (facility: FacilityChoice | null) => selectFacility(facility),
    refresh: () => {
      if (isLoading) return;
      if (api3Url && appId) void dispatch(refreshAppInfo(api3Url, appId));
      returnToOwnUnit(true);
    },
  };
}
