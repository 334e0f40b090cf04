/*
 * Shows the selected period in two boxes above a calendar, with buttons to proceed and to cancel.
 * The range lives in `useDateRangeSelector`: the calendar changes it through `setRange`, the boxes
 * display it, and `submitPeriod` hands it to the page that opened the screen. Proceeding does not
 * close the screen at once; the hook goes back when the request for the certificate has finished
 * or failed.
 */
import { View } from 'react-native';
import type { Day } from '@/foundation/models/records';
import { makeStyles, useThemeColors } from '@/foundation/store/theme';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { useTranslation } from '@/foundation/util/translator';
import { MButton } from '@/ui-kit/buttons/MButton/MButton';
import { Page } from '@/ui-kit/pages/Page/Page';
import { PageScrollView } from '@/ui-kit/pages/PageScrollView/PageScrollView';
import { Icon } from '@/ui-kit/pictures/Icon/Icon';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import { PeriodCalendar } from '../../components/PeriodCalendar/PeriodCalendar';
import { useDateRangeSelector } from './useDateRangeSelector';

/** Lets the member select the period of a payment certificate. The page that opens this screen provides the texts, and
 * gets the period through `onProceed`. */
export function DateRangeSelector() {
  const { t } = useTranslation('common');
  const styles = useStyles();
  // The rest object `params` holds what the opening page supplied besides the texts above: the
  // limits of the calendar and the titles of the buttons.
  const { title, description, range, setRange, isCreatingCertificate, submitPeriod, goBack, ...params } =
    useDateRangeSelector();
  return (
    <Page title={title}>
      <PageScrollView>
        <LightText type="secondaryBaseRegular" title={description} />
        <View style={styles.days}>
          <DayBox label={t('from')} day={range.start} />
          <DayBox label={t('to')} day={range.end} />
        </View>
        <PeriodCalendar
          dateRange={range}
          setDateRange={setRange}
          minimumDate={params.minimumDate}
          maximumDate={params.maximumDate}
        />
        <MButton
          buttonType="large_contained"
          disabled={isCreatingCertificate}
          title={params.proceedButtonTitle}
          onPress={submitPeriod}
        />
        <MButton buttonType="large_outlined" title={params.cancelButtonTitle} onPress={goBack} />
      </PageScrollView>
    </Page>
  );
}

/**
 * `day` is an empty string until the member selects one, so the date helper is also called with an
 * empty day. If the start is 2027-03-01 and the end is still empty, the second box gets the empty
 * day, while `submitPeriod` sends 2027-03-01 as both start and end.
 */
function DayBox({ label, day }: { label: string; day: Day }) {
  const { primary } = useThemeColors();
  const { getDescriptiveLocaleDate } = useDateTimeHelper();
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <LightText type="secondarySmRegular" title={label} />
      <View style={styles.day}>
        <Icon name="calendar" size={18} color={primary[100]} />
        <LightText type="secondarySmBold" style={styles.date} title={getDescriptiveLocaleDate(day)} />
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives both boxes the same width whatever the length of their dates, and `flexShrink`
 * lets a long date shrink to the space beside the icon instead of running out of its box.
 */
const useStyles = makeStyles((colors) => ({
  days: { flexDirection: 'row', gap: 16, justifyContent: 'space-between' },
  box: { borderColor: colors.gray[200], borderRadius: 4, borderWidth: 1, flex: 1, gap: 4, padding: 12 },
  day: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  date: { flexShrink: 1 },
}));
