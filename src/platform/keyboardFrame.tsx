import { KeyboardAvoidingView } from 'react-native';
import type { KeyboardFrameComponent } from './keyboardFrame.types';

/** Shrinks while the on-screen keyboard is open, so that the keyboard doesn't cover the content. */
export const KeyboardFrame: KeyboardFrameComponent = (props) => <KeyboardAvoidingView behavior="padding" {...props} />;
