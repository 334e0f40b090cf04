import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { createReduxStore } from '@/foundation/store/store';

/** For tests: renders an element with a new Redux store, and also returns the store. */
export const renderWithStore = (element: ReactElement) => {
  const store = createReduxStore();
  const rendered = render(element, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  return { ...rendered, store };
};
