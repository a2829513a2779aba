import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { type ModalProps, StyleSheet, View } from 'react-native';

import { isIPhone } from '@/platform/isIPhone';

import { Elsewhere } from './elsewhere';
import { closeLeft } from './leaving';
import { PageSight, WindowsOfPage } from './page';
import { SystemWindow } from './SystemWindow';
import { addReasonToStay } from './staying';
import { listenToWindows, screens, WindowPlace } from './turns';

interface SystemProps extends Omit<ModalProps, 'onRequestClose'> {
  onRequestClose?: () => void;
  /** It needs nothing of what surrounds it, so an iPhone can draw it in the window that it covers. */
  isCover?: boolean;
}

export interface WindowProps extends SystemProps {
  /**
   * The user has left the window's page, which closes it as "back" does unless told otherwise; with null it comes back.
   * What is told here also happens when the page is taken away.
   */
  onLeave?: (() => void) | null;
  /** It tells how something has ended, to a user who may be on another page by then. */
  isNews?: boolean;
}

/**
 * A window over the screens, shown only while the page that draws it is in sight: a phone freezes a page that is left,
 * with a window that nobody could close any more. What was asked for there is gone at the next visit, what was typed
 * is not.
 */
export function Window({ onLeave, isNews = false, visible = true, ...props }: WindowProps) {
  const sight = useContext(PageSight);
  const windows = useContext(WindowsOfPage);
  const isHidden = sight === 'hidden';
  const wasSeen = useRef(false);
  const [isElsewhere, setIsElsewhere] = useState(false);
  const leave = useEffectEvent(() => closeLeft(onLeave === undefined ? props.onRequestClose : onLeave));
  const leaveWithPage = useEffectEvent(() => {
    if (visible && onLeave && windows?.areGone) closeLeft(onLeave);
  });

  // News may yet come where nobody sees the page any more.
  const needsPage = visible || isNews;
  useEffect(() => (needsPage ? windows?.add() : undefined), [windows, needsPage]);

  useEffect(() => {
    const isUnseen = isNews && !wasSeen.current;
    if (visible && isHidden && !isUnseen) leave();
    setIsElsewhere(visible && isHidden && isUnseen);
    // Under a dialog nothing is seen, whatever was asked for.
    wasSeen.current = visible && (wasSeen.current || sight === 'shown');
  }, [visible, isHidden, sight, isNews]);
  // Known as soon as the news is drawn, or on a busy phone a link would overtake it.
  useLayoutEffect(() => {
    const isUnseen = !wasSeen.current;
    const stands = isNews && visible && (isUnseen || !isHidden);
    return stands ? addReasonToStay(isUnseen && sight === 'covered') : undefined;
  }, [visible, isHidden, sight, isNews]);
  useEffect(() => () => leaveWithPage(), []);

  if (isElsewhere) {
    return (
      <Elsewhere>
        <PlacedWindow {...props} visible={visible} />
      </Elsewhere>
    );
  }
  return (
    <PlacedWindow {...props} visible={visible && (sight === 'shown' || (sight === 'covered' && !!props.isCover))} />
  );
}

/** On an iPhone a window waits for its turn. */
function PlacedWindow({ isCover = false, ...props }: SystemProps) {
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
  const isGone = useSyncExternalStore(listenToWindows, place.isGone);
  const windows = useContext(WindowsOfPage);

  useEffect(() => (isGone ? undefined : windows?.add()), [windows, isGone]);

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
