/*
 * Stacks a row with the title and the duration on top of the time value. It keeps no state and
 * formats nothing, so the caller passes finished texts. The default test ids are those of a class,
 * and `MServiceDateTime` replaces them with its own.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MFieldTitle } from '@/ui-kit/text/MFieldTitle/MFieldTitle';
import { MFieldValue } from '@/ui-kit/text/MFieldValue/MFieldValue';
import { getTestID } from '@/ui-kit/util/a11y';

type Props = { title?: string; duration?: string; time?: string; durationTestID?: string; timeTestID?: string };

/** The time of a class or service, with the duration next to the title. */
export function MClassTimeField({
  title,
  duration,
  time,
  durationTestID = getTestID('class_duration'),
  timeTestID = getTestID('class_time'),
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.field}>
      <View style={styles.title}>
        <MFieldTitle text={title} />
        <MFieldTitle accessibilityHelper={t('accessibility:duration')} testID={durationTestID} text={duration} />
      </View>
      <MFieldValue accessibilityHelper={t('accessibility:period')} testID={timeTestID} text={time} />
    </View>
  );
}

/**
 * `alignSelf` keeps the field as wide as its content instead of stretching it, and `maxWidth`
 * stops long texts from growing past the parent.
 */
const styles = StyleSheet.create({
  field: { alignSelf: 'flex-start', maxWidth: '100%' },
  title: { flexDirection: 'row', gap: 10 },
});
