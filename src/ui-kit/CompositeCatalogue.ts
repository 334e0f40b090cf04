// biome-ignore-all assist/source/organizeImports: sorted by the published names, whatever folder a piece is in
export { MAvtalegiroNote } from './MAvtalegiroNote/MAvtalegiroNote';
export { MCodeInput } from './MCodeInput/MCodeInput';
export { MConsentModal } from './MConsentModal/MConsentModal';
export { MCountrySelector } from './MCountrySelector/MCountrySelector';
export { MFacilityFilter } from './MFacilityFilter/MFacilityFilter';
export { MInstallationChangeModals } from './MInstallationChangeModals/MInstallationChangeModals';
export { MSignSignatureSection } from './MSignSignatureSection/MSignSignatureSection';
export { MTermsAndConditions } from './MTermsAndConditions/MTermsAndConditions';
export { MUpdateAutogiroConsentForm } from './MUpdateAutogiroConsentForm/MUpdateAutogiroConsentForm';
