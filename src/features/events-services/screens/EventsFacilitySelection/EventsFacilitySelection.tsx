/*
 * Lets the member choose the facility whose events to see, then opens the events page with that
 * facility and the category and name that this page got from its own route.
 */
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { FacilityChoicePage } from '@/ui-kit/pages/FacilityChoicePage/FacilityChoicePage';
import { getTestID } from '@/ui-kit/util/a11y';

export function EventsFacilitySelection() {
  const { navigate } = useAppNavigation();
  const { webCategoryId, name } = useRouteParams('EventsFacilitySelection');
  return (
    <FacilityChoicePage
      webCategoryId={webCategoryId}
      onNext={(businessUnit) => navigate('Events', { webCategoryId, name, businessUnit })}
      testID={getTestID('events_facility_selection_page')}
    />
  );
}
