/** The app only loads this module for the PDF library and never uses it, so it needs no types. */
declare module 'pdfjs-dist/build/pdf.worker.mjs';
