import { getFrom } from './endpoints';

export const TranslationAPI = { getTranslations: getFrom('translation') };
