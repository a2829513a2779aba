/*
 * Runs the shared list checks on the detail hook twice, once with the task itself as the list and
 * once with its photos.
 */
import { useExecutionVisualDetailView } from '@/features/photoTasks/hooks/useExecutionVisualDetailView';
import { testLists } from '@/testing/listTables';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const opening = { executionId: '7', pushNotification: true };
const taskData = { executionId: '7' };

testLists([
  {
    name: 'the verdict on a task',
    // The single task is wrapped as a list of one, so an absent task counts as an empty list.
    useList() {
      const { task, loadState } = useExecutionVisualDetailView(opening);
      return { entries: task ? [task] : [], loadState };
    },
    answer: { 'POST storeexecution/task': [200, { executionId: 7 }] },
    others: { 'vistrelimages/7': [200, []] },
  },
  {
    name: "a task's photos",
    // Empty slots are dropped, since they would otherwise count as entries.
    useList() {
      const { slots, loadState } = useExecutionVisualDetailView({ ...opening, pushNotification: false, taskData });
      return { entries: slots.filter(Boolean), loadState };
    },
    answer: { 'vistrelimages/7': [200, [{ imageId: 1, imageUrl: 'a.jpg' }]] },
  },
]);
