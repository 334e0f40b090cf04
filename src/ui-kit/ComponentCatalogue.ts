  MConfirmInstallationChangeModal as MFacilitySelectionModal,
  MConfirmInstallationChangeModal,

export { MAgreementsConsentsItem } from './MAgreementsConsentsItem/MAgreementsConsentsItem';
export { MAppVersion } from './MAppVersion/MAppVersion';
export { MBluetoothConnecting } from './MBluetoothConnecting/MBluetoothConnecting';
export { MBluetoothEnableModal } from './MBluetoothEnableModal/MBluetoothEnableModal';
export { MBottomDrawer } from './MBottomDrawer/MBottomDrawer';
export { MCardConsentsForm } from './MCardConsentsForm/MCardConsentsForm';
export { MCardSConsentsSection } from './MCardSConsentsSection/MCardSConsentsSection';
export { MCheckbox } from './MCheckbox/MCheckbox';
export { MCheckboxReadMore } from './MCheckboxReadMore/MCheckboxReadMore';
export { MCloseEndedInput } from './MCloseEndedInput/MCloseEndedInput';
export { MConfirmationModal } from './MConfirmationModal/MConfirmationModal';
export {
} from './MConfirmInstallationChangeModal/MConfirmInstallationChangeModal';
export { MDateBlock } from './MDateBlock/MDateBlock';
export { MDateInput } from './MDateInput/MDateInput';
export { MDropdown } from './MDropdown/MDropdown';
export { MEventBasicInformation } from './MEventBasicInformation/MEventBasicInformation';
export { MField } from './MField/MField';
export { MFilterCategory } from './MFilterCategory/MFilterCategory';
export { MFilterOption } from './MFilterOption/MFilterOption';
export { MGroupTrainingLocation } from './MGroupTrainingLocation/MGroupTrainingLocation';
export { MHeaderImage } from './MHeaderImage/MHeaderImage';
export { MHeaderImageCard } from './MHeaderImageCard/MHeaderImageCard';
export { MHtmlRenderComponent } from './MHtmlRenderComponent/MHtmlRenderComponent';
export { MInfoTitle } from './MInfoTitle/MInfoTitle';
export { MLabelBlockOne } from './MLabelBlockOne/MLabelBlockOne';
export { MLabelBlockWIcon } from './MLabelBlockWIcon/MLabelBlockWIcon';
export { MListEmptyCard } from './MListEmptyCard/MListEmptyCard';
export { MListInput } from './MListInput/MListInput';
export { MMultiSelectInput } from './MMultiSelectInput/MMultiSelectInput';
export { MPageNavigatorItem } from './MPageNavigatorItem/MPageNavigatorItem';
export { MParentalConsentCheckBox } from './MParentalConsentCheckBox/MParentalConsentCheckBox';
export { MPlainTextInput as MTextInput } from './MPlainTextInput/MPlainTextInput';
export { MPreferredFacilityItem } from './MPreferredFacilityItem/MPreferredFacilityItem';
export { MRadioButtonCard } from './MRadioButtonCard/MRadioButtonCard';
export { MRadioButtonGroup } from './MRadioButtonGroup/MRadioButtonGroup';
export { MTermCheckBox } from './MTermCheckBox/MTermCheckBox';
export { MTermsAndConditionsBar } from './MTermsAndConditionsBar/MTermsAndConditionsBar';
export { MTextareaInput } from './MTextareaInput/MTextareaInput';
export { MWarningMsgDisplay } from './MWarningMsgDisplay/MWarningMsgDisplay';
