import { Platform } from 'react-native';
import blobUtil from 'react-native-blob-util';

import type { PublicFolder } from './types';

const { fs, ios, MediaCollection } = blobUtil;

const downloads: PublicFolder = {
  async moveIn(sourcePath, name) {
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
  async moveIn(sourcePath, name) {
    await fs.mv(sourcePath, `${fs.dirs.LibraryDir}/${name}`);
  },
  // Nothing needs tidying where nobody looks.
  list: async () => [],
  remove: async () => {},
  show: name => ios.presentPreview(`${fs.dirs.LibraryDir}/${name}`),
};

export const publicFolder = Platform.OS === 'ios' ? library : downloads;
