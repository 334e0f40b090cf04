import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { DAY_GAP, DAY_HEADER_HEIGHT } from './getDayLayout';

/** Names the day above its entries; `title` is that of a day section. */
export const DayHeader = memo(function DayHeader({ title }: { title: string }) {
  const { t } = useTranslation();
  const { getLocaleDateWithDay, getSectionTitle } = useDateTimeHelper();
  return (
    <LightText
      accessibilityHint={t('accessibility:sectionTitleHint')}
      accessibilityLabel={getLocaleDateWithDay(Number(title))}
      accessibilityRole="header"
      type="secondaryMdBold"
      style={styles.title}
      title={getSectionTitle(title)}
    />
  );
});

const styles = StyleSheet.create({ title: { height: DAY_HEADER_HEIGHT, marginVertical: DAY_GAP } });
