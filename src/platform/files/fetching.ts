/** Milliseconds without a byte until a download counts as failed. A browser counts them from its beginning. */
export const patience = 120_000;

/** Names come from remote texts and must not lead to another folder. */
export const withoutFolders = (name: string) => name.replace(/[/\\]/g, '_');

/** By extension. */
export const mimeTypes: Readonly<Record<string, string>> = {
  pdf: 'application/pdf',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  mp4: 'video/mp4',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  pptx: 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
};

/** What has to follow a name so that the device knows how to open the file; the server says of which type that is. */
export function missingExtension(name: string, contentType: string | null | undefined): string {
  if (/.\.\w+$/.test(name)) return '';
  const type = contentType?.replace(/;.*/s, '').trim().toLowerCase();
  return `.${Object.keys(mimeTypes).find(extension => mimeTypes[extension] === type) ?? 'bin'}`;
}

export const isSuccess = (status: number) => status >= 200 && status < 300;
