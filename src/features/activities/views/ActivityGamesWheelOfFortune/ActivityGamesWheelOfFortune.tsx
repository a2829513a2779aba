/*
 * Draws a wheel of fortune over a full-size background and reports the outcome in a popup. The
 * hook owns the wheel's ref, its segments and the popup flags: the button calls the hook, and the
 * wheel hands its result back through `onGetWinner`.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Image, View } from 'react-native';

import { Button, Loader, SafeView } from '@/components/atoms';
import { Header, WheelOfFortune } from '@/components/organisms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { GamePopup } from '@/features/activities/components/GamePopup';
import { useActivityGameWheelOfFortune } from '@/features/activities/hooks/games/useActivityGameWheelOfFortune';
import { useTranslate } from '@/hooks';
import { images } from '@/resources/images';
import { share } from '@/theme';

import { styles } from './styles';

/**
 * The wheel's width takes 50 off after `share` has been applied, so that 50 is not itself scaled.
 */
export function ActivityGamesWheelOfFortune() {
  const { item } = useRoute<RouteProp<RouteParameters, 'activityGamesWheelOfFortune'>>().params;
  const game = useActivityGameWheelOfFortune(item);
  const { GamesViewTranslation: texts, TabTranslation } = useTranslate();
  // The button is blocked while loading and also once the game has started. With `loading` false
  // and `started` true it stays disabled, so a second press cannot start another spin.
  const isBusy = game.loading || game.started;

  // `hasQuiz` picks which popup is mounted, and `isQuiz` or `isWin` then decides whether it is
  // visible. With a quiz, confirming and closing are different choices and have separate handlers;
  // without one, both lead to `onCloseModal`.
  return (
    <View style={styles.fill}>
      <Image source={images.WOF_Games_BG} style={styles.background} />
      <SafeView style={styles.fill}>
        <Header
          isLeftContainer
          isTextContainer
          headerText={TabTranslation.Activity_label}
          onBackClick={game.onBackClick}
        />
        <View style={styles.stage}>
          <Button
            title={texts.activities_games_spin_the_wheel}
            disabled={isBusy}
            onPress={game.onPressSpinToWin}
            style={[styles.spin, isBusy && styles.busy]}
            textStyle={styles.spinText}
            testID="wheelOfFortune_spin_btn"
          />
          <WheelOfFortune
            ref={game.wheel}
            options={{ data: game.segments, width: share(100) - 50, duration: 3000 }}
            getWinner={game.onGetWinner}
          />
        </View>
      </SafeView>
      {game.hasQuiz ? (
        <GamePopup
          visible={game.isQuiz}
          headerText={texts.activity_games_Awesome}
          messageText={game.pointsMessage}
          onConfirm={game.onConfirmQuizModal}
          onCloseModal={game.onCloseModal}
          // Closing it gives up the points, which a phone call must not do.
          enableAppStatesBackgroundHandling={false}
          testID="vw_wfo_confirmation_modal_popup"
        />
      ) : (
        <GamePopup
          visible={game.isWin}
          messageText={game.pointsMessage}
          secondryMessageText={game.balanceMessage}
          enableConfetti
          onConfirm={game.onCloseModal}
          onCloseModal={game.onCloseModal}
          testID="vw_wof_video_confirmation_modal_popup"
        />
      )}
      <Loader loading={game.loading} withModal={false} />
    </View>
  );
}
