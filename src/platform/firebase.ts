import { getApps } from '@react-native-firebase/app';

/** A build without the club's services file has no Firebase app, and may leave its native modules out too. */
export function hasFirebase(): boolean {
  try {
    return getApps().length > 0;
  } catch {
    return false;
  }
}
