import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { useGoBackHandler } from './useNavigate';

/**
 * Closes a dialog that is a route by its own way when the back button is pressed. Without this it would leave and its
 * owner would think that it is still open.
 */
export function useCloseOnBack(onCloseModal: (() => void) | undefined): void {
  const navigation = useNavigation();
  const closeOnBack = useCallback(() => {
    if (!onCloseModal || !navigation.isFocused()) return false;
    onCloseModal();
    return true;
  }, [onCloseModal, navigation]);
  useGoBackHandler(closeOnBack);
}
