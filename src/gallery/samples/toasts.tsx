/*
 * Supplies samples of the toast in its four types and without one, and of two status bars that
 * take no props here.
 */
import { View } from 'react-native';
import { MToastMessage } from '@/ui-kit/dialogs/MToastMessage/MToastMessage';
import { MFocusAwareStatusBar } from '@/ui-kit/pages/MFocusAwareStatusBar/MFocusAwareStatusBar';
import { MStatusBar } from '@/ui-kit/pages/MStatusBar/MStatusBar';
import type { Samples } from '../types';

const press = () => undefined;

export const samples: Samples = {
  MToastMessage: [
    {
      title: 'each type, and none',
      // String gives the toast without a type the key "undefined"; the bare value would leave it
      // with no key at all. Only the error has a long message.
      Draw: () => (
        <View style={{ alignItems: 'center' }}>
          {(['error', 'success', 'warning', 'information', undefined] as const).map((type) => (
            <MToastMessage
              key={String(type)}
              type={type}
              message={type === 'error' ? 'Your booking could not be cancelled. Please try again later.' : 'Saved'}
              containerStyle={{}}
              onClose={press}
            />
          ))}
        </View>
      ),
    },
  ],
  MStatusBar: [{ title: 'shows on phones only', Draw: () => <MStatusBar /> }],
  MFocusAwareStatusBar: [{ title: 'of the front screen, on phones only', Draw: () => <MFocusAwareStatusBar /> }],
};
