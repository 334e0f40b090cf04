/*
 * Renders a field's title in regular type at size 14.
 */
import { FieldText, type FieldTextProps } from '../FieldText/FieldText';

export function MFieldTitle(props: FieldTextProps) {
  return <FieldText type="secondarySmRegular" testIDPrefix="field_title" {...props} />;
}
