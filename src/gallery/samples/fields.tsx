/*
 * Puts the form fields on show, most of them inside small wrappers that make them usable. A
 * typical wrapper takes `value` as the starting text, keeps the current text in state and passes
 * the setter as the change callback, so that typing shows up. Its other props are spread last and
 * override the wrapper's own label or placeholder. Phone and person samples take their state from
 * hooks instead, and a few fields are rendered bare.
 */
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
import { OutlinedInput } from '@/ui-kit/fields/OutlinedInput/OutlinedInput';
import { ContactFields } from '@/ui-kit/fields/PersonFields/ContactFields';
import { PersonFields } from '@/ui-kit/fields/PersonFields/PersonFields';
import { useForm } from '@/ui-kit/form/useForm';
import { usePhoneNumberForPayment } from '@/ui-kit/rules/usePhoneNumberForPayment';
import { LightText } from '@/ui-kit/text/LightText/LightText';
import type { Samples } from '../types';

/**
 * Shared by the samples whose callbacks are required but have nothing to do.
 */
const noop = () => undefined;

/**
 * `value` is taken out of the props so that the spread cannot put the fixed starting text back
 * over the state. Because the spread comes last, passing `label={undefined}` removes 'First name',
 * whereas leaving `label` out keeps it.
 */
function StatefulTextInput({ value: initialValue = '', ...otherProps }: ComponentProps<typeof MTextInput>) {
  const [value, setValue] = useState(initialValue);
  return (
    <MTextInput label="First name" placeholder="First name" value={value} onChangeText={setValue} {...otherProps} />
  );
}

/**
 * The given `value` counts only on the first render, since `useState` ignores its argument
 * afterwards. A field that starts with '12' therefore moves on to whatever
 * `onChangeClearingNumber` reports.
 */
function StatefulClearingNumberInput({
  value: initialValue = '',
  ...otherProps
}: ComponentProps<typeof MClearingNumberInput>) {
  const [value, setValue] = useState(initialValue);
  return (
    <MClearingNumberInput label="Clearing number" value={value} onChangeClearingNumber={setValue} {...otherProps} />
  );
}

/**
 * `Partial` lets a sample omit the props that the wrapper supplies itself. `touched` and `message`
 * pass straight through and do not follow the typing, so an error sample keeps its message even
 * after the address is corrected.
 */
function StatefulEmailField({
  value: initialValue = '',
  ...otherProps
}: Partial<ComponentProps<typeof MPersonalEmailField>>) {
  const [value, setValue] = useState(initialValue);
  return <MPersonalEmailField label="Enter new email address" value={value} onChangeT={setValue} {...otherProps} />;
}

/**
 * Does no formatting or checking of its own: the number type, the length limit and the error
 * message all come from the sample through the spread.
 */
function StatefulSsnInput({ value: initialValue = '', ...otherProps }: ComponentProps<typeof MSsnNumberInput>) {
  const [value, setValue] = useState(initialValue);
  return <MSsnNumberInput label="Personal identity number" value={value} onChangeSsn={setValue} {...otherProps} />;
}

/**
 * Draws four boxes whatever the length of the code. Reading past its end gives undefined, which
 * becomes a space: '12' yields '1', '2', ' ' and ' '. Characters after the fourth get no box of
 * their own.
 */
const renderCodeBoxes = (code: string, maxWidth?: number) => (
  <View style={{ flexDirection: 'row', gap: 9 }}>
    {[0, 1, 2, 3].map((index) => (
      <MCodeInputBox key={index} index={index} code={code} digit={code[index] ?? ' '} maxWidth={maxWidth} />
    ))}
  </View>
);

/**
 * When `codeLength` is left out, undefined is passed on, so the sample without it shows the length
 * that the component itself settles on.
 */
function StatefulCodeInput({ initialValue = '', codeLength }: { initialValue?: string; codeLength?: number }) {
  const [code, setCode] = useState(initialValue);
  return (
    <MCodeInput code={code} onChangeCode={setCode} codeLength={codeLength} accessibilityLabel="Provider code input" />
  );
}

/**
 * Starts empty and, unlike its neighbours, does not take `value` out of the props. A `value`
 * passed here would come after the state in the spread and replace it on every render, so typing
 * would have no visible effect.
 */
function StatefulPlainTextInput(otherProps: Partial<ComponentProps<typeof MPlainTextInput>>) {
  const [value, setValue] = useState('');
  return <MPlainTextInput label="Your goal" value={value} onChangeText={setValue} {...otherProps} />;
}

/**
 * The starting text may contain line breaks, which go into the state unchanged.
 */
function StatefulTextarea({ value: initialValue = '', ...otherProps }: Partial<ComponentProps<typeof MTextareaInput>>) {
  const [value, setValue] = useState(initialValue);
  return <MTextareaInput label="Greeting" value={value} onChangeText={setValue} {...otherProps} />;
}

/**
 * Submitting the e-mail field moves the focus to the password field through a shared ref. This
 * depends on the password field attaching `inputRef` to its text input; while the ref is still
 * null, `?.` makes submitting do nothing. Neither field gets a value from here.
 */
function LoginFields() {
  const passwordRef = useRef<TextInput>(null);
  return (
    <View style={{ gap: 16 }}>
      <MEmailField onSubmitEditing={() => passwordRef.current?.focus()} />
      <MPasswordField label="password" showText="Show" hideText="hide" inputRef={passwordRef} />
    </View>
  );
}

/**
 * One wrapper serves the samples with and without a policy, because `enablePasswordPolicies`
 * simply passes through. Only the text is state; the error message stays as the sample set it.
 */
function StatefulPasswordField({
  value: initialValue = '',
  ...otherProps
}: Partial<ComponentProps<typeof MPersonalDataPasswordField>>) {
  const [value, setValue] = useState(initialValue);
  return <MPersonalDataPasswordField label="Password" value={value} onChangeT={setValue} {...otherProps} />;
}

/**
 * The comparison is exact, so 'se' does not match 'SE'. An unknown code gives undefined rather
 * than an error.
 */
const findCountry = (countryCode: string) => countries.find(({ code }) => code === countryCode);

function StatefulCountrySelector({
  initialValue,
  ...props
}: {
  /**
   * Read for the first render only; changing it later does not change the selected country.
   */
  initialValue?: string;
  disabled?: boolean;
  isCallingCode?: boolean;
}) {
  // An omitted or empty code skips the lookup, and an unknown one finds nothing. Both leave the
  // state undefined, so a mistyped code in a sample looks just like 'not known yet'.
  const [country, setCountry] = useState<CountryEntry | undefined>(
    initialValue ? findCountry(initialValue) : undefined,
  );
  // Both props come from the same entry, so the country and the calling code cannot drift apart.
  // With no country, both are undefined.
  return <MCountrySelector {...props} countryCode={country?.code} callingCode={country} onSelect={setCountry} />;
}

/**
 * The hook owns the number, the country code and the validation error, and the field only shows
 * them and reports changes. That is why no sample passes a message: for '0701' it has to come from
 * the hook. `isDisabled` locks the number and the country code together.
 */
function StatefulPhoneNumber({ number, isDisabled }: { number?: string; isDisabled?: boolean }) {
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

/**
 * The form starts with the two names filled and the other five values as empty strings.
 */
const person = {
  firstName: 'Anna',
  lastName: 'Lindqvist',
  street: '',
  careOf: '',
  postalCode: '',
  city: '',
  phone: '',
};

/**
 * Renders both groups of fields over one form, while the sex and the country live in separate
 * state beside it.
 */
function StatefulPersonFields() {
  // With no rules and an empty submit handler, the form serves here only to hold the values.
  const form = useForm({ initialValues: person, rules: {}, onSubmit: noop });
  const [sex, setSex] = useState<Sex>('female');
  // Takes whichever country comes first, so reordering `countries` changes what this sample shows.
  const [country, setCountry] = useState(countries[0]);
  // Spreading the same object into both groups makes them edit the same form values. `isLocked`
  // answers false for any field, so none is locked through it.
  const fields = { form, isLocked: () => false };
  return (
    <View style={{ gap: 24 }}>
      <PersonFields {...fields} sex={sex} setSex={setSex} />
      <ContactFields {...fields} country={country} setCountry={setCountry} setCallingCode={noop} />
    </View>
  );
}

/**
 * Keys are component names. Components without props, such as `LoginFields`, are passed directly
 * as `Preview`; the others are wrapped in a function that supplies their props. `ContactFields`
 * has no key of its own and appears under `PersonFields`.
 */
export const samples: Samples = {
  FieldButton: [
    {
      title: 'opens a choice',
      // 'Söder' is given twice, as the button's `value` and as the visible text, and the two
      // should be changed together. `accessible={false}` keeps the text from being an
      // accessibility element of its own inside the button.
      Preview: () => (
        <FieldButton label="Facility" value="Söder" onPress={noop} testID="facility">
          <LightText accessible={false} type="secondaryBaseRegular" title="Söder" />
        </FieldButton>
      ),
    },
  ],
  LabelledField: [
    {
      title: 'in a form, and on the login page',
      // The first two differ only in `variant`; the third adds `touched` together with a message
      // to show the error.
      Preview: () => (
        <View style={{ gap: 16 }}>
          <LabelledField label="Nickname" />
          <LabelledField variant="login" label="Nickname" />
          <LabelledField label="Nickname" touched message="Somebody has it already" />
        </View>
      ),
    },
  ],
  LabelledPasswordField: [
    {
      title: 'hidden at first',
      Preview: () => <LabelledPasswordField label="Password" showText="Show" hideText="Hide" />,
    },
  ],
  MClearingNumberInput: [
    { title: 'empty', Preview: () => <StatefulClearingNumberInput placeholder="123A" forceNumericValues /> },
    {
      title: 'wrong',
      Preview: () => <StatefulClearingNumberInput value="12" touched message="Invalid clearing number." />,
    },
  ],
  MCodeInput: [
    { title: 'two of six', Preview: () => <StatefulCodeInput initialValue="12" codeLength={6} /> },
    { title: 'as it comes', Preview: () => <StatefulCodeInput /> },
  ],
  MCodeInputBox: [
    { title: 'two of four', Preview: () => renderCodeBoxes('12') },
    { title: 'empty', Preview: () => renderCodeBoxes('') },
    { title: 'narrow', Preview: () => renderCodeBoxes('1234', 30) },
  ],
  MCountrySelector: [
    { title: 'a country', Preview: () => <StatefulCountrySelector initialValue="SE" /> },
    { title: 'a long name', Preview: () => <StatefulCountrySelector initialValue="GS" /> },
    { title: 'not known yet', Preview: () => <StatefulCountrySelector /> },
    { title: 'a calling code', Preview: () => <StatefulCountrySelector initialValue="HR" isCallingCode /> },
    { title: 'a calling code not known yet', Preview: () => <StatefulCountrySelector isCallingCode /> },
    { title: 'disabled', Preview: () => <StatefulCountrySelector initialValue="SE" disabled /> },
  ],
  MEmailField: [
    { title: 'as it comes', Preview: () => <MEmailField /> },
    {
      title: 'with its own texts',
      Preview: () => <MEmailField label="Email or member ID" placeholder="Email or member ID" />,
    },
  ],
  MPasswordField: [{ title: 'below the e-mail address that leads to it', Preview: LoginFields }],
  MPersonalDataPasswordField: [
    { title: 'without a policy', Preview: () => <StatefulPasswordField /> },
    {
      title: 'without a policy, wrong',
      Preview: () => <StatefulPasswordField value="abc" touched message="CUSTOM_PASSWORD_MIN_CHARACTERS" />,
    },
    { title: 'disabled', Preview: () => <StatefulPasswordField value="abcdef" disabled /> },
    { title: 'with a policy', Preview: () => <StatefulPasswordField enablePasswordPolicies /> },
    { title: 'three of five rules', Preview: () => <StatefulPasswordField value="Abc1" enablePasswordPolicies /> },
    {
      title: 'with a policy, wrong',
      Preview: () => (
        <StatefulPasswordField value="Abc1" enablePasswordPolicies touched message="CUSTOM_PASSWORD_POLICY_ERROR" />
      ),
    },
  ],
  MPersonalEmailField: [
    { title: 'empty', Preview: () => <StatefulEmailField /> },
    { title: 'wrong, not left yet', Preview: () => <StatefulEmailField value="anna@" message="Invalid email" /> },
    { title: 'wrong', Preview: () => <StatefulEmailField value="anna@" touched message="Invalid email" /> },
    { title: 'disabled', Preview: () => <StatefulEmailField value="anna.lindstrom@example.com" disabled /> },
  ],
  MPhoneNumber: [
    { title: 'a payer', Preview: () => <StatefulPhoneNumber number="0701234567" /> },
    { title: 'too short a number', Preview: () => <StatefulPhoneNumber number="0701" /> },
    { title: 'disabled', Preview: () => <StatefulPhoneNumber number="0701234567" isDisabled /> },
  ],
  MPlainTextInput: [
    { title: 'text', Preview: () => <StatefulPlainTextInput /> },
    { title: 'number', Preview: () => <StatefulPlainTextInput keyboardType="numeric" /> },
  ],
  MSsnNumberInput: [
    { title: 'Swedish', Preview: () => <StatefulSsnInput placeholder="YYMMDD-NNNN" maxLength={11} /> },
    {
      title: 'Danish',
      // Ten characters, because the Danish pattern has no hyphen; the Swedish 'YYMMDD-NNNN' needs
      // eleven.
      Preview: () => <StatefulSsnInput ssnType={SsnType.DANISH_CPR} placeholder="DDMMYYSSSS" maxLength={10} />,
    },
    {
      title: 'wrong',
      Preview: () => <StatefulSsnInput value="900305-1234" touched message="Invalid personal identity number." />,
    },
    { title: 'disabled', Preview: () => <StatefulSsnInput value="900305-1234" disabled /> },
  ],
  MTextInput: [
    { title: 'empty', Preview: () => <StatefulTextInput /> },
    { title: 'filled', Preview: () => <StatefulTextInput value="Åsa-Margareta Lindström-Björkhagen af Söderberg" /> },
    { title: 'wrong', Preview: () => <StatefulTextInput touched message="Please enter your first name" /> },
    { title: 'wrong, not left yet', Preview: () => <StatefulTextInput message="Please enter your first name" /> },
    { title: 'disabled', Preview: () => <StatefulTextInput disabled value="Åsa" /> },
    {
      title: 'digits only',
      // Both texts are overridden because the wrapper sets both; giving only `label` would leave
      // 'First name' as the placeholder.
      Preview: () => <StatefulTextInput label="Mobile" placeholder="Mobile" forceNumericValues maxLength={9} />,
    },
    { title: 'without a label', Preview: () => <StatefulTextInput label={undefined} /> },
  ],
  MTextareaInput: [
    {
      title: 'filled',
      // The text is a string in braces because a quoted JSX attribute does not interpret escapes:
      // `\n` would appear as a backslash and a letter instead of a line break.
      Preview: () => (
        <StatefulTextarea
          value={
            'Happy birthday, Åsa!\nSee you at the yoga class on Thursday, and bring the mat that I gave you last year.'
          }
        />
      ),
    },
    { title: 'wrong', Preview: () => <StatefulTextarea message="Please write a greeting" /> },
  ],
  MValueCardEditablePrice: [
    {
      title: 'large, with nothing typed',
      // Both setters do nothing, so the validation flag stays true and no typed amount is kept
      // here.
      Preview: () => (
        <MValueCardEditablePrice
          screen="detail"
          optionalAmountValidation
          setOptionalAmount={noop}
          setOptionalAmountValidation={noop}
        />
      ),
    },
  ],
  PersonFields: [{ title: 'a profile', Preview: StatefulPersonFields }],
  OutlinedInput: [
    {
      title: 'one line, and several',
      // Neither field gets a value or a change callback, so what is typed is not tracked by this
      // sample.
      Preview: () => (
        <View style={{ gap: 16 }}>
          <OutlinedInput label="Your goal" placeholder="Your goal" />
          <OutlinedInput label="Your greeting" placeholder="Your greeting" multiline />
        </View>
      ),
    },
  ],
};
