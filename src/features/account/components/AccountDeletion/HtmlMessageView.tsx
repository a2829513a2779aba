/*
 * Renders HTML as centered white text with underlined links, and hands the address of a pressed
 * link to the caller, which decides what happens.
 */
import { View } from 'react-native';

import { HtmlText } from '@/components/atoms/HtmlText';

import { message, messageTags } from './styles';

export function HtmlMessageView({ html, onLinkPress }: { html: string; onLinkPress: (address: string) => void }) {
  return (
    <View testID="vw_answer_title" accessibilityLabel="vw_answer_title">
      <HtmlText html={html} baseStyle={message} tagsStyles={messageTags} onLinkPress={onLinkPress} />
    </View>
  );
}
