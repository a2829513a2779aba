import { useLegalDocument } from '@/content/useLegalDocument';
import { testLists } from '@/testing/listTables';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

testLists([
  {
    name: 'a legal document',
    useList() {
      const { document, loadState } = useLegalDocument('GDPR');
      return { entries: document ? [document] : [], loadState };
    },
    answer: { content: [200, { data: [{ id: 'gdpr', tags: ['GDPR'], contentWithTags: { en: 'Text' } }] }] },
    state: { global: { currentLanguage: 'en' } },
  },
]);
