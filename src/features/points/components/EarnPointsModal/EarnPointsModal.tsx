/*
 * Offers a link that opens a panel of numbered steps for earning points. useEarnPointsModal
 * supplies the open state, the texts and the steps for the given hint; this component only lays
 * them out. The link, the close icon and the window's own close request all go through that hook,
 * so there is no second copy of the open state here.
 */
import { useContext } from 'react';
import { ScrollView, StatusBar, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { BlurView } from '@/components/atoms/BlurView';
import { Icon } from '@/components/atoms/Icon';
import { SecondaryLinkButton } from '@/components/atoms/SecondaryLinkButton';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { WindowToasts } from '@/components/WindowToasts';
import { TargetRedeemDescription } from '@/features/points/components/TargetRedeemDescription';
import { useEarnPointsModal } from '@/features/points/hooks/useEarnPointsModal';
import { Window } from '@/platform/window';
import { color, share } from '@/theme';

import { styles } from './styles';

/**
 * The title takes the free width, which pushes the close icon to the far edge.
 */
function EarnPointsHeader({ text, onCloseModal }: { text: string; onCloseModal: () => void }) {
  return (
    <View style={styles.header}>
      <Text style={styles.title}>{text}</Text>
      <Icon
        type={Icon.Types.Ionicons}
        name="close"
        size={share(6)}
        color={color._171717}
        onPress={onCloseModal}
        testID="icon_close"
      />
    </View>
  );
}

/** A link to the steps that earn points on the screen of this name. */
export function EarnPointsModal({ showEarnPointsHint }: { showEarnPointsHint?: string }) {
  // getEarnPointsData is called on each render, also while the window is closed, so it should stay
  // cheap and free of side effects.
  const { visible, translate, getEarnPointsData, onOpenModal, onCloseModal } = useEarnPointsModal({
    showEarnPointsHint,
  });
  // The context is read directly because its value is null without a provider; the inset then
  // counts as 0, where the useSafeAreaInsets hook would throw.
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  // The inset is added to the panel's own bottom padding: with an inset of 34, that is share(3) +
  // 34, which keeps the last step clear of the system bar. Steps are numbered from 1 while the
  // index starts at 0, so the first one has key 0, count 1 and testID "1".
  return (
    <>
      <SecondaryLinkButton
        title={translate.how_to_earn_points}
        onPress={onOpenModal}
        style={styles.link}
        testID="how_to_earn_points"
      />
      <Window visible={visible} transparent statusBarTranslucent animationType="fade" onRequestClose={onCloseModal}>
        <StatusBar barStyle="light-content" />
        <BlurView style={styles.ground}>
          <View style={[styles.panel, { paddingBottom: share(3) + bottom }]}>
            <EarnPointsHeader text={translate.how_to_earn_points} onCloseModal={onCloseModal} />
            <WavyBorder style={styles.border} />
            <ScrollView>
              {getEarnPointsData().map((step, place) => (
                <TargetRedeemDescription
                  // biome-ignore lint/suspicious/noArrayIndexKey: a step is its number.
                  key={place}
                  count={place + 1}
                  description={step}
                  countStyle={styles.count}
                  textStyle={styles.step}
                  testID={String(place + 1)}
                />
              ))}
            </ScrollView>
          </View>
        </BlurView>
        <WindowToasts />
      </Window>
    </>
  );
}
