/*
 * Hands two texts and a press handler to LinkButton, with one text style used for both style props
 * and one fixed id as test id and accessibility label.
 */
import { LinkButton } from '@/components/atoms/LinkButton';

import { styles } from './styles';

interface RegisterLinkProps {
  title?: string;
  btnLinkTitle?: string;
  onClick: () => void;
}

/** The way to an account for who has none. */
export const RegisterLink = ({ title, btnLinkTitle, onClick }: RegisterLinkProps) => (
  <LinkButton
    title={title}
    btnLinkTitle={btnLinkTitle}
    onPress={onClick}
    btnText={styles.text}
    propTextStyle={styles.text}
    testID="vw_register_now"
    accessibilityLabel="vw_register_now"
  />
);
