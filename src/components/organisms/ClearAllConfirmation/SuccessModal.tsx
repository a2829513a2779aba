/*
 * Presents ClearAllConfirmation as a success message with a fixed icon, icon colours and closing
 * cross. These stand after the spread, so the few props that a caller may pass leave them as they
 * are.
 */
import { Icon } from '@/components/atoms/Icon';

import { ClearAllConfirmation } from './ClearAllConfirmation';
import { success } from './styles';
import type { ClearAllConfirmationProps } from './types';

type SuccessModalProps = Pick<ClearAllConfirmationProps, 'show' | 'title' | 'primaryBtnTitle' | 'onClose' | 'testID'>;

/** The card that says that something was saved. */
export function SuccessModal(props: SuccessModalProps) {
  return (
    <ClearAllConfirmation
      isNews
      {...props}
      iconType={Icon.Types.AntDesign}
      iconName="checkcircleo"
      iconContainerStyle={success.iconHolder}
      iconStyle={success.icon}
      closeIconType={Icon.Types.AntDesign}
      closeIconName="close"
    />
  );
}
