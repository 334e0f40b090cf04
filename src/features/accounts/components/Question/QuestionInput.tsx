/*
 * Picks an input component by the type of a question and translates between the stored answer and
 * the value which that input works with. The inputs share the same props and keep no answer
 * themselves: each change goes to `setAnswer`, and the parent passes the new answer back. Text and
 * days are stored as the input reports them, while numbers and selected options are converted
 * first.
 */
import type { ComponentType } from 'react';
import type { OwnDefinedParameter } from '@/foundation/models/records';
import { useDateTimeHelper } from '@/foundation/store/useDateTimeHelper';
import { MCloseEndedInput } from '@/ui-kit/choices/MCloseEndedInput/MCloseEndedInput';
import { MListInput } from '@/ui-kit/choices/MListInput/MListInput';
import { MMultiSelectInput } from '@/ui-kit/choices/MMultiSelectInput/MMultiSelectInput';
import { MDateInput } from '@/ui-kit/dates/MDateInput/MDateInput';
import { MPlainTextInput } from '@/ui-kit/fields/MPlainTextInput/MPlainTextInput';
import { MTextareaInput } from '@/ui-kit/fields/MTextareaInput/MTextareaInput';
import { type Answer, getSelectedOptions, toNumberAnswer } from '../../rules/answers';

type Props = Pick<OwnDefinedParameter, 'options'> & {
  /** The question, for screen readers. */
  label: string;
  answer: Answer;
  setAnswer: (answer: Answer) => void;
};

const TextLineInput = ({ label, answer, setAnswer }: Props) => (
  <MPlainTextInput label={label} value={String(answer)} onChangeText={setAnswer} />
);

const TextAreaInput = ({ label, answer, setAnswer }: Props) => (
  <MTextareaInput label={label} value={String(answer)} onChangeText={setAnswer} />
);

/**
 * What is typed passes through `toNumberAnswer` before it is stored, and the field shows the
 * stored answer, so that function also decides what members see while typing.
 */
const NumberInput = ({ label, answer, setAnswer }: Props) => (
  <MPlainTextInput
    label={label}
    keyboardType="numeric"
    value={String(answer)}
    onChangeText={(text) => setAnswer(toNumberAnswer(text))}
  />
);

function DayInput({ label, answer, setAnswer }: Props) {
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

/**
 * Only a real boolean counts as a choice. An unanswered question, with the answer '', gives null,
 * so it isn't mistaken for a "no", which is false.
 */
const YesNoInput = ({ label, answer, setAnswer }: Props) => (
  <MCloseEndedInput
    label={label}
    selectedOption={typeof answer === 'boolean' ? answer : null}
    setSelectedOption={setAnswer}
  />
);

/**
 * The list works with names, but the answer is an object: choosing "Blue" stores { name: "Blue" },
 * without the option's other fields. Nothing is rendered if the question has no options.
 */
const SingleSelectInput = ({ label, options, answer, setAnswer }: Props) =>
  options ? (
    <MListInput
      label={label}
      options={options.map(({ name }) => name)}
      selectedOption={getSelectedOptions(answer)[0]}
      setSelectedOption={(name) => setAnswer({ name })}
    />
  ) : null;

/**
 * Like the single selection, but with an array: "A" and "B" are stored as [{ name: "A" }, { name:
 * "B" }], and clearing the selection stores an empty array.
 */
const MultiSelectInput = ({ label, options, answer, setAnswer }: Props) =>
  options ? (
    <MMultiSelectInput
      label={label}
      options={options.map(({ name }) => name)}
      selectedOptions={getSelectedOptions(answer)}
      setSelectedOptions={(names) => setAnswer(names.map((name) => ({ name })))}
    />
  ) : null;

/**
 * The `Record` makes the type check fail when a question type is added without an input. The
 * components are created once, outside of rendering, so an input isn't remounted and doesn't lose
 * focus with each keystroke.
 */
const inputsByType: Record<OwnDefinedParameter['type'], ComponentType<Props>> = {
  TEXT: TextLineInput,
  TEXT_AREA: TextAreaInput,
  NUMBER: NumberInput,
  DAY: DayInput,
  BOOLEAN: YesNoInput,
  LIST: SingleSelectInput,
  MULTI_LIST: MultiSelectInput,
};

/** Renders the input for a type of question, or nothing if the type is newer than this version of the app. */
export function QuestionInput({ type, ...props }: Props & { type: OwnDefinedParameter['type'] }) {
  // The annotation adds undefined, because the `Record` claims that there is an input for whatever
  // type arrives at run time.
  const Input: ComponentType<Props> | undefined = inputsByType[type];
  return Input ? <Input {...props} /> : null;
}
