/*
 * Puts the app together below the store provider: flag client, safe-area measures, kit slots and
 * gesture root wrap the navigation and the popups beside it. The app-wide hooks run first, and the
 * flag client that one of them returns goes into the provider for the tree below. The navigation
 * stands inside the update gate, while the popups are siblings of that gate. They are therefore
 * mounted even while the gate holds the navigation back, and must cope with there being no current
 * route yet.
 */
import { GrowthBookProvider } from '@growthbook/growthbook-react';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { KitSlots } from '@/components/KitSlots';
import { ToastHost } from '@/components/molecules/Toast';
import { NotificationBellIcon } from '@/features/notifications/components/NotificationBellIcon';
import { ClubLoyaltyCardLogo } from '@/features/points/components/ClubLoyaltyCardLogo';
import { JiraValidationPopup } from '@/features/registration/components/JiraValidationPopup';
import { useRenewalAfterAbsence } from '@/features/session/hooks/useRenewalAfterAbsence';
import { StorePicker } from '@/features/stores/components/StorePicker';
import { CommonProvider } from '@/hooks/CommonContext';
import { useFullstoryIdentity } from '@/hooks/device/useFullstoryIdentity';
import { useGrowthBookFeatureFlags } from '@/hooks/flags/useGrowthBookFeatureFlags';
import { Navigation } from '@/navigation/Navigation';
import { isIPhone } from '@/platform/isIPhone';
import { lateFields } from '@/platform/lateFields';
import { GestureRoot } from '@/platform/screens';
import { WindowsElsewhere } from '@/platform/window';
import { onDemand } from '@/utils/onDemand';

import { AppUpdateListener } from './gate/AppUpdateListener';
import { AppStatusBar } from './popups/AppStatusBar';
import { ExitConfirmation } from './popups/ExitConfirmation';
import { GlobalLoader } from './popups/GlobalLoader';
import { NoInternetPopup } from './popups/NoInternetPopup';
import { NotificationPopup } from './popups/NotificationPopup';
import { TicketRatingPopup } from './popups/TicketRatingPopup';
import { ToastMessage } from './popups/ToastMessage';
import { UserCalendar } from './UserCalendar';
import { useIsPortrait } from './useIsPortrait';
import { useStartWatch } from './useStartWatch';
import { WriteBackClient } from './WriteBackClient';

/** What the kit draws of features, which it can't import. */
const kitSlots = onDemand({
  // Each entry is a function, so the imported component is read when that function is called and
  // not while this module is still loading. Written as plain values, the entries would be read at
  // once, which can fail when imports form a circle.
  NotificationBellIcon: () => NotificationBellIcon,
  ClubLoyaltyCardLogo: () => ClubLoyaltyCardLogo,
  StorePicker: () => StorePicker,
  ToastHost: () => ToastHost,
});

/** The screens, and beside them what every screen shares. What stands lower is drawn above the rest. */
export function Root() {
  // This hook runs above the provider that it feeds, so the instance has to be handed down from
  // here: a hook called in Root itself would not find the GrowthBook context that Root provides.
  const { growthBook } = useGrowthBookFeatureFlags();
  useFullstoryIdentity();
  useStartWatch();
  useRenewalAfterAbsence();

  // The context of CommonProvider reaches the navigation and WindowsElsewhere, but none of the
  // popups below. Moving a popup inside to share that context would also put it behind the update
  // gate, where it is not mounted until the check is over.
  return (
    <GrowthBookProvider growthbook={growthBook}>
      {/* Without the first measures it would draw nothing until the phone has told them. */}
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <KitSlots value={kitSlots}>
          <WholeScreen>
            <AppStatusBar />
            <UserCalendar />
            <AppUpdateListener>
              <CommonProvider>
                <Navigation />
                <WindowsElsewhere />
              </CommonProvider>
            </AppUpdateListener>
            <GlobalLoader />
            <TicketRatingPopup />
            <ExitConfirmation />
            <NoInternetPopup />
            <ToastMessage />
            <NotificationPopup />
            <JiraValidationPopup />
            <WriteBackClient />
          </WholeScreen>
        </KitSlots>
      </SafeAreaProvider>
    </GrowthBookProvider>
  );
}

/** An iPhone would show white beside a video that lies across it. */
function WholeScreen({ children }: { children: ReactNode }) {
  // The hook stands before `&&` so that it is called at every render; behind isIPhone() it could
  // be skipped, which React forbids. An iPhone on its side gives true, an upright one false, and
  // another device false either way.
  const isBlack = !useIsPortrait() && isIPhone();
  // The spread comes first, so the props written after it win over any of the same name. A false
  // `isBlack` leaves false in the style list, which React Native skips.
  return (
    <GestureRoot
      {...lateFields.touches}
      fsClass="fs-unmask"
      nativeID="__FS_NATIVEID"
      style={[styles.root, isBlack && styles.black]}
    >
      {children}
    </GestureRoot>
  );
}

/**
 * Without `flex: 1` the root would be only as high as its contents, and the screens inside could
 * not fill the window.
 */
const styles = StyleSheet.create({ root: { flex: 1 }, black: { backgroundColor: 'black' } });
