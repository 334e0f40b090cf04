import type { OwnDefinedParameter } from '@/foundation/models/records';
import { operation } from '@/foundation/store/operation';

/** The club's own questions; the member's answers belong to the customer. */
export const GET_OWN_DEFINED_PARAMETERS = operation<OwnDefinedParameter[]>('GET_OWN_DEFINED_PARAMETERS');
