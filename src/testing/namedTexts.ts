import { type Translations, useTranslation } from '@/translations/useTranslation';

type Texts = Translations['Translate'];

/** The screens' texts, each reading as its own name unless it is given. */
export function namedTexts(given: Partial<Texts> = {}): Texts {
  const { Translate } = useTranslation();
  return Object.assign({ ...Translate }, Object.fromEntries(Object.keys(Translate).map(name => [name, name])), given);
}
