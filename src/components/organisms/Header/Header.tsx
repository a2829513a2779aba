/*
 * Draws a row of three boxes and, under it, an optional store picker. The left box holds an
 * account or a back button, the middle one a title or the logo, the right one the caller's content
 * followed by `RightGroup`. All of it is steered by the one set of props, which is handed on whole
 * to most parts. The boxes are rendered even when empty. The store picker comes from the
 * `KitSlots` context, so the header needn't import that feature.
 */
import { useContext } from 'react';
import { Image, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { KitSlots } from '@/components/KitSlots';
import { useEnv } from '@/config/build';
import { views } from '@/config/routes/views';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useIsAfter } from '@/hooks/timing/useIsAfter';
import { marketImage } from '@/resources/images';

import { RightGroup } from './RightGroup';
import { styles } from './styles';
import type { HeaderProps } from './types';
import { useHeaderStyle } from './useHeaderStyle';

/** While a screen comes in, its arrow is under the finger that opened it: the second tap of a double one must not go back. */
const arrivalTime = 400;

/** The bar at the top of a screen. It keeps clear of the status bar. */
export function Header(props: HeaderProps) {
  // May be undefined. Then nothing is shown for `showStoreSelector`, so the check below needs
  // both.
  const { StorePicker } = useContext(KitSlots);
  const style = useHeaderStyle(props);
  return (
    <View style={style} onLayout={props.onLayout}>
      <View {...identified('vw_header_top_container')} style={[styles.row, props.headerInfoContainerStyle]}>
        <View {...identified('vw_header_left_container')} style={[styles.left, props.leftContainerStyle]}>
          {props.isLeftContainer && (props.isHome ? <AccountButton {...props} /> : <BackButton {...props} />)}
        </View>
        <View {...identified('vw_header_center_container')} style={[styles.center, props.centerContainerStyle]}>
          {props.isTextContainer ? (
            <Text
              {...identified('vw_headerTitle_text')}
              style={[styles.title, props.headerTextStyle]}
              numberOfLines={props.numberOfLines ?? 0}
            >
              {props.headerText}
            </Text>
          ) : (
            <Logo onPress={props.onLogoClick} />
          )}
        </View>
        <View
          {...identified('vw_header_right_container')}
          pointerEvents="box-none"
          style={[styles.right, props.rightContainerStyle]}
        >
          {props.rightContainer}
          {props.isRightContainer && <RightGroup {...props} />}
        </View>
      </View>
      {props.showStoreSelector && StorePicker && <StorePicker {...props.storeProps} />}
    </View>
  );
}

/**
 * Takes the place of the back button when `isHome` is set, and needs `isLeftContainer` as well.
 */
function AccountButton({ headerBackIconStyle }: HeaderProps) {
  const { RedirectToView } = useNavigate();
  return (
    <TouchableOpacity
      {...identified('btn_header_right')}
      style={styles.account}
      onPress={() => RedirectToView(views.account)}
    >
      <Icon
        type={Icon.Types.Octicons}
        name="person"
        style={[styles.icon, headerBackIconStyle]}
        testID="icon_header_right"
      />
    </TouchableOpacity>
  );
}

/**
 * The caller's `onBackClick` replaces going back; it must navigate itself if the screen is to
 * change. It is called without the press event.
 */
function BackButton({ leftIconName = 'arrow-left', onBackClick, headerBackIconStyle }: HeaderProps) {
  const { GoBack } = useNavigate();
  // Until the 400 ms are over the button looks the same but takes no touches. Since
  // `pointerEvents` is 'none', they fall through to whatever lies beneath.
  const hasArrived = useIsAfter(arrivalTime);
  return (
    <TouchableOpacity
      {...identified('btn_header_left')}
      hitSlop={12}
      style={{ pointerEvents: hasArrived ? 'auto' : 'none' }}
      onPress={() => (onBackClick ? onBackClick() : GoBack())}
    >
      <Icon
        type={Icon.Types.Octicons}
        name={leftIconName}
        style={[styles.icon, headerBackIconStyle]}
        testID="icon_header_arrow-left"
      />
    </TouchableOpacity>
  );
}

/**
 * Without a handler the logo is disabled and serves as a plain picture.
 */
function Logo({ onPress }: { onPress: HeaderProps['onLogoClick'] }) {
  // The country picks the picture, so each market shows its own logo.
  const { COUNTRY_IDENTIFIER } = useEnv();
  return (
    <TouchableOpacity {...identified('img_header_logoContainer')} disabled={!onPress} onPress={() => onPress?.()}>
      <Image
        {...identified('img_header_logo')}
        source={marketImage('AppIcon_', COUNTRY_IDENTIFIER)}
        resizeMode="contain"
        style={styles.logo}
      />
    </TouchableOpacity>
  );
}
