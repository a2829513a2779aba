/*
 * Shows the helpline's title, number, description and hours beside a button that dials, with
 * optional rows for mail and chat. Flags decide about the extension, the description and the two
 * rows. Each row reads its own texts and flag and draws nothing when that flag gives no reason to,
 * while the card hands down the line style. Dialling, mailing and opening the chat go through
 * functions of `useGlobal`, so nothing here opens an address directly.
 */
import { memo } from 'react';
import { type StyleProp, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useGlobal } from '@/hooks/useGlobal';
import { useAppSelector } from '@/state/hooks';
import { theme } from '@/theme';

import { helplineMail } from './helplineMail';
import { styles } from './styles';
import { Telephone } from './Telephone';

interface HelplineCardProps {
  /** 1: a blue card with white texts. Otherwise a white one with blue texts. */
  backgroundType?: number;
  /** Explains why the store's kind of delivery can't be ordered, in place of what the helpline does. */
  helplineRouteTypeErrorText?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of every line. */
  textStyle?: StyleProp<TextStyle>;
  /** Of the drawing behind the texts. */
  bgImageStyle?: StyleProp<ViewStyle>;
  /**
   * Applies to the row that holds both the texts and the call button, inside the card's border.
   */
  helplineMainContainerStyle?: StyleProp<ViewStyle>;
}

/** How to reach the market's helpline, with a button that dials it. */
export const HelplineCard = memo(function HelplineCard({
  backgroundType = 0,
  helplineRouteTypeErrorText = false,
  containerStyle,
  textStyle,
  bgImageStyle,
  helplineMainContainerStyle,
}: HelplineCardProps) {
  // The hooks stand before the early return below because React needs the same ones at each
  // render. The card can then appear once the texts arrive.
  const { Translate: texts } = useTranslate();
  const { onPressMobileNumberClick } = useGlobal();
  const { isHideTitleAndSubtitle, isPhoneNumberWithExtension } = useLocalFeatureFlag();

  // Any number other than 1, such as 0 or 2, gives the white card.
  const isBlue = backgroundType === 1;
  const textColor = isBlue ? theme.SECONDARY_COLOR : theme.PRIMARY_COLOR;
  // The caller's style comes last, so it can replace even the colour that goes with the
  // background.
  const line = [styles.line, { color: textColor }, textStyle];
  // `strong` must follow `line`: both set font, size and line height, and the later one wins, so
  // the size is `share(4.5)` and not `share(3.5)`.
  const strongLine = [styles.line, styles.strong, { color: textColor }, textStyle];
  // Kept without the extension, because the button dials this value. With the extension flag, the
  // card shows "+48 (22) 123-45-67 ext. 5" but hands over "+48 (22) 123-45-67".
  const number = texts.Helpline_number;

  // The first start has popups before it has texts.
  if (!number && !texts.Helpline_title) return null;
  // A route-type error puts its own texts in place of the title and the hours and drops the
  // description, while the number stays. The flag `isHideTitleAndSubtitle` affects just the
  // description here. The drawing comes first so that the texts lie over it.
  return (
    <View
      {...identified('vw_helpline_number_container')}
      style={[styles.card, isBlue && styles.blueCard, containerStyle]}
    >
      <Telephone style={bgImageStyle} />
      <View {...identified('vw_helpline_number_main_container')} style={[styles.row, helplineMainContainerStyle]}>
        <View {...identified('vw_helpline_number_text_container')} style={styles.texts}>
          <View {...identified('vw_helpline_number_container')} style={styles.numberLine}>
            <Text style={[strongLine, helplineRouteTypeErrorText && styles.routeTypeTitle]}>
              {helplineRouteTypeErrorText ? texts.Helpline_routetype_error_title : texts.Helpline_title}{' '}
            </Text>
            <Text style={strongLine}>
              {isPhoneNumberWithExtension ? `${number} ${texts.Helpline_extension}` : number}
            </Text>
          </View>
          {!isHideTitleAndSubtitle && !helplineRouteTypeErrorText && <Text style={line}>{texts.Helpline_text}</Text>}
          <Text style={line}>
            {helplineRouteTypeErrorText ? texts.Helpline_routetype_error_text : texts.Helpline_text_time}
          </Text>
          <MailRow style={strongLine} />
          <ChatRow style={line} />
        </View>
        <View {...identified('vw_helpline_number_call')} style={styles.call}>
          <TouchableOpacity
            {...identified('vw_helpline_number_call_button')}
            hitSlop={12}
            onPress={() => onPressMobileNumberClick(number)}
          >
            <FastImage
              source={require('@/resources/images/helpCardIcon.png')}
              isSourceVisible
              imageWrapperStyle={styles.picture}
              testID="vw_helpline_number_call_icon"
            />
          </TouchableOpacity>
        </View>
      </View>
    </View>
  );
});

function MailRow({ style }: { style: StyleProp<TextStyle> }) {
  const { Translate: texts } = useTranslate();
  const { onEmailClick } = useGlobal();
  // Undefined while there are no user details. `helplineMail` then takes an empty id, and the
  // subject gets no number.
  const userId = useAppSelector(state => state.user.userDetail?.customers?.userId);

  // The flag is read after the other hooks, and the return comes last, so their order stays the
  // same when the flag changes.
  if (!useFeatureFlagHook().Profile_isEmailHelpRequired) return null;
  return (
    <TouchableOpacity
      {...identified('to_helpline_email')}
      style={styles.mailRow}
      onPress={() => onEmailClick(helplineMail(texts.Helpline_email, texts.Helpline_emailSubject, userId))}
    >
      <Text style={style}>{texts.Profile_email_label}: </Text>
      <Text style={[style, styles.address]}>{texts.Helpline_email}</Text>
    </TouchableOpacity>
  );
}

function ChatRow({ style }: { style: StyleProp<TextStyle> }) {
  const { Translate: texts } = useTranslate();
  const { handleOpenUrl } = useGlobal();
  const { Config_LineAppLink: address } = useFeatureFlagHook();

  // A flag's value need not be a string. `true` or an empty string gives no address to open, so
  // the row stays away; past this line `address` is a string.
  if (typeof address !== 'string' || !address) return null;
  return (
    <View style={styles.chatRow}>
      <TouchableOpacity {...identified('vw_line_app_icon')} hitSlop={8} onPress={() => handleOpenUrl(address)}>
        <FastImage
          source={require('@/resources/images/lineIcon.png')}
          isSourceVisible
          imageWrapperStyle={styles.picture}
          testID="vw_helpline_number_call_icon"
        />
      </TouchableOpacity>
      <Text style={[style, styles.chatText]}>{texts.Helpline_line_icon_text}</Text>
    </View>
  );
}
