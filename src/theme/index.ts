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
export { barHeight, fixStyles, font, isLowScreen, share, shareOfHeight } from './sizes';
export { checkStatusColor, tickStatusColor } from './statusColors';
export { noInternetModalStyles, StatusBarStyle, theme } from './theme';
