import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard, type StyleProp, type TextStyle, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { TextInput } from '@/components/atoms/TextInput';
import { color } from '@/theme';

import { styles } from './styles';

export interface SearchFieldProps {
  inputVal: string;
  setInputVal: (text: string) => void;
  /** The look of a field in use. */
  clicked: boolean;
  setClicked: (isInUse: boolean) => void;
  /** Runs a moment after the last keystroke, for the empty text too. The language is left out for stores. */
  getSearchedProductsList: (phrase: string, languageCode?: string) => void;
  /** The phrase that was searched last. */
  searchText: string;
  currentLanguageCode?: string;
  searchBarPlaceHolder?: string;
  Translate?: { SearchProduct_searchbar_placeholder: string };

  /** Stores are searched without a memory, in a sheet that shows all of them first. */
  isStoreSearch?: boolean;
  /** The cross of a search for stores. */
  searchBarCrossIcon?: ReactNode;

  addToRecentSearches?: (phrase: string) => void;
  clearSearchedListAndRecentSearchInputText?: () => void;
  crossIconColor?: string;

  placeholderTextColor?: string;
  searchContainerStyle?: StyleProp<ViewStyle>;
  searchBarStyle?: StyleProp<ViewStyle>;
  searchBarClickedStyle?: StyleProp<ViewStyle>;
  searchBarUnclickedStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  searchBarCrossContainerStyle?: StyleProp<ViewStyle>;
}

interface TermProps {
  /** The term that the user took from the recent searches. */
  recentSearchText: string | undefined;
  /** Sets that term. Typing makes the owner forget it, so that the same one can be taken again. */
  getRecentSearchedText: (term: string) => void;
}

/** Both or neither. */
export type TakenTerm = TermProps | { [Prop in keyof TermProps]?: undefined };

export type SearchBarProps = SearchFieldProps & TakenTerm;

/** Keeps a search from running at every keystroke. */
const searchAfter = 100;

function useDelayedSearch({ getSearchedProductsList, recentSearchText }: SearchBarProps) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  useEffect(() => {
    if (recentSearchText) clearTimeout(timer.current);
  }, [recentSearchText]);

  return (...search: Parameters<typeof getSearchedProductsList>) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(getSearchedProductsList, searchAfter, ...search);
  };
}

/** Follows the list of recent searches, and adds to it. Returns what to call when the user types. */
function useRecentSearches(props: SearchBarProps) {
  const { recentSearchText, isStoreSearch } = props;
  const isTypedOver = useRef(false);

  const take = useEffectEvent((term: string | undefined) => {
    if (isStoreSearch) return;
    if (term) props.setInputVal(term);
    if (term || !isTypedOver.current) props.setClicked(!!term);
    isTypedOver.current = false;
  });
  useEffect(() => take(recentSearchText), [recentSearchText]);

  // Whichever way the user leaves: the phone's back button ends no editing.
  const record = useEffectEvent(() => {
    if (!isStoreSearch && props.searchText) props.addToRecentSearches?.(props.searchText);
  });
  useEffect(() => () => record(), []);

  return () => {
    if (!recentSearchText) return;
    isTypedOver.current = true;
    props.getRecentSearchedText?.('');
  };
}

/** The field of every search. Its owner holds what was typed and found. */
export function HeaderSearchBar(props: SearchBarProps) {
  const { inputVal, setInputVal, clicked, setClicked, isStoreSearch = false, currentLanguageCode } = props;
  const search = useDelayedSearch(props);
  const forgetTakenTerm = useRecentSearches(props);

  const change = (text: string) => {
    setInputVal(text);
    setClicked(text !== '');
    forgetTakenTerm();
    if (isStoreSearch) search(text);
    else search(text, currentLanguageCode);
  };
  const leave = () => {
    if (isStoreSearch) setClicked(false);
    else if (inputVal) props.addToRecentSearches?.(inputVal);
  };

  return (
    <View style={[styles.container, props.searchContainerStyle]}>
      <View
        {...identified('vw_search_bar_header')}
        accessible={false}
        style={[
          styles.bar,
          props.searchBarStyle,
          clicked ? props.searchBarClickedStyle : props.searchBarUnclickedStyle,
        ]}
      >
        <Icon type={Icon.Types.Octicons} name="search" style={styles.icon} testID="icon_search_header" />
        <TextInput
          {...identified('textInput_search_header')}
          value={inputVal}
          onChangeText={change}
          onFocus={() => isStoreSearch && setClicked(true)}
          onBlur={leave}
          autoFocus={!isStoreSearch}
          autoCorrect={false}
          returnKeyType="search"
          placeholder={props.searchBarPlaceHolder || props.Translate?.SearchProduct_searchbar_placeholder}
          placeholderTextColor={props.placeholderTextColor}
          style={[styles.input, props.inputStyle]}
        />
        {isStoreSearch
          ? (clicked || !!props.searchText) && (
              <TouchableOpacity
                {...identified('vw_clear_text_search_bar_cross')}
                hitSlop={12}
                style={props.searchBarCrossContainerStyle}
                onPress={() => {
                  change('');
                  Keyboard.dismiss();
                }}
              >
                {props.searchBarCrossIcon}
              </TouchableOpacity>
            )
          : clicked && (
              <TouchableOpacity
                {...identified('btn_clear_text_search_header')}
                hitSlop={12}
                onPress={() => {
                  change('');
                  props.clearSearchedListAndRecentSearchInputText?.();
                }}
              >
                <Icon
                  type={Icon.Types.Entypo}
                  name="cross"
                  color={props.crossIconColor ?? color._BORDER_CHECKBOX_COLOR}
                  style={styles.cross}
                />
              </TouchableOpacity>
            )}
      </View>
    </View>
  );
}
