import { useRef } from 'react';
import { type FieldValues, useForm as useFormState } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import type { Rule } from './rules';

type Name<Values> = keyof Values & string;
/** Some pass on what the club finds wrong. */
type Rules<Values> = { [Field in Name<Values>]?: Rule<Values, Values[Field], string>[] };

type Options<Values> = {
  /** The form starts over when one of them changes. Their order is that of the fields on the page. */
  initialValues: Values;
  /** The first rule that a value breaks gives the error of its field. */
  rules: Rules<Values>;
  onSubmit: (values: Values) => void;
};

/** Marks an error that only a change of its own field takes away: the rules know nothing of it. */
const FROM_OUTSIDE = 'fromOutside';

const findError = <Values, Field extends Name<Values>>(field: Field, values: Values, rules: Rules<Values>) => {
  for (const rule of rules[field] ?? []) {
    const code = rule(values[field], values);
    if (code) return code;
  }
  return null;
};

/** Holds what a member fills in, and what is wrong with it: after each change, on leaving a field and on sending. */
export function useForm<Values extends FieldValues>({ initialValues, rules, onSubmit }: Options<Values>) {
  const { t } = useTranslation();
  const inputs = useRef<Record<string, { focus: () => void } | null>>({});
  const typed = (held: FieldValues) => held as Values; // what the form was given, and nothing else

  const findErrors = (values: Values) => {
    const errors: Record<string, { type: string; message: string }> = {};
    for (const field of Object.keys(rules) as Name<Values>[]) {
      const code = findError(field, values, rules);
      if (code) errors[field] = { type: 'rule', message: code };
    }
    return errors;
  };

  const state = useFormState<FieldValues>({
    values: initialValues,
    resolver: (values) => {
      const errors = findErrors(typed(values));
      return Object.keys(errors).length > 0 ? { values: {}, errors } : { values, errors: {} };
    },
  });
  const { errors, touchedFields, isSubmitted } = state.formState;
  const values = typed(state.watch());

  const check = (changed?: Name<Values>) =>
    state.trigger(
      Object.keys({ ...rules, ...errors }).filter((field) => field === changed || errors[field]?.type !== FROM_OUTSIDE),
    );

  /** It may lie far from the button that was pressed. */
  const showFirstError = (found: object) => {
    const first = Object.keys(rules).find((field) => field in found);
    if (first) inputs.current[first]?.focus();
  };

  const isRefusalShown = useRef(false);
  const submit = () => {
    isRefusalShown.current = false;
    void state.handleSubmit((sent) => onSubmit(typed(sent)), showFirstError)();
  };
  const refuse = (field: string, message: string) => {
    state.setError(field, { type: FROM_OUTSIDE, message });
    if (!isRefusalShown.current) inputs.current[field]?.focus();
    isRefusalShown.current = true;
  };

  /** What the keyboard's Next does; after the last field it sends the form. */
  const goOnFrom = (field: string) => {
    const names = Object.keys(initialValues);
    const next = names.slice(names.indexOf(field) + 1).find((name) => inputs.current[name]);
    if (next) return inputs.current[next]?.focus();
    Keyboard.dismiss();
    submit();
  };

  const getError = (field: Name<Values>) => errors[field]?.message as string | undefined;

  return {
    values,
    getError,
    /** For a labelled field of the kit; what it calls on a change differs, and is given beside it. */
    field: <Field extends Name<Values>>(field: Field) => {
      const error = getError(field);
      return {
        ref: (input: { focus: () => void } | null) => {
          inputs.current[field] = input;
        },
        value: values[field],
        message: error && t(`errors:${error}`, error),
        touched: isSubmitted || Boolean(touchedFields[field]),
        onBlur: () => {
          state.setValue(field, state.getValues(field), { shouldTouch: true });
          void check();
        },
        returnKeyType: 'next' as const,
        submitBehavior: 'submit' as const,
        onSubmitEditing: () => goOnFrom(field),
      };
    },
    change:
      <Field extends Name<Values>>(field: Field) =>
      (value: Values[Field]) => {
        state.setValue(field, value);
        void check(field);
      },
    /** Takes a code or a finished sentence; nothing clears the error. Leads to the first field that was refused. */
    setFieldError: (field: string, error?: string) => (error ? refuse(field, error) : state.clearErrors(field)),
    submit,
  };
}
