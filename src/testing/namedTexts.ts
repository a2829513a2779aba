import { type Translations, useTranslation } from '@/translations/useTranslation';

type Texts = Translations['Translate'];

/** A table of texts, each reading as its own name. */
export const named = <Table extends object>(table: Table): Table =>
  Object.assign({ ...table }, Object.fromEntries(Object.keys(table).map(name => [name, name])));

/** The screens' texts, each reading as its own name unless it is given. */
export function namedTexts(given: Partial<Texts> = {}): Texts {
  const { Translate } = useTranslation();
  return Object.assign(named(Translate), given);
}
