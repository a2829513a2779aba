/*
 * Draws a bar chart as SVG: axes, grid lines with amounts, labels and bars that grow when they
 * first appear. Props are laid over the defaults, chartLayout turns data and settings into
 * coordinates, and the parts below only place what it returns. All coordinates are in canvas
 * units, and the viewBox scales them together when the window is narrower than the canvas. The
 * bars alone are animated, through a shared value that bypasses React.
 */
import { Fragment, type ReactNode, useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { Easing, useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import Svg, { Line, Path, Text } from 'react-native-svg';

import { BarChartConstants as usual } from '@/config/constants/orders';
import { color, SourceSansProRegular } from '@/theme';

import { barsPath, type ChartFrame, type ChartPoint, chartLayout } from './chartLayout';

/**
 * How the chart looks, as opposed to ChartFrame, which the layout works with. Widths are in canvas
 * units, so they shrink along with the chart.
 */
interface ChartLook {
  graphBarWidth: number;
  /** Of the bars. */
  strokeColor: string;
  backgroundColor: string;
  xAxisColor: string;
  yAxisColor: string;
  gridColor: string;
  xLabelColor: string;
  yLabelColor: string;
  xAxisLineWidth: number;
  yAxisLineWidth: number;
  gridLineWidth: number;
  /**
   * In milliseconds.
   */
  animationDuration: number;
}

/**
 * Everything is optional, because each setting of the frame and the look has a default.
 */
interface BarChartProps extends Partial<ChartFrame & ChartLook> {
  /**
   * Labels serve as React keys for the texts under the bars, so they should not repeat.
   */
  data?: readonly ChartPoint[];
  /** Stands above the canvas and is as wide. */
  TitleComponent?: ReactNode;
}

/**
 * Complete by its type: a setting added to ChartFrame or ChartLook without a default here does not
 * compile, unless it is optional.
 */
const defaults: ChartFrame & ChartLook = {
  yStart: usual.yStartDefault,
  numLines: usual.numLinesDefault,
  bottomPadding: usual.bottomPaddingDefault,
  canvasHeight: usual.canvasDimensionDefault,
  canvasWidth: usual.canvasDimensionDefault,
  xLabelOffsetDefault: usual.xLabelOffsetDefault,
  yLabelFontSize: usual.defaultFontSize,
  xLabelFontSize: usual.defaultFontSize,
  yAxisLabelFunction: String,
  graphBarWidth: usual.graphBarWidthDefault,
  strokeColor: usual.strokeColorDefault,
  backgroundColor: usual.backgroundColorDefault,
  xAxisColor: usual.axisColorDefault,
  yAxisColor: usual.gridColorDefault,
  gridColor: usual.gridColorDefault,
  xLabelColor: color._BLACK,
  yLabelColor: color._BLACK,
  xAxisLineWidth: usual.lineWidthDefault,
  yAxisLineWidth: usual.lineWidthDefault,
  gridLineWidth: usual.lineWidthDefault,
  animationDuration: usual.animationDuration,
};

/** The x labels stand on the canvas's edge; this is for what reaches below their baseline. */
const descent = 4;

/** Between the canvas and the edge of a narrow window. */
const margin = 5;

/**
 * Made once, outside the components. Made during a render it would be a new type each time, and
 * the path would be mounted again.
 */
const AnimatedPath = Animated.createAnimatedComponent(Path);

const styles = StyleSheet.create({ container: { alignItems: 'center', justifyContent: 'center' } });

/** Grows once, without React. */
function Bars({ bars, clippedHeight, look }: ReturnType<typeof chartLayout> & { look: ChartLook }) {
  const { graphBarWidth, animationDuration } = look;
  // Runs from 0 to 1, and a new mount starts at 0 again. That is why a changed key is enough to
  // repeat the growth.
  const progress = useSharedValue(0);
  // Starts after mounting, so the first frame has the bars at progress 0. A later change of
  // duration aims at 1 again, which moves nothing once the bars are fully grown.
  useEffect(() => {
    progress.value = withTiming(1, { duration: animationDuration, easing: Easing.inOut(Easing.exp) });
  }, [progress, animationDuration]);
  // Computed on the UI thread for each step of progress, so barsPath must be able to run in a
  // worklet. All bars form one path, which leaves a single prop to animate.
  const shape = useAnimatedProps(() => ({ d: barsPath(bars, clippedHeight, graphBarWidth, progress.value) }));
  return <AnimatedPath testID="chart_bars" animatedProps={shape} fill={look.strokeColor} />;
}

/** Vertical bars over a grid of amounts, on a canvas whose size follows the window only where that is narrower. */
export function BarChart({ data = [], TitleComponent, ...own }: BarChartProps) {
  // A prop passed explicitly as undefined still replaces its default, as the spread copies it;
  // leave the prop out to get the default.
  const chart = { ...defaults, ...own };
  const layout = chartLayout(data, chart);
  // The x labels have their baseline at canvasHeight, so the drawing is made taller by the descent
  // to keep their lower parts from being cut off.
  const canvasHeight = chart.canvasHeight + descent;
  // A canvas 400 wide in a window of 360 gives 360 - 10 = 350. The height follows in proportion:
  // 304 units become 304 * 350 / 400 = 266. A wider window leaves the canvas at 400.
  const width = Math.min(chart.canvasWidth, useWindowDimensions().width - 2 * margin);
  // The point where the two axes meet. SVG's y grows downwards, so bottom is the larger y and the
  // y axis runs from yStart down to it.
  const { clippedHeight: bottom, yAxisXCoord: left } = layout;
  // A level line from the y axis to the canvas's right edge. The x axis and the grid lines share
  // it, which keeps them the same length.
  const across = (y: number) => ({ x1: left, x2: chart.canvasWidth, y1: y, y2: y });
  const amount = { fontFamily: SourceSansProRegular, fontSize: chart.yLabelFontSize, fill: chart.yLabelColor };
  const name = { fontFamily: SourceSansProRegular, fontSize: chart.xLabelFontSize, fill: chart.xLabelColor };

  return (
    <View style={[styles.container, { backgroundColor: chart.backgroundColor }]}>
      <View>
        {TitleComponent}
        <Svg
          viewBox={`0 0 ${chart.canvasWidth} ${canvasHeight}`}
          width={width}
          height={(canvasHeight * width) / chart.canvasWidth}
        >
          <Line
            x1={left}
            x2={left}
            y1={chart.yStart}
            y2={bottom}
            stroke={chart.yAxisColor}
            strokeWidth={chart.yAxisLineWidth}
          />
          <Text {...amount} y={bottom}>
            {layout.yAxisZeroText}
          </Text>
          <Line {...across(bottom)} stroke={chart.xAxisColor} strokeWidth={chart.xAxisLineWidth} />
          {layout.gridLines.map(({ yCoord, yAxisLabel }) => (
            <Fragment key={yCoord}>
              <Line {...across(yCoord)} stroke={chart.gridColor} strokeWidth={chart.gridLineWidth} />
              <Text {...amount} y={yCoord + 5}>
                {yAxisLabel}
              </Text>
            </Fragment>
          ))}
          {/* Other figures are other bars, which grow anew. */}
          <Bars key={JSON.stringify(data)} {...layout} look={chart} />
          {layout.bars.map(({ label, x }) => (
            <Text key={label} {...name} x={x - layout.barXOffset} y={chart.canvasHeight}>
              {label}
            </Text>
          ))}
        </Svg>
      </View>
    </View>
  );
}
