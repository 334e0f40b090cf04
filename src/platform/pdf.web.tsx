import type { PDFDocumentProxy } from 'pdfjs-dist';
import { useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import type { PdfViewComponent } from './pdf.types';

/** Loads a document. The PDF library is very large, so it is only loaded with the first document. */
async function loadDocument(url: string): Promise<PDFDocumentProxy> {
  const [{ getDocument, VerbosityLevel }] = await Promise.all([
    import('pdfjs-dist'),
    import('pdfjs-dist/build/pdf.worker.mjs'),
  ]);
  return getDocument({ url, verbosity: VerbosityLevel.ERRORS }).promise;
}

/** Renders a page of the document to a canvas. `width` is the width on the screen, in CSS pixels. */
async function renderPage(document: PDFDocumentProxy, pageNumber: number, width: number): Promise<HTMLCanvasElement> {
  const page = await document.getPage(pageNumber);
  const pixels = width * devicePixelRatio;
  const viewport = page.getViewport({ scale: pixels / page.getViewport({ scale: 1 }).width });
  const canvas = window.document.createElement('canvas');
  canvas.width = viewport.width;
  canvas.height = viewport.height;
  canvas.style.width = '100%';
  await page.render({ canvas, viewport }).promise;
  return canvas;
}

/** Renders the pages one after another, and shows each as soon as it is ready. */
export const PdfView: PdfViewComponent = ({ url, placeholder, style }) => {
  const pageContainer = useRef<HTMLDivElement>(null);
  const [hasRenderedPage, setHasRenderedPage] = useState(false);

  useEffect(() => {
    let isCurrent = true;
    const renderDocument = async () => {
      const document = await loadDocument(url);
      for (let pageNumber = 1; isCurrent && pageNumber <= document.numPages; pageNumber += 1) {
        const page = await renderPage(document, pageNumber, pageContainer.current?.clientWidth ?? 0);
        if (isCurrent) pageContainer.current?.append(page);
        setHasRenderedPage(true);
      }
    };
    // If the document can't be read, the placeholder stays, as on phones.
    renderDocument().catch(() => undefined);
    return () => {
      isCurrent = false;
      pageContainer.current?.replaceChildren();
    };
  }, [url]);

  return (
    <ScrollView style={style}>
      {!hasRenderedPage && placeholder}
      <div ref={pageContainer} />
    </ScrollView>
  );
};
