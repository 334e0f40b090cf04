import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTabPress } from '@/foundation/navigation/useTabPress';
import { refreshAppInfo } from '@/foundation/store/app/operations';
import { useAppDispatch, useSliceFields } from '@/foundation/store/hooks';
import { getMessagesInfo } from '@/foundation/store/messageInfo/operations';
import { useShowToast } from '@/foundation/store/toasts/ToastContext';
import { useTranslation } from '@/foundation/util/translator';
import { type FacilityChoice, getSelectedBusinessUnit } from '@/ui-kit/rules/facilities';
import { useBusinessUnitsRegionList } from '@/ui-kit/rules/useBusinessUnitsRegionList';

export function useInfoPage() {
  const dispatch = useAppDispatch();
  const { businessUnits, currentBusinessUnitId } = useSliceFields(
    'businessUnits',
    'businessUnits',
    'currentBusinessUnitId',
  );
  const { isLoading, infoTypes } = useSliceFields('messageInfo', 'isLoading', 'infoTypes');
  const { api3Url, appId } = useSliceFields('app', 'api3Url', 'appId');
  const { t } = useTranslation();
  const showToast = useShowToast();
  const [hasFailed, setHasFailed] = useState(false);
  const [selectedFacility, setSelectedFacility] = useState<FacilityChoice | null>(null);
  const requestedFacility = useRef<FacilityChoice>(null);
  /** The facility whose texts are shown. Null until texts have loaded, because the store may hold another facility's
   * texts from an earlier visit. */
  const [shownFacility, setShownFacility] = useState<FacilityChoice | null>(null);
  const texts = shownFacility ? infoTypes.filter(({ data }) => data) : [];
  /** The member's own facility, unless they have chosen another one in the app. Guests start with the first
   * facility. */
  const currentUnit = getSelectedBusinessUnit(currentBusinessUnitId, businessUnits);

  /** Loads a facility's texts. If that fails, selects the previous facility again, because its texts are still
   * shown. */
  const loadTexts = async (facility: FacilityChoice, noCache: boolean) => {
    requestedFacility.current = facility;
    const isTempInfo = false;
    const { error } = await dispatch(getMessagesInfo(facility.id, isTempInfo, noCache));
    if (requestedFacility.current !== facility) return;
    setHasFailed(Boolean(error));
    // Without texts, the page shows the error itself.
    if (error && texts.length > 0) showToast(t('errors:SOMETHING_WENT_WRONG'), 'error');
    if (!error) setShownFacility(facility);
    else if (shownFacility) setSelectedFacility(shownFacility);
  };

  /** Selects a facility, and loads its texts. `facility` is null after the member has only chosen a region: then the
   * previous texts stay. */
  const selectFacility = (facility: FacilityChoice | null, { noCache } = { noCache: false }) => {
    setSelectedFacility(facility);
    if (facility && (noCache || facility.id !== selectedFacility?.id)) void loadTexts(facility, noCache);
  };

  const selectCurrentUnit = (options?: { noCache: boolean }) => {
    if (currentUnit) selectFacility({ id: currentUnit.id, name: currentUnit.name }, options);
  };
  const handleCurrentUnitChange = useEffectEvent(() => selectCurrentUnit());
  useEffect(() => {
    if (currentUnit) handleCurrentUnitChange();
  }, [currentUnit]);

  /** Reloads everything, and shows the member's current facility again if they have chosen another one in the
   * filter. */
  const refresh = () => {
    if (isLoading) return;
    if (api3Url && appId) void dispatch(refreshAppInfo(api3Url, appId));
    selectCurrentUnit({ noCache: true });
  };
  useTabPress(() => {
    if (hasFailed) refresh();
  });

  return {
    isLoading: Boolean(currentUnit) && (isLoading !== false || !(shownFacility || hasFailed)),
    texts,
    regions: useBusinessUnitsRegionList(),
    businessUnits,
    selectedUnit: businessUnits?.find(({ id }) => id === selectedFacility?.id),
    selectedFacility,
    selectFacility: (facility: FacilityChoice | null) => selectFacility(facility),
    hasFailed,
    refresh,
  };
}
