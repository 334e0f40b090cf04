import { useThemeColors } from '@/foundation/store/theme';
import { MText } from '../MText/MText';
import { getAppVersion } from './getAppVersion';

export function MAppVersion() {
  const { gray } = useThemeColors();
  return (
    <MText
      type="secondarySmRegular"
      color={gray[100]}
      textAlign="center"
      style={{ fontSize: 12 }}
      title={getAppVersion()}
    />
  );
}
