import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { addDates, getFortNightDays, getToday } from '@/foundation/util/dates';
import { MBirthDateInput } from '@/ui-kit/dates/MBirthDateInput/MBirthDateInput';
import { MDateBlock } from '@/ui-kit/dates/MDateBlock/MDateBlock';
import { MDateInput } from '@/ui-kit/dates/MDateInput/MDateInput';
import type { Samples } from '../types';

function BirthDate({ selectedDate: start = '', ...field }: ComponentProps<typeof MBirthDateInput>) {
  const [date, setDate] = useState(start);
  return <MBirthDateInput label="Date of birth" selectedDate={date} setSelectedDate={setDate} {...field} />;
}

function Day({ start = '' }: { start?: string }) {
  const [date, setDate] = useState(start);
  return <MDateInput label="First visit" placeholder="MM/DD/YYYY" selectedDate={date} setSelectedDate={setDate} />;
}

const week = getFortNightDays(7);

function Strip({ lastDate }: { lastDate?: string }) {
  const [selected, setSelected] = useState(week[1]?.date);
  return (
    <View style={{ flexDirection: 'row', marginHorizontal: -8 }}>
      {week.map((day) => (
        <MDateBlock key={day.date} {...day} dayInMonth={selected} selectDate={setSelected} lastDate={lastDate} />
      ))}
    </View>
  );
}

export const samples: Samples = {
  MBirthDateInput: [
    { title: 'empty', Draw: () => <BirthDate minAge="18" /> },
    { title: 'filled', Draw: () => <BirthDate selectedDate="1990-03-05" /> },
    { title: 'disabled', Draw: () => <BirthDate selectedDate="1990-03-05" disabled /> },
    { title: 'wrong', Draw: () => <BirthDate message="Please enter your date of birth" /> },
  ],
  MDateBlock: [
    { title: 'a week from today', Draw: () => <Strip /> },
    { title: 'four days that can be selected', Draw: () => <Strip lastDate={addDates(getToday(), 3)} /> },
  ],
  MDateInput: [
    { title: 'empty', Draw: () => <Day /> },
    { title: 'filled', Draw: () => <Day start="2026-12-20" /> },
  ],
};
