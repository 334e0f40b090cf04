import { useState } from 'react';
import {
  clearSelectedSubscription,
  resetSubscriptionFilters,
  setSelectedBusinessUnit,
} from '@/features/accounts/store/subscription/actions';
import { useAppDispatch, useAppSelector } from '@/foundation/store/hooks';
import { useTranslation } from '@/foundation/util/translator';
import { MFacilityFilter } from '@/ui-kit/choices/MFacilityFilter/MFacilityFilter';
import { PageForm } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import type { FacilityChoice } from '@/ui-kit/rules/facilities';
import { useBusinessUnitsRegionList } from '@/ui-kit/rules/useBusinessUnitsRegionList';
import { StepFooter } from '../../components/StepFooter/StepFooter';
import type { StepProps } from '../../rules/steps';

/** Asks where somebody wants to be a member. */
export function PrimaryFacility({ activeTabIndex, setActiveTabIndex }: StepProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const regions = useBusinessUnitsRegionList();
  const facilities = useAppSelector((state) => state.businessUnits.businessUnits);
  const earlier = useAppSelector((state) => state.subscription.selectedBusinessUnit);
  const [picked, setPicked] = useState<FacilityChoice | null>(null);

  const next = () => {
    const facility = facilities?.find(({ id }) => id === picked?.id);
    if (!facility) return;
    dispatch(setSelectedBusinessUnit(facility));
    if (facility.id !== earlier?.id) {
      dispatch(clearSelectedSubscription());
      dispatch(resetSubscriptionFilters());
    }
    setActiveTabIndex(activeTabIndex + 1);
  };

  return (
    <>
      <PageForm>
        <MFacilityFilter
          regions={regions}
          businessUnits={facilities}
          currentBusinessUnit={earlier}
          selectedFacility={picked}
          setSelectedFacility={setPicked}
          regionLabel={t('common:chooseYourRegion')}
          regionPlaceholder={t('common:yourRegion')}
          facilityLabel={t('subscription:selectTheFacilityYouDLikeToJoin')}
          facilityPlaceholder={t('subscription:selectYourFacility')}
        />
      </PageForm>
      <StepFooter disabled={!picked} onPressNext={next} />
    </>
  );
}
