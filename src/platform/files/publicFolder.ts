import { Platform } from 'react-native';
import blobUtil from 'react-native-blob-util';

import { inTurn } from '@/platform/window';

import { mimeTypes } from './fetching';
import type { PublicFolder } from './types';

const { android, fs, ios, MediaCollection } = blobUtil;

/** Some makers of files name them by address, and not every system reads that as a path. */
const pathOf = (source: string) => (source.startsWith('file://') ? decodeURI(source.slice(7)) : source);

const downloads: PublicFolder = {
  async moveIn(source, name) {
    const sourcePath = pathOf(source);
    const path = `${fs.dirs.LegacyDownloadDir}/${name}`;
    // The system appends another extension to a name that does not suit the type; the last one suits every name.
    const mime = mimeTypes[name.slice(name.lastIndexOf('.') + 1).toLowerCase()] ?? 'application/octet-stream';
    if (Platform.OS === 'android' && Platform.Version < 29) {
      await fs.cp(sourcePath, path);
    } else {
      await MediaCollection.copyToMediaStore({ name, parentFolder: '', mimeType: mime }, 'Download', sourcePath);
    }
    // The file is saved: an original that stays behind is no failure.
    await fs.unlink(sourcePath).catch(() => {});
    // The notification by which the user opens it. Android 10 can refuse that, and takes no empty description.
    await android
      .addCompleteDownload({ title: name, description: name, mime, path, showNotification: true })
      .catch(() => {});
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
  // Nobody says when the preview closes.
  show: name => inTurn(async () => ios.presentPreview(`${fs.dirs.LibraryDir}/${name}`)),
};

export const publicFolder = Platform.OS === 'ios' ? library : downloads;
