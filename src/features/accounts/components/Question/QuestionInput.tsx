import type { ComponentType } from 'react';
import type { OwnDefinedParameter } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { MCloseEndedInput } from '@/ui-kit/choices/MCloseEndedInput/MCloseEndedInput';
import { MListInput } from '@/ui-kit/choices/MListInput/MListInput';
import { MMultiSelectInput } from '@/ui-kit/choices/MMultiSelectInput/MMultiSelectInput';
import { MDateInput } from '@/ui-kit/dates/MDateInput/MDateInput';
import { MPlainTextInput } from '@/ui-kit/fields/MPlainTextInput/MPlainTextInput';
import { MTextareaInput } from '@/ui-kit/fields/MTextareaInput/MTextareaInput';
import { type Answer, getChosenOptions, toNumberAnswer } from '../../rules/answers';

type Props = Pick<OwnDefinedParameter, 'options'> & {
  /** What is asked, for the screen reader. */
  label: string;
  answer: Answer;
  setAnswer: (answer: Answer) => void;
};

const Line = ({ label, answer, setAnswer }: Props) => (
  <MPlainTextInput label={label} value={String(answer)} onChangeText={setAnswer} />
);

const Area = ({ label, answer, setAnswer }: Props) => (
  <MTextareaInput label={label} value={String(answer)} onChangeText={setAnswer} />
);

const WholeNumber = ({ label, answer, setAnswer }: Props) => (
  <MPlainTextInput
    label={label}
    keyboardType="numeric"
    value={String(answer)}
    onChangeText={(text) => setAnswer(toNumberAnswer(text))}
  />
);

function Day({ label, answer, setAnswer }: Props) {
  const { getLocaleDateFormat } = useDateTimeHelper();
  return (
    <MDateInput
      label={label}
      placeholder={getLocaleDateFormat()}
      selectedDate={String(answer)}
      setSelectedDate={setAnswer}
    />
  );
}

const YesOrNo = ({ label, answer, setAnswer }: Props) => (
  <MCloseEndedInput
    label={label}
    selectedOption={typeof answer === 'boolean' ? answer : null}
    setSelectedOption={setAnswer}
  />
);

const OneOption = ({ label, options, answer, setAnswer }: Props) =>
  options ? (
    <MListInput
      label={label}
      options={options.map(({ name }) => name)}
      selectedOption={getChosenOptions(answer)[0]}
      setSelectedOption={(name) => setAnswer({ name })}
    />
  ) : null;

const SomeOptions = ({ label, options, answer, setAnswer }: Props) =>
  options ? (
    <MMultiSelectInput
      label={label}
      options={options.map(({ name }) => name)}
      selectedOptions={getChosenOptions(answer)}
      setSelectedOptions={(names) => setAnswer(names.map((name) => ({ name })))}
    />
  ) : null;

const inputs: Record<OwnDefinedParameter['type'], ComponentType<Props>> = {
  TEXT: Line,
  TEXT_AREA: Area,
  NUMBER: WholeNumber,
  DAY: Day,
  BOOLEAN: YesOrNo,
  LIST: OneOption,
  MULTI_LIST: SomeOptions,
};

/** A club may ask in a way that is newer than the app: such a question has no input. */
export function QuestionInput({ type, ...props }: Props & { type: OwnDefinedParameter['type'] }) {
  const Input: ComponentType<Props> | undefined = inputs[type];
  return Input ? <Input {...props} /> : null;
}
