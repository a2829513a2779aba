import { SecondaryLinkButton, type SecondaryLinkButtonProps } from '@/components/atoms/SecondaryLinkButton';

import { styles } from './styles';

/** A link that begins where the fields do. */
export const HelpLink = (props: Pick<SecondaryLinkButtonProps, 'title' | 'onPress' | 'testID'>) => (
  <SecondaryLinkButton {...props} style={styles.link} propTextStyle={styles.text} />
);
