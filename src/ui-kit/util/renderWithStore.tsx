import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';
import { createReduxStore } from '@/foundation/store/store';

/** For tests: draws a piece as the app does, over a store of its own. */
export const renderPiece = (piece: ReactElement) => {
  const store = createReduxStore();
  const drawn = render(piece, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  return { ...drawn, store };
};
