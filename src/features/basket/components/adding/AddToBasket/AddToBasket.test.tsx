/*
 * Checks the add button and its stepper against a real test store: which quantity the basket ends
 * up with, and what the field shows meanwhile. Typed text and presses take effect late, so the
 * tests run on fake timers and move them by hand. Most tests render through show, act through use,
 * and then compare the basket with the shown number. The later ones cover deposits, suggested
 * orders, offers, rewards and products of another route type.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, Keyboard } from 'react-native';

import { emptyCartAction, updateCartAction, updateDepositCartAction } from '@/features/basket/actions';
import { item, run, shop } from '@/features/basket/testShop';
import { lateFields } from '@/platform/lateFields';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { namedTexts } from '@/testing/namedTexts';
import { setMarket } from '@/testing/setMarket';
import { tap } from '@/testing/tap';
import { useTranslation } from '@/translations/useTranslation';

import { AddToBasket } from './AddToBasket';
import type { AddToBasketProps, CountedProduct } from './types';

const translate = namedTexts({ OrderView_product_catalogue_sold_multiple_of: 'Sold by' });
const crisps = (changes: CountedProduct = {}) => ({ ...item('crisps'), ...changes });
/**
 * A minimum left out stays undefined, which is a case of its own in the tables below.
 */
const soldBy = (unitMultiplier: number, minimumOrderQuantity?: number) =>
  crisps({ unitMultiplier, minimumOrderQuantity });

function show(props: Partial<AddToBasketProps & { isRewardBasket?: false }>, productCart = shop) {
  // The default basket is the plain shop; a test that needs lines in it passes its own state.
  const store = createTestStore({ productCart });
  render(<AddToBasket title="Add" translate={translate} item={crisps()} {...props} />, {
    wrapper: appProviders(store),
  });
  // Reads the store at the time of the call, so a test can compare the basket before and after its
  // steps.
  return () => store.getState().productCart;
}

const field = () => screen.getByTestId('vw_text_input_increment_counter_card');
/**
 * Uses a query that gives null instead of throwing, so that a missing stepper becomes a value to
 * compare.
 */
const shown = () => screen.queryByTestId('vw_text_input_increment_counter_card')?.props.value ?? 'no stepper';
const press = (id: string) => tap(screen.getByTestId(id));
const plus = 'circle_btn_plus_increment_counter_card';
/**
 * Inside act, so that React has applied the updates of the timers before the next expectation.
 */
const wait = (time = 100) => act(() => jest.advanceTimersByTime(time));
const nextFrame = () => wait(20);

/** "add", "+", "-", "leave", and anything else is typed. */
function use(...steps: string[]) {
  // The steps run in order, and each is followed by a frame. A test that needs a press still
  // waiting calls press itself.
  for (const step of steps) {
    if (step === 'add') fireEvent.press(screen.getByText('Add'));
    else if (step === 'leave') fireEvent(field(), 'blur');
    else if (step !== '+' && step !== '-') fireEvent.changeText(field(), step);
    else {
      press(`circle_btn_${step === '+' ? 'plus' : 'minus'}_increment_counter_card`);
      // Lets the delay after a press run out, so that two presses in a row count as two steps.
      wait();
    }
    nextFrame();
  }
}

beforeEach(() => {
  // Must come before the render, since timers started on the real clock would not move with wait.
  jest.useFakeTimers();
  setMarket('Spain');
});

// The button adds the least multiple that reaches the minimum: in sixes from 15 that is 18. Typed
// text counts only once left, so 40 shows while the basket still holds 6. A typed 999 in sixes
// becomes 996, and a plus goes no further. A 7 typed where the minimum is 15 removes the line,
// while an empty field falls back to the minimum.
test.each([
  { multiple: 6, minimum: 4, steps: [], held: 6 },
  { multiple: 6, minimum: 4, steps: ['+', '+', '-'], held: 12 },
  { multiple: 6, minimum: 4, steps: ['-'], held: 0 },
  { multiple: 6, minimum: 15, steps: [], held: 18 },
  { multiple: 6, minimum: 15, steps: ['7', 'leave'], held: 0 },
  { multiple: 6, minimum: 1, steps: ['40'], held: 6, text: '40' },
  { multiple: 6, minimum: 1, steps: ['999', 'leave', '+'], held: 996 },
  { multiple: 1, minimum: 3, steps: ['-'], held: 0 },
  { multiple: 1, minimum: 3, steps: ['+', '', 'leave'], held: 3 },
  { multiple: 1, minimum: undefined, steps: ['999', 'leave', '+'], held: 999 },
])('by $multiple from $minimum, $steps: $held', ({ multiple, minimum, steps, held, text }) => {
  const basket = show({ item: soldBy(multiple, minimum) });
  use('add', ...steps);
  expect(basket().productsData[0]?.quantity ?? 0).toBe(held);
  expect(shown()).toBe(text ?? (held ? String(held) : 'no stepper'));
});

// A press first settles what was typed, then steps from there. In fours, 5 counts as 8 and a plus
// makes 12; 9 counts as 12 and a minus makes 8. An empty field counts as the minimum 4, so a minus
// takes the line away. From a minimum of 12, the 5 is too little and the line goes.
test.each([
  { minimum: 4, typed: '5', step: '+', result: '12' },
  { minimum: 4, typed: '9', step: '-', result: '8' },
  { minimum: 4, typed: '', step: '+', result: '8' },
  { minimum: 4, typed: '', step: '-', result: 'no stepper' },
  { minimum: 12, typed: '5', step: '+', result: 'no stepper' },
])('in fours from $minimum, "$typed" and then $step: $result', ({ minimum, typed, step, result }) => {
  show({ item: soldBy(4, minimum) });
  use('add', typed, step);
  expect(shown()).toBe(result);
});

/**
 * Stands in for a touch on some text field; the flag says whether the touched field is the one in
 * focus.
 */
const touchField = (isFocused: boolean) =>
  act(() => void lateFields.touches.onStartShouldSetResponderCapture({ target: { isFocused: () => isFocused } }));
const closeKeyboard = () => act(() => void DeviceEventEmitter.emit('keyboardDidHide'));

// In fours, a typed 7 is counted as 8 as soon as the user turns elsewhere. Only a touch in the
// field itself leaves it waiting, with the basket still at the 4 that the button added.
test.each([
  { what: 'a touch elsewhere', go: () => press('vw_add_to_basketcrisps'), counted: 8, isLeft: true },
  { what: 'closing the keyboard', go: closeKeyboard, counted: 8, isLeft: true },
  { what: 'leaving the page', go: () => screen.unmount(), counted: 8, isLeft: false },
  { what: 'a touch in another field', go: () => touchField(false), counted: 8, isLeft: false },
  { what: 'a touch in the field', go: () => touchField(true), counted: 4, isLeft: false },
])('in fours, with 7 typed, after $what: $counted, and the focus taken away: $isLeft', ({ go, counted, isLeft }) => {
  // If an earlier test left the spy in place, spyOn returns that same one, so its calls are
  // cleared before counting.
  const leave = jest.spyOn(Keyboard, 'dismiss').mockClear();
  const basket = show({ item: soldBy(4) });
  // With nothing typed, the focus can be that of a dialog's field.
  closeKeyboard();
  use('add', '7');
  go();
  nextFrame();
  expect(basket().productsData).toMatchObject([{ quantity: counted }]);
  // Also proves that the first closing of the keyboard, with nothing typed, took no focus away.
  expect(leave).toHaveBeenCalledTimes(isLeft ? 1 : 0);
});

const leaveApp = () => act(() => lateFields.countAll());

// Here the field has the focus but no text is left to count. The steps in before must not take the
// focus away; the press or the closing keyboard then does so once.
test.each([
  { what: 'a press' },
  { what: 'the end of the keyboard', leave: closeKeyboard },
  { what: 'a press after a look at another app', before: () => [use('7'), leaveApp()] },
  { what: 'a press after a new number', before: () => [fireEvent.press(screen.getByTestId(plus)), wait()] },
])('a field in which nothing waits loses the focus to $what', ({ before, leave = () => press(plus) }) => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  show({});
  use('add');
  fireEvent(field(), 'focus');
  before?.();
  expect(dismiss).not.toHaveBeenCalled();
  leave();
  expect(dismiss).toHaveBeenCalledTimes(1);
  // After the blur the field has no focus to lose, so the same action must not dismiss the
  // keyboard a second time.
  use('leave');
  leave();
  expect(dismiss).toHaveBeenCalledTimes(1);
});

// The typed 1 equals the held quantity, so counting it changes nothing in the basket; the field
// must still follow the plus to 2.
test('after the same number typed again and a look at another app, a plus shows what the basket holds', () => {
  const basket = show({});
  use('add', '1');
  leaveApp();
  use('+');
  expect([shown(), basket().productsData]).toMatchObject(['2', [{ quantity: 2 }]]);
});

// The 24 is still waiting when the store changes the line. Unmounting would normally count it, but
// the newer change has to win: the basket stays empty, or stays at 3.
test.each([
  { change: emptyCartAction(), lines: [] },
  { change: updateCartAction({ id: 'crisps', quantity: 3 }), lines: [{ quantity: 3 }] },
])('what was typed does not undo a later $change.type', ({ change, lines }) => {
  const store = createTestStore({ productCart: shop });
  render(<AddToBasket title="Add" translate={translate} item={crisps()} />, { wrapper: appProviders(store) });
  use('add', '24');
  act(() => void store.dispatch(change));
  screen.unmount();
  nextFrame();
  expect(store.getState().productCart.productsData).toMatchObject(lines);
});

// The shown number and the priced count move apart on purpose: after the delay the field says 2
// while productsCount is still 1. The unmount before the next frame shows that the pricing is not
// lost with the component.
test('a plus shows its number first, and has the basket priced after that frame', () => {
  const basket = show({});
  use('add');
  press(plus);
  wait();
  expect([shown(), basket().productsCount]).toEqual(['2', 1]);
  screen.unmount();
  nextFrame();
  expect(basket().productsCount).toBe(2);
});

// The basket holds both a product and a return of 5, so that each row finds its own line to leave.
test.each([
  { kind: 'a product', line: {} },
  { kind: 'a return', line: { isReturn: true } },
])('who leaves the number of $kind as it was has changed nothing of the basket', ({ line }) => {
  const product = { id: 'crisps', item: crisps(), quantity: 5 };
  const returned = updateDepositCartAction({ ...product, isReturn: true });
  const basket = show(line, run(shop, updateCartAction(product), returned));
  const before = basket();
  use('leave');
  // Compares by identity: even an equal copy would mean that an action had gone through the
  // reducer.
  expect(basket()).toBe(before);
});

// Rerendering with another item is what a recycled list row does. Typed text is counted for the
// old product, so crisps become 77, while a press still in its delay is dropped and leaves them at
// 2. Cola keeps its 2 in each case.
test.each([
  { left: 'typed text', leave: () => use('77'), counted: 77 },
  { left: 'a waiting plus', leave: () => press(plus), counted: 2 },
  { left: 'a waiting minus', leave: () => press('circle_btn_minus_increment_counter_card'), counted: 2 },
])('a reused row does not hand $left to the next product', ({ leave, counted }) => {
  const held = ['crisps', 'cola'].map(id => updateCartAction({ id, item: item(id), quantity: 2 }));
  const basket = show({}, run(shop, ...held));
  leave();
  screen.rerender(<AddToBasket translate={translate} item={item('cola')} />);
  wait();
  expect([shown(), basket().productsData.map(line => line.quantity)]).toEqual(['2', [counted, 2]]);
});

// The label appears only for a multiple above 1; a minimum alone, as in 1 from 3, does not bring
// it up.
test.each([
  { props: { item: soldBy(6) }, label: 'Sold by 6' },
  { props: { item: soldBy(1, 3) }, label: undefined },
  { props: { item: soldBy(6), hideSoldMultipleLabel: true }, label: undefined },
])('the label is $label', ({ props, label }) => {
  show(props);
  use('add');
  expect(screen.queryByTestId('sold_in_multiple_unit_text_crisps')?.props.children).toBe(label);
});

// For an AFH store the maximum of 5 also stops the plus: 9 counts as 5 and stays there, while 2
// goes to 3. For another store the same 9 and plus give 6, and the label is present but empty.
test.each([
  { isAfhStore: true, steps: ['9', 'leave', '+'], held: 5, label: 'Up to 5' },
  { isAfhStore: true, steps: ['9', '+'], held: 5, label: 'Up to 5' },
  { isAfhStore: true, steps: ['5', 'leave', '2', '+'], held: 3, label: 'Up to 5' },
  { isAfhStore: false, steps: ['9', '+', 'leave'], held: 6, label: '' },
])('a deposit of at most 5, AFH $isAfhStore, $steps: $held', ({ isAfhStore, steps, held, label }) => {
  const basket = show({
    id: 'deposit_crisps',
    item: crisps({ returnMaximumQuantity: 5 }),
    isDepositRack: true,
    isAfhStore,
    DepositTranslation: { ...useTranslation().DepositTranslation, depsoit_add_upto: 'Up to' },
  });
  use('add', ...steps);
  // A deposit goes to its own list under the id passed in, not under that of its item.
  expect(basket()).toMatchObject({ productsData: [], depositData: [{ id: 'deposit_crisps', quantity: held }] });
  expect(screen.getByTestId('sold_in_multiple_unit_text_deposit_crisps').props.children).toBe(label);
});

// The stepper is there without a press on the button, since the line comes from the suggested
// order. The second minus at 0 changes nothing, and the basket's own products stay empty
// throughout.
test('a line of the suggested order keeps its stepper at 0', () => {
  const lines = [{ id: 'crisps', product: item('crisps'), quantity: 1 }];
  const extraData = { ...shop.extraData, suggestedOrder: lines, soWithQuantity: lines };
  const basket = show({ isSuggestedOrder: true }, { ...shop, extraData });
  use('-', '-');
  expect(shown()).toBe('0');
  use('+');
  expect([shown(), basket().productsData]).toEqual(['1', []]);
});

// An offer starts at its minimum and reports a new number to its owner instead of the basket. In
// sixes from 12, a plus reports 18. A minus at the minimum never lowers the shown number: sold
// singly from 3 it reports 2, in sixes from 6 it reports nothing.
test.each([
  { item: soldBy(6, 12), step: '+', reports: [[18]], text: '18' },
  { item: soldBy(1, 3), step: '-', reports: [[2]], text: '3' },
  { item: soldBy(6, 6), step: '-', reports: [], text: '6' },
  { item: soldBy(1), step: '+', reports: [[2]], text: '2' },
])('an offer reports $reports and shows $text', ({ item: offered, step, reports, text }) => {
  const onChangeQuantity = jest.fn();
  const basket = show({ item: offered, isSkuModal: true, onChangeQuantity });
  use(step);
  expect([onChangeQuantity.mock.calls, shown(), basket().productsData]).toEqual([reports, text, []]);
});

// The number is plain text here, so the shown helper finds no field. The second render leaves out
// the id and so takes the number 7 from the item, where the first passed it as a string.
test('a reward is changed by the buttons alone, and leaves the bag below 1', () => {
  const reward = { id: 7, pointsDisplay: '100', taxRate: 0, topUpPoints: 0, topUpAmountDisplay: '' };
  const store = createTestStore({ rewardCart: { rewardsData: [{ id: 7, item: reward, quantity: 1 }] } });
  render(<AddToBasket isRewardBasket id="7" item={reward} translate={translate} />, { wrapper: appProviders(store) });
  expect([screen.queryByText('1'), shown()]).toEqual([expect.anything(), 'no stepper']);
  screen.rerender(<AddToBasket isRewardBasket item={reward} translate={translate} />);
  use('-');
  expect(store.getState().rewardCart.rewardsData).toEqual([]);
});

describe('a product of another route type', () => {
  // Six nuts without the truck route type, so that adding the crisps causes the conflict.
  const filled = run(shop, updateCartAction({ id: 'nuts', item: item('nuts'), quantity: 6 }));
  const other = crisps({ routeTypeId: 'truck' });

  // Replacing empties the products even when the new line is a return, which then goes to the
  // returns alone. Continuing to shop keeps the nuts and adds nothing.
  test.each([
    { answer: 'add_to_basket_button', isReturn: false, products: ['crisps'], returns: [] },
    { answer: 'add_to_basket_button', isReturn: true, products: [], returns: ['crisps'] },
    { answer: 'btn_ContinueShoppingBtn', isReturn: false, products: ['nuts'], returns: [] },
  ])('Chile asks: $answer, return $isReturn', ({ answer, isReturn, products, returns }) => {
    setMarket('Chile');
    const basket = show({ item: other, isReturn }, filled);
    use('add');
    // The question names the basket's count, which is the 6 nuts.
    expect(screen.getByText('6')).toBeTruthy();
    press(answer);
    const { productsData, productReturns = [] } = basket();
    expect([productsData, productReturns].map(lines => lines.map(({ id }) => id))).toEqual([products, returns]);
    expect(screen.queryByTestId('suggested_order_popup_container')).toBeNull();
  });

  test('Mexico neither asks nor adds', () => {
    setMarket('Mexico');
    const basket = show({ item: other }, filled);
    use('add');
    // The same array as before, so the refused product has not touched the lines at all.
    expect(basket().productsData).toBe(filled.productsData);
    expect(screen.queryByTestId('suggested_order_popup_container')).toBeNull();
  });
});
