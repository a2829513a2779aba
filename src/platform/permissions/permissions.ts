import { Platform } from 'react-native';
import { checkMultiple, PERMISSIONS, requestMultiple } from 'react-native-permissions';

import type { Permissions } from './types';

const { READ_PHONE_STATE, READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE } = PERMISSIONS.ANDROID;

const isAndroid = Platform.OS === 'android';
/** From Android 13 on, an app needs no permission for files of its own in the public folders. */
const asksForStorage = Platform.OS === 'android' && Platform.Version < 33;

export const permissions: Permissions = {
  groups: {
    CAMERA: [isAndroid ? PERMISSIONS.ANDROID.CAMERA : PERMISSIONS.IOS.CAMERA],
    READ_PHONE_STATE: isAndroid ? [READ_PHONE_STATE] : [],
    STORAGE: asksForStorage ? [READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE] : [],
  },
  check: names => checkMultiple([...names]),
  request: names => requestMultiple([...names]),
};
