import { type ReactNode, useState } from 'react';
import { useStore } from 'react-redux';
import { PageDispatch } from './hooks';
import { dispatchWithinSession } from './operation';
import type { RootState } from './types';

/** A page says and asks nothing any more once its member has logged out, or its club has been left. */
export function PageSession({ children }: { children: ReactNode }) {
  const store = useStore<RootState>();
  const [dispatch] = useState(() => dispatchWithinSession(store));
  return <PageDispatch.Provider value={dispatch}>{children}</PageDispatch.Provider>;
}
