import { Modal } from 'react-native';

import { LoaderContent, type LoaderContentProps } from './LoaderContent';
import { LoaderSize, LoaderTypes } from './types';

/** Shows that something loads: in a window over everything unless `withModal` is false. */
export function Loader({ loading = false, withModal = true, type = LoaderTypes.MODAL, ...others }: LoaderContentProps) {
  if (!loading) return null;
  const content = <LoaderContent {...others} loading withModal={withModal} type={type} />;
  return withModal ? (
    <Modal transparent animationType="fade" visible>
      {content}
    </Modal>
  ) : (
    content
  );
}

Loader.Types = LoaderTypes;
Loader.Size = LoaderSize;
