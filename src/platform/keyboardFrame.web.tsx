import { View } from 'react-native';
import type { KeyboardFrameComponent } from './keyboardFrame.types';

/** A plain view, because browsers make room for the keyboard themselves. */
export const KeyboardFrame: KeyboardFrameComponent = (props) => <View {...props} />;
