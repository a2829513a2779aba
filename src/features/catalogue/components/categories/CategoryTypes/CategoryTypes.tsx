/*
 * Draws two buttons side by side, each with an icon and a title. The component keeps no selection
 * of its own: the caller says through two flags which side is on, and gets a separate callback for
 * each side. One helper builds both sides and derives the colours from the flag, so that icon,
 * title and background change together.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { SVGButton } from '@/components/atoms/SVGButton';
import { CategoryIcon } from '@/features/catalogue/components/categories/CategoryIcon';
import { share, theme } from '@/theme';

import { styles } from './styles';

interface ChoiceProps {
  id: string;
  isBeverage?: boolean;
  title?: string;
  /**
   * Undefined counts as off.
   */
  isOn?: boolean;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after the computed colour, so a colour given here changes the title but leaves the
   * icon as it was.
   */
  titleStyle?: StyleProp<TextStyle>;
}

function Choice({ id, isBeverage = false, title, isOn, onPress, style, titleStyle }: ChoiceProps) {
  // The side that is on is filled with the primary colour, so its icon and title need the
  // secondary one to stand out; the other side draws them in the primary colour on white.
  const color = isOn ? theme.SECONDARY_COLOR : theme.PRIMARY_COLOR;
  return (
    <SVGButton
      title={title}
      svgIcon={<CategoryIcon isBeverage={isBeverage} color={color} size={share(12)} />}
      onPress={() => onPress()}
      buttonStyle={[styles.button, isOn && styles.filled, style]}
      textStyle={[styles.title, { color }, titleStyle]}
      testID={id}
      accessibilityLabel={id}
    />
  );
}

interface CategoryTypesProps {
  /** Beverages come first, snacks second. */
  titleFirst?: string;
  titleSecond?: string;
  onBeveragesClick(): void;
  onSnacksClick(): void;
  /**
   * This flag and the next highlight a side and don't lock the other one: a press is reported
   * whether the side is on or off. They are independent of each other, so it is up to the caller
   * to set just one.
   */
  enableBeverages?: boolean;
  enableSnacks?: boolean;
  mainContainer?: StyleProp<ViewStyle>;
  leftButtonStyle?: StyleProp<ViewStyle>;
  rightButtonStyle?: StyleProp<ViewStyle>;
  buttonLeftTitleStyle?: StyleProp<TextStyle>;
  buttonRightTitleStyle?: StyleProp<TextStyle>;
}

/** The switch between beverages and snacks, for a store that orders both. */
export function CategoryTypes(props: CategoryTypesProps) {
  return (
    <View {...identified('category_type_your_favorites')} style={[styles.row, props.mainContainer]}>
      <Choice
        id="category_first_your_favorites"
        isBeverage
        title={props.titleFirst}
        isOn={props.enableBeverages}
        onPress={props.onBeveragesClick}
        style={props.leftButtonStyle}
        titleStyle={props.buttonLeftTitleStyle}
      />
      <Choice
        id="category_second_your_favorites"
        title={props.titleSecond}
        isOn={props.enableSnacks}
        onPress={props.onSnacksClick}
        style={props.rightButtonStyle}
        titleStyle={props.buttonRightTitleStyle}
      />
    </View>
  );
}
