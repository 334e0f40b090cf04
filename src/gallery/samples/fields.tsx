import type { ComponentProps } from 'react';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { View } from 'react-native';
import { SsnType } from '@/foundation/config/enums';
import type { Sex } from '@/foundation/models/records';
import type { CountryEntry } from '@/ui-kit/countries/countries';
import { countries } from '@/ui-kit/countries/countries';
import { FieldButton } from '@/ui-kit/fields/FieldButton/FieldButton';
import { LabelledField } from '@/ui-kit/fields/LabelledField/LabelledField';
import { LabelledPasswordField } from '@/ui-kit/fields/LabelledPasswordField/LabelledPasswordField';
import { MClearingNumberInput } from '@/ui-kit/fields/MClearingNumberInput/MClearingNumberInput';
import { MCodeInput } from '@/ui-kit/fields/MCodeInput/MCodeInput';
import { MCodeInputBox } from '@/ui-kit/fields/MCodeInputBox/MCodeInputBox';
import { MCountrySelector } from '@/ui-kit/fields/MCountrySelector/MCountrySelector';
import { MEmailField } from '@/ui-kit/fields/MEmailField/MEmailField';
import { MPasswordField } from '@/ui-kit/fields/MPasswordField/MPasswordField';
import { MPersonalDataPasswordField } from '@/ui-kit/fields/MPersonalDataPasswordField/MPersonalDataPasswordField';
import { MPersonalEmailField } from '@/ui-kit/fields/MPersonalEmailField/MPersonalEmailField';
import { MPhoneNumber } from '@/ui-kit/fields/MPhoneNumber/MPhoneNumber';
import { MPlainTextInput } from '@/ui-kit/fields/MPlainTextInput/MPlainTextInput';
import { MSsnNumberInput } from '@/ui-kit/fields/MSsnNumberInput/MSsnNumberInput';
import { MTextareaInput } from '@/ui-kit/fields/MTextareaInput/MTextareaInput';
import { MTextInput } from '@/ui-kit/fields/MTextInput/MTextInput';
import { MValueCardEditablePrice } from '@/ui-kit/fields/MValueCardEditablePrice/MValueCardEditablePrice';
import { PlainEntry } from '@/ui-kit/fields/OutlinedInput/OutlinedInput';
import { ContactFields } from '@/ui-kit/fields/PersonFields/ContactFields';
import { PersonFields } from '@/ui-kit/fields/PersonFields/PersonFields';
import { useForm } from '@/ui-kit/form/useForm';
import { usePhoneNumberForPayment } from '@/ui-kit/rules/usePhoneNumberForPayment';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import type { Samples } from '../types';

const press = () => undefined;

function FirstName({ value: start = '', ...field }: ComponentProps<typeof MTextInput>) {
  const [value, setValue] = useState(start);
  return <MTextInput label="First name" placeholder="First name" value={value} onChangeText={setValue} {...field} />;
}

function ClearingNumber({ value: start = '', ...field }: ComponentProps<typeof MClearingNumberInput>) {
  const [value, setValue] = useState(start);
  return <MClearingNumberInput label="Clearing number" value={value} onChangeClearingNumber={setValue} {...field} />;
}

function Email({ value: start = '', ...field }: Partial<ComponentProps<typeof MPersonalEmailField>>) {
  const [value, setValue] = useState(start);
  return <MPersonalEmailField label="Enter new email address" value={value} onChangeT={setValue} {...field} />;
}

function PersonalId({ value: start = '', ...field }: ComponentProps<typeof MSsnNumberInput>) {
  const [value, setValue] = useState(start);
  return <MSsnNumberInput label="Personal identity number" value={value} onChangeSsn={setValue} {...field} />;
}

const drawCode = (code: string, maxWidth?: number) => (
  <View style={{ flexDirection: 'row', gap: 9 }}>
    {[0, 1, 2, 3].map((index) => (
      <MCodeInputBox key={index} index={index} code={code} digit={code[index] ?? ' '} maxWidth={maxWidth} />
    ))}
  </View>
);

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

function Login() {
  const password = useRef<TextInput>(null);
  return (
    <View style={{ gap: 16 }}>
      <MEmailField onSubmitEditing={() => password.current?.focus()} />
      <MPasswordField label="password" showText="Show" hideText="hide" inputRef={password} />
    </View>
  );
}

function NewPassword({ value: start = '', ...field }: Partial<ComponentProps<typeof MPersonalDataPasswordField>>) {
  const [value, setValue] = useState(start);
  return <MPersonalDataPasswordField label="Password" value={value} onChangeT={setValue} {...field} />;
}

const findCountry = (wanted: string) => countries.find(({ code }) => code === wanted);

function Country({ start, ...props }: { start?: string; disabled?: boolean; isCallingCode?: boolean }) {
  const [country, setCountry] = useState<CountryEntry | undefined>(start ? findCountry(start) : undefined);
  return <MCountrySelector {...props} countryCode={country?.code} callingCode={country} onSelect={setCountry} />;
}

function Payer({ number, isDisabled }: { number?: string; isDisabled?: boolean }) {
  const payer = usePhoneNumberForPayment(number, 46, { location: 'SE' });
  return (
    <MPhoneNumber
      phoneNumber={payer.phoneNumberForPayment}
      onChangePhoneNumber={payer.setPhoneNumberForPayment}
      countryCode={payer.selectedCountryCode}
      onChangeCountryCode={payer.setSelectedCountryCode}
      errorMessage={payer.phoneNumberValidationError}
      phoneInputDisabled={isDisabled}
      countryCodeDisabled={isDisabled}
    />
  );
}

const person = {
  firstName: 'Anna',
  lastName: 'Lindqvist',
  street: '',
  careOf: '',
  postalCode: '',
  city: '',
  phone: '',
};

function Person() {
  const form = useForm({ initialValues: person, rules: {}, onSubmit: press });
  const [sex, setSex] = useState<Sex>('female');
  const [country, setCountry] = useState(countries[0]);
  const fields = { form, isLocked: () => false };
  return (
    <View style={{ gap: 24 }}>
      <PersonFields {...fields} sex={sex} setSex={setSex} />
      <ContactFields {...fields} country={country} setCountry={setCountry} setCallingCode={press} />
    </View>
  );
}

export const samples: Samples = {
  FieldButton: [
    {
      title: 'opens a choice',
      Draw: () => (
        <FieldButton label="Facility" value="Söder" onPress={press} testID="facility">
          <LightText accessible={false} type="secondaryBaseRegular" title="Söder" />
        </FieldButton>
      ),
    },
  ],
  LabelledField: [
    {
      title: 'in a form, and on the login page',
      Draw: () => (
        <View style={{ gap: 16 }}>
          <LabelledField label="Nickname" />
          <LabelledField look="login" label="Nickname" />
          <LabelledField label="Nickname" touched message="Somebody has it already" />
        </View>
      ),
    },
  ],
  LabelledPasswordField: [
    {
      title: 'hidden at first',
      Draw: () => <LabelledPasswordField label="Password" showText="Show" hideText="Hide" />,
    },
  ],
  MClearingNumberInput: [
    { title: 'empty', Draw: () => <ClearingNumber placeholder="123A" forceNumericValues /> },
    { title: 'wrong', Draw: () => <ClearingNumber value="12" touched message="Invalid clearing number." /> },
  ],
  MCodeInput: [
    { title: 'two of six', Draw: () => <Code start="12" codeLength={6} /> },
    { title: 'as it comes', Draw: () => <Code /> },
  ],
  MCodeInputBox: [
    { title: 'two of four', Draw: () => drawCode('12') },
    { title: 'empty', Draw: () => drawCode('') },
    { title: 'narrow', Draw: () => drawCode('1234', 30) },
  ],
  MCountrySelector: [
    { title: 'a country', Draw: () => <Country start="SE" /> },
    { title: 'a long name', Draw: () => <Country start="GS" /> },
    { title: 'not known yet', Draw: () => <Country /> },
    { title: 'a calling code', Draw: () => <Country start="HR" isCallingCode /> },
    { title: 'a calling code not known yet', Draw: () => <Country isCallingCode /> },
    { title: 'disabled', Draw: () => <Country start="SE" disabled /> },
  ],
  MEmailField: [
    { title: 'as it comes', Draw: () => <MEmailField /> },
    {
      title: 'with its own texts',
      Draw: () => <MEmailField label="Email or member ID" placeholder="Email or member ID" />,
    },
  ],
  MPasswordField: [{ title: 'below the e-mail address that leads to it', Draw: Login }],
  MPersonalDataPasswordField: [
    { title: 'without a policy', Draw: () => <NewPassword /> },
    {
      title: 'without a policy, wrong',
      Draw: () => <NewPassword value="abc" touched message="CUSTOM_PASSWORD_MIN_CHARACTERS" />,
    },
    { title: 'disabled', Draw: () => <NewPassword value="abcdef" disabled /> },
    { title: 'with a policy', Draw: () => <NewPassword enablePasswordPolicies /> },
    { title: 'three of five rules', Draw: () => <NewPassword value="Abc1" enablePasswordPolicies /> },
    {
      title: 'with a policy, wrong',
      Draw: () => <NewPassword value="Abc1" enablePasswordPolicies touched message="CUSTOM_PASSWORD_POLICY_ERROR" />,
    },
  ],
  MPersonalEmailField: [
    { title: 'empty', Draw: () => <Email /> },
    { title: 'wrong, not left yet', Draw: () => <Email value="anna@" message="Invalid email" /> },
    { title: 'wrong', Draw: () => <Email value="anna@" touched message="Invalid email" /> },
    { title: 'disabled', Draw: () => <Email value="anna.lindstrom@example.com" disabled /> },
  ],
  MPhoneNumber: [
    { title: 'a payer', Draw: () => <Payer number="0701234567" /> },
    { title: 'too short a number', Draw: () => <Payer number="0701" /> },
    { title: 'disabled', Draw: () => <Payer number="0701234567" isDisabled /> },
  ],
  MPlainTextInput: [
    { title: 'text', Draw: () => <Answer /> },
    { title: 'number', Draw: () => <Answer keyboardType="numeric" /> },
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
  MValueCardEditablePrice: [
    {
      title: 'large, with nothing typed',
      Draw: () => (
        <MValueCardEditablePrice
          screen="detail"
          optionalAmountValidation
          setOptionalAmount={press}
          setOptionalAmountValidation={press}
        />
      ),
    },
  ],
  PersonFields: [{ title: 'a profile', Draw: Person }],
  PlainEntry: [
    {
      title: 'one line, and several',
      Draw: () => (
        <View style={{ gap: 16 }}>
          <PlainEntry label="Your goal" placeholder="Your goal" />
          <PlainEntry label="Your greeting" placeholder="Your greeting" multiline />
        </View>
      ),
    },
  ],
};
