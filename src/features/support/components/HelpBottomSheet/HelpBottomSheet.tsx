/*
 * Draws the floating button and the sheet of contact rows from what `useHelpBottomSheet` returns,
 * and keeps no state of its own. The button calls the hook's `onShowModal`, the close icon its
 * `onCloseModal`, and the chat and phone rows their own handlers; the changed `visible` then comes
 * back through the hook. The hook also decides on the chat and tickets rows, while the phone row
 * depends on a prop.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BlurView } from '@/components/atoms/BlurView';
import { WindowToasts } from '@/components/WindowToasts';
import { useHelpBottomSheet } from '@/features/support/hooks/useHelpBottomSheet';
import { Window } from '@/platform/window';

import { HelpBottomSheetFloatingIcon } from './HelpBottomSheetFloatingIcon';
import { HelpBottomSheetHeader } from './HelpBottomSheetHeader';
import { HelpBottomSheetHelpline, HelpBottomSheetHelplineKind } from './HelpBottomSheetHelpline';
import { HelpBottomSheetTickets } from './HelpBottomSheetTickets';
import { styles } from './styles';

interface HelpBottomSheetProps {
  /** Where the floating button stands. */
  style?: StyleProp<ViewStyle>;
  /**
   * Removes the phone row alone; the chat and tickets rows still follow the hook.
   */
  showHelpline?: boolean;
  /** Shows the floating button in every market. */
  shouldShowHelpIcon?: boolean;
  /**
   * Set on the outer view, which is there while the sheet is closed too, so it can tell two sheets
   * on a screen apart.
   */
  testID?: string;
}

/** The way to the helpline: a button over the screen, and the sheet that it opens. Only its close button closes it. */
export function HelpBottomSheet({
  style,
  showHelpline = true,
  shouldShowHelpIcon = false,
  testID = '',
}: HelpBottomSheetProps) {
  const { Translate, ...help } = useHelpBottomSheet();
  // Added to the panel's own bottom padding to keep the last row clear of the system bar: a
  // padding of 32 and an inset of 34 give 66.
  const { bottom } = useSafeAreaInsets();

  // `shouldShowHelpIcon` can only add the button: when it is false, the hook's answer still
  // counts.
  return (
    <View testID={testID}>
      {(help.shouldShowFloatingIcon || shouldShowHelpIcon) && (
        <HelpBottomSheetFloatingIcon style={style} onShowModal={help.onShowModal} />
      )}
      <Window visible={help.visible} onLeave={help.onCloseModal} transparent statusBarTranslucent animationType="fade">
        <BlurView style={styles.backdrop}>
          <View style={[styles.panel, { paddingBottom: bottom + styles.panel.paddingBottom }]}>
            <View style={styles.grip} />
            <HelpBottomSheetHeader text={Translate.Helpline_modal_title} onCloseModal={help.onCloseModal} />
            {help.isWhatsAPPEnabled && (
              <HelpBottomSheetHelpline
                kind={HelpBottomSheetHelplineKind.WHATSAPP}
                headingText={Translate.Helpline_whatsapp_title}
                onIconPress={help.onPressWhatsApp}
              />
            )}
            {showHelpline && (
              <HelpBottomSheetHelpline
                headingText={help.helpLineText}
                firstLineText={Translate.Helpline_text}
                secondLineText={Translate.Helpline_text_time}
                onIconPress={help.onPressPhone}
              />
            )}
            {help.hasTickets && <HelpBottomSheetTickets text={Translate.HelpBottomSheet_customer_support} />}
          </View>
        </BlurView>
        <WindowToasts />
      </Window>
    </View>
  );
}
