/*
 * Shows a quiz as numbered questions with radio buttons, submits the answers and tells the points
 * won in a popup. The hook holds the questions together with the chosen answers, and decides
 * whether they may be submitted; the screen sends back positions and draws what returns. Back,
 * quit and both ways out of the popup end in the same close handler.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { Button, Loader, RadioButton, SafeView, ScrollView, Text } from '@/components/atoms';
import { NoFilterResult } from '@/components/molecules';
import { Header } from '@/components/organisms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { ActivityButton } from '@/features/activities/components/ActivityButton';
import { GamePopup } from '@/features/activities/components/GamePopup';
import { useActivityGamesQuizPointRedemption } from '@/features/activities/hooks/games/useActivityGamesQuizPointRedemption';
import { useTranslate } from '@/hooks';
import { getMessageFromTemplate } from '@/utils/texts';

import { styles } from './styles';

/**
 * Questions and answers are known by position, not by text. Pressing the second answer of the
 * first question calls `handleQuestionAnswer(0, 1)`, and that button is marked once the question's
 * `selectedIndex` is 1. The printed number is the position plus one, so place 0 reads "1.".
 */
export function ActivityGamesQuizPointRedemption() {
  // `pointsWon` goes to the hook and also fills the popup's first message, so both work from the
  // same number.
  const { item, pointsWon } = useRoute<RouteProp<RouteParameters, 'activityGamesQuizPointRedemption'>>().params;
  // `totalPoints` is compared with undefined further down, not tested for truth: a total of 0 is
  // still told, while an unknown one leaves the second message out.
  const { gamesQuestions, totalPoints, onCloseEndModal, ...quiz } = useActivityGamesQuizPointRedemption(
    item,
    pointsWon,
  );
  const { GamesViewTranslation: texts, TabTranslation } = useTranslate();

  // The notice for an empty quiz waits until loading is over, or it would show before the
  // questions arrive.
  return (
    <SafeView style={styles.screen}>
      <Header
        isLeftContainer
        isTextContainer
        headerText={TabTranslation.Activity_label}
        onBackClick={onCloseEndModal}
      />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.questions}>
        {gamesQuestions.map(({ Question = '', answers, selectedIndex }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: questions keep their places, and may read alike.
          <View key={place} style={styles.question}>
            <Text style={styles.questionText}>{`${place + 1}. ${Question}`}</Text>
            {answers.map((answer, index) => (
              <RadioButton
                // biome-ignore lint/suspicious/noArrayIndexKey: so do answers.
                key={index}
                title={answer}
                textContainerStyle={styles.answer}
                value={index === selectedIndex}
                onPress={() => quiz.handleQuestionAnswer(place, index)}
                testID={`quiz_answer_choice_radio_button${index}`}
              />
            ))}
          </View>
        ))}
        {gamesQuestions.length === 0 && !quiz.loading && (
          <NoFilterResult noResultTitle={texts.activities_games_noResultFound} />
        )}
      </ScrollView>
      <View style={styles.footer}>
        <ActivityButton
          title={texts.activities_games_quiz_submit}
          disabled={!quiz.isValid}
          onPress={quiz.onSubmitQuiz}
          testID="games_quiz_submit"
        />
        <Button
          title={texts.activities_games_quiz_quit}
          onPress={onCloseEndModal}
          textStyle={styles.quit}
          testID="games_quiz_quit"
        />
      </View>
      <GamePopup
        visible={quiz.isWin}
        messageText={getMessageFromTemplate(texts.activities_games_quiz_earned_point_message, { points: pointsWon })}
        secondryMessageText={
          totalPoints === undefined
            ? undefined
            : getMessageFromTemplate(texts.activities_games_quiz_reached_point_message, { points: totalPoints })
        }
        enableConfetti
        onConfirm={onCloseEndModal}
        onCloseModal={onCloseEndModal}
        testID="vw_games_quiz_video_confirmation_modal_popup"
      />
      <Loader loading={quiz.loading} withModal={false} />
    </SafeView>
  );
}
