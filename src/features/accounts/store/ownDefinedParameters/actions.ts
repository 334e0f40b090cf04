import type { OwnDefinedParameter } from '@/foundation/models/records';
import { operation } from '@/foundation/store/operation';

/** Loads the questions that the club asks its members. The answers are in the `customer` slice. */
export const GET_OWN_DEFINED_PARAMETERS = operation<OwnDefinedParameter[]>('GET_OWN_DEFINED_PARAMETERS');
