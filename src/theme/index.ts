export { color } from './color';
export { commonFormStyles } from './commonFormStyles';
export {
  appFonts,
  DomineBold,
  DomineRegular,
  DomineSemiBold,
  SFProDisplayRegular,
  SourceSansProBold,
  SourceSansProRegular,
  SourceSansProSemiBold,
} from './fonts';
export { getTagsStyle, HtmlContentViewStyle } from './htmlStyles';
export { wholeLines } from './lines';
export { barHeight, fixStyles, font, isLowScreen, share, shareOfHeight } from './sizes';
export { noInternetModalStyles, StatusBarStyle, theme } from './theme';
export { checkStatusColor, tickStatusColor } from './visitColors';
