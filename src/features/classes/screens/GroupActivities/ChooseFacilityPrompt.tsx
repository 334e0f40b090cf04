/*
 * Shows a dialog that leads either to the choice of facilities or back to the previous screen.
 * Both handlers navigate first and record the click afterwards.
 */
import { useIsFocused } from '@react-navigation/native';
import { useAppNavigation, useRouteParams } from '@/foundation/navigation/useAppNavigation';
import { trackEvent } from '@/foundation/util/analytics';
import { useTranslation } from '@/foundation/util/translator';
import { MConfirmationModal } from '@/ui-kit/dialogs/MConfirmationModal/MConfirmationModal';
import { getTestID } from '@/ui-kit/util/a11y';

/** Asks a member without preferred facilities to choose one, each time they open the schedule. If they close the prompt
 * instead, they leave the schedule. */
export function ChooseFacilityPrompt() {
  const { t } = useTranslation();
  const { goBack, navigate } = useAppNavigation();
  // The category is passed on to the choice of facilities, so that it isn't lost on the way.
  // Without a title, an empty string is passed.
  const { webCategoryId, title = '' } = useRouteParams('Classes');
  const chooseFacility = async () => {
    // Comes before the tracking, so that the member doesn't wait for it.
    navigate('PreferredFacilities', { webCategoryId, title });
    await trackEvent('Clicked confirm on preferred facility modal', 'Classes', 'Click');
  };
  const decline = async () => {
    goBack();
    await trackEvent('Clicked cancel on preferred facility modal', 'Classes', 'Click');
  };
  // Open only while the screen has focus. Otherwise the dialog would stay open on top of the
  // facilities screen that it leads to.
  return (
    <MConfirmationModal
      isOpenModal={useIsFocused()}
      title={t('preferredFacility:consentModalTitle').toUpperCase()}
      description={t('preferredFacility:consentModalDescription')}
      descriptionTextType="secondaryMdRegular"
      confirmText={t('preferredFacility:consentModalButtonText').toUpperCase()}
      hideCancelButton
      onConfirm={chooseFacility}
      onCancel={decline}
      accessibilityHint={t('accessibility:preferredFacilityPopupHint')}
      testID={getTestID('preferred_facility_enable_modal')}
    />
  );
}
