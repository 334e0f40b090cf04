/*
 * Renders a field's value in bold type at size 18.
 */
import { FieldText, type FieldTextProps } from '../FieldText/FieldText';

export function MFieldValue(props: FieldTextProps) {
  return <FieldText type="secondaryMdBold" testIDPrefix="field_value" {...props} />;
}
