/*
 * Fetches the translations from `translation` through the shared `getFrom`.
 */
import { getFrom } from './clients/endpoints';

export const TranslationAPI = { getTranslations: getFrom('translation') };
