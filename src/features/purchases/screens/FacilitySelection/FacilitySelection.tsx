/*
 * Passes the web category from the route to the facility page, and combines it with the chosen
 * facility's id in the store before moving on.
 */
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { useAppDispatch } from '@/foundation/store/hooks';
import { FacilityChoicePage } from '@/ui-kit/pages/FacilityChoicePage/FacilityChoicePage';
import { getTestID } from '@/ui-kit/util/a11y';
import { setFacilitySelectionInfo } from '../../store/valueCards/actions';

/** Asks for a facility, then opens the shop with the value cards of this facility. */
export function FacilitySelection() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { webCategoryId } = useRouteParams('ValueCardFacility');
  return (
    <FacilityChoicePage
      webCategoryId={webCategoryId}
      onNext={({ id }) => {
        // Dispatched before navigating, because `navigate` passes no parameters and the next
        // screen would otherwise open before the choice is stored.
        dispatch(setFacilitySelectionInfo({ webCategoryId, facilityId: id }));
        navigate('ValueCardsScreen');
      }}
      testID={getTestID('value_card_facility_selection_page')}
    />
  );
}
