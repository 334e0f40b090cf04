import { type ReactNode, useState } from 'react';
import { useStore } from 'react-redux';
import { PageDispatchContext } from './hooks';
import { createPageDispatch } from './operation';
import type { RootState } from './types';

/** Stops a page from dispatching anything once the member has logged out or changed to another club. */
export function PageSession({ children }: { children: ReactNode }) {
  const store = useStore<RootState>();
  const [dispatch] = useState(() => createPageDispatch(store));
  return <PageDispatchContext.Provider value={dispatch}>{children}</PageDispatchContext.Provider>;
}
