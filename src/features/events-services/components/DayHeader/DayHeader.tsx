/*
 * Renders a day section's title as a heading, after the date helper has turned it into display
 * text.
 */
import { StyleSheet } from 'react-native';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';

/**
 * The height is fixed, so layout calculations can count on 25 points for a header, however long
 * its text is.
 */
export const DAY_HEADER_HEIGHT = 25;

/** Names the day above its entries; `title` is that of a day section. */
export function DayHeader({ title }: { title: string }) {
  const { t } = useTranslation();
  const { getSectionTitle } = useDateTimeHelper();
  return (
    <LightText
      accessibilityHint={t('accessibility:sectionTitleHint')}
      accessibilityRole="header"
      type="secondaryBaseBold"
      style={styles.title}
      title={getSectionTitle(title)}
    />
  );
}

const styles = StyleSheet.create({ title: { height: DAY_HEADER_HEIGHT } });
