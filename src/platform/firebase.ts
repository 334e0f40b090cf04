import { getApps } from '@react-native-firebase/app';
import { TurboModuleRegistry } from 'react-native';

/** Whether the build contains the club's Firebase file. Checks for the native module first, because the library throws
 * without it. That happens only when `getApps` is called, because imports are loaded when they are first used. */
export const hasFirebase = (): boolean =>
  TurboModuleRegistry.get('NativeRNFBTurboApp') !== null && getApps().length > 0;
