import Pdf from 'react-native-pdf';
import type { PdfViewComponent } from './pdf.types';

/** Gives a data URL the beginning that the PDF viewer expects. The viewer mistakes any other data URL, such as one that
 * names a charset, for a file path. */
const normalizeDataUrl = (url: string) => url.replace(/^data:[^,]*;base64,/, 'data:application/pdf;base64,');

export const PdfView: PdfViewComponent = ({ url, cache = false, placeholder, style }) => (
  <Pdf
    source={{ uri: normalizeDataUrl(url), cache }}
    trustAllCerts={false}
    renderActivityIndicator={() => placeholder}
    style={style}
  />
);
