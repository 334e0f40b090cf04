import { createContext, useContext } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from './types';

/** The one of the page around, which ends with the login under which that was opened. Start-up and what it draws beside
 * the pages have the store's own. */
export const PageDispatch = createContext<AppDispatch | undefined>(undefined);

const useStoreDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppDispatch = () => {
  const storeDispatch = useStoreDispatch();
  return useContext(PageDispatch) ?? storeDispatch;
};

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
