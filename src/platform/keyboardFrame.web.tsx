import { View } from 'react-native';
import type { KeyboardFrameComponent } from './keyboardFrame.types';

/** A browser makes room for the keyboard by itself. */
export const KeyboardFrame: KeyboardFrameComponent = (props) => <View {...props} />;
