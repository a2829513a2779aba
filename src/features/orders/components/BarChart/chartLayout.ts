import { BarChartConstants } from '@/config/constants/orders';

export interface ChartFrame {
  /** Of the highest grid line. */
  yStart: number;
  /** Grid lines above the x axis. */
  numLines: number;
  /** The band under the x axis that holds its labels. */
  bottomPadding: number;
  canvasHeight: number;
  canvasWidth: number;
  /** How far left of the y axis the range of the bars begins. */
  xLabelOffsetDefault: number;
  yLabelFontSize: number;
  xLabelFontSize: number;
  yAxisLabelFunction: (amount: number) => string;
}

export interface ChartPoint {
  label: string;
  value: number;
}

/** By its left edge; a negative height hangs below the axis. */
interface Bar {
  x: number;
  height: number;
}

/** Where axes, grid lines, labels and the grown bars stand. */
export function chartLayout(data: readonly ChartPoint[], frame: ChartFrame) {
  const { yStart, numLines, yAxisLabelFunction: labelOf } = frame;
  const clippedHeight = frame.canvasHeight - frame.bottomPadding;
  const span = clippedHeight - yStart;
  const perLine = Math.ceil(Math.max(0, ...data.map(({ value }) => value)) / numLines);
  const top = perLine * numLines;
  const yAxisXCoord = BarChartConstants.defaultYAxisOffset + (frame.yLabelFontSize / 2) * labelOf(top).length;
  const start = yAxisXCoord - frame.xLabelOffsetDefault;
  const step = (frame.canvasWidth - 2 - start) / (data.length + 1);

  return {
    clippedHeight,
    yAxisXCoord,
    yAxisZeroText: labelOf(0),
    barXOffset: frame.xLabelFontSize - BarChartConstants.xBarSubtractionOffset,
    gridLines: Array.from({ length: numLines }, (_, line) => ({
      yCoord: yStart + (line * span) / numLines,
      yAxisLabel: labelOf(perLine * (numLines - line)),
    })),
    bars: data.map(({ label, value }, place) => ({
      label,
      x: start + (place + 1) * step,
      height: top ? (value / top) * span : 0,
    })),
  };
}

/** All bars as one path, grown by a share of their heights. */
export function barsPath(bars: readonly Bar[], axis: number, width: number, progress: number): string {
  'worklet';
  let path = 'M0 0';
  for (const bar of bars) {
    const height = Math.abs(bar.height * progress);
    if (height < 0.01) continue;
    const y = bar.height > 0 ? axis - height : axis;
    const r = Math.min(8, width / 2, height / 2);
    const corner = `a${r} ${r} 0 0 1`;
    const across = width - 2 * r;
    const down = height - 2 * r;
    path += `M${bar.x + r} ${y}h${across}${corner} ${r} ${r}v${down}${corner} ${-r} ${r}`;
    path += `h${-across}${corner} ${-r} ${-r}v${-down}${corner} ${r} ${-r}z`;
  }
  return path;
}
