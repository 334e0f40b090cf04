import { Platform } from 'react-native';

/** Whether a dialog must wait until the previous one has closed. On iOS, a dialog that opens earlier would never
 * appear. Android shows it anyway, and doesn't report when the previous one has closed. */
export const dialogsTakeTurns: boolean = Platform.OS === 'ios';
