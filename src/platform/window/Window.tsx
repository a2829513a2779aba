import { createContext, useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { type ModalProps, StyleSheet, View } from 'react-native';

import { isIPhone } from '@/platform/isIPhone';

import { listenToWindows, screens, WindowPlace } from './order';
import { SystemWindow } from './SystemWindow';

interface WindowProps extends ModalProps {
  /** It needs nothing of what surrounds it, so an iPhone can draw it in the window that it covers. */
  isCover?: boolean;
}

/** A window over the screens. On an iPhone it waits for its turn. */
export function Window({ isCover = false, ...props }: WindowProps) {
  return isIPhone() ? <WindowInTurn {...props} isCover={isCover} /> : <SystemWindow {...props} />;
}

/** The window, or the screens, that what is drawn here stands on. */
export const Below = createContext(screens);

// A window that allows less than the screen below it ends the app.
const everyOrientation: ModalProps['supportedOrientations'] = ['portrait', 'landscape'];

function WindowInTurn({ visible = true, isCover, children, onShow, onDismiss, ...props }: WindowProps) {
  const below = useContext(Below);
  const [place] = useState(() => new WindowPlace(below));
  const look = useSyncExternalStore(listenToWindows, place.look);
  const cover = useSyncExternalStore(listenToWindows, place.coverAbove);

  useEffect(() => place.drawAs(isCover && children), [place, isCover, children]);
  useEffect(() => place.want(visible), [place, visible]);
  useEffect(() => () => place.leave(), [place]);

  return (
    <SystemWindow
      {...props}
      visible={look === 'held' || (look === 'shown' && visible)}
      supportedOrientations={everyOrientation}
      onShow={event => {
        place.hasOpened();
        onShow?.(event);
      }}
      onDismiss={() => {
        place.hasClosed();
        onDismiss?.();
      }}
    >
      <Below value={place}>{children}</Below>
      {cover && <View style={StyleSheet.absoluteFill}>{cover}</View>}
    </SystemWindow>
  );
}
