import Pdf from 'react-native-pdf';
import type { PdfViewComponent } from './pdf.types';

/** Makes a data URL begin as the PDF viewer expects. Otherwise the viewer treats it as a file path, for example if it
 * names a charset. */
const normalizeDataUrl = (url: string) => url.replace(/^data:[^,]*;base64,/, 'data:application/pdf;base64,');

export const PdfView: PdfViewComponent = ({ url, cache = false, placeholder, style }) => (
  <Pdf
    source={{ uri: normalizeDataUrl(url), cache }}
    trustAllCerts={false}
    renderActivityIndicator={() => placeholder}
    style={style}
  />
);
