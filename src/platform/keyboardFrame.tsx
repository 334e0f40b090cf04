import { KeyboardAvoidingView } from 'react-native';
import type { KeyboardFrameComponent } from './keyboardFrame.types';

/** Ends where the on-screen keyboard begins. */
export const KeyboardFrame: KeyboardFrameComponent = (props) => <KeyboardAvoidingView behavior="padding" {...props} />;
