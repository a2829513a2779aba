/*
 * Pins down the arithmetic on amounts: results as exact decimals give them, not as binary
 * fractions do, and fixed answers for missing or unreadable input. Single cases come first, then a
 * sweep compares handleCalculation and convertToFixed with DecimalWrapper, which serves as the
 * reference. toBe and toEqual tell 0 from -0 here, so the sign of a zero matters.
 */
import {
  type Amount,
  CalculationType,
  convertToFixed,
  DecimalWrapper,
  floorFigure,
  GetPercentAndValue,
  GetTotal,
  handleCalculation,
} from './decimals';

const { Add, Subtract, Multiply, Divide } = CalculationType;

// One missing operand makes the whole result 0, not the other operand. Division by zero follows
// plain numbers and does not throw.
test.each<[Amount, CalculationType, Amount, number]>([
  [0.1, Add, 0.2, 0.3],
  [0.3, Subtract, 0.1, 0.2],
  [1.1, Multiply, 3, 3.3],
  [1, Divide, 3, 1 / 3],
  [2, Divide, 3, 2 / 3],
  ['12.50', Multiply, 2, 25],
  [5, Subtract, 0, 5],
  [0, Subtract, 5, -5],
  [undefined, Add, 5, 0],
  [5, Add, null, 0],
  [1, Divide, 0, Number.POSITIVE_INFINITY],
  [0, Divide, 0, Number.NaN],
])('%p %s %p is %p', (a, type, b, result) => {
  expect(handleCalculation(a, b, type)).toBe(result);
});

test('the short way of ordinary amounts gives what exact decimals give', () => {
  const amounts = [0, -0, 6, 24, 1e-12, 7e-12, 0.000001, 0.1 + 0.2, 1e-7, 1 / 3, 1e14 + 0.5, 9007199254740991, 1e21];
  // Adds a growing positive and a growing negative amount per step, rounded to 0 to 7 places: 118
  // on top of the 13 above.
  for (let step = 1; step < 60; step++) {
    const places = step % 8;
    amounts.push(Number((1.37 ** step * 0.0731).toFixed(places)), -Number((1.21 ** step).toFixed(places)));
  }
  for (const a of amounts) {
    for (const b of amounts) {
      const results = [Add, Subtract, Multiply, Divide].map(type => handleCalculation(a, b, type));
      // A fresh wrapper for each operation, since a wrapper carries its result into the next one.
      const exact = [
        new DecimalWrapper(a).add(b),
        new DecimalWrapper(a).subtract(b),
        new DecimalWrapper(a).multiply(b),
        new DecimalWrapper(a).divide(b),
      ];
      // The operands stand in both lists so that a failure shows which pair caused it.
      expect([a, b, ...results]).toEqual([a, b, ...exact]);
    }
    for (const places of [0, 2, 6, 7]) {
      // Adding 0 turns the wrapper's -0 into 0, the form convertToFixed returns.
      expect([a, places, convertToFixed(a, places)]).toEqual([a, places, new DecimalWrapper(a).round(places) + 0]);
    }
  }
});

test('a text that is no number is a mistake', () => {
  expect(() => handleCalculation('twelve', 1, Add)).toThrow();
  expect(() => convertToFixed(5, 'two')).toThrow();
});

// Halves round away from zero: 2.5 to 3 and -2.5 to -3. In binary, 1.005 * 100 is just under
// 100.5, so simple rounding would give 1.
test.each<[Amount, Amount, number]>([
  [1.005, 2, 1.01],
  [12.344999, 2, 12.34],
  [-2.345, 2, -2.35],
  [2.5, undefined, 3],
  [-2.5, undefined, -3],
  [-0.001, 2, 0],
  ['12.345', '2', 12.35],
  ['', 2, 0],
  [null, 2, 0],
  [undefined, 2, Number.NaN],
  ['twelve', 2, Number.NaN],
])('%p with %p places is %p', (amount, places, result) => {
  expect(convertToFixed(amount, places)).toBe(result);
});

test('sums one field of a list', () => {
  expect(GetTotal([{ price: 0.1 }, { price: 0.2 }, {}, { price: null }, { price: '' }], 'price')).toBe(0.3);
  expect(GetTotal([{ price: '1.10' }, { price: 2 }], 'price')).toBe(3.1);
  expect(GetTotal(undefined, 'price')).toBe(0);
  expect(GetTotal<'price'>([{ price: 1 }], undefined)).toBe(0);
});

// Digits are cut towards zero: -12.349 gives -12.34, where Math.floor would lead to -12.35.
test.each<[Amount, number | undefined, string]>([
  [12.349, undefined, '12.34'],
  [-12.349, undefined, '-12.34'],
  [7, undefined, '7.00'],
  [8.2, undefined, '8.20'], // 8.2 * 100 is 819.9999999999999
  [12.97, 0, '12'],
])('%p cut to %p places is %p', (amount, places, result) => {
  expect(floorFigure(amount, places)).toBe(result);
});

// A given amount wins over the percent: 100 of 300 is 33.33, and the 5 is ignored. With an amount
// of 0 the percent counts, so 10 percent of 200 is 20.
test.each<[Amount, Amount, Amount, { value: number; percent: number | string }]>([
  [200, undefined, 30, { value: 30, percent: '15.00' }],
  [300, 5, 100, { value: 100, percent: '33.33' }],
  [11.5, undefined, 1.15, { value: 1.15, percent: '10.00' }],
  [200, 10, 0, { value: 20, percent: 10 }],
  [200, undefined, null, { value: 10, percent: 10 }],
])('price %p, %p percent, amount %p', (price, percent, amount, result) => {
  expect(GetPercentAndValue(price, percent, amount)).toEqual(result);
});

test('operations on one wrapper add up', () => {
  const wrapper = new DecimalWrapper(1);
  expect(wrapper.add(2)).toBe(3);
  expect(wrapper.multiply(2)).toBe(6);
  // Comparing leaves the value at 6, which the division below then starts from.
  expect(wrapper.compare(7)).toBe(-1);
  expect(wrapper.divide(1e8)).toBe(6e-8);
  expect(wrapper.toString()).toBe('6e-8');
});
