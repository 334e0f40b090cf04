/*
 * Keeps a draft of the preferred facilities and region, and writes it to the store and the phone
 * on saving. The draft starts from the store; adding, removing and choosing a region change only
 * the draft, from which both lists are derived on each render. Saving updates the store, then the
 * phone's storage, then leaves towards the page that the route names.
 */
import { useState } from 'react';
import { PREFERRED_FACILITIES_KEY, PREFERRED_REGION_KEY } from '@/foundation/config/constants';
import type { BusinessUnit } from '@/foundation/models/records';
import { getNavigationArgsForClassesPage } from '@/foundation/navigation/getNavigationArgsForClassesPage';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useReturnHome } from '@/foundation/navigation/useReturnHome';
import { setPreferredBusinessUnits, setPreferredRegion } from '@/foundation/store/app/actions';
import { useAppDispatch, useAppSelector, useSliceFields } from '@/foundation/store/hooks';
import { logProblem } from '@/foundation/util/log';
import { useTranslation } from '@/foundation/util/translator';
import { plainStorage } from '@/platform/storage';
import { useBusinessUnitsRegionList } from '@/ui-kit/rules/useBusinessUnitsRegionList';
import { useCompareStrings } from '@/ui-kit/rules/useCompareStrings';
import { getFacilitiesToChoose } from '../../rules/getFacilitiesToChoose';

/** Lets the member change their preferred facilities, which are stored on the phone. */
export function usePreferredFacilities() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { goBack, navigate, push } = useAppNavigation();
  const { navigateFrom, webCategoryId, title } = useRouteParams('PreferredFacilities');
  const returnHome = useReturnHome();
  const { compareFacilityNames } = useCompareStrings();
  const facilities = useAppSelector((state) => state.businessUnits.businessUnits) ?? [];
  const { preferredBusinessUnits, preferredRegion } = useSliceFields(
    'app',
    'preferredBusinessUnits',
    'preferredRegion',
  );
  const regions = useBusinessUnitsRegionList();
  // A single region leaves nothing to filter. The region name is then withheld from
  // getFacilitiesToChoose, even if one was stored earlier.
  const hasRegions = regions.length > 1;

  // The store's values count only on the first render. Later changes in the store don't reach the
  // draft, and leaving without saving discards it.
  const [preferred, setPreferred] = useState(preferredBusinessUnits ?? []);
  const [region, setRegion] = useState({ id: preferredRegion?.id ?? 0, name: preferredRegion?.name ?? '' });
  const [isDrawerOpen, setIsDrawerOpen] = useState(false);
  const [isSaving, setIsSaving] = useState(false);

  /** Leaves the page after saving. The next page depends on the page that the member came from. */
  const closePage = {
    settings: goBack,
    groupActivityFilter: goBack,
    schedule: () => push('BottomTab', { screen: 'ExploreStack', params: { screen: 'Explore' } }),
    // Also the way out when the route has no navigateFrom.
    classes: () => {
      const [screen, params] = getNavigationArgsForClassesPage(webCategoryId, title);
      navigate('BottomTab', { screen, params });
    },
  }[navigateFrom ?? 'classes'];

  const save = async () => {
    // Closing comes last, so a write that fails skips it and the member stays on the page. The
    // store has the new choice by then.
    dispatch(setPreferredRegion(region));
    dispatch(setPreferredBusinessUnits(preferred));
    await plainStorage.setItem(PREFERRED_FACILITIES_KEY, JSON.stringify(preferred));
    await plainStorage.setItem(PREFERRED_REGION_KEY, JSON.stringify(region));
    closePage();
  };

  // The comparison is by identity: 'settings' and 'groupActivityFilter' use goBack itself and get
  // a back button, the others get a close button. Wrapping goBack in an arrow function there would
  // change the header. The preferred list is copied because sort would reorder the state array in
  // place.
  return {
    hasBackButton: closePage === goBack,
    goBack,
    close: returnHome,
    preferred: [...preferred].sort(compareFacilityNames),
    facilitiesToChoose: getFacilitiesToChoose(facilities, preferred, {
      allRegionsValue: t('common:all'),
      region: hasRegions ? region.name : undefined,
    }).sort(compareFacilityNames),
    // Both handlers build a new array, since React skips an update that sets the same reference.
    add: (facility: BusinessUnit) => setPreferred([...preferred, facility]),
    remove: (facility: BusinessUnit) => setPreferred(preferred.filter(({ id }) => id !== facility.id)),
    regions: hasRegions ? regions : null,
    region: region.name,
    /** Sets the id to 0, because the list of regions contains only names. */
    chooseRegion: (name = '') => {
      setRegion({ id: 0, name });
      setIsDrawerOpen(false);
    },
    isDrawerOpen,
    setIsDrawerOpen,
    canSave: preferred.length > 0 && !isSaving,
    // The flag disables the button while the writes run, and is cleared after success and failure
    // alike.
    save: () => {
      setIsSaving(true);
      save()
        .catch((error: unknown) => logProblem('The preferred facilities could not be stored:', error))
        .finally(() => setIsSaving(false));
    },
  };
}
