/*
 * Shows a bottom sheet with a title, a text field and a save button, and leaves the rules of the
 * name to useNickNameForm. The props that aren't used for the sheet itself are gathered as the
 * editor and handed to that hook, which returns the field's props, two flags for the button and
 * the save handler. A tap on the backdrop or on an empty part of the sheet only puts the keyboard
 * away. Within this component, just the close button calls onClosePopupContainer.
 */
import { Keyboard, Pressable, TouchableOpacity, View } from 'react-native';

import { BottomSheetModal } from '@/components/atoms/BottomSheetModal';
import { Button } from '@/components/atoms/Button';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { EntryField } from '@/features/codes/components/EntryField';
import { type NickNameEditor, useNickNameForm } from '@/features/stores/hooks/useNickNameForm';
import type { Translations } from '@/translations/useTranslation';

import { styles } from './styles';

interface NickNamePopupProps extends NickNameEditor {
  visible: boolean;
  onClosePopupContainer: () => void;
  translate: Translations['Translate'];
}

/**
 * Handed to the field as its length.
 */
const longestNickName = 50;

/** The sheet in which a store is given a name. What was typed stays when it is closed. */
export function NickNamePopup({ visible, onClosePopupContainer, translate: texts, ...editor }: NickNamePopupProps) {
  // The form is held here and not inside the sheet, so hiding the sheet through visible doesn't
  // unmount it.
  const { field, isChanged, canSave, handleSaveDetails } = useNickNameForm(editor);

  // The button is disabled by isChanged but greyed by canSave. A changed name that can't be saved
  // therefore shows a grey button that still takes the press and runs handleSaveDetails. The
  // box-none views let taps beside the title fall through to the Pressable that lies behind them.
  return (
    <BottomSheetModal
      testID="nickname_bottom_sheet_container"
      accessibilityLabel="Store_Nick_Name_Popup"
      isVisible={visible}
      onBackdropPress={Keyboard.dismiss}
      avoidKeyboard
    >
      <View testID="vw_nickname_modal_main_container" style={styles.sheet}>
        <Pressable accessible={false} style={styles.body} onPress={Keyboard.dismiss} />
        <View testID="vw_nickname_modal_container" pointerEvents="box-none">
          <View testID="vw_nickname_modal_title_container" pointerEvents="box-none" style={styles.titleRow}>
            <Text testID="txt_store_nickname_modal_title" style={styles.title}>
              {texts.MyStoreView_store_name}
            </Text>
            <TouchableOpacity {...identified('btn_nickname_modal_close')} hitSlop={12} onPress={onClosePopupContainer}>
              <Icon type={Icon.Types.Ionicons} name="close" style={styles.close} testID="icon_close" />
            </TouchableOpacity>
          </View>
          <View testID="vw_wavy_border_container">
            <WavyBorder style={styles.border} />
          </View>
        </View>
        <EntryField
          {...field}
          testID="txt_input_field_storename"
          placeholder={texts.MyStoreView_edit_store_nickname}
          length={longestNickName}
        />
        <View testID="vw_save_btn">
          <Button
            testID="nick_name_btn_save_handle"
            title={texts.MyStoreView_store_nickname_save}
            disabled={!isChanged}
            onPress={() => handleSaveDetails()}
            style={[styles.save, !canSave && styles.greyed]}
            textStyle={[styles.saveText, !canSave && styles.greyedText]}
          />
        </View>
      </View>
    </BottomSheetModal>
  );
}
