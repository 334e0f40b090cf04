export { MAvtalegiroNote } from './MAvtalegiroNote/MAvtalegiroNote';
export { MCodeInput } from './MCodeInput/MCodeInput';
export { MConsentModal } from './MConsentModal/MConsentModal';
export { MCountrySelector } from './MCountrySelector/MCountrySelector';
export { MInstallationChangeModals } from './MInstallationChangeModals/MInstallationChangeModals';
export { MSignSignatureSection } from './MSignSignatureSection/MSignSignatureSection';
export { MTermsAndConditions } from './MTermsAndConditions/MTermsAndConditions';
export { MUpdateAutogiroConsentForm } from './MUpdateAutogiroConsentForm/MUpdateAutogiroConsentForm';
