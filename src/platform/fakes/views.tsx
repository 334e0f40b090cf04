import { View } from 'react-native';
import type { DatePickerDialogComponent } from '../datePicker.types';
import type { PdfViewComponent } from '../pdf.types';
import type { WebPageComponent } from '../webView.types';

/** Tests find a component by its test id and call its callbacks: `fireEvent(view, 'addressChange', url)`. */
export const WebPage: WebPageComponent = (props) => <View {...props} />;

export const PdfView: PdfViewComponent = (props) => <View {...props} testID="pdf" />;

export const DatePickerDialog: DatePickerDialogComponent = (props) => (props.isVisible ? <View {...props} /> : null);
