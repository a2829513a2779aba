/*
 * Draws a banner with a discount icon, a text and a button that opens the faq view. The texts come
 * from the caller's translations, while the navigation is handled here.
 */
import { Image } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Banner } from '@/components/molecules/Banner';
import { views } from '@/config/routes/views';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { images } from '@/resources/images';
import type { Translations } from '@/translations/useTranslation';

import { styles } from './styles';

/**
 * Passed to the banner as a component and not as an element. It stands outside the render because
 * a function created there would be a new component type each time, and React would mount the
 * image again.
 */
function DiscountIcon() {
  return (
    <Image
      {...identified('img_banner_discountImage')}
      source={images.contractualDiscountIcon}
      resizeMode="contain"
      style={styles.icon}
    />
  );
}

/** Ends a list in which some prices carry the store's contractual discount. */
export function ContractualDiscountBanner({ translate }: { translate: Translations['Translate'] }) {
  const { RedirectToView } = useNavigate();
  return (
    <Banner
      Icon={DiscountIcon}
      title={translate.Product_Contractual_Banner_Text}
      buttonTitle={translate.HomeView_learnmore}
      onPress={() => RedirectToView(views.faq)}
      bannerContainerStyle={styles.banner}
      testID="vw_banner"
    />
  );
}
