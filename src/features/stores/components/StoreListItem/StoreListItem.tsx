/*
 * Draws a store as a row with a radio button, and adds a status banner while its papers hold it
 * back. A single condition governs the row's press, the look of the radio button, the paler texts
 * and the banner, so they change together. Which store is chosen is the owner's to keep.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { RadioButton } from '@/components/atoms/RadioButton';
import { EnrolmentBanner } from '@/features/stores/components/EnrolmentBanner';

import { styles } from './styles';

interface StoreListItemProps {
  /** The store is the chosen one. */
  value?: boolean;
  title?: string;
  subTitle?: string;
  numberOfLinesInSubTitle?: number;
  /**
   * A press on the row of the store that is already chosen calls this as well.
   */
  onSelection: () => void;
  /** The store's papers are in order, which counts with `isShowJiraValidationWarning` only. */
  isJiraValidate?: boolean;
  isShowJiraValidationWarning?: boolean;
  warningTitle?: string;
  warningLinkTitle?: string;
  onPressCheckStatus?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Of the title. */
  testId?: string;
  /** Of the row. */
  testID?: string;
  radioTestID?: string;
  /** Drawn below the texts. */
  children?: ReactNode;
}

/** A store that can be chosen, or the reason why it can't. */
export function StoreListItem({
  value = false,
  title,
  subTitle,
  numberOfLinesInSubTitle = 1,
  onSelection,
  isJiraValidate = false,
  isShowJiraValidationWarning = false,
  warningTitle,
  warningLinkTitle,
  onPressCheckStatus,
  style,
  testId,
  testID,
  radioTestID,
  children,
}: StoreListItemProps) {
  // With the warning on, leaving out isJiraValidate blocks the store, as it defaults to false.
  // With the warning off it is ignored.
  const isDisabled = isShowJiraValidationWarning && !isJiraValidate;
  // The whole row takes the press, not just the radio button. It is not accessible as one element,
  // since that would hide the radio button and the banner's link from a screen reader.
  return (
    <Pressable
      testID={testID}
      accessible={false}
      style={[styles.row, style]}
      onPress={isDisabled ? undefined : onSelection}
    >
      <RadioButton
        value={value}
        onPress={onSelection}
        isShowDisableRadinButton={isDisabled}
        title={title}
        subTitle={subTitle}
        numberOfLinesInSubTitle={numberOfLinesInSubTitle}
        style={styles.radio}
        containerStyle={styles.radioAtEnd}
        textContainerStyle={styles.texts}
        textStyle={[styles.title, isDisabled && styles.disabledTitle]}
        subTitleStyle={[styles.subTitle, isDisabled && styles.disabledSubTitle]}
        testId={testId}
        testID={radioTestID}
      />
      {children}
      {isDisabled && <EnrolmentBanner title={warningTitle} linkTitle={warningLinkTitle} onPress={onPressCheckStatus} />}
    </Pressable>
  );
}
