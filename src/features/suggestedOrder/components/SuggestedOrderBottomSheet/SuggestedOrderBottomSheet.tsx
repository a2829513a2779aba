/*
 * Shows a modal sheet with one of two contents: the categories to pick from when
 * showCategoriesBottomSheet is set, otherwise the basket's lines with their buttons. The caller
 * owns the visibility, and both the close button and the system's back button merely call onClose.
 * The props pass through whole to the chosen content, which takes what it needs from them.
 */
import { useEffect } from 'react';
import { FlatList, TouchableOpacity, View } from 'react-native';

import { BottomSheetModal } from '@/components/atoms/BottomSheetModal';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { RouteTypeCard } from '@/features/catalogue/components/categories/CategorySelectionCard';
import type { RouteTypeCategory } from '@/features/catalogue/types';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { congratulations, toasts } from '@/hooks/toasts/toasts';
import { useAppSelector } from '@/state/hooks';

import { BasketLines, type SheetActions } from './BasketLines';
import { SheetTitle } from './SheetTitle';
import { styles } from './styles';

interface SuggestedOrderBottomSheetProps extends SheetActions {
  isVisible: boolean;
  onClose(): void;
  /** Lists the categories in place of the basket's lines. */
  showCategoriesBottomSheet?: boolean;
  /**
   * Optional because the basket view has no use for it. In the category list a press without this
   * handler does nothing.
   */
  onSOCategorySelect?(choice: { item: RouteTypeCategory }): void;
}

function Categories({ testID, onSOCategorySelect }: SuggestedOrderBottomSheetProps) {
  const { Translate: texts } = useTranslate();
  const categories = useAppSelector(state => state.product.categoriesLoadedFromAPI);
  return (
    <FlatList
      data={categories}
      keyExtractor={({ routeTypeId }) => String(routeTypeId)}
      renderItem={({ item }) => <RouteTypeCard category={item} onPress={() => onSOCategorySelect?.({ item })} />}
      ListHeaderComponent={<SheetTitle testID={testID} title={texts.Category_cl_select} />}
      contentContainerStyle={styles.list}
      bounces={false}
      showsVerticalScrollIndicator={false}
    />
  );
}

/** The basket after a category's suggested order went into it, or the categories to choose from. */
export function SuggestedOrderBottomSheet(props: SuggestedOrderBottomSheetProps) {
  const { testID, isVisible, onClose } = props;
  // The next screen has its arrow where the sheet leaves them room.
  useEffect(() => (isVisible ? () => toasts.withdraw(congratulations) : undefined), [isVisible]);
  // Has to stay below the effect, since hooks must run on every render, hidden or not. The
  // effect's cleanup withdraws the toast when isVisible turns false or the component unmounts
  // while visible. Returning null also unmounts the content, so its scroll position and state do
  // not outlast a closing.
  if (!isVisible) return null;
  // The close button follows the content inside the panel, so it lies on top and stays put while
  // the list scrolls beneath it.
  return (
    <BottomSheetModal
      isVisible
      avoidKeyboard
      statusBarTranslucent
      onBackButtonPress={onClose}
      modalStyle={styles.roomAbove}
      testID={`${testID}-bottom-sheet-modal`}
    >
      <View style={styles.panel}>
        {props.showCategoriesBottomSheet ? <Categories {...props} /> : <BasketLines {...props} />}
        <TouchableOpacity
          {...identified(`${testID}-close-button`)}
          hitSlop={12}
          onPress={() => onClose()}
          style={styles.close}
        >
          <Icon type={Icon.Types.AntDesign} name="close" size={20} />
        </TouchableOpacity>
      </View>
    </BottomSheetModal>
  );
}
