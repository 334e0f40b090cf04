/*
 * Lets the applicant pick a facility and puts it in the store, where the later steps read it. The
 * choice stays local until Next is pressed, so browsing through facilities doesn't affect a
 * membership that was already selected.
 */
import { useState } from 'react';
import {
  clearSelectedSubscription,
  resetSubscriptionFilters,
  setSelectedBusinessUnit,
} from '@/features/accounts/store/subscription/actions';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';
import { MFacilityFilter } from '@/ui-kit/choices/MFacilityFilter/MFacilityFilter';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import type { FacilityChoice } from '@/ui-kit/rules/facilities';
import { useBusinessUnitsRegionList } from '@/ui-kit/rules/useBusinessUnitsRegionList';
import { StepFooter } from '../../components/StepFooter/StepFooter';
import type { StepProps } from '../../rules/steps';

/** The first step of a sign-up, in which the applicant selects a facility. */
export function PrimaryFacility({ activeTabIndex, setActiveTabIndex }: StepProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const regions = useBusinessUnitsRegionList();
  const facilities = useAppSelector((state) => state.businessUnits.businessUnits);
  const previousFacility = useAppSelector((state) => state.subscription.selectedBusinessUnit);
  // Starts empty even when a facility was chosen before. The earlier one only reaches the filter
  // as `currentBusinessUnit`.
  const [selectedFacility, setSelectedFacility] = useState<FacilityChoice | null>(null);

  const next = () => {
    // The choice is used only for its id; the store gets the full record from the list. If the
    // list is missing or no longer has that id, nothing happens.
    const facility = facilities?.find(({ id }) => id === selectedFacility?.id);
    if (!facility) return;
    // `previousFacility` keeps its value from this render, so the comparison below still sees the
    // old facility after this dispatch. Picking facility 3 again keeps the membership and filters,
    // while going from 3 to 5 clears them.
    dispatch(setSelectedBusinessUnit(facility));
    // Another facility sells other memberships.
    if (facility.id !== previousFacility?.id) {
      dispatch(clearSelectedSubscription());
      dispatch(resetSubscriptionFilters());
    }
    setActiveTabIndex(activeTabIndex + 1);
  };

  return (
    <>
      <PageScrollView>
        <MFacilityFilter
          regions={regions}
          businessUnits={facilities}
          currentBusinessUnit={previousFacility}
          selectedFacility={selectedFacility}
          setSelectedFacility={setSelectedFacility}
          regionLabel={t('common:chooseYourRegion')}
          regionPlaceholder={t('common:yourRegion')}
          facilityLabel={t('subscription:selectTheFacilityYouDLikeToJoin')}
          facilityPlaceholder={t('subscription:selectYourFacility')}
        />
      </PageScrollView>
      <StepFooter disabled={!selectedFacility} onPressNext={next} />
    </>
  );
}
