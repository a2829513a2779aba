/** Resolves the address of a PDF file with the document, for `saveFileToDevice`. Rejects when it can't be made. */
export type CreatePdf = (html: string) => Promise<string>;
