import { getApps } from '@react-native-firebase/app';
import { TurboModuleRegistry } from 'react-native';

/** Whether the build contains the club's Firebase file. Checks for the native module first, because loading the library
 * without it would throw. The import above doesn't load the library until `getApps` is called. */
export const hasFirebase = (): boolean =>
  TurboModuleRegistry.get('NativeRNFBTurboApp') !== null && getApps().length > 0;
