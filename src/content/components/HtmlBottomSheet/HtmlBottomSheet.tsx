/*
 * Shows a titled sheet whose heading row and wavy line stay put while the helpline card and the
 * text scroll beneath them. Visibility belongs to the caller: the close icon and the sheet's own
 * closing both end in onCloseModal, and nothing here remembers that the sheet was open. The text
 * is picked from hasContent by language and drawn by DocumentText with tag styles made for this
 * sheet.
 */
import { ScrollView, TouchableOpacity, View, type ViewProps } from 'react-native';

import { BottomSheet } from '@/components/atoms/BottomSheet';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { HelplineCard } from '@/components/molecules/HelplineCard';
import { DocumentText } from '@/content/components/DocumentText';
import type { TextByLanguage } from '@/state/global/types';

import { styles, tagsStyle } from './styles';

interface HtmlBottomSheetProps {
  visible: boolean;
  /** Also when the sheet closes itself. */
  onCloseModal: () => void;
  headerText: string;
  /** Shows how to reach the helpline above the text. */
  isHelplineCard?: boolean;
  /** Of the part that scrolls. */
  onLayout?: ViewProps['onLayout'];
  /** The HTML itself, by language. */
  hasContent?: TextByLanguage | null;
  /**
   * The key into hasContent. A language without an entry gives undefined, which DocumentText
   * replaces with an empty string, so the header stands over an empty text; no other language is
   * tried.
   */
  currentLanguageCode: string;
}

/** A text from the content service in a sheet at the lower edge. */
export function HtmlBottomSheet({
  visible,
  onCloseModal,
  headerText,
  isHelplineCard = false,
  onLayout,
  hasContent,
  currentLanguageCode,
}: HtmlBottomSheetProps) {
  // The helpline and the text are independent: either can appear without the other, and with
  // neither the scrolling part is empty.
  return (
    <BottomSheet visible={visible} setVisible={onCloseModal} bottomSheetContainer={styles.sheet}>
      <View style={styles.titleRow}>
        <Text {...identified('bottom_header_text')} style={styles.title}>
          {headerText}
        </Text>
        <TouchableOpacity {...identified('trouble_login_close_button')} hitSlop={12} onPress={onCloseModal}>
          <Icon type={Icon.Types.AntDesign} name="close" size={20} testID="icn_bottom_sheet_close_button_icon" />
        </TouchableOpacity>
      </View>
      <WavyBorder style={styles.border} />
      <ScrollView onLayout={onLayout}>
        {isHelplineCard && (
          <View testID="bottom_sheet_helpline">
            <HelplineCard containerStyle={styles.helpline} />
          </View>
        )}
        {hasContent && (
          <View style={styles.text}>
            <DocumentText html={hasContent[currentLanguageCode]} tagsStyle={tagsStyle} />
          </View>
        )}
      </ScrollView>
    </BottomSheet>
  );
}
