/*
 * Runs the dialog registry against a small fake navigation container whose stack is a plain array,
 * and reads each dialog's parameters the way its screen would. The table of callbacks is module
 * state that outlives a test, so the tests that open dialogs close them again and expect it empty.
 * They look at the stack right after `show`, so its navigation must have run by then.
 */
import { getParameters, hideDialogWithUniueModalId, modalRefs, seperateMethodsAndObjects } from './modalRefs';

interface Route {
  name: string;
  params?: { modalId?: string; title?: string; onConfirm?: () => void };
}

function navigationWith(...routes: Route[]) {
  return {
    routes,
    getCurrentRoute: () => routes.at(-1),
    navigate: (name: string, params: object) => {
      routes.push({ name, params });
    },
    goBack: () => {
      routes.pop();
    },
  };
}

const dialogOnTop = ({ routes }: ReturnType<typeof navigationWith>) =>
  getParameters({ route: { params: routes.at(-1)?.params ?? {} } });

test('a dialog finds its callbacks until it is closed', () => {
  const navigationRef = navigationWith({ name: 'Home' });
  const [first, second] = [jest.fn(), jest.fn()];
  const dialog = { navigationRef, routeName: 'Dialog' };
  // Neither request names an id, so each gets its own from the counter, and two dialogs on one
  // route keep separate callbacks. The undefined `onCloseModal` never enters the table.
  modalRefs.show({ ...dialog, data: { title: 'One' }, methods: { onConfirm: first, onCloseModal: undefined } });
  modalRefs.show({ ...dialog, data: { title: 'Two' }, methods: { onConfirm: second } });

  expect(dialogOnTop(navigationRef)).toMatchObject({ title: 'Two', onConfirm: second });
  modalRefs.hide(navigationRef);
  expect(dialogOnTop(navigationRef)).toEqual({ title: 'One', onConfirm: first, modalId: expect.any(String) });
  modalRefs.hide(navigationRef);
  expect(modalRefs.modals).toEqual({});

  // Home carries no modal id, yet `hide` still goes back, which empties the stack.
  modalRefs.hide(navigationRef);
  expect(navigationRef.routes).toEqual([]);
});

test('a dialog that is on top is not opened twice, and closes by its id only', () => {
  const navigationRef = navigationWith({ name: 'Home' });
  const onConfirm = jest.fn();
  const dialog = { navigationRef, routeName: 'Dialog', uniqueModalId: 'NoInternetModal' };
  modalRefs.show({ ...dialog, methods: { onConfirm: jest.fn() } });
  // The same id is on top, so this only swaps the callbacks: Home and one dialog make 2 routes.
  modalRefs.show({ ...dialog, methods: { onConfirm } });
  expect(navigationRef.routes).toHaveLength(2);
  expect(dialogOnTop(navigationRef).onConfirm).toBe(onConfirm);

  hideDialogWithUniueModalId({ navigationRef, id: 'Other' });
  expect(navigationRef.routes).toHaveLength(2);
  hideDialogWithUniueModalId({ navigationRef, id: 'NoInternetModal' });
  expect(navigationRef.routes).toEqual([{ name: 'Home' }]);
  expect(modalRefs.modals).toEqual({});
});

test('without a route, a dialog screen takes its properties', () => {
  expect(getParameters({ title: 'One' })).toEqual({ title: 'One' });
});

test('splits what a route can carry from what it cannot', () => {
  const onConfirm = jest.fn();
  const props = { title: 'One', count: 0, onConfirm, children: null, visible: true, autoHideDialogue: true };
  // A count of 0 stays, since the split goes by type and name, not by truthiness.
  expect(seperateMethodsAndObjects({ ...props, uniqueModalId: 'a' })).toEqual({
    data: { title: 'One', count: 0 },
    methods: { onConfirm },
  });
});
