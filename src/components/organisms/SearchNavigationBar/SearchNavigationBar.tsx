import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { HeaderSearchBar } from '@/components/molecules/HeaderSearchBar';
import type { SearchFieldProps, TakenTerm } from '@/components/molecules/HeaderSearchBar/HeaderSearchBar';
import type { HeaderProps } from '@/components/organisms/Header/types';
import { useHeaderStyle } from '@/components/organisms/Header/useHeaderStyle';
import { views } from '@/config/routes/views';
import { useNavigate } from '@/hooks/navigation/useNavigate';

import { styles } from './styles';

type SearchNavigationBarProps = Omit<SearchFieldProps, 'clicked' | 'setClicked' | 'isStoreSearch'> &
  TakenTerm &
  Pick<
    HeaderProps,
    'isLeftContainer' | 'isRightContainer' | 'hideHeaderShadow' | 'containerStyle' | 'headerBackIconStyle'
  >;

/** The header of a search screen. The screen searches, and holds what was typed and found. */
export function SearchNavigationBar({
  isLeftContainer,
  isRightContainer,
  hideHeaderShadow,
  containerStyle,
  headerBackIconStyle,
  ...search
}: SearchNavigationBarProps) {
  const { GoBack, RedirectToView } = useNavigate();
  const style = useHeaderStyle({ containerStyle, hideHeaderShadow });
  const [clicked, setClicked] = useState(false);

  return (
    <View {...identified('vw_search_header_top_container')} accessible={false} style={[styles.row, style]}>
      <View {...identified('vw_search_header_left_container')}>
        {isLeftContainer && (
          <TouchableOpacity
            {...identified('btn_search_header_back')}
            hitSlop={12}
            style={styles.button}
            onPress={() => GoBack()}
          >
            <Icon
              type={Icon.Types.Octicons}
              name="arrow-left"
              style={[styles.icon, headerBackIconStyle]}
              testID="icon_search_header_back"
            />
          </TouchableOpacity>
        )}
      </View>
      <View {...identified('vw_search_header_center_container')} accessible={false} style={styles.center}>
        <View {...identified('vw_search_header_bar')} accessible={false}>
          <HeaderSearchBar {...search} clicked={clicked} setClicked={setClicked} />
        </View>
      </View>
      <View {...identified('vw_search_header_right_container')}>
        {isRightContainer && (
          <View {...identified('vw_search_header_right_inner_container')}>
            <TouchableOpacity
              {...identified('btn_search_header_profile')}
              hitSlop={12}
              style={styles.button}
              onPress={() => RedirectToView(views.account)}
            >
              <Icon
                type={Icon.Types.Octicons}
                name="person"
                style={[styles.icon, headerBackIconStyle]}
                testID="icon_search_header_right"
              />
            </TouchableOpacity>
          </View>
        )}
      </View>
    </View>
  );
}
