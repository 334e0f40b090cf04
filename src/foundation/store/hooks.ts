import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from './types';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();

/** Some fields of a slice: a change of any other draws nothing. */
export const useFields = <Slice extends keyof RootState, Field extends keyof RootState[Slice]>(
  slice: Slice,
  ...fields: Field[]
) =>
  useAppSelector(
    (state) => Object.fromEntries(fields.map((field) => [field, state[slice][field]])),
    shallowEqual,
  ) as Pick<RootState[Slice], Field>;
