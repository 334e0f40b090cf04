// biome-ignore-all assist/source/organizeImports: sorted by the published names, whatever folder a piece is in
export { MAvtalegiroNote } from './agreements/MAvtalegiroNote/MAvtalegiroNote';
export { MCodeInput } from './fields/MCodeInput/MCodeInput';
export { MConsentModal } from './dialogs/MConsentModal/MConsentModal';
export { MCountrySelector } from './fields/MCountrySelector/MCountrySelector';
export { MDateRangeSelectModal } from '@/features/purchases/components/MDateRangeSelectModal/MDateRangeSelectModal';
export { MFacilityFilter } from './choices/MFacilityFilter/MFacilityFilter';
export { MInstallationChangeModals } from './dialogs/MInstallationChangeModals/MInstallationChangeModals';
export { MMySubscription } from '@/features/purchases/components/MMySubscription/MMySubscription';
export { MMyValueCards } from '@/features/purchases/components/MMyValueCards/MMyValueCards';
export { MOtherItemList } from '@/features/sign-up/components/MOtherItemList/MOtherItemList';
export { MReceiptItemList } from './papers/MReceiptItemList/MReceiptItemList';
export { MSelectPaymentMethod } from './choices/MSelectPaymentMethod/MSelectPaymentMethod';
export { MSignSignatureSection } from './agreements/MSignSignatureSection/MSignSignatureSection';
export { MTable } from '@/features/purchases/components/MTable/MTable';
export { MTermsAndConditions } from './agreements/MTermsAndConditions/MTermsAndConditions';
export { MUpdateAutogiroConsentForm } from './agreements/MUpdateAutogiroConsentForm/MUpdateAutogiroConsentForm';
export { MYourCartItemList } from '@/features/sign-up/components/MYourCartItemList/MYourCartItemList';
