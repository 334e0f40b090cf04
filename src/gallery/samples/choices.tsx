import { type ComponentProps, useState } from 'react';
import { MCheckboxReadMore } from '@/ui-kit/agreements/MCheckboxReadMore/MCheckboxReadMore';
import { MCheckbox } from '@/ui-kit/choices/MCheckbox/MCheckbox';
import { MCloseEndedInput } from '@/ui-kit/choices/MCloseEndedInput/MCloseEndedInput';
import { MRadioButtonGroup, type RadioOption } from '@/ui-kit/choices/MRadioButtonGroup/MRadioButtonGroup';
import type { Samples } from '../types';

function Box({ checked: start, ...box }: ComponentProps<typeof MCheckbox>) {
  const [checked, setChecked] = useState(start);
  return (
    <MCheckbox
      title="Register without a personal id"
      checked={checked}
      onChange={() => setChecked(!checked)}
      {...box}
    />
  );
}

function Consent({ checked: start, ...consent }: ComponentProps<typeof MCheckboxReadMore>) {
  const [checked, setChecked] = useState(start);
  return <MCheckboxReadMore title="Offers by e-mail" checked={checked} isCheckedBox={setChecked} {...consent} />;
}

const genders: RadioOption[] = [
  { label: 'Male', key: 'male' },
  { label: 'Female', key: 'female' },
  { label: 'Other', key: 'other' },
];

function Gender({ options = genders, disabled }: { options?: RadioOption[]; disabled?: boolean }) {
  const [selected, setSelected] = useState(options[0]);
  return (
    <MRadioButtonGroup
      label="Gender"
      options={options}
      selectedOption={selected}
      onPressItem={setSelected}
      disabled={disabled}
    />
  );
}

function YesOrNo({ start }: { start?: boolean }) {
  const [answer, setAnswer] = useState(start);
  return <MCloseEndedInput label="Do you smoke?" selectedOption={answer} setSelectedOption={setAnswer} />;
}

const longText = 'I would like to receive offers, invitations and news from the club and its partners by text message';

export const samples: Samples = {
  MCheckbox: [
    { title: 'clear', Draw: () => <Box /> },
    { title: 'ticked', Draw: () => <Box checked /> },
    { title: 'clear, disabled', Draw: () => <Box disabled /> },
    { title: 'ticked, disabled', Draw: () => <Box checked disabled /> },
    { title: 'two lines', Draw: () => <Box title={longText} /> },
    {
      title: 'password rule, met',
      Draw: () => <Box title="One number" checked disabled isStrongPasswordEnabled size={9} />,
    },
    {
      title: 'password rule, not met',
      Draw: () => <Box title="One number" disabled isStrongPasswordEnabled size={9} />,
    },
  ],
  MCheckboxReadMore: [
    { title: 'clear', Draw: () => <Consent /> },
    { title: 'ticked, long', Draw: () => <Consent checked title={longText} /> },
    { title: 'disabled', Draw: () => <Consent disabled /> },
    { title: 'wrong', Draw: () => <Consent error="Please accept terms and conditions" /> },
  ],
  MRadioButtonGroup: [
    { title: 'one chosen', Draw: () => <Gender /> },
    { title: 'disabled', Draw: () => <Gender disabled /> },
    {
      title: 'long labels',
      Draw: () => (
        <Gender
          options={[
            { label: 'Pay now', key: 'now' },
            { label: 'Pay later at the reception of the club', key: 'later' },
          ]}
        />
      ),
    },
  ],
  MCloseEndedInput: [
    { title: 'no answer yet', Draw: () => <YesOrNo /> },
    { title: 'no', Draw: () => <YesOrNo start={false} /> },
  ],
};
