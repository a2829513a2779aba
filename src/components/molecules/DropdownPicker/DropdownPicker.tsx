/*
 * Draws a labelled field and, behind it, a sheet with one row for each item. The owner holds the
 * chosen value: a press on a row only reports the option through `onChange`, and the field and the
 * tick change once a new `value` comes back. Only whether the sheet is open is kept here, and each
 * change of it passes through one function, so that `onToggle` hears of it as well.
 */
import { type ComponentProps, type Ref, useState } from 'react';
import { Pressable, ScrollView, TouchableOpacity, View } from 'react-native';

import { BottomSheetModal } from '@/components/atoms/BottomSheetModal';
import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import type { DropdownOption } from '@/components/molecules/Dropdown';

import { DropdownItem } from './DropdownItem';
import { styles } from './styles';

/**
 * Generic in the option, so that `onChange` returns the owner's own type with any further fields
 * it has. The two picked props go to each row unchanged.
 */
export interface DropdownPickerProps<Option extends DropdownOption>
  extends Pick<ComponentProps<typeof DropdownItem<Option>>, 'RenderDropdownItem' | 'customItemStyle'> {
  /**
   * Also read out as the name of the pressable field.
   */
  label?: string;
  /** Of the sheet. */
  modalTitle?: string;
  /**
   * Shown in the field as long as no item matches `value`.
   */
  placeholder?: string;
  /**
   * Values have to be unique: they are the keys of the rows, and two equal ones would both be
   * ticked while the field shows the label of the first.
   */
  items: readonly Option[];
  value?: DropdownOption['value'];
  onChange?: (option: Option) => void;
  /** Called when the sheet opens or closes, after the choice that closes it. */
  onToggle?: (isOpen: boolean) => void;
  /**
   * Changes only the look of the label and the border; the field still opens.
   */
  invalid?: boolean;
  disabled?: boolean;
  showWavyBorderUnderTitle?: boolean;
  /** Ends the sheet with a button. Only that closes it then, not a choice. */
  useManualBottomButton?: boolean;
  /**
   * Shown only together with `useManualBottomButton`.
   */
  bottomButtonText?: string;
  /**
   * Leaves the sheet open after a choice without adding a button; the backdrop or the close icon
   * still ends it.
   */
  keepOpenOnSelect?: boolean;
  showCloseIcon?: boolean;
  /**
   * The start of several ids: "reason" gives "reason-label", "reason-value" and, for the value
   * "p", "reason-item-p". The ids of the pressable field, the close icon and the button are fixed
   * instead.
   */
  testID?: string;
  /** Takes the focus when a form finds its error here. */
  ref?: Ref<View>;
}

/** A field whose choices come up in a sheet. */
export function DropdownPicker<Option extends DropdownOption>({
  label,
  modalTitle,
  placeholder,
  items,
  value,
  onChange,
  onToggle,
  invalid = false,
  disabled = false,
  showWavyBorderUnderTitle = false,
  RenderDropdownItem,
  useManualBottomButton = false,
  bottomButtonText = '',
  keepOpenOnSelect = false,
  showCloseIcon = false,
  customItemStyle,
  testID = '',
  ref,
}: DropdownPickerProps<Option>) {
  const [isOpen, setOpen] = useState(false);
  // Does not compare with the present state, so `onToggle` is told of each call.
  const toggle = (isOpening: boolean) => {
    setOpen(isOpening);
    onToggle?.(isOpening);
  };
  const close = () => toggle(false);
  // Compared with `===`, so a number does not match the same digits as text.
  const selected = items.find(item => item.value === value);

  const choose = (option: Option) => {
    onChange?.(option);
    // `onChange` has run by now, so an owner hears of the choice first and of the closing second.
    // With either setting on, several choices can follow one another, each with its own
    // `onChange`.
    if (!useManualBottomButton && !keepOpenOnSelect) close();
  };

  return (
    <View>
      <Text testID={`${testID}-label`} style={[styles.label, invalid && styles.wrongLabel]}>
        {label}
      </Text>
      <Pressable
        ref={ref}
        testID="dropDownPress"
        accessibilityLabel={label}
        onPress={() => {
          // The test sits in the handler, so a disabled field takes the press but neither opens
          // nor calls `onToggle`.
          if (!disabled) toggle(true);
        }}
      >
        <View style={[styles.field, invalid && styles.wrongField]}>
          <Text testID={`${testID}-value`} numberOfLines={1} style={[styles.value, !selected && styles.placeholder]}>
            {selected ? selected.label : placeholder}
          </Text>
          <Icon type={Icon.Types.MaterialCommunityIcons} name="chevron-down" size={24} />
        </View>
      </Pressable>

      <BottomSheetModal
        testID={`${testID}-bottom-sheet-modal`}
        isVisible={isOpen}
        onBackdropPress={close}
        onLeave={close}
        avoidKeyboard
      >
        <View style={styles.sheet}>
          <View style={styles.titleRow}>
            <Text style={styles.title}>{modalTitle}</Text>
            {showCloseIcon && (
              <TouchableOpacity hitSlop={12} onPress={close}>
                <Icon type={Icon.Types.Ionicons} name="close" size={24} testID="closeIcon" />
              </TouchableOpacity>
            )}
          </View>
          {showWavyBorderUnderTitle && (
            <View testID="vw_wavy_border_container">
              <WavyBorder style={styles.border} />
            </View>
          )}
          <ScrollView style={styles.items} contentContainerStyle={styles.itemsContent}>
            {items.map(item => (
              <DropdownItem
                key={item.value}
                item={item}
                checked={item.value === value}
                onPress={choose}
                RenderDropdownItem={RenderDropdownItem}
                customItemStyle={customItemStyle}
                testID={`${testID}-item-${item.value}`}
              />
            ))}
          </ScrollView>
          {useManualBottomButton && (
            <ButtonRightArrow
              title={bottomButtonText}
              testID="manualButton"
              viewTestID="manualButton"
              onPress={close}
            />
          )}
        </View>
      </BottomSheetModal>
    </View>
  );
}
