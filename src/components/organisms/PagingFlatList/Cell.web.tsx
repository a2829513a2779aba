import { type Ref, useImperativeHandle, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

import { useRowLayout } from '@/components/atoms/FlatList';

/** What the list reads of a row to measure it. */
type Size = Pick<HTMLElement, 'clientWidth' | 'clientHeight'>;

/**
 * In a browser the rows of a covered screen measure nothing, and the list would draw all of them to fill itself. This
 * cell keeps its last size meanwhile. Remove when the list library ignores a measure of nothing.
 */
export function Cell({ ref, index: _, onLayout, ...others }: ViewProps & { ref: Ref<Size>; index: number }) {
  const view = useRef<View>(null);
  useImperativeHandle(ref, () => {
    // A row that was never seen counts as high as the window.
    let last: Size = { clientWidth: window.innerWidth, clientHeight: window.innerHeight };
    function measure(): Size {
      const element: unknown = view.current;
      if (element instanceof HTMLElement && element.offsetParent) {
        last = { clientWidth: element.clientWidth, clientHeight: element.clientHeight };
      }
      return last;
    }
    return {
      get clientWidth() {
        return measure().clientWidth;
      },
      get clientHeight() {
        return measure().clientHeight;
      },
    };
  }, []);
  return <View {...others} ref={view} onLayout={useRowLayout(onLayout)} />;
}
