import { ConsentTypesService } from '@/foundation/api/ConsentTypesService';

/** The full text of a consent; null before a facility is known. */
export const getConsentDetails = async (businessUnitId: number | null | undefined, consentId: number) =>
  businessUnitId ? ConsentTypesService.getConsentDetails(businessUnitId, consentId) : null;
