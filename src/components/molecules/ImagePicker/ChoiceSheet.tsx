/*
 * Shows a bottom sheet with the things a user can do about a photo, and a cancel button under
 * them. A fixed table gives the order, texts and ids, and the owner passes a step for each choice
 * it wants to offer. A tap runs that step and leaves the sheet open, so the owner must change
 * `isVisible` itself.
 */
import { Fragment, type Ref } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { BottomSheetModal } from '@/components/atoms/BottomSheetModal';
import { ItemSeparator } from '@/components/atoms/ItemSeparator';
import { Text } from '@/components/atoms/Text';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

export interface ChoiceSheetProps {
  isVisible?: boolean;
  /** Cancel, the system's back or a tap beside the sheet. */
  onRequestClose?: () => void;
  /** Ends every name under which tests and screen readers find the sheet's parts. */
  testId?: string;
  /**
   * Reaches the view inside the modal, not the modal.
   */
  onRef?: Ref<View>;
}

/** The choices in their order: text, id of the button, id of the text. */
const choices = [
  ['library', 'Profile_photo_library', 'vw_choose_gallery_image', 'vw_photo_library_text'],
  ['view', 'Vistrel_rewards_targets_preview', 'vw_view_photo_', 'vw_view_photo_text'],
  ['delete', 'Vistrel_rewards_targets_delete', 'vw_delete_photo_', 'vw_delete_photo_text'],
  ['camera', 'Profile_take_photo', 'vw_choose_camera', 'vw_take_photo_text'],
] as const;

/**
 * The keys come from the table above, so a new row there is allowed here at once. `false` lets an
 * owner write a condition in place, such as `hasPhoto && remove`.
 */
type Offered = Partial<Record<(typeof choices)[number][0], false | (() => void)>>;

/** What can be done about a photo: the choices that have a step. It only tells what was tapped. */
export function ChoiceSheet({
  isVisible = false,
  onRequestClose,
  testId = '',
  onRef,
  offered,
}: ChoiceSheetProps & { offered: Offered }) {
  const { Translate: texts } = useTranslate();
  // Gives tests and screen readers the same name: with the `testId` "_front", "vw_cancel_button"
  // becomes "vw_cancel_button_front".
  const named = (id: string) => ({ testID: id + testId, accessibilityLabel: id + testId });
  // The wrapper keeps the press event from the owner's callback and allows for a missing one.
  const close = () => onRequestClose?.();
  // Follows the table's order, not that of `offered`: with steps for camera and library, library
  // comes first. The empty array drops a choice without a step, and the kept `step` is known to be
  // a function.
  const shown = choices.flatMap(([kind, text, id, textId]) => {
    const step = offered[kind];
    return step ? [{ kind, text, id, textId, step }] : [];
  });

  // `place` counts the choices shown, so the first one has no line above it even when earlier rows
  // of the table are left out. Three choices get two separators.
  return (
    <BottomSheetModal
      testID={`vw_image_picker_modal${testId}`}
      isVisible={isVisible}
      onBackButtonPress={close}
      onBackdropPress={close}
    >
      <View ref={onRef} {...named('vw_image_picker_view')}>
        <View {...named('vw_modal_container')}>
          <View {...named('vw_modal_body')} style={styles.body}>
            <View {...named('vw_modal_card')} style={styles.card}>
              {shown.map(({ kind, text, id, textId, step }, place) => (
                <Fragment key={kind}>
                  {place > 0 && <ItemSeparator />}
                  <TouchableOpacity {...named(id)} style={styles.button} onPress={() => step()}>
                    <Text {...named(textId)} style={[styles.text, kind === 'delete' && styles.red]}>
                      {texts[text]}
                    </Text>
                  </TouchableOpacity>
                </Fragment>
              ))}
            </View>
            <TouchableOpacity {...named('vw_cancel_button')} style={[styles.card, styles.button]} onPress={close}>
              <Text {...named('vw_cancel_button_text')} style={[styles.text, styles.cancel]}>
                {texts.Profile_cancel}
              </Text>
            </TouchableOpacity>
          </View>
        </View>
      </View>
    </BottomSheetModal>
  );
}
