/*
 * Runs the quiz that stands between a win on the wheel and its points. The questions in the
 * current language are kept in state with their answers shuffled, and a choice is recorded by its
 * place. Submitting turns the choices into one verdict for the claim hook, which sends it.
 */
import { useState } from 'react';

import { useLanguage } from '@/content/useLanguage';
import { shuffle } from '@/features/activities/games/shuffle';
import type { ActivityGame } from '@/features/activities/types';
import { useCloseOnBack } from '@/hooks/navigation/useCloseOnBack';
import { stayOpen } from '@/platform/window';

import { useActivityGamesQuiz } from './useActivityGamesQuiz';

interface AskedQuestion {
  Question?: string;
  answers: string[];
  correctAnswer?: string;
  selectedIndex?: number;
}

function quizIn(language: string, game: ActivityGame): { language: string; questions: AskedQuestion[] } {
  const questions = game.GameSettings?.Quiz?.[language] ?? [];
  return {
    language,
    questions: questions.map(({ Question, correctAnswer, answers }) => ({
      Question,
      correctAnswer,
      answers: shuffle(answers ?? []),
    })),
  };
}

/**
 * Compares texts, as the shuffle has moved the places. The first test keeps an unanswered question
 * from matching a missing `correctAnswer`.
 */
const isRight = ({ answers, selectedIndex, correctAnswer }: AskedQuestion) =>
  selectedIndex !== undefined && answers[selectedIndex] === correctAnswer;

export function useActivityGamesQuizPointRedemption(item: ActivityGame, pointsWon: number) {
  const { currentLanguageCode } = useLanguage();
  const { handleSubmitQuiz, redirectToGames, loading, isWin, totalPoints } = useActivityGamesQuiz();
  const [{ language, questions }, setQuiz] = useState(() => quizIn(currentLanguageCode, item));
  // Setting state here makes React render again at once. The new questions carry their language,
  // which ends the loop, and choices made so far are dropped.
  if (language !== currentLanguageCode) setQuiz(quizIn(currentLanguageCode, item));

  const onCloseEndModal = () => redirectToGames();
  useCloseOnBack(loading ? stayOpen : onCloseEndModal);

  return {
    gamesQuestions: questions,
    isValid: questions.every(({ selectedIndex }) => selectedIndex !== undefined),
    loading,
    isWin,
    totalPoints,
    handleQuestionAnswer: (place: number, selectedIndex: number) =>
      setQuiz({
        language,
        questions: questions.map((question, index) => (index === place ? { ...question, selectedIndex } : question)),
      }),
    // One wrong answer fails the quiz, and that result is sent too.
    onSubmitQuiz: () => handleSubmitQuiz(questions.every(isRight), item.Id, pointsWon),
    onCloseEndModal,
  };
}
