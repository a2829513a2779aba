/*
 * Tests the survey popup from the wrapper down to what is posted, with a real store and only the
 * sending of requests replaced. Each test opens the popup through open, which sets the market, the
 * answers of the back end and the state of the store, then presses by test id and looks at the
 * posts. The cases cover submitting, closing, going to the background and the conditions under
 * which nobody is asked.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';
import { setMarket } from '@/testing/setMarket';
import { setupDateTime } from '@/utils/dateTime';

import { WrapperSurveyModal } from './WrapperSurveyModal';

// Only send is replaced; the other exports of the module stay real, so the code that calls it runs
// as usual.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/**
 * The answers are told apart by position: survey_question_option1 is the second one, 'From an
 * advert'.
 */
const survey = {
  title: 'welcome',
  question: { en: 'How did you hear of us?' },
  answer: [{ en: 'From another shop' }, { en: 'From an advert' }],
};
/**
 * The account as it is after the survey. It says surveyCompleted: true while the store in open
 * starts with false, so the change can only come from loading the account.
 */
const stores = [{ storeId: '7', permissions: 'CEDO', default: true, surveyCompleted: true }];

/** Returns what is posted while the popup is open. */
async function open({ isOn = 'true', surveyCompleted = false, isChecked = true } = {}) {
  // The market has to match the flag below, whose uid carries the same name.
  setMarket('Russia');
  const backEnd = answerCalls({
    survey: [200, [survey]],
    'POST survey': [200, { success: true }],
    account: [200, { customers: { id: '1', contact: stores } }],
  });
  // By default every condition for asking is met; each option of open takes one of them away.
  const store = createTestStore({
    user: { loginstatus: true },
    global: { currentLanguage: 'en', featureFlags: [{ uid: 'FF.Russia.Registration.SurveyPrompt', enable: isOn }] },
    modal: { jiraApiCalled: true },
    store: {
      currentStore: { storeId: '7', surveyCompleted, enrolledJiraStatus: isChecked ? 'Done' : 'In Progress' },
      currentStoreId: '7',
    },
  });
  render(<WrapperSurveyModal />, inScreen(store));
  // Lets the pending promises settle, so that the survey has been loaded and drawn before a test
  // goes on.
  await act(async () => {});
  // Calls that are not posts, such as loading the survey, are dropped, so an empty list means that
  // nothing was sent.
  return { store, posted: () => backEnd.mock.calls.flatMap(([{ method, data }]) => (method === 'POST' ? [data] : [])) };
}

/**
 * The async act also waits for the work that a press sets off, so the posts can be checked right
 * after it.
 */
const press = (id: string) => act(async () => fireEvent.press(screen.getByTestId(id)));
const isOpen = () => screen.queryByTestId('overlay_survey') !== null;

/**
 * The question and the answer go out as plain texts in the current language, not as positions. A
 * survey that was closed has null as its answer.
 */
const response = (answer: string | null) => ({
  survey: [
    {
      title: 'welcome',
      storeid: '7',
      question: 'How did you hear of us?',
      answer,
      // In the common era, whatever calendar the user sees.
      date: expect.stringMatching(`^${new Date().getFullYear()}-\\d\\d-\\d\\d$`),
      time: expect.stringMatching(/^\d\d:\d\d:\d\d$/),
    },
  ],
});

// The date settings outlive a test, so the Thai calendar of the first one would otherwise reach
// the next.
afterEach(() => setupDateTime({}));

test('a chosen answer is sent, and the store has answered', async () => {
  // The Buddhist calendar is 543 years ahead: 2025 is 2568 there. A date written in the user's
  // calendar would fail the pattern in response.
  setupDateTime({ currentLanguageCode: 'th_TH', isLunarCalendar: true });
  const { store, posted } = await open();
  // No answer is chosen yet, so this press on the disabled button must send nothing.
  await press('submit_button');
  expect(posted()).toEqual([]);

  await press('survey_question_option1');
  await press('submit_button');
  expect(posted()).toEqual([response('From an advert')]);
  expect(isOpen()).toBe(false);
  // The account is loaded anew.
  await waitFor(() => expect(store.getState().store.currentStore.surveyCompleted).toBe(true));
});

test('to close the question answers it, but a phone call does not', async () => {
  // The listeners are collected before the popup opens, because it may subscribe as soon as it is
  // mounted. Calling them later plays the part of the phone going to the background.
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.push(listener);
    return { remove: () => {} };
  });
  const { posted } = await open();
  act(() => {
    for (const listener of listeners) listener('background');
  });
  expect([isOpen(), posted()]).toEqual([true, []]);

  // Closing by hand is the contrast: it posts once, with null as the answer.
  await press('btn_CloseBtn');
  expect([isOpen(), posted()]).toEqual([false, [response(null)]]);
});

// Either option alone is enough to keep the popup away.
test.each([{ isOn: 'false' }, { surveyCompleted: true }])('nobody is asked with %j', async options => {
  await open(options);
  expect(isOpen()).toBe(false);
});

test('a store whose papers are still being checked is not asked', async () => {
  // The status becomes 'In Progress' instead of 'Done', which makes the wrapper hold the survey
  // back although the flag is on.
  await open({ isChecked: false });
  expect(isOpen()).toBe(false);
});
