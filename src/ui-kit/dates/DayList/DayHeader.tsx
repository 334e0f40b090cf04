/*
 * Shows the heading of one day: the section title goes through `getSectionTitle` and appears at a
 * fixed height, with the same margin above and below.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { a11yHeader } from '@/ui-kit/util/a11y';
import { DAY_GAP, DAY_HEADER_HEIGHT } from './getDayLayout';

/** The heading above the entries of a day. `title` is the title of a `DaySection`. */
export const DayHeader = memo(function DayHeader({ title }: { title: string }) {
  const { t } = useTranslation();
  const { getSectionTitle } = useDateTimeHelper();
  return (
    <LightText
      {...a11yHeader({ hint: t('accessibility:sectionTitleHint') })}
      type="secondaryMdBold"
      style={styles.title}
      title={getSectionTitle(title)}
    />
  );
});

/**
 * `getDayLayout` reserves 25 + 2 * 20 = 65 for each heading from these same constants. Any other
 * height or margin here would make jumps to later days miss their target.
 */
const styles = StyleSheet.create({ title: { height: DAY_HEADER_HEIGHT, marginVertical: DAY_GAP } });
