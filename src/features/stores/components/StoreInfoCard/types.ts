import type { ImageStyle, StyleProp, TextStyle } from 'react-native';

import type { SiteId } from '@/config/markets';
import type { Store } from '@/features/session/types';
import type { CreditBalanceCardProps } from '@/features/stores/components/CreditBalanceCard/CreditBalanceCard';
import type { PickedImage } from '@/platform/imagePicker';

export interface StoreInfoCardProps extends CreditBalanceCardProps {
  store: Partial<Store>;
  storeType?: string | null;
  API_SITE_ID: SiteId;
  /** Shows the tax id, and the address without its town. */
  showInfoCoDr?: boolean;

  imageURL?: string;
  /** What was picked and is on its way. */
  storeImage?: PickedImage;
  setStoreImage: (image: PickedImage) => void;
  onUploadImage: (base64: string, storeId: string) => void;
  storeImageUploadSuccess: boolean;
  requestCloseSuccess: () => void;
  /** The store had a picture before. */
  isImageUpdate: boolean;

  showStoreNickNamePopup: boolean;
  setShowStoreNickNamePopup: (isShown: boolean) => void;
  handleUpdateStoreNickName: (values: { storename: string }, storeId: string) => void;
  /** In lower case. */
  otherNicknames: readonly string[];
  showSuccessPopup: boolean;
  setShowSuccessPopup: (isShown: boolean) => void;

  onCallButtonClick: (phoneNumber: string) => void;
  isHelplinePopUpVisible: boolean;
  closeHelplineModal: () => void;

  /** Offers the helpline for details that are wrong, in the popup that the next three are for. */
  showStoreFooterView?: boolean;
  showConfirmationPopUp?: boolean;
  showConfirmationModal?: () => void;
  closeConfirmationModal?: () => void;

  titleStyle?: StyleProp<TextStyle>;
  wavyBorderView?: StyleProp<ImageStyle>;
}
