import type { Texts } from '@/filters/filterTypes';
import { listIn } from '@/utils/texts';

/** `Points_Keys` is no text to show: it lists the Polish forms of the word for points. */
type PointsForms = Texts<'Points_Keys'>;

type Count = number | string | null | undefined;

/** Which of the forms goes with the number. */
function formFor(count: Count): number {
  const points = Number(count);
  // The text "0" is a count, the number 0 is none.
  if (!count || points === 1) return 1;
  return points >= 2 && points <= 4 ? 2 : 3;
}

const isWord = (form: unknown): form is string => typeof form === 'string' && form !== '';

/** Puts the word for points, whichever form the text has it in, into the form that goes with the number. */
export function getPointTextForPoland(count: Count, texts: PointsForms, text = ''): string {
  const forms = listIn(texts.Points_Keys ?? '') ?? [];
  const form = forms[formFor(count)];
  if (!isWord(form)) return text;
  if (!text) return form;

  const [found] = forms
    .filter(isWord)
    .map(word => ({ word, start: text.indexOf(word) }))
    .filter(({ start }) => start >= 0)
    // "punkt" begins "punktów": of the forms found at one place, the longest is the word.
    .sort((a, b) => a.start - b.start || b.word.length - a.word.length);
  return found ? text.slice(0, found.start) + form + text.slice(found.start + found.word.length) : text;
}
