import { type ComponentProps, useState } from 'react';
import { MBirthDateInput } from '@/ui-kit/MBirthDateInput/MBirthDateInput';
import { MDateInput } from '@/ui-kit/MDateInput/MDateInput';
import type { Samples } from '../types';

function BirthDate({ selectedDate: start = '', ...field }: ComponentProps<typeof MBirthDateInput>) {
  const [date, setDate] = useState(start);
  return <MBirthDateInput label="Date of birth" selectedDate={date} setSelectedDate={setDate} {...field} />;
}

function Day({ start = '' }: { start?: string }) {
  const [date, setDate] = useState(start);
  return <MDateInput placeholder="MM/DD/YYYY" selectedDate={date} setSelectedDate={setDate} />;
}

export const samples: Samples = {
  MBirthDateInput: [
    { title: 'empty', Draw: () => <BirthDate minAge="18" /> },
    { title: 'filled', Draw: () => <BirthDate selectedDate="1990-03-05" /> },
    { title: 'disabled', Draw: () => <BirthDate selectedDate="1990-03-05" disabled /> },
    { title: 'wrong', Draw: () => <BirthDate message="Please enter your date of birth" /> },
  ],
  MDateInput: [
    { title: 'empty', Draw: () => <Day /> },
    { title: 'filled', Draw: () => <Day start="2026-12-20" /> },
  ],
};
