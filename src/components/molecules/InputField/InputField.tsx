/*
 * Draws a text field with its label, icons, message and password checklist. InputField lays out
 * the parts and hands its whole props to each of them. FieldAndRightIcon holds the state of the
 * typing: `useTyping` decides what the owner gets and what is shown, and `useHiddenText` whether
 * it is readable. The value itself belongs to the owner, who must pass back what `onChangeText`
 * reported, or the field falls back to the old text. An error takes the place of the sub-title and
 * of the eye.
 */
import { type ComponentProps, useState } from 'react';
import {
  Platform,
  type TextInput as PlatformTextInput,
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { CustomIcon } from '@/components/atoms/CustomIcon';
import { Icon, type IconSet } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { TextInput } from '@/components/atoms/TextInput';
import { PasswordHelp, type PasswordType } from '@/components/molecules/PasswordHelp';
import { constants } from '@/config/constants/account';

import { styles } from './styles';
import { useHiddenText } from './useHiddenText';
import { type Typing, useTyping } from './useTyping';

const isBrowser = Platform.OS === 'web';

type PasswordHelpProps = ComponentProps<typeof PasswordHelp>;

/** What goes to the text field as it is. */
type TextFieldProps = Pick<
  ComponentProps<typeof TextInput>,
  | 'value'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'keyboardType'
  | 'returnKeyType'
  | 'onSubmitEditing'
  | 'autoCapitalize'
  | 'multiline'
  | 'length'
  | 'error'
  | 'disable'
  | 'disableTextStyle'
  | 'clickable'
  | 'fsClass'
  | 'testID'
  | 'accessibilityId'
>;

/**
 * `username`, `password` and `setError` go straight to the checklist; this component does not
 * judge the password itself.
 */
interface PasswordHelpOptions extends Pick<PasswordHelpProps, 'username' | 'password' | 'setError' | 'style'> {
  /** Shows the checklist. */
  enable?: boolean;
  /** A rule of the checklist is broken, and the checklist says which. The same as the marker for an `errorMessage`. */
  isError?: boolean;
}

export interface InputFieldProps extends TextFieldProps, Pick<Typing, 'clean'> {
  title?: string;
  /** Stands where an error would. */
  subTitle?: string;
  /** Draws the sub-title as something that the user got right. */
  isPasswordMatch?: boolean;
  /**
   * Gets the text after cleaning and cutting, which may differ from what is on screen: "600 100"
   * on a numeric keyboard arrives as "600100".
   */
  onChangeText?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onRef?: (reference: PlatformTextInput | null) => void;
  /**
   * Blocks typing and, on a `clickable` field, also the press.
   */
  readOnly?: boolean;
  secureTextEntry?: boolean;
  /** A hidden text that nobody may read: it has no eye. */
  isSealed?: boolean;
  /** Allows an icon at the end: that of an error, or the eye of a hidden text. */
  isRight?: boolean;
  isError?: boolean;
  errorMessage?: string;
  /**
   * Without it the error icon still shows, but can't be pressed.
   */
  onErrorIconClick?: () => void;
  leftIcon?: string;
  /**
   * Applies to `leftIcon`, which is looked up in Entypo when this is left out. `leftIcon2` has its
   * set fixed, and both icons can stand side by side.
   */
  leftIconType?: IconSet<string>;
  leftIcon2?: keyof typeof Icon.Types.Ionicons.glyphMap;
  /** With `clickable`, which makes the field a button. */
  onPressTextInput?: () => void;
  highlightInputField?: boolean;
  passwordHelp?: PasswordHelpOptions;
  passwordType?: PasswordType;
  requirePasswordSpecialCharacter?: boolean;
  /** Called when the form's two passwords match. */
  onClearError?: () => void;
  mainContainerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  /**
   * Like `iconContainerStyle`, reaches the icons on the left but not the error icon or the eye.
   */
  iconStyle?: StyleProp<TextStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  textFieldStyle?: StyleProp<TextStyle>;
  errorMessageStyle?: StyleProp<TextStyle>;
}

/** The marker that the rules of a password give in place of a message. */
const isMarker = (message: string | undefined) => message === constants.validateErrorPassword;

/** A labelled field to type into, with its error or hint below. The caller decides what is an error. */
export function InputField(props: InputFieldProps) {
  // The caller's styles stand last in their lists and so win over the field's own. An error frame
  // passed as `inputContainerStyle` therefore shows on a highlighted or read-only field too.
  const { title, testID, readOnly = false, highlightInputField = false, passwordHelp } = props;
  // The checklist hears of an error in two ways: from `passwordHelp.isError`, or from `isError`
  // together with the marker. An ordinary message does not reach it, since Message already shows
  // that one.
  return (
    <View
      testID={testID && `${testID}-container`}
      accessibilityLabel="vw_input_view"
      style={[styles.container, props.mainContainerStyle]}
    >
      {!!title && (
        <Text testID="vw_input_label" style={[styles.title, props.titleStyle]}>
          {title}
        </Text>
      )}
      <View
        testID="vw_input_container"
        accessibilityLabel="vw_input_container"
        style={[
          styles.frame,
          highlightInputField && styles.highlighted,
          readOnly && styles.readOnlyFrame,
          props.inputContainerStyle,
        ]}
      >
        <LeftIcons {...props} />
        <FieldAndRightIcon {...props} />
      </View>
      <Message {...props} />
      {passwordHelp?.enable && (
        <PasswordHelp
          value={props.value}
          username={passwordHelp.username}
          password={passwordHelp.password}
          isError={passwordHelp.isError || (props.isError && isMarker(props.errorMessage))}
          setError={passwordHelp.setError}
          onClearError={props.onClearError}
          style={passwordHelp.style}
          type={props.passwordType}
          requireSpecialCharacter={props.requirePasswordSpecialCharacter}
        />
      )}
    </View>
  );
}

// Lets callers name a `passwordType` without importing the checklist.
InputField.PasswordType = PasswordHelp.Types;

function LeftIcons({ leftIcon, leftIconType, leftIcon2, iconStyle, iconContainerStyle }: InputFieldProps) {
  return (
    <>
      {!!leftIcon && (
        <View testID="vw_input_container_style" style={[styles.leftIcon, iconContainerStyle]}>
          <Icon<string>
            type={leftIconType ?? Icon.Types.Entypo}
            name={leftIcon}
            size={20}
            style={iconStyle}
            testID="vw_input_icon"
          />
        </View>
      )}
      {!!leftIcon2 && (
        <View testID="vw_container2_style" style={[styles.leftIcon, iconContainerStyle]}>
          <Icon type={Icon.Types.Ionicons} name={leftIcon2} size={20} style={iconStyle} testID="vw_input_icon_left" />
        </View>
      )}
    </>
  );
}

/**
 * Keeps the text field and the icon at its end together, since the eye changes whether the field
 * hides its text.
 */
function FieldAndRightIcon(props: InputFieldProps) {
  const { secureTextEntry = false, isSealed = false, readOnly = false, clickable = false } = props;
  const { onFocus, onBlur } = props;
  // Depends on the two flags and not on the value, so a new text from the owner does not hide a
  // password that the user has revealed.
  const { isHidden, toggle } = useHiddenText(secureTextEntry, isSealed);
  // A phone's field grows by itself, a browser's has to be told.
  const [textHeight, setTextHeight] = useState(0);
  // `typing` carries the value to show, the length limit and the keyboard's treatment. For codes
  // and numbers the limit comes back undefined, because it is applied to the text without its
  // spaces: with a length of 6, " 123 456" passes whole and is reported as "123456".
  const { onChangeText, ...typing } = useTyping(props);

  // When `clickable`, the wrapper lets touches through to the button around it; otherwise the text
  // field would take the tap and open the keyboard. In a browser the measured height is applied to
  // a multiline field that has a value. An empty one goes without it, and so shrinks back after
  // its text is deleted.
  const field = (
    <View testID="vw_text_input_container" style={[styles.field, clickable && styles.untouchable]}>
      <TextInput
        {...typing}
        placeholder={props.placeholder}
        placeholderTextColor={props.placeholderTextColor}
        keyboardType={props.keyboardType}
        returnKeyType={props.returnKeyType}
        onSubmitEditing={props.onSubmitEditing}
        multiline={props.multiline}
        // An iPhone brings several lines into sight only if they do not scroll by themselves. The field grows instead.
        scrollEnabled={!props.multiline}
        onContentSizeChange={isBrowser ? ({ nativeEvent }) => setTextHeight(nativeEvent.contentSize.height) : undefined}
        error={props.error}
        disable={props.disable}
        disableTextStyle={props.disableTextStyle}
        clickable={clickable}
        // Else the browser's Tab key would stop at it.
        tabIndex={clickable ? -1 : undefined}
        onRef={props.onRef}
        fsClass={props.fsClass}
        testID={props.testID}
        accessibilityId={props.accessibilityId ?? props.title}
        editable={!readOnly}
        secureTextEntry={isHidden}
        onChangeText={text => onChangeText?.(text)}
        onFocus={() => onFocus?.()}
        onBlur={() => onBlur?.()}
        style={[
          styles.text,
          props.textFieldStyle,
          readOnly && styles.readOnlyText,
          isBrowser && props.multiline && !!props.value && { height: textHeight },
        ]}
      />
    </View>
  );
  // The icon stands beside the button and not inside it, so a tap on the eye or the error does not
  // also call `onPressTextInput`.
  return (
    <>
      {clickable ? (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.field}
          disabled={readOnly}
          onPress={() => props.onPressTextInput?.()}
        >
          {field}
        </TouchableOpacity>
      ) : (
        field
      )}
      {props.isRight && <RightIcon {...props} isHidden={isHidden} toggle={toggle} />}
    </>
  );
}

/**
 * The hidden state lives in FieldAndRightIcon and is passed down, so it outlasts the eye, which
 * disappears while an error shows.
 */
interface RightIconProps extends InputFieldProps {
  isHidden: boolean;
  toggle: () => void;
}

function RightIcon({ isError, passwordHelp, onErrorIconClick, isHidden, toggle, ...props }: RightIconProps) {
  // The error goes before the eye, so a password can't be revealed or hidden again until its error
  // is gone. A broken rule of the checklist is enough, even without `isError`.
  if (isError || passwordHelp?.isError) {
    return (
      <TouchableOpacity
        testID="vw_icon_container"
        disabled={!onErrorIconClick}
        onPress={() => onErrorIconClick?.()}
        style={styles.rightIcon}
      >
        <CustomIcon name="error" size={20} style={styles.errorIcon} testID="vw_input_cross_icon" />
      </TouchableOpacity>
    );
  }
  // A sealed text gets no eye, and neither does one that was not secret to begin with.
  if (!props.secureTextEntry || props.isSealed) return null;
  // The icon pictures the present state, not what a tap will do.
  const eye = isHidden ? 'eye-invisible' : 'eye-open';
  return (
    <TouchableOpacity testID={`vw_input_password_icon_for_${eye}`} onPress={toggle} style={styles.rightIcon}>
      <CustomIcon name={eye} size={20} style={styles.eye} testID={`vws_input_right_icon_for_${eye}`} />
    </TouchableOpacity>
  );
}

function Message({ isError, errorMessage, subTitle, isPasswordMatch = false, ...looks }: InputFieldProps) {
  // An error hides the sub-title even when it has no text of its own to show. The marker is no
  // text for the user, so it draws nothing here and leaves the explaining to the checklist.
  if (isError) {
    return errorMessage && !isMarker(errorMessage) ? (
      <Text testID="vw_input_error_text" style={[styles.message, styles.error, looks.errorMessageStyle]}>
        {errorMessage}
      </Text>
    ) : null;
  }
  // `isPasswordMatch` adds its check mark and colour to a sub-title, and shows nothing without
  // one.
  if (!subTitle) return null;
  return (
    <View style={styles.subTitle}>
      {isPasswordMatch && (
        <Icon
          type={Icon.Types.Ionicons}
          name="checkmark-circle-outline"
          style={[styles.subTitleIcon, styles.success]}
          testID="circle-check"
        />
      )}
      <Text testID="vw_input_label" style={[styles.message, isPasswordMatch && styles.success, looks.subTitleStyle]}>
        {subTitle}
      </Text>
    </View>
  );
}
