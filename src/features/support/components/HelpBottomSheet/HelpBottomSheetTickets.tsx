/*
 * Draws the tickets row and, on a press, navigates to the customer support view.
 */
import { Icon } from '@/components/atoms/Icon';
import { views } from '@/config/routes/views';
import { useNavigate } from '@/hooks/navigation/useNavigate';

import { HelpBottomSheetItem } from './HelpBottomSheetItem';
import { styles } from './styles';

/**
 * Kept at module level so that the row sees the same component type on each render.
 */
const Headset = () => <Icon type={Icon.Types.MaterialCommunityIcons} name="headset" style={styles.drawingIcon} />;

/** The row that leads to the store's support tickets. */
export function HelpBottomSheetTickets({ text }: { text: string }) {
  const { RedirectToView } = useNavigate();
  // The parameter marks the visit as coming from this sheet.
  const openTickets = () => RedirectToView(views.customerSupport, { isFromHelpBottomSheet: true });
  return <HelpBottomSheetItem Icon={Headset} text={text} onPress={openTickets} />;
}
