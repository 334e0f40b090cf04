/*
 * Loads the club's questions, keeps those with `usedOnPerson` and orders them by ascending
 * `sortIndex`.
 */
import { OwnDefinedParametersService } from '@/foundation/api/OwnDefinedParametersService';
import { GET_OWN_DEFINED_PARAMETERS } from './actions';

export const getOwnDefinedParameters = () =>
  GET_OWN_DEFINED_PARAMETERS.run(async () => {
    const parameters = await OwnDefinedParametersService.getOwnDefinedParameters();
    // `filter` returns a new array, so `sort` doesn't reorder the response.
    return parameters.filter(({ usedOnPerson }) => usedOnPerson).sort((a, b) => a.sortIndex - b.sortIndex);
  });
