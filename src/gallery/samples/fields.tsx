import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { SsnType } from '@/foundation/config/enums';
import { MStepper } from '@/ui-kit/buttons/MStepper/MStepper';
import { MClearingNumberInput } from '@/ui-kit/fields/MClearingNumberInput/MClearingNumberInput';
import { MCodeInput } from '@/ui-kit/fields/MCodeInput/MCodeInput';
import { MCodeInputBox } from '@/ui-kit/fields/MCodeInputBox/MCodeInputBox';
import { MEmailField } from '@/ui-kit/fields/MEmailField/MEmailField';
import { MPersonalEmailField } from '@/ui-kit/fields/MPersonalEmailField/MPersonalEmailField';
import { MPlainTextInput } from '@/ui-kit/fields/MPlainTextInput/MPlainTextInput';
import { MSsnNumberInput } from '@/ui-kit/fields/MSsnNumberInput/MSsnNumberInput';
import { MTextareaInput } from '@/ui-kit/fields/MTextareaInput/MTextareaInput';
import { MTextInput } from '@/ui-kit/fields/MTextInput/MTextInput';
import type { Samples } from '../types';

function FirstName({ value: start = '', ...field }: ComponentProps<typeof MTextInput>) {
  const [value, setValue] = useState(start);
  return <MTextInput label="First name" placeholder="First name" value={value} onChangeText={setValue} {...field} />;
}

function PersonalId({ value: start = '', ...field }: ComponentProps<typeof MSsnNumberInput>) {
  const [value, setValue] = useState(start);
  return <MSsnNumberInput label="Personal identity number" value={value} onChangeSsn={setValue} {...field} />;
}

function Email({ value: start = '', ...field }: Partial<ComponentProps<typeof MPersonalEmailField>>) {
  const [value, setValue] = useState(start);
  return <MPersonalEmailField label="Enter new email address" value={value} onChangeT={setValue} {...field} />;
}

function ClearingNumber({ value: start = '', ...field }: ComponentProps<typeof MClearingNumberInput>) {
  const [value, setValue] = useState(start);
  return <MClearingNumberInput label="Clearing number" value={value} onChangeClearingNumber={setValue} {...field} />;
}

function Code({ start = '', codeLength }: { start?: string; codeLength?: number }) {
  const [code, setCode] = useState(start);
  return (
    <MCodeInput code={code} onChangeCode={setCode} codeLength={codeLength} accessibilityLabel="Provider code input" />
  );
}

function Answer(input: Partial<ComponentProps<typeof MPlainTextInput>>) {
  const [value, setValue] = useState('');
  return <MPlainTextInput label="Your goal" value={value} onChangeText={setValue} {...input} />;
}

function Greeting({ value: start = '', ...area }: Partial<ComponentProps<typeof MTextareaInput>>) {
  const [value, setValue] = useState(start);
  return <MTextareaInput label="Greeting" value={value} onChangeText={setValue} {...area} />;
}

function Quantity({ disabled }: { disabled?: boolean }) {
  const [count, setCount] = useState(1);
  return (
    <MStepper
      label={String(count)}
      disabled={disabled}
      onPressMinus={() => setCount(count - 1)}
      onPressPlus={() => setCount(count + 1)}
    />
  );
}

const drawCode = (code: string, maxWidth?: number) => (
  <View style={{ flexDirection: 'row', gap: 9 }}>
    {[0, 1, 2, 3].map((index) => (
      <MCodeInputBox key={index} index={index} code={code} digit={code[index] ?? ' '} maxWidth={maxWidth} />
    ))}
  </View>
);

export const samples: Samples = {
  MTextInput: [
    { title: 'empty', Draw: () => <FirstName /> },
    { title: 'filled', Draw: () => <FirstName value="Åsa-Margareta Lindström-Björkhagen af Söderberg" /> },
    { title: 'wrong', Draw: () => <FirstName touched message="Please enter your first name" /> },
    { title: 'wrong, not left yet', Draw: () => <FirstName message="Please enter your first name" /> },
    { title: 'disabled', Draw: () => <FirstName disabled value="Åsa" /> },
    {
      title: 'digits only',
      Draw: () => <FirstName label="Mobile" placeholder="Mobile" forceNumericValues maxLength={9} />,
    },
    { title: 'without a label', Draw: () => <FirstName label={undefined} /> },
  ],
  MClearingNumberInput: [
    { title: 'empty', Draw: () => <ClearingNumber placeholder="123A" forceNumericValues /> },
    { title: 'wrong', Draw: () => <ClearingNumber value="12" touched message="Invalid clearing number." /> },
  ],
  MPersonalEmailField: [
    { title: 'empty', Draw: () => <Email /> },
    { title: 'wrong, not left yet', Draw: () => <Email value="anna@" message="Invalid email" /> },
    { title: 'wrong', Draw: () => <Email value="anna@" touched message="Invalid email" /> },
    { title: 'disabled', Draw: () => <Email value="anna.lindstrom@example.com" disabled /> },
  ],
  MSsnNumberInput: [
    { title: 'Swedish', Draw: () => <PersonalId placeholder="YYMMDD-NNNN" maxLength={11} /> },
    {
      title: 'Danish',
      Draw: () => <PersonalId ssnType={SsnType.DANISH_CPR} placeholder="DDMMYYSSSS" maxLength={10} />,
    },
    {
      title: 'wrong',
      Draw: () => <PersonalId value="900305-1234" touched message="Invalid personal identity number." />,
    },
    { title: 'disabled', Draw: () => <PersonalId value="900305-1234" disabled /> },
  ],
  MEmailField: [
    { title: 'as it comes', Draw: () => <MEmailField /> },
    {
      title: 'with its own texts',
      Draw: () => <MEmailField label="Email or member ID" placeholder="Email or member ID" />,
    },
  ],
  MCodeInputBox: [
    { title: 'two of four', Draw: () => drawCode('12') },
    { title: 'empty', Draw: () => drawCode('') },
    { title: 'narrow', Draw: () => drawCode('1234', 30) },
  ],
  MCodeInput: [
    { title: 'two of six', Draw: () => <Code start="12" codeLength={6} /> },
    { title: 'as it comes', Draw: () => <Code /> },
  ],
  MPlainTextInput: [
    { title: 'text', Draw: () => <Answer /> },
    { title: 'number', Draw: () => <Answer keyboardType="numeric" /> },
  ],
  MTextareaInput: [
    {
      title: 'filled',
      Draw: () => (
        <Greeting
          value={
            'Happy birthday, Åsa!\nSee you at the yoga class on Thursday, and bring the mat that I gave you last year.'
          }
        />
      ),
    },
    { title: 'wrong', Draw: () => <Greeting message="Please write a greeting" /> },
  ],
  MStepper: [
    { title: 'enabled', Draw: () => <Quantity /> },
    { title: 'disabled', Draw: () => <Quantity disabled /> },
  ],
};
