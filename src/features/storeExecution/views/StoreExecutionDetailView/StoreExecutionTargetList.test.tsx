/*
 * Renders the task list with the real detail hook and a test store, to check which rows redraw
 * after an upload and when the message about missing data appears. The upload component is a mock
 * that draws nothing, so its recorded props tell which slots were rendered and give access to
 * their callbacks.
 */
import { act, render, screen } from '@testing-library/react-native';

import { ImageUpload } from '@/components/organisms/ImageUpload';
import { useStoreExecutionDetail } from '@/features/storeExecution/hooks/useStoreExecutionDetail';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';

import { StoreExecutionTargetList } from './StoreExecutionTargetList';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('@/components/organisms/ImageUpload', () => ({ ImageUpload: jest.fn(() => null) }));
jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => ({}) }));
// No navigator is rendered here, so the route is fixed; its id has to match the target in the
// store.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
  useFocusEffect: () => {},
  useRoute: () => ({ params: { storeExecutionId: 'target' } }),
}));

/**
 * Calls the hook inside a component, so that a change in the store renders the list again.
 */
const Tasks = () => <StoreExecutionTargetList detail={useStoreExecutionDetail()} />;

test("a new photo redraws its own task's row only", async () => {
  setMarket('Poland');
  answerCalls({ 'POST perfectstore/executionTargetImageUpload': [200, { success: { imageId: '1', url: 'a.jpg' } }] });
  // Two tasks without photos give six slots, three for each task.
  const target = { id: 'target', submissionDate: '2999-01-01', store: { id: 'execution', tasks: [{}, {}] } };
  const store = createTestStore({
    user: { loginstatus: true },
    activity: { storeExecutionTarget: { data: [target] } },
  });
  await render(
    <InSafeArea>
      <Tasks />
    </InSafeArea>,
    { wrapper: appProviders(store) },
  );
  const slots = jest.mocked(ImageUpload);
  // Slots render in order, so the last call belongs to the third slot of the second task.
  const lastSlot = slots.mock.lastCall?.[0];
  // Drops the calls of the first render, leaving those that the upload causes.
  slots.mockClear();

  await act(async () => lastSlot?.onUploadImage?.('AA'));
  // The photo was added through place 2 but shows at place 0, because photos fill the slots from
  // the front. No task_0 slot may appear: the memo of its card has to hold.
  expect(slots.mock.calls.map(([{ testId, imageURL }]) => [testId, imageURL])).toEqual([
    ['task_1_photo_0', 'a.jpg'],
    ['task_1_photo_1', undefined],
    ['task_1_photo_2', undefined],
  ]);
});

// An empty list is an answer and gets the message; a failed load says nothing about the target.
test.each([
  { fate: 'is no longer listed', storeExecutionTarget: { data: [] }, isSaid: true },
  { fate: 'could not be loaded', storeExecutionTarget: { hasFailed: true as const }, isSaid: false },
])('that there is nothing is said of a target that $fate: $isSaid', async ({ storeExecutionTarget, isSaid }) => {
  setMarket('Poland');
  const store = createTestStore({ user: { loginstatus: true }, activity: { storeExecutionTarget } });
  await render(
    <InSafeArea>
      <Tasks />
    </InSafeArea>,
    { wrapper: appProviders(store) },
  );
  expect(screen.queryByTestId('txt_promotionCatalogue_noDataMessage') !== null).toBe(isSaid);
});
