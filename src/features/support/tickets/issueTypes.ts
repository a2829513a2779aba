import type { IssueType } from '@/features/support/types';
import type { Id } from '@/pricing/products/types';

// The service gives its topics no kind, so the words in their names have to tell.
const representative = { en: ['rep', 'representative', 'sales'], other: ['vendedor'] };
const order = { en: ['order'], other: ['pedido'] };
const missingGoods = { en: [], other: ['faltante'] };

function mentions(
  name: string | null | undefined,
  language: string | undefined,
  words: Record<'en' | 'other', string[]>,
) {
  const text = name?.toLowerCase() ?? '';
  return words[language === 'en' ? 'en' : 'other'].some(word => text.includes(word));
}

/** Whether a ticket may be filed under it. Goes by the issue type's own language, not the app's. */
export const isOffered = ({ issueName, locale }: Pick<IssueType, 'issueName' | 'locale'>): boolean =>
  [order, representative, missingGoods].some(words => mentions(issueName, locale, words));

/** Only a ticket about the sales representative has the user pick its reason. */
export const asksForReason = (issueName: IssueType['issueName'], appLanguage: string): boolean =>
  mentions(issueName, appLanguage, representative);

export const isAboutOrder = (issueName: IssueType['issueName'], appLanguage: string): boolean =>
  mentions(issueName, appLanguage, order);

/** The name of the first issue type with this reason, '' without one. */
export const getIssueNameFromReasonId = (issueTypes: readonly IssueType[], id: Id | undefined): string =>
  issueTypes.find(({ reasons }) => reasons?.some(({ reasonId }) => reasonId === id))?.issueName ?? '';
