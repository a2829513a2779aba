/*
 * Lays out the account page from what useAccount returns: a top block with header and profile, the
 * menu below it, and the help button over the lower edge. The view keeps no state of its own; data
 * and the log-out handler pass through it as props.
 */
import { View } from 'react-native';

import { SafeView } from '@/components/atoms';
import { Header } from '@/components/organisms';
import { AccountMenu } from '@/features/account/components/AccountMenu';
import { ManageProfile } from '@/features/account/components/ManageProfile';
import { useAccount } from '@/features/account/hooks/useAccount';
import { HelpBottomSheet } from '@/features/support/components/HelpBottomSheet';

import { styles } from './styles';

/** The signed-in user's own place: who is signed in, for which store, and the ways to everything about the account. */
export function AccountView() {
  // Of the stores only the number goes on to the menu, which words its store row by it: one gives
  // "Your store", two "Your stores".
  const { Translate, userDetail, storeType, allStores, aboutClubLoyaltLogo, handleUserLogout } = useAccount();

  return (
    <SafeView style={styles.screen}>
      <View testID="header_wrapper" style={styles.top}>
        <Header
          hideHeaderShadow
          isLeftContainer
          isTextContainer
          headerText={Translate.AccountView_header_text}
          isRightContainer
          notificationConf={{ enabled: true, callApi: false }}
        />
        <ManageProfile userDetail={userDetail} />
      </View>
      <AccountMenu
        translate={Translate}
        storeType={storeType}
        storeLength={allStores.length}
        aboutClubLoyaltLogo={aboutClubLoyaltLogo}
        onLogoutClick={handleUserLogout}
      />
      <View style={styles.help}>
        <HelpBottomSheet style={styles.helpButton} />
      </View>
    </SafeView>
  );
}
