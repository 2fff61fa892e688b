/** Loading it is enough: the library then finds it by itself. */
declare module 'pdfjs-dist/build/pdf.worker.mjs';
