import { Platform } from 'react-native';

/** iPhones never show a dialog that opens while another is on its way out, and tell when that has gone. Android shows it,
 * and tells nothing. */
export const dialogsTakeTurns: boolean = Platform.OS === 'ios';
