/*
 * Gives a filter sheet its panel and its title with a close icon, and leaves the content to the
 * caller. It holds no state: `visible` comes from the owner, and both the panel and the title
 * report closing through the same `onClose`.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { FilterTitle } from '@/components/molecules/FilterTitle';
import { CloseIcon } from '@/components/molecules/FilterTitle/CloseIcon';
import { FilterWrapper } from '@/components/molecules/FilterWrapper';

interface FilterSheetProps {
  visible: boolean;
  title?: string;
  onClose: () => void;
  /**
   * Applies to the panel's container, not to the children.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The panel and the title that the kit's filter sheets share. */
export function FilterSheet({ visible, title, onClose, style, children }: FilterSheetProps) {
  return (
    <FilterWrapper
      visible={visible}
      onCloseFilterContainer={onClose}
      wrapperContainerStyle={style}
      testID="filterBottomSheet_Wrapper"
    >
      <FilterTitle title={title} closeIcon={<CloseIcon />} onCloseFilterContainer={onClose} />
      {children}
    </FilterWrapper>
  );
}
