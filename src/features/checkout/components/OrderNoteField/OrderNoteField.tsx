/*
 * Connects the order note to a multiline input, with the limit and the error display depending on
 * the site. The text and its handlers live in useOrderNote, and this component only works out
 * whether the limit is reached.
 */
import { InputField } from '@/components/molecules/InputField';
import { useEnv } from '@/config/build';
import { getCharacterLengthForOrderNote } from '@/config/byMarket/marketRules';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import { useOrderNote } from '@/features/checkout/hooks/useOrderNote';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { color } from '@/theme';

import { styles } from './styles';

export function OrderNoteField() {
  const { Translate } = useTranslate();
  const { API_SITE_ID: siteId } = useEnv();
  // All that the hook returns besides the note goes straight to the input. It is spread first, so
  // the props written out below win over it.
  const { note, ...typing } = useOrderNote();
  const length = getCharacterLengthForOrderNote(siteId);
  // The error shows as soon as the limit is reached, not when it is passed: with a limit of 100, a
  // note of 99 characters looks normal and one of 100 turns red. Without the isPoland flag it
  // never shows.
  const isFull = useFeatureFlags(siteId).isPoland && note.length >= length;

  return (
    <InputField
      {...typing}
      multiline
      value={note}
      length={length}
      title={Translate.BasketView_on_input_title}
      placeholder={Translate.BasketView_on_input_label}
      placeholderTextColor={color._Disabled_Text_Color}
      subTitle={Translate.Checkout_Maximum_Note_Limit}
      isError={isFull}
      errorMessage={Translate.Checkout_Order_Note_Error}
      mainContainerStyle={styles.block}
      titleStyle={isFull && styles.errorTitle}
      inputContainerStyle={[styles.frame, isFull && styles.errorFrame]}
      textFieldStyle={styles.text}
      testID="txt_on_input_field_name"
    />
  );
}
