import { StyleSheet, View } from 'react-native';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import type { NoTimesNotice as Notice } from './getEmptyPeriod';

export const NO_TIMES_NOTICE_HEIGHT = 85;

/** Says why the list does not begin today. */
export function NoTimesNotice({ notice: { isTodayOnly, lastDay } }: { notice: Notice }) {
  const { t } = useTranslation('services');
  const { getDateWithMonth } = useDateTimeHelper();
  const days = isTodayOnly ? t('today') : `${t('today')} – ${getDateWithMonth(lastDay)}`;
  return (
    <View style={styles.notice}>
      <LightText type="secondaryMdBold" numberOfLines={1} title={days} />
      <LightText
        type="secondarySmRegular"
        numberOfLines={1}
        title={`${t(isTodayOnly ? 'noAvailableSlotsForToday' : 'noAvailableSlotsForTheseDates')} 😔`}
      />
    </View>
  );
}

const styles = StyleSheet.create({ notice: { gap: 8, height: NO_TIMES_NOTICE_HEIGHT, paddingTop: 20 } });
