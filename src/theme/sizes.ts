import { Dimensions, PixelRatio } from 'react-native';

const measured = Dimensions.get('window');
// As the phone is held upright, even if it starts on its side.
const width = Math.min(measured.width, measured.height);
const height = Math.max(measured.width, measured.height);

/** A percentage of the window's shorter side, so that a layout has the same proportions on every phone. */
export const share = (percent: number) => PixelRatio.roundToNearestPixel((width * percent) / 100);

/** The same of its longer side. */
export const shareOfHeight = (percent: number) => PixelRatio.roundToNearestPixel((height * percent) / 100);

/** Whether the window is so low for its width that pictures and margins have to give way to texts and buttons. */
export const isLowScreen = height < width * 1.9;

/** The tab bar, which floats over the screens of the tabs, without the system's own bar below it. */
export const barHeight = shareOfHeight(10.6);

/** Text sizes. */
export const font = {
  PRIMARY_TEXT: share(3.5),
  SECONDARY_TEXT: share(4),
  PRIMARY_LABEL: share(3.5),
  SECONDARY_LABEL: share(4.5),
  INPUT_TEXT: share(4),
};

export const fixStyles = {
  PRIMARY_TEXT: share(3.5),
  SECONDARY_TEXT: share(4),
  PRIMARY_LABEL: share(3.5),
  SECONDARY_LABEL: share(4.5),
  paddingH: share(3.5),
  paddingV: share(3.5),
  marginH: share(4.5),
  marginV: share(4.5),
};
