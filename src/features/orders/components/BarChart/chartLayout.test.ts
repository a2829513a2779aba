/*
 * Checks the bar chart's geometry with fixed inputs. The first two tests run values through
 * chartLayout with one shared frame, and the second also passes the resulting bars to barsPath;
 * the last gives barsPath bars of its own.
 */
import { barsPath, chartLayout } from './chartLayout';

const frame = {
  yStart: 100,
  numLines: 4,
  bottomPadding: 20,
  canvasHeight: 350,
  canvasWidth: 350,
  xLabelOffsetDefault: 35,
  yLabelFontSize: 12,
  xLabelFontSize: 12,
  yAxisLabelFunction: String,
};

const layoutOf = (values: number[]) =>
  chartLayout(
    values.map((value, place) => ({ label: String(place), value })),
    frame,
  );

// The highest value, 2345.5, over 4 lines is 586.375, rounded up to 587 a line, so the top is
// 2348.
test('six weeks stand under a top line that divides by four', () => {
  const { gridLines, yAxisXCoord, barXOffset, bars } = layoutOf([0, 1200, 950.5, 2345.5, 0, 1740]);
  expect(gridLines.map(({ yCoord, yAxisLabel }) => `${yAxisLabel}@${yCoord}`)).toEqual([
    '2348@100',
    '1761@157.5',
    '1174@215',
    '587@272.5',
  ]);
  expect([yAxisXCoord, barXOffset]).toEqual([27, 5]);
  expect(bars.map(({ x }) => x.toFixed(2)).join(' ')).toBe('42.86 93.71 144.57 195.43 246.29 297.14');
  expect(bars.map(({ height }) => height.toFixed(2)).join(' ')).toBe('0.00 117.55 93.11 229.76 0.00 170.44');
});

// A top of 0 would divide by zero, so heights fall back to 0 and the path keeps its bare start.
test.each([[[]], [[0, 0]], [[-5]]])('the values %j draw no bar and labels of 0', values => {
  const { gridLines, bars } = layoutOf(values);
  expect(gridLines.map(({ yAxisLabel }) => yAxisLabel)).toEqual(['0', '0', '0', '0']);
  expect(barsPath(bars, 330, 20, 1)).toBe('M0 0');
});

test('a bar grows from the axis, a negative one downward', () => {
  const path = barsPath(
    [
      { x: 10, height: 100 },
      { x: 50, height: -40 },
    ],
    330,
    20,
    0.5,
  );
  expect(path.match(/M[\d ]+h/g)).toEqual(['M18 280h', 'M58 330h']);
});
