/*
 * Shows the confirmation that comes before a change of store, with all state and wording of the
 * question supplied by useStorePicker. The primary button is the one that cancels, and the
 * secondary one goes on with the change. Swapping the titles alone would therefore make each
 * button do the opposite of what it says, as onClose and onContinue stay where they are.
 */
import { Icon } from '@/components/atoms/Icon';
import { ClearAllConfirmation } from '@/components/organisms/ClearAllConfirmation';
import type { useStorePicker } from '@/features/stores/hooks/useStorePicker';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { alert } from './styles';

/** Asks before a change of store empties the basket or the reward bag. */
export function ChangeStoreAlert(question: ReturnType<typeof useStorePicker>['question']) {
  const { Translate: texts } = useTranslate();
  return (
    <ClearAllConfirmation
      testID="change_store_alert"
      show={question.show}
      closeIconType={Icon.Types.AntDesign}
      closeIconName="close"
      iconType={Icon.Types.Feather}
      iconName="alert-triangle"
      iconContainerStyle={alert.badge}
      iconStyle={alert.icon}
      title={question.title}
      titleStyle={alert.title}
      description={question.subTitle}
      bottomButtonRow={alert.buttons}
      primaryBtnTitle={texts.Profile_cancel}
      onClose={question.closeChangeStoreAlert}
      secondaryBtnTitle={texts.StoreSelector_change_store}
      secondBtnStyle={alert.change}
      secondaryBtnTextStyle={alert.changeText}
      onContinue={question.changeStore}
    />
  );
}
