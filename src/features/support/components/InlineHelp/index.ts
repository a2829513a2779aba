export { InlineHelp } from './InlineHelp';
