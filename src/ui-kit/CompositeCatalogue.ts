// biome-ignore-all assist/source/organizeImports: sorted by the exported names, not by folder

// Keep these names, even if no screen uses them (see CONTRIBUTING.md). In the app, import a component from its own
// file, because a catalogue loads all of its components.
export { MAvtalegiroNote } from './agreements/MAvtalegiroNote/MAvtalegiroNote';
export { MBookingCard } from '@/features/classes/components/MBookingCard/MBookingCard';
export { MCartItemList } from '@/features/commerce/components/MCartItemList/MCartItemList';
export { MCategoryCard } from '@/features/explore/components/MCategoryCard/MCategoryCard';
export { MCodeInput } from './fields/MCodeInput/MCodeInput';
export { MConsentModal } from './dialogs/MConsentModal/MConsentModal';
export { MCountrySelector } from './fields/MCountrySelector/MCountrySelector';
export { MDateRangeSelectModal } from '@/features/purchases/components/MDateRangeSelectModal/MDateRangeSelectModal';
export { MExplorePagePrompts } from '@/features/explore/components/MExplorePagePrompts/MExplorePagePrompts';
export { MFacilityFilter } from './choices/MFacilityFilter/MFacilityFilter';
export { MGroupActivityActionButton } from '@/features/classes/components/MGroupActivityActionButton/MGroupActivityActionButton';
export { MGroupActivityDetail } from '@/features/classes/components/MGroupActivityDetail/MGroupActivityDetail';
export { MInstallationChangeModals } from './dialogs/MInstallationChangeModals/MInstallationChangeModals';
export { MMySubscription } from '@/features/purchases/components/MMySubscription/MMySubscription';
export { MMyValueCards } from '@/features/purchases/components/MMyValueCards/MMyValueCards';
export { MOtherItemList } from '@/features/sign-up/components/MOtherItemList/MOtherItemList';
export { MPDFView } from './receipts/MPDFView/MPDFView';
export { MReceiptItemList } from './receipts/MReceiptItemList/MReceiptItemList';
export { MSelectPaymentMethod } from './choices/MSelectPaymentMethod/MSelectPaymentMethod';
export { MServiceCard } from '@/features/events-services/components/MServiceCard/MServiceCard';
export { MServiceDateTime } from './dates/MServiceDateTime/MServiceDateTime';
export { MServiceHeader } from '@/features/classes/components/MServiceHeader/MServiceHeader';
export { MSignSignatureSection } from './agreements/MSignSignatureSection/MSignSignatureSection';
export { MTable } from '@/features/purchases/components/MTable/MTable';
export { MTermsAndConditions } from './agreements/MTermsAndConditions/MTermsAndConditions';
export { MUpcomingBookingsList } from '@/features/classes/components/MUpcomingBookingsList/MUpcomingBookingsList';
export { MUpdateAutogiroConsentForm } from './agreements/MUpdateAutogiroConsentForm/MUpdateAutogiroConsentForm';
export { MValueCardProductList } from '@/features/purchases/components/MValueCardProductList/MValueCardProductList';
export { MYourCartItemList } from '@/features/sign-up/components/MYourCartItemList/MYourCartItemList';
