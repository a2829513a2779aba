import type { CreatePdf } from './types';

const settings = {
  margin: 15,
  jsPDF: { unit: 'mm', format: 'a4' },
  html2canvas: { scale: 2 },
  // Lines are not cut where a page ends.
  pagebreak: { mode: 'avoid-all' },
};

export const createPdf: CreatePdf = async html => {
  // Nobody waits for so large a library who saves no document.
  const { default: html2pdf } = await import('html2pdf.js');
  // It takes out of the text what would run.
  const text = `<div style="font: 11pt/1.45 sans-serif; color: #000">${html}</div>`;
  const file: Blob = await html2pdf().set(settings).from(text).outputPdf('blob');
  return URL.createObjectURL(file);
};
