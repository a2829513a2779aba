/*
 * Runs the shared list tests on `useLegalDocument`, whose one document is handed over as a list
 * with one entry or none.
 */
import { useLegalDocument } from '@/content/useLegalDocument';
import { type ListRow, testLists } from '@/testing/listTables';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/**
 * The hook finds no document in a language without `contentWithTags`, so that field has to be
 * filled.
 */
const policyIn = (language: string) => ({
  id: 'gdpr',
  tags: ['GDPR'],
  title: { [language]: 'Title' },
  contentWithTags: { [language]: 'Text' },
});

const row: Omit<ListRow, 'name' | 'state'> = {
  useList() {
    const { document, loadState } = useLegalDocument('GDPR');
    return { entries: document ? [document] : [], loadState };
  },
  answer: { content: [200, { data: [policyIn('en')] }] },
};

// In the second case `contentData` names only `pl_PL`, so `en` still has to be loaded.
testLists([
  { ...row, name: 'a legal document', state: { global: { currentLanguage: 'en' } } },
  {
    ...row,
    name: 'a legal document that is there in another language',
    state: {
      global: {
        currentLanguage: 'en',
        contentData: [policyIn('pl_PL')],
        htmlContentData: [policyIn('pl_PL')],
        locales: { translation: ['pl_PL', 'en'], contentData: ['pl_PL'], contentDataWithToken: [] },
      },
    },
  },
]);
