/*
 * Stacks labelled values for an event, with translated labels and values that arrive as finished
 * text. Nothing is formatted or calculated here.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import { MLabelView } from '@/ui-kit/text/MLabelView/MLabelView';

/**
 * `availableSlots` has no effect unless `showAvailableEventSlots` is true. The flag alone decides,
 * so the label appears even if the value is missing.
 */
type Props = { startDate?: string; availableSlots?: string; facility?: string; showAvailableEventSlots?: boolean };

/** The period, free places and facility of an event. Despite its name, `startDate` is the text for the whole period. */
export function MEventBasicInformation({
  startDate,
  availableSlots,
  facility,
  showAvailableEventSlots = false,
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.block}>
      <View style={styles.period}>
        <MLabelView title={t('eventDetails:period')} value={startDate} />
      </View>
      {showAvailableEventSlots ? (
        <View style={styles.slots}>
          <MLabelView title={t('eventDetails:slots')} value={availableSlots} />
        </View>
      ) : null}
      <MLabelView title={t('eventDetails:facility')} value={facility} />
    </View>
  );
}

/**
 * The spacing belongs to the upper block of each pair, so leaving out the slots also removes their
 * 15 and leaves 10 between period and facility.
 */
const styles = StyleSheet.create({
  block: { marginBottom: 36 },
  period: { marginBottom: 10 },
  slots: { marginBottom: 15 },
});
