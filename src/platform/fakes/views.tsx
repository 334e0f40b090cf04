import { View } from 'react-native';
import type { DatePickerDialogComponent } from '../datePicker.types';
import type { PdfViewComponent } from '../pdf.types';
import type { WebPageComponent } from '../webView.types';

/** A test finds them by their test id and plays their part with `fireEvent(view, 'addressChange', address)`. */
export const WebPage: WebPageComponent = (props) => <View {...props} />;

export const PdfView: PdfViewComponent = (props) => <View {...props} testID="pdf" />;

export const DatePickerDialog: DatePickerDialogComponent = (props) => (props.isVisible ? <View {...props} /> : null);
