import { getRandomNumber } from '@/utils/numbers';

function permuted(answers: readonly string[]): string[] {
  const left = [...answers];
  return answers.flatMap(() => left.splice(getRandomNumber(left.length), 1));
}

/** In a random order other than the given one, where there is another. */
export function shuffle(answers: readonly string[]): string[] {
  if (new Set(answers).size < 2) return [...answers];
  const order = permuted(answers);
  return order.some((answer, place) => answer !== answers[place]) ? order : shuffle(answers);
}
