/*
 * Shows a left-aligned text in the theme's black. If the text is missing or empty, a centred,
 * translated notice with space above and below takes its place.
 */
import { useThemeColors } from '@/foundation/store/theme';
import { useTranslation } from '@/foundation/util/translator';
import { MText } from '../MText/MText';

export function MInfoDescription({ text }: { text?: string }) {
  const { black } = useThemeColors();
  const { t } = useTranslation();
  return text ? (
    <MText type="secondaryBaseRegular" color={black[100]} textAlign="left" title={text} />
  ) : (
    <MText
      type="secondaryBaseRegular"
      color={black[100]}
      marginBottom={10}
      marginTop={10}
      textAlign="center"
      title={t('common:noDataAvailable')}
    />
  );
}
