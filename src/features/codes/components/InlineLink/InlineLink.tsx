import { LinkButton } from '@/components/atoms/LinkButton';

import { styles } from './styles';

interface InlineLinkProps {
  title: string;
  link: string;
  onPress?: () => void;
  testID: string;
}

/** A question and what can be done about it, on one line. */
export const InlineLink = ({ title, link, onPress, testID }: InlineLinkProps) => (
  <LinkButton
    title={title}
    btnLinkTitle={link}
    onPress={onPress}
    viewStyle={styles.line}
    linkBtnStyle={styles.link}
    testID={testID}
  />
);
