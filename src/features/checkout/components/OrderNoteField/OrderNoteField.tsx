import { useState } from 'react';

import { InputField } from '@/components/molecules/InputField';
import { useEnv } from '@/config/build';
import { getCharacterLengthForOrderNote } from '@/config/byMarket/marketRules';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { OrderNote } from '@/features/checkout/hooks/useCheckout';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { color } from '@/theme';

import { styles } from './styles';

export function OrderNoteField({ note }: { note: OrderNote }) {
  const { Translate } = useTranslate();
  const { API_SITE_ID: siteId } = useEnv();
  const [text, setText] = useState(note.read);
  const length = getCharacterLengthForOrderNote(siteId);
  const isFull = useFeatureFlags(siteId).isPoland && text.length >= length;

  return (
    <InputField
      multiline
      value={text}
      length={length}
      title={Translate.BasketView_on_input_title}
      placeholder={Translate.BasketView_on_input_label}
      placeholderTextColor={color._Disabled_Text_Color}
      subTitle={Translate.Checkout_Maximum_Note_Limit}
      isError={isFull}
      errorMessage={Translate.Checkout_Order_Note_Error}
      onChangeText={typed => {
        setText(typed);
        note.onChange(typed);
      }}
      onBlur={note.store}
      mainContainerStyle={styles.block}
      titleStyle={isFull && styles.errorTitle}
      inputContainerStyle={[styles.frame, isFull && styles.errorFrame]}
      textFieldStyle={styles.text}
      testID="txt_on_input_field_name"
    />
  );
}
