import { Icon } from '@/components/atoms/Icon';
import { color, share } from '@/theme';

/** The cross in the title of a sheet. */
export const CloseIcon = () => (
  <Icon type={Icon.Types.AntDesign} name="close" size={share(5.5)} color={color._Neutral_Black} testID="icon_close" />
);
