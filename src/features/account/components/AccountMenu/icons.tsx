/*
 * Supplies the pictures of the account menu's rows as components without props, so that the menu
 * can pass them on as component types and let the row render them. Size and colour come from the
 * shared styles. `clubLogo` differs: it is a factory that returns a new component type on each
 * call, so a caller must keep the result between renders, or React unmounts and remounts the
 * picture each time.
 */
import { View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';

import { styles } from './styles';

export const Profile = () => (
  <Icon type={Icon.Types.MaterialCommunityIcons} name="account-circle-outline" style={styles.icon} />
);
/**
 * The `testID` follows the picture, not the row that shows it.
 */
export const Stores = () => (
  <Icon type={Icon.Types.MaterialIcons} name="storefront" style={styles.icon} testID="store_image" />
);
export const Orders = () => (
  <Icon type={Icon.Types.MaterialCommunityIcons} name="clipboard-text-clock-outline" style={styles.icon} />
);
export const Points = () => (
  <Icon type={Icon.Types.MaterialCommunityIcons} name="star-circle-outline" style={styles.icon} />
);
export const Rewards = () => <Icon type={Icon.Types.MaterialCommunityIcons} name="gift-outline" style={styles.icon} />;
export const Notifications = () => (
  <Icon
    type={Icon.Types.MaterialIcons}
    name="notifications-none"
    style={styles.icon}
    testID="notifications-none-image"
  />
);
export const Legal = () => <Icon type={Icon.Types.MaterialCommunityIcons} name="scale-balance" style={styles.icon} />;
export const LogOut = () => <Icon type={Icon.Types.Feather} name="log-in" style={styles.icon} testID="log-in-image" />;
export const Faq = () => (
  <Icon type={Icon.Types.Feather} name="help-circle" style={styles.icon} testID="help-circle-image" />
);
/**
 * Stands at the end of the rows rather than before the name, and has a style of its own:
 * `share(4.5)` against `share(6)` for the other icons.
 */
export const Arrow = () => <Icon type={Icon.Types.AntDesign} name="right" style={styles.arrow} testID="right_image" />;

/** The loyalty club's own picture; without an address its place stays empty. */
export const clubLogo = (address: string) => () =>
  address ? (
    <FastImage imagePath={address} resizeMode="cover" imageWrapperStyle={styles.clubLogo} testID="vw_faq_image" />
  ) : (
    <View style={styles.clubLogo} />
  );
