import type { PublicFolder } from './types';

/** Files of the app are object addresses here. What follows "#" in one, such as "#/invoice.pdf", can name the file. */
export const publicFolder: PublicFolder = {
  async moveIn(sourcePath, name) {
    const answer = await fetch(sourcePath);
    if (!answer.ok) throw new Error(`No file at ${sourcePath}`);
    const link = document.createElement('a');
    link.href = URL.createObjectURL(await answer.blob());
    link.download = name;
    link.click();
    URL.revokeObjectURL(sourcePath.replace(/#.*/, ''));
    // The browser reads the file after the click.
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  },
  list: async () => [],
  remove: async () => {},
};
