/*
 * Shows the app's version text, centred, at size 12 instead of the type's 14.
 */
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { getAppVersion } from './getAppVersion';

export function MAppVersion() {
  return <LightText type="secondarySmRegular" textAlign="center" style={{ fontSize: 12 }} title={getAppVersion()} />;
}
