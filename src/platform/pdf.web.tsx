import type { PDFDocumentProxy } from 'pdfjs-dist';
import { useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import type { PdfViewComponent } from './pdf.types';

/** The reader is bigger than the rest of the app, so it loads with the first document. */
async function loadDocument(url: string): Promise<PDFDocumentProxy> {
  const [{ getDocument, VerbosityLevel }] = await Promise.all([
    import('pdfjs-dist'),
    import('pdfjs-dist/build/pdf.worker.mjs'),
  ]);
  return getDocument({ url, verbosity: VerbosityLevel.ERRORS }).promise;
}

async function drawPage(document: PDFDocumentProxy, number: number, width: number): Promise<HTMLCanvasElement> {
  const page = await document.getPage(number);
  const pixels = width * devicePixelRatio;
  const viewport = page.getViewport({ scale: pixels / page.getViewport({ scale: 1 }).width });
  const canvas = window.document.createElement('canvas');
  canvas.width = viewport.width;
  canvas.height = viewport.height;
  canvas.style.width = '100%';
  await page.render({ canvas, viewport }).promise;
  return canvas;
}

export const PdfView: PdfViewComponent = ({ url, placeholder, style }) => {
  const pages = useRef<HTMLDivElement>(null);
  const [isDrawn, setIsDrawn] = useState(false);

  useEffect(() => {
    let isWanted = true;
    const draw = async () => {
      const document = await loadDocument(url);
      for (let number = 1; isWanted && number <= document.numPages; number += 1) {
        const page = await drawPage(document, number, pages.current?.clientWidth ?? 0);
        if (isWanted) pages.current?.append(page);
        setIsDrawn(true);
      }
    };
    // A broken document leaves the placeholder in its place, as on the phone.
    draw().catch(() => undefined);
    return () => {
      isWanted = false;
      pages.current?.replaceChildren();
    };
  }, [url]);

  return (
    <ScrollView style={style}>
      {!isDrawn && placeholder}
      <div ref={pages} />
    </ScrollView>
  );
};
