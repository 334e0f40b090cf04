import { Platform } from 'react-native';

/** Whether a dialog must wait until the previous one has closed. iOS never shows a dialog that opens earlier, but it
 * reports when a dialog has closed. Android shows all dialogs, and doesn't report when they close. */
export const dialogsTakeTurns: boolean = Platform.OS === 'ios';
