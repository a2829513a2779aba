import { StyleSheet } from 'react-native';

import { ConfirmationModalPopup } from '@/components/organisms/ConfirmationModalPopup';
import type { ConfirmationModalProps } from '@/components/organisms/ConfirmationModalView/types';
import { color, DomineRegular, share } from '@/theme';

const styles = StyleSheet.create({
  message: { fontFamily: DomineRegular, fontSize: share(4.5), lineHeight: share(6.5) },
  balance: { marginTop: share(2), fontFamily: DomineRegular, fontSize: share(5.5), color: color._FFE14A },
});

/** The full-screen message about points that were won, with the new balance as its second line. */
export const PointsPopup = (props: ConfirmationModalProps) => (
  <ConfirmationModalPopup isNews {...props} messageStyle={styles.message} secondaryMessageStyle={styles.balance} />
);
