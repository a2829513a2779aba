/*
 * Wraps the shared confirmation sheet with the title, warning icon and button layout of a bag that
 * refuses something.
 */
import { Icon } from '@/components/atoms/Icon';
import { ClearAllConfirmation } from '@/components/organisms/ClearAllConfirmation';
import type { ClearAllConfirmationProps } from '@/components/organisms/ClearAllConfirmation/types';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

/** Says why the bag does not take a reward, or can't be checked out. */
export function BagRefusal(props: ClearAllConfirmationProps) {
  // The caller's props are spread last, so one of the same name replaces the value set here, such
  // as the title or the button row.
  return (
    <ClearAllConfirmation
      title={useTranslate().Translate.RewardBag_Error_Header_Text}
      iconType={Icon.Types.AntDesign}
      iconName="warning"
      closeIconType={Icon.Types.Ionicons}
      closeIconName="close"
      showHelpLineBanner
      iconStyle={styles.icon}
      iconContainerStyle={styles.circle}
      bottomButtonRow={styles.buttons}
      {...props}
    />
  );
}
