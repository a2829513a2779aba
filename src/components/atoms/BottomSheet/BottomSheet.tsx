import { useState } from 'react';

import { type BottomSheetProps, Sheet } from './Sheet';

/**
 * A sheet that slides up from the lower edge. The system's back and the background close it, a tap beside it doesn't.
 * Screens hold it all the time, so what moves it is loaded when it first opens.
 */
export function BottomSheet(props: BottomSheetProps) {
  const [wasOpened, setWasOpened] = useState(props.visible);
  if (props.visible && !wasOpened) setWasOpened(true);
  return wasOpened && <Sheet {...props} />;
}
