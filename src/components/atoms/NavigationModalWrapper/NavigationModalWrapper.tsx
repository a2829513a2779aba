import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import type { modalViews } from '@/config/routes/views';
import { modalRefs, seperateMethodsAndObjects } from '@/hooks/navigation/modalRefs';
import { navigationRef } from '@/hooks/navigation/navigationRef';
import { RemoveReference } from '@/utils/lists';

interface NavigationModalWrapperProps {
  /** Opens the dialog when it turns true. The dialog closes itself. */
  visible?: boolean;
  routeName?: (typeof modalViews)[keyof typeof modalViews];
  /** A dialog that is on top under this id is not opened again. */
  uniqueModalId?: string;
  /** False leaves it to the owner to close the route, and the dialog without a close button. */
  autoHideDialogue?: boolean;
  onCloseModal?: () => void;
  onConfirm?: () => void;
  overlayStyle?: StyleProp<ViewStyle>;
}

let lastNumber = 0;

/** Lets the owner of a dialog that is a route use it like a popup in place. All other properties are the dialog's. */
export function NavigationModalWrapper<DialogProps extends object>(props: NavigationModalWrapperProps & DialogProps) {
  const { visible = false } = props;

  const presentDialog = useEffectEvent(() => {
    const { routeName, autoHideDialogue = true, onCloseModal, onConfirm } = props;
    if (!routeName) return;
    const id = props.uniqueModalId || `${routeName}#${++lastNumber}`;
    const overlayStyle = StyleSheet.flatten(props.overlayStyle);
    const { data } = seperateMethodsAndObjects(props);

    let isOpen = true;
    const closing = (callBack: (() => void) | undefined) => () => {
      if (autoHideDialogue) {
        // A second tap while the dialog is leaving.
        if (!isOpen) return;
        isOpen = false;
        modalRefs.hideDialogWithUniueModalId({ navigationRef, id });
      }
      callBack?.();
    };

    modalRefs.show({
      data: overlayStyle?.backgroundColor
        ? RemoveReference(data)
        : { ...data, overlayStyle: { ...overlayStyle, backgroundColor: 'transparent' } },
      navigationRef,
      uniqueModalId: id,
      routeName,
      methods: { onCloseModal: autoHideDialogue ? closing(onCloseModal) : undefined, onConfirm: closing(onConfirm) },
    });
  });

  useEffect(() => {
    if (visible) presentDialog();
  }, [visible]);

  return null;
}
