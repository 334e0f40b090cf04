/** Only loaded, never called: the reader finds it by itself. */
declare module 'pdfjs-dist/build/pdf.worker.mjs';
