import { useRef } from 'react';
import { type FieldValues, useForm as useHookForm } from 'react-hook-form';
import { Keyboard } from 'react-native';
import { useTranslation } from '@/foundation/util/translator';
import type { Rule } from './rules';

type FieldName<Values> = keyof Values & string;
/** The rules for each field. A rule may return any error code, because some pass on a code from the server. */
type Rules<Values> = { [Field in FieldName<Values>]?: Rule<Values, Values[Field], string>[] };

type Options<Values> = {
  /** When one of these values changes, the form is reset. List them in the order of the fields on the page, because the
   * keyboard's Next key uses that order. */
  initialValues: Values;
  /** Each field shows the error of the first rule that its value breaks. List the fields in the order of the page,
   * because on submit the first invalid field gets the focus. */
  rules: Rules<Values>;
  onSubmit: (values: Values) => void;
};

/** The type of errors that come from outside the form, mostly from the server. The rules can't tell whether such an
 * error is still true, so it stays until the member changes the field or submits the form again. */
const EXTERNAL_ERROR = 'fromOutside';

const findError = <Values, Field extends FieldName<Values>>(field: Field, values: Values, rules: Rules<Values>) => {
  for (const rule of rules[field] ?? []) {
    const code = rule(values[field], values);
    if (code) return code;
  }
  return null;
};

/** Holds the values and errors of a form. Applies the rules after every change, when a field loses focus and on
 * submit. */
export function useForm<Values extends FieldValues>({ initialValues, rules, onSubmit }: Options<Values>) {
  const { t } = useTranslation();
  const inputs = useRef<Record<string, { focus: () => void } | null>>({});
  const asValues = (formValues: FieldValues) => formValues as Values; // the library returns them untyped

  const findErrors = (values: Values) => {
    const errors: Record<string, { type: string; message: string }> = {};
    for (const field of Object.keys(rules) as FieldName<Values>[]) {
      const code = findError(field, values, rules);
      if (code) errors[field] = { type: 'rule', message: code };
    }
    return errors;
  };

  const form = useHookForm<FieldValues>({
    values: initialValues,
    resolver: (values) => {
      const errors = findErrors(asValues(values));
      return Object.keys(errors).length > 0 ? { values: {}, errors } : { values, errors: {} };
    },
  });
  const { errors, touchedFields, isSubmitted } = form.formState;
  const values = asValues(form.watch());

  /** Applies all rules again. External errors stay, unless they belong to the changed field. */
  const validate = (changedField?: FieldName<Values>) =>
    form.trigger(
      Object.keys({ ...rules, ...errors }).filter(
        (field) => field === changedField || errors[field]?.type !== EXTERNAL_ERROR,
      ),
    );

  /** Focuses the first invalid field, because it may be out of sight when the member presses the submit button. */
  const focusFirstInvalidField = (foundErrors: object) => {
    const firstField = Object.keys(rules).find((field) => field in foundErrors);
    if (firstField) inputs.current[firstField]?.focus();
  };

  /** Whether an external error has moved the focus since the last submit. Later errors then leave the focus there. */
  const hasFocusedFieldError = useRef(false);
  const submit = () => {
    hasFocusedFieldError.current = false;
    void form.handleSubmit((submittedValues) => onSubmit(asValues(submittedValues)), focusFirstInvalidField)();
  };
  const showFieldError = (field: string, message: string) => {
    form.setError(field, { type: EXTERNAL_ERROR, message });
    if (!hasFocusedFieldError.current) inputs.current[field]?.focus();
    hasFocusedFieldError.current = true;
  };

  /** Handles the keyboard's Next key: focuses the next field on the page, or submits the form after the last one. */
  const focusNextOrSubmit = (field: string) => {
    const fieldNames = Object.keys(initialValues);
    const nextField = fieldNames.slice(fieldNames.indexOf(field) + 1).find((name) => inputs.current[name]);
    if (nextField) return inputs.current[nextField]?.focus();
    Keyboard.dismiss();
    submit();
  };

  const getError = (field: FieldName<Values>) => errors[field]?.message as string | undefined;

  return {
    values,
    getError,
    /** Returns the props for a labelled field of the kit, except for the change handler. Create the handler with
     * `createChangeHandler`, because some fields take it as `onChangeText`, and others as `onChangeT`. */
    field: <Field extends FieldName<Values>>(field: Field) => {
      const error = getError(field);
      return {
        ref: (input: { focus: () => void } | null) => {
          inputs.current[field] = input;
        },
        value: values[field],
        message: error && t(`errors:${error}`, error),
        touched: isSubmitted || Boolean(touchedFields[field]),
        onBlur: () => {
          form.setValue(field, form.getValues(field), { shouldTouch: true }); // only marks the field as touched
          void validate();
        },
        returnKeyType: 'next' as const,
        submitBehavior: 'submit' as const,
        onSubmitEditing: () => focusNextOrSubmit(field),
      };
    },
    createChangeHandler:
      <Field extends FieldName<Values>>(field: Field) =>
      (value: Values[Field]) => {
        form.setValue(field, value);
        void validate(field);
      },
    /** Shows an external error: an error code, or a message that is already translated. Without `error`, clears the
     * field's error. */
    setFieldError: (field: string, error?: string) => (error ? showFieldError(field, error) : form.clearErrors(field)),
    submit,
  };
}
