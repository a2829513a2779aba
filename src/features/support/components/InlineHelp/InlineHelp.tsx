import { HelpBottomSheet } from '@/features/support/components/HelpBottomSheet';

import { styles } from './styles';

/** The way to the helpline in the flow of a form, where it can't cover the button. */
export const InlineHelp = (props: { shouldShowHelpIcon?: boolean; testID?: string }) => (
  <HelpBottomSheet {...props} style={styles.help} />
);
