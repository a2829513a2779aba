/*
 * Loads texts, FAQs and translations. The operations differ mainly in which tag they ask for and
 * whether plain text is requested, and user-supplied tags are encoded by `path`: "Legal Policy"
 * becomes `Legal%20Policy`.
 */
import { ApiRequest } from '@/api/clients/ApiRequest';
import { getFrom, soon } from '@/api/clients/endpoints';
import { path } from '@/api/clients/path';
import type { RequestConfig } from '@/api/types';

export const ContentAPI = {
  getAllContent: getFrom('content'),
  /** Any tag narrows the content to promotions. */
  getAllContentWithStorID: <T>(configuration: RequestConfig, tags?: readonly string[]) => {
    // The store comes from the configuration. The tags themselves are not sent: `['Games']` also
    // adds `tags[]=Promotions`, while an empty or missing list adds nothing.
    const ofStore = path`content?storeId=${configuration.STOREID}`;
    return ApiRequest.get<T>(soon(configuration), tags?.length ? `${ofStore}&tags[]=Promotions` : ofStore);
  },
  // An undefined tag becomes "Welcome"; an empty one does not.
  getWelcomeContent: <T>(tag: string | undefined, configuration: RequestConfig) =>
    ApiRequest.get<T>(configuration, path`content?tags[]=${tag ?? 'Welcome'}`),
  getContentDataByTag: <T>(tag: string, configuration: RequestConfig) =>
    ApiRequest.get<T>(configuration, path`content?plainText=true&&tags[]=${tag}`),
  getAllHtmlContent: getFrom('content?plainText=false'),
  getContentFaqDetail: <T>(configuration: RequestConfig, tag: string) =>
    ApiRequest.get<T>(soon(configuration), path`faqs?tags[]=${tag}`),
};

export const TranslationAPI = { getTranslations: getFrom('translation') };
