/*
 * Draws a radio card for one receiver of a cash reward, with a heading, a number and, on request,
 * ways to edit. The type decides which: a phone number gets one text link, and a saved beneficiary
 * gets a button to delete and one to edit. The card keeps no state; presses go to the caller's
 * handlers, and one without a handler does nothing.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { SecondaryLinkButton } from '@/components/atoms/SecondaryLinkButton';
import { Text } from '@/components/atoms/Text';
import { RadioCard } from '@/components/molecules/RadioCard';
import { TrashDrawing } from '@/features/rewards/components/drawings';
import { color, share } from '@/theme';

import { styles } from './styles';

interface ChoosePhoneNumberCardProps {
  /**
   * Left out altogether when empty, as is the number, so no blank line remains.
   */
  heading?: string;
  /** The number. */
  subHeading?: string;
  isSelected?: boolean;
  onPress?: () => void;
  /** 1 is a phone number, 2 a saved beneficiary. */
  type?: number;
  /**
   * Needs a type of 1 or 2 as well; with another value no button is drawn.
   */
  showEditButton?: boolean;
  /**
   * Used for type 1 alone; type 2 takes its title from editBeneficiaryTitle.
   */
  EditButtonTitle?: string;
  handleShowEditAlternateNumber?: () => void;
  editBeneficiaryTitle?: string;
  /**
   * Called with true by the delete button, which asks for the dialog and removes nothing itself.
   */
  updateDeleteBeneficiaryModal?: (isShown: boolean) => void;
  /**
   * Called with true by the edit button.
   */
  handleShowAlternateBeneficiary?: (isShown: boolean) => void;
  style?: StyleProp<ViewStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  radioContainerStyle?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
  subHeadingStyle?: StyleProp<TextStyle>;
  editButtonStyle?: StyleProp<ViewStyle>;
}

/** One of those who may receive a cash reward. */
export function ChoosePhoneNumberCard(props: ChoosePhoneNumberCardProps) {
  // Without a type the card is that of a phone number.
  const { heading, subHeading, type = 1, showEditButton } = props;
  return (
    <RadioCard
      selected={props.isSelected}
      onPress={props.onPress}
      style={props.style}
      containerStyle={props.textContainerStyle}
      radioContainerStyle={props.radioContainerStyle}
      fsClass="fs-mask"
    >
      {!!heading && (
        <Text testID="text_heading" style={[styles.heading, props.headingStyle]}>
          {heading}
        </Text>
      )}
      {!!subHeading && (
        <Text testID="text_sub_heading" style={[styles.number, props.subHeadingStyle]}>
          {subHeading}
        </Text>
      )}
      {showEditButton && type === 1 && (
        <SecondaryLinkButton
          title={props.EditButtonTitle}
          onPress={() => props.handleShowEditAlternateNumber?.()}
          style={[styles.link, props.editButtonStyle]}
          testID="edit_phone_number"
        />
      )}
      {showEditButton && type === 2 && <BeneficiaryButtons {...props} />}
    </RadioCard>
  );
}

/**
 * The title falls back to an empty text because its length is read for the width of the edit
 * button. "Edit" has 4 letters and gets 25, "Change" has 6 and gets 31; exactly 5 letters still
 * get 25.
 */
function BeneficiaryButtons({ editBeneficiaryTitle: title = '', ...props }: ChoosePhoneNumberCardProps) {
  return (
    <View style={styles.buttons}>
      <TouchableOpacity
        {...identified('edit_beneficiary')}
        onPress={() => props.updateDeleteBeneficiaryModal?.(true)}
        style={[styles.button, styles.delete]}
      >
        <TrashDrawing size={18} />
      </TouchableOpacity>
      <TouchableOpacity
        {...identified('show_alternate_beneficiary')}
        onPress={() => props.handleShowAlternateBeneficiary?.(true)}
        style={[styles.button, { width: share(title.length > 5 ? 31 : 25) }]}
      >
        <Icon type={Icon.Types.Octicons} name="pencil" size={20} color={color._0073da} testID="img_right_arrow" />
        <Text style={styles.buttonText}>{title}</Text>
      </TouchableOpacity>
    </View>
  );
}
