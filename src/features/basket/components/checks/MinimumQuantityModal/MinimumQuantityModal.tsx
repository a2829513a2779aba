import { Button } from '@/components/atoms/Button';
import { AlertFrame, type AlertProps } from '@/features/basket/components/checks/AlertFrame/AlertFrame';

import { styles } from './styles';

interface MinimumQuantityModalProps extends AlertProps {
  buttonTitle?: string;
  onBrowseProduct: () => void;
}

/** Says that a basket holds too little or too much, and offers the way to change that. */
export function MinimumQuantityModal({ buttonTitle, onBrowseProduct, ...alert }: MinimumQuantityModalProps) {
  return (
    <AlertFrame {...alert} drawing="shopping-cart">
      <Button
        title={buttonTitle}
        onPress={() => onBrowseProduct()}
        style={styles.button}
        textStyle={styles.buttonText}
        testID="btn_AddProductBtn"
      />
    </AlertFrame>
  );
}
