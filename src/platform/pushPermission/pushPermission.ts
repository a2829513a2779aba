import { Platform } from 'react-native';

/** Android asks the user only since version 13; before, every app may send messages and has to ask by itself. */
export const notifiesUnasked = (): boolean => Platform.OS === 'android' && Platform.Version < 33;
