import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';

function listen(onChange: () => void): () => void {
  const listeners = [
    Keyboard.addListener('keyboardDidShow', onChange),
    Keyboard.addListener('keyboardDidHide', onChange),
  ];
  return () => {
    for (const listener of listeners) listener.remove();
  };
}

/** What floats over a page must go meanwhile: it would rise with the keyboard and cover what is typed into. */
export const useIsKeyboardOpen = () => useSyncExternalStore(listen, () => Keyboard.isVisible());
