export { MCodeInput } from './MCodeInput/MCodeInput';
export { MTermsAndConditions } from './MTermsAndConditions/MTermsAndConditions';
