import { FieldText, type FieldTextProps } from '../FieldText/FieldText';

export function MFieldValue(props: FieldTextProps) {
  return <FieldText type="secondaryMdBold" name="field_value" {...props} />;
}
