import { Platform } from 'react-native';
import blobUtil from 'react-native-blob-util';

import type { PublicFolder } from './types';

const { fs, ios, MediaCollection } = blobUtil;

/** Some makers of files name them by address, and not every system reads that as a path. */
const pathOf = (source: string) => (source.startsWith('file://') ? decodeURI(source.slice(7)) : source);

const downloads: PublicFolder = {
  async moveIn(source, name) {
    const sourcePath = pathOf(source);
    if (Platform.OS === 'android' && Platform.Version < 29) {
      await fs.cp(sourcePath, `${fs.dirs.LegacyDownloadDir}/${name}`);
    } else {
      // The system appends another extension to a name that does not suit the type; this type suits every name.
      const mimeType = name.toLowerCase().endsWith('.pdf') ? 'application/pdf' : 'application/octet-stream';
      await MediaCollection.copyToMediaStore({ name, parentFolder: '', mimeType }, 'Download', sourcePath);
    }
    // The file is saved: an original that stays behind is no failure.
    await fs.unlink(sourcePath).catch(() => {});
  },
  list: () => fs.ls(fs.dirs.LegacyDownloadDir),
  remove: name => fs.unlink(`${fs.dirs.LegacyDownloadDir}/${name}`),
};

const library: PublicFolder = {
  async moveIn(source, name) {
    await fs.mv(pathOf(source), `${fs.dirs.LibraryDir}/${name}`);
  },
  // Nothing needs tidying where nobody looks.
  list: async () => [],
  remove: async () => {},
  show: name => ios.presentPreview(`${fs.dirs.LibraryDir}/${name}`),
};

export const publicFolder = Platform.OS === 'ios' ? library : downloads;
