/*
 * Fills the general confirmation box with an error icon, translated texts and the helpline banner,
 * for an order that can't be placed without a route type. It holds no state: the owner sets
 * `visible`, and closing is reported through `onCloseModal`.
 */
import { Icon } from '@/components/atoms/Icon';
import { ClearAllConfirmation } from '@/components/organisms/ClearAllConfirmation';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { WindowProps } from '@/platform/window';

import { styles } from './styles';

/**
 * `isNews` is handed on to the confirmation box unchanged.
 */
interface RouteTypeErrorModalProps extends Pick<WindowProps, 'isNews'> {
  visible: boolean;
  onCloseModal: () => void;
}

/** Tells a store without a route type that it can't order, and offers the helpline. */
export function RouteTypeErrorModal({ visible, isNews, onCloseModal }: RouteTypeErrorModalProps) {
  // The texts come from the hook and not from a prop, so the owner needs to pass no translations.
  const { Translate } = useTranslate();
  return (
    <ClearAllConfirmation
      show={visible}
      isNews={isNews}
      testID="route_type_not_defined_alert_modal"
      iconType={Icon.Types.MaterialCommunityIcons}
      iconName="close-circle-outline"
      iconStyle={styles.icon}
      iconContainerStyle={styles.disc}
      closeIconType={Icon.Types.Ionicons}
      closeIconName="close"
      closeIconStyle={styles.close}
      onClose={onCloseModal}
      titleWithHeading
      title={Translate.VanSalesOrder_routeType_error_title}
      titleContainerStyle={styles.title}
      description={Translate.VanSalesOrder_routeType_error_desc}
      descriptionTextStyle={styles.description}
      bottomButtonRow={styles.noButtons}
      showHelpLineBanner
      helplineRouteTypeErrorText
    />
  );
}
