import { getApps } from '@react-native-firebase/app';
import { TurboModuleRegistry } from 'react-native';

/** Without its native module the library fails on import, and without the club's services file it has no app. */
export const hasFirebase = (): boolean =>
  TurboModuleRegistry.get('NativeRNFBTurboApp') !== null && getApps().length > 0;
