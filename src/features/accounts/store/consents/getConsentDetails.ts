import { ConsentTypesService } from '@/foundation/api/ConsentTypesService';

/** Fetches the full text of a consent. Returns null if no facility is selected yet. */
export const getConsentDetails = async (businessUnitId: number | null | undefined, consentId: number) =>
  businessUnitId ? ConsentTypesService.getConsentDetails(businessUnitId, consentId) : null;
