import Pdf from 'react-native-pdf';
import type { PdfViewComponent } from './pdf.types';

/** The viewer takes a data address that begins in any other way, such as with a charset, for the path of a file. */
const nameAsPdf = (url: string) => url.replace(/^data:[^,]*;base64,/, 'data:application/pdf;base64,');

export const PdfView: PdfViewComponent = ({ url, cache = false, placeholder, style }) => (
  <Pdf
    source={{ uri: nameAsPdf(url), cache }}
    trustAllCerts={false}
    renderActivityIndicator={() => placeholder}
    style={style}
  />
);
