/*
 * Fills a BannerCard with the wording and picture for browsing previous orders. It keeps no state,
 * and the caller decides where the press leads.
 */
import { Button } from '@/components/atoms/Button';
import { AppImagesId } from '@/config/constants/images';
import { useAppImage } from '@/hooks/useAppImage';
import type { Translations } from '@/translations/useTranslation';

import { BannerCard } from './BannerCard';
import { styles } from './styles';

interface EasyOrderBannerProps {
  translate: Translations['Translate'];
  onButtonPress(): void;
}

/** Leads to the store's previous orders. */
export function EasyOrderBanner({ translate, onButtonPress }: EasyOrderBannerProps) {
  // The picture is looked up by its id through the hook, not handed in as a prop as in
  // SuggestedOrderBanner.
  const image = useAppImage().getAppImagesById(AppImagesId.EasyOrderBannerImage);
  return (
    <BannerCard text={translate.Easy_orders_see_prev_orders} image={image} imageStyle={styles.easyPicture}>
      <Button
        title={translate.Easy_orders_browse_orders}
        onPress={() => onButtonPress()}
        mainContainer={styles.buttonBox}
        style={styles.button}
        textStyle={styles.buttonText}
        testID="btn_select"
      />
    </BannerCard>
  );
}
