import Pdf from 'react-native-pdf';
import type { PdfViewComponent } from './pdf.types';

export const PdfView: PdfViewComponent = ({ url, cache = false, placeholder, style }) => (
  <Pdf source={{ uri: url, cache }} trustAllCerts={false} renderActivityIndicator={() => placeholder} style={style} />
);
