import { createContext, useContext, useLayoutEffect, useState } from 'react';
import { Modal, type ModalProps } from 'react-native';

import { isIPhone } from '@/platform/isIPhone';

/** A browser has the rules of the phone that it acts as: an Android's window is gone as soon as nobody asks for it. */
export function SystemWindow(props: ModalProps) {
  if (isIPhone()) return <StrictWindow {...props} />;
  return props.visible !== false && <Modal {...props} />;
}

const fade = 350;
const Below = createContext(0);
/** By the window below: the one that stands on it, and until when. */
const standing = new Map<number, { id: number; until: number }>();
let count = 0;

const standsOn = (below: number) => performance.now() < (standing.get(below)?.until ?? 0);

/** Fails the journey that runs. */
const complain = (text: string) => reportError(new Error(`An iPhone ${text}`));

/**
 * - A window that is asked for while another stands on the same one, or is fading out there, never shows.
 * - One that closes together with a window on it, or under it, stays as a wall that takes every touch.
 */
function StrictWindow({ visible = true, children, ...props }: ModalProps) {
  const below = useContext(Below);
  const [id] = useState(() => ++count);
  const [isLost, setIsLost] = useState(false);

  useLayoutEffect(() => {
    if (!visible) return;
    if (standsOn(below)) {
      complain('never shows this window: another stands in its way.');
      setIsLost(true);
      return () => setIsLost(false);
    }
    const own = { id, until: Number.POSITIVE_INFINITY };
    standing.set(below, own);
    return () => {
      own.until = performance.now() + fade;
      if (!standsOn(id)) return;
      complain('takes no touch any more: a window has closed under another.');
      const wall = document.createElement('div');
      wall.style.cssText = 'position:fixed;inset:0;z-index:2147483647';
      document.body.append(wall);
    };
  }, [visible, below, id]);

  return (
    <Modal {...props} visible={visible && !isLost}>
      <Below value={id}>{children}</Below>
    </Modal>
  );
}
