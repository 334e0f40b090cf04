import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTabPress } from '@/foundation/navigation/useTabPress';
import { refreshAppInfo } from '@/foundation/store/app/operations';
import { useAppDispatch, useFields } from '@/foundation/store/hooks';
import { getMessagesInfo } from '@/foundation/store/messageInfo/operations';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { type FacilityChoice, getSelectedBusinessUnit } from '@/ui-kit/rules/facilities';
import { useBusinessUnitsRegionList } from '@/ui-kit/rules/useBusinessUnitsRegionList';

export function useInfoPage() {
  const dispatch = useAppDispatch();
  const { businessUnits, currentBusinessUnitId } = useFields('businessUnits', 'businessUnits', 'currentBusinessUnitId');
  const { isLoading, infoTypes } = useFields('messageInfo', 'isLoading', 'infoTypes');
  const { api3Url, appId } = useFields('app', 'api3Url', 'appId');
  const { t } = useTranslation();
  const showToast = useShowToast();
  const [hasFailed, setHasFailed] = useState(false);
  const [selectedFacility, setSelectedFacility] = useState<FacilityChoice | null>(null);
  const askedFacility = useRef<FacilityChoice>(null);
  /** Whose texts there are: those of an earlier visit may be another facility's. */
  const [shownFacility, setShownFacility] = useState<FacilityChoice | null>(null);
  const texts = shownFacility ? infoTypes.filter(({ data }) => data) : [];
  const ownUnit = getSelectedBusinessUnit(currentBusinessUnitId, businessUnits);

  /** No facility may bear another one's opening hours. */
  const show = async (facility: FacilityChoice, noCache: boolean) => {
    askedFacility.current = facility;
    const { error } = await dispatch(getMessagesInfo(facility.id, false, noCache));
    if (askedFacility.current !== facility) return;
    setHasFailed(Boolean(error));
    // Where no texts are, the page itself says so.
    if (error && texts.length > 0) showToast(t('errors:SOMETHING_WENT_WRONG'), 'error');
    if (!error) setShownFacility(facility);
    else if (shownFacility) setSelectedFacility(shownFacility);
  };

  /** While a region is chosen and no facility in it, the last texts stay. */
  const selectFacility = (facility: FacilityChoice | null, noCache = false) => {
    setSelectedFacility(facility);
    if (facility && (noCache || facility.id !== selectedFacility?.id)) void show(facility, noCache);
  };

  const returnToOwnUnit = (noCache = false) => {
    if (ownUnit) selectFacility({ id: ownUnit.id, name: ownUnit.name }, noCache);
  };
  const followOwnUnit = useEffectEvent(() => returnToOwnUnit());
  useEffect(() => {
    if (ownUnit) followOwnUnit();
  }, [ownUnit]);

  const refresh = () => {
    if (isLoading) return;
    if (api3Url && appId) void dispatch(refreshAppInfo(api3Url, appId));
    returnToOwnUnit(true);
  };
  useTabPress(() => {
    if (hasFailed) refresh();
  });

  return {
    isLoading: Boolean(ownUnit) && (isLoading !== false || !(shownFacility || hasFailed)),
    texts,
    regions: useBusinessUnitsRegionList(),
    businessUnits,
    shownUnit: businessUnits?.find(({ id }) => id === selectedFacility?.id),
    selectedFacility,
    selectFacility: (facility: FacilityChoice | null) => selectFacility(facility),
    hasFailed,
    refresh,
  };
}
