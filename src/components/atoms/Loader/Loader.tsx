import { Window } from '@/platform/window';

import { LoaderContent, type LoaderContentProps } from './LoaderContent';
import { LoaderSize, LoaderTypes } from './types';

/** Shows that something loads: in a window over everything unless `withModal` is false. */
export function Loader({ loading = false, withModal = true, type = LoaderTypes.MODAL, ...others }: LoaderContentProps) {
  const content = <LoaderContent {...others} loading={loading} withModal={withModal} type={type} />;
  return withModal ? (
    <Window isCover transparent animationType="fade" visible={loading}>
      {content}
    </Window>
  ) : (
    content
  );
}

Loader.Types = LoaderTypes;
Loader.Size = LoaderSize;
