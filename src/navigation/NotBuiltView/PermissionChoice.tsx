/*
 * Draws one button for each value in `permissions`; a press puts a store with that permission into
 * the state and starts the navigation afresh at the main tabs.
 */
import { Button } from '@/components/atoms/Button';
import { permissions } from '@/config/constants/stores';
import { views } from '@/config/views';
import { useNavigate } from '@/hooks/useNavigate';
import { useAppDispatch } from '@/state/hooks';
import { CHANGE_CURRENT_STORE } from '@/state/sharedActionTypes';

import { styles } from './styles';

/** Opens the main tabs as a store of the chosen permission sees them, until there is a sign-in. */
export function PermissionChoice() {
  const dispatch = useAppDispatch();
  const { ResetToInitial } = useNavigate();

  const enter = (permission: string) => {
    // Comes before the reset, so the tabs find the permission in the state when they are first
    // drawn. It serves as the store's id too, which therefore differs with each choice.
    dispatch({ type: CHANGE_CURRENT_STORE, payload: { storeId: permission, permissions: permission } });
    ResetToInitial(views.MainTab);
  };

  return Object.values(permissions).map(permission => (
    <Button
      key={permission}
      title={permission}
      testID={`btn_enter_${permission}`}
      style={styles.button}
      textStyle={styles.buttonText}
      onPress={() => enter(permission)}
    />
  ));
}
