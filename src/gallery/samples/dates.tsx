/*
 * Shows the calendar, day list and date inputs with working state. Wrappers own the chosen date or
 * range and feed it back to the control, so a choice is visible at once. Days are reckoned from
 * the current day, and some of them are computed once at module load and shared by several
 * entries. The day list and its strip are tied together by a common store and a ref.
 */
import type { ComponentProps } from 'react';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { addDates, getFortNightDays, getFullDate, getToday } from '@/foundation/util/dates';
import { TextLink } from '@/ui-kit/buttons/TextLink/TextLink';
import { DateField } from '@/ui-kit/dates/DateField/DateField';
import { DayList, type DayListHandle } from '@/ui-kit/dates/DayList/DayList';
import { DayStrip } from '@/ui-kit/dates/DayList/DayStrip';
import { useVisibleDayStore } from '@/ui-kit/dates/DayList/visibleDay';
import { MBirthDateInput } from '@/ui-kit/dates/MBirthDateInput/MBirthDateInput';
import type { DateRange } from '@/ui-kit/dates/MCalendar/dateRange';
import { MCalendar } from '@/ui-kit/dates/MCalendar/MCalendar';
import { MClassTimeField } from '@/ui-kit/dates/MClassTimeField/MClassTimeField';
import { MDateBlock } from '@/ui-kit/dates/MDateBlock/MDateBlock';
import { MDateInput } from '@/ui-kit/dates/MDateInput/MDateInput';
import { MServiceDateTime } from '@/ui-kit/dates/MServiceDateTime/MServiceDateTime';
import { MText } from '@/ui-kit/text/MText/MText';
import type { Samples } from '../types';

/**
 * Leaves out the two props that StatefulCalendar supplies itself, so an entry that tried to pass
 * them would not compile.
 */
type Props = Omit<ComponentProps<typeof MCalendar>, 'dateRange' | 'setDateRange'>;

function StatefulCalendar(props: Props) {
  // Empty strings stand for nothing chosen, also when a defaultRange is given; the text below the
  // calendar then reads as a lone dash until setDateRange is called.
  const [dateRange, setDateRange] = useState<DateRange>({ start: '', end: '' });
  return (
    <>
      <MCalendar {...props} dateRange={dateRange} setDateRange={setDateRange} />
      <MText color="#FFFFFF" title={`${dateRange.start} – ${dateRange.end}`} testID="chosen" />
    </>
  );
}

/**
 * Read once at load, so it stays the same day even if the gallery is left open past midnight.
 */
const today = getToday();

const dateTime = { date: 'Mon. 01, March', time: '18:00 - 19:00', duration: '60 min' };

/**
 * The given selectedDate only seeds the state. It is kept out of otherProps because these are
 * spread last and would otherwise pin the field to its first value.
 */
function StatefulBirthDateInput({
  selectedDate: initialDate = '',
  ...otherProps
}: ComponentProps<typeof MBirthDateInput>) {
  const [date, setDate] = useState(initialDate);
  return <MBirthDateInput label="Date of birth" selectedDate={date} setSelectedDate={setDate} {...otherProps} />;
}

const week = getFortNightDays(7);

function StatefulDateBlocks({ lastDate }: { lastDate?: string }) {
  // Starts on the second day of the week. The optional access yields undefined, and so no
  // selection, should the list hold fewer than two days.
  const [selected, setSelected] = useState(week[1]?.date);
  return (
    <View style={{ flexDirection: 'row', marginHorizontal: -8 }}>
      {week.map((day) => (
        <MDateBlock key={day.date} {...day} dayInMonth={selected} selectDate={setSelected} lastDate={lastDate} />
      ))}
    </View>
  );
}

function StatefulDateInput({ initialDate = '' }: { initialDate?: string }) {
  const [date, setDate] = useState(initialDate);
  return <MDateInput label="First visit" placeholder="MM/DD/YYYY" selectedDate={date} setSelectedDate={setDate} />;
}

/**
 * Each section is titled with the timestamp of its day's start, as a string. The rows carry the
 * date in their names, since getKey uses the name itself as key: plain “Yoga” would repeat in all
 * 14 sections.
 */
const fortnight = getFortNightDays(14).map(({ date, monthNum, year }) => ({
  title: String(getFullDate(date, monthNum, year).startOf('day').valueOf()),
  data: [`Yoga ${date}`, `Strength ${date}`],
}));

/**
 * Being defined outside the component, this function and renderClass keep their identity between
 * renders of the list.
 */
const getRowHeight = () => 48;

const renderClass = (name: string) => <TextLink variant="alone" title={name} />;

export const samples: Samples = {
  DateField: [
    {
      title: 'any day of this century',
      Preview: function Preview() {
        const [date, setDate] = useState('');
        return (
          <DateField
            label="First day"
            placeholder="Choose a day"
            accessibilityHint=""
            selectedDate={date}
            setSelectedDate={setDate}
            pickerDate={new Date()}
            pickerTestID="first day"
          />
        );
      },
    },
  ],
  DayList: [
    {
      title: 'a fortnight, with its strip of days',
      // Pressing a day in the strip scrolls the list through the ref, which is null until the list
      // has mounted, hence the optional call. The store is handed to both, so they share one
      // visible day. The strip's count must match the 14 sections. The fixed height gives the
      // inner flex view something to fill: what the strip leaves of 400.
      Preview: function Preview() {
        const listRef = useRef<DayListHandle>(null);
        const visibleDayStore = useVisibleDayStore();
        return (
          <View style={{ height: 400, marginHorizontal: -16 }}>
            <DayStrip
              count={14}
              visibleDayStore={visibleDayStore}
              onPressDay={(day) => listRef.current?.showDay(day)}
            />
            <View style={{ flex: 1 }}>
              <DayList
                ref={listRef}
                sections={fortnight}
                visibleDayStore={visibleDayStore}
                getKey={(name) => name}
                getRowHeight={getRowHeight}
                renderRow={renderClass}
              />
            </View>
          </View>
        );
      },
    },
  ],
  MBirthDateInput: [
    { title: 'empty', Preview: () => <StatefulBirthDateInput minAge="18" /> },
    { title: 'filled', Preview: () => <StatefulBirthDateInput selectedDate="1990-03-05" /> },
    { title: 'disabled', Preview: () => <StatefulBirthDateInput selectedDate="1990-03-05" disabled /> },
    { title: 'wrong', Preview: () => <StatefulBirthDateInput message="Please enter your date of birth" /> },
  ],
  MCalendar: [
    { title: 'nothing chosen', Preview: () => <StatefulCalendar /> },
    {
      title: 'a class schedule: a week at most, from today on, 20 days ahead',
      // Today counts as the first day, so adding 19 gives 20 days in all.
      Preview: () => <StatefulCalendar minimumDate={today} maximumDate={addDates(today, 19)} maximumDatePeriod={7} />,
    },
    {
      title: 'purchases: the last year, as a new object at each render',
      // The range is built inside Preview, so each render of Preview passes a new object. A choice
      // in the calendar re-renders only StatefulCalendar, which keeps the object it was given.
      Preview: () => (
        <StatefulCalendar maximumDate={today} defaultRange={{ start: addDates(today, -365), end: today }} />
      ),
    },
    {
      title: 'a fixed period',
      Preview: () => <StatefulCalendar defaultRange={{ start: '2027-03-09', end: '2027-03-25' }} />,
    },
  ],
  MClassTimeField: [
    { title: 'a class', Preview: () => <MClassTimeField title="Time" duration="60 min" time="18:00 - 19:00" /> },
  ],
  MDateBlock: [
    { title: 'a week from today', Preview: () => <StatefulDateBlocks /> },
    {
      title: 'four days that can be selected',
      // Days 0 to 3 from today make the four.
      Preview: () => <StatefulDateBlocks lastDate={addDates(getToday(), 3)} />,
    },
  ],
  MDateInput: [
    { title: 'empty', Preview: () => <StatefulDateInput /> },
    { title: 'filled', Preview: () => <StatefulDateInput initialDate="2026-12-20" /> },
  ],
  MServiceDateTime: [{ title: 'a class', Preview: () => <MServiceDateTime {...dateTime} /> }],
};
