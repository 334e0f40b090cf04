import { createContext, useContext } from 'react';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from './types';

/** The `dispatch` of the surrounding page, which stops working when the member logs out. Undefined outside pages, where
 * the store's own `dispatch` is used. */
export const PageDispatchContext = createContext<AppDispatch | undefined>(undefined);

const useStoreDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppDispatch = () => {
  const storeDispatch = useStoreDispatch();
  return useContext(PageDispatchContext) ?? storeDispatch;
};

export const useAppSelector = useSelector.withTypes<RootState>();

/** Selects some fields of a slice. Changes to its other fields don't re-render the component. */
export const useSliceFields = <Slice extends keyof RootState, Field extends keyof RootState[Slice]>(
  slice: Slice,
  ...fields: Field[]
) =>
  useAppSelector(
    (state) => Object.fromEntries(fields.map((field) => [field, state[slice][field]])),
    shallowEqual,
  ) as Pick<RootState[Slice], Field>;
