import { useExecutionVisualDetailView } from '@/features/photoTasks/hooks/useExecutionVisualDetailView';
import { testLists } from '@/testing/listTables';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const opening = { executionId: '7', pushNotification: true };
const taskData = { executionId: '7' };

testLists([
  {
    name: 'the verdict on a task',
    useList() {
      const { task, isLocked } = useExecutionVisualDetailView(opening);
      return { entries: task ? [task] : [], saysEmpty: !task && !isLocked };
    },
    answer: { 'POST storeexecution/task': [200, { executionId: 7 }] },
    others: { 'vistrelimages/7': [200, []] },
  },
  {
    name: "a task's photos",
    useList: () => ({
      entries: useExecutionVisualDetailView({ ...opening, pushNotification: false, taskData }).slots.filter(Boolean),
      saysEmpty: false,
    }),
    answer: { 'vistrelimages/7': [200, [{ imageId: 1, imageUrl: 'a.jpg' }]] },
  },
]);
