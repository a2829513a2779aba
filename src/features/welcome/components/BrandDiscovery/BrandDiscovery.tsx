/*
 * Shows brand logos in a wrapping grid under a wavy heading, at first only a few, with a text
 * button that switches between the short and the full list. Whether the list is expanded is local
 * state, so it starts collapsed on each mount.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { WavyBorder } from '@/components/molecules/WavyBorder';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { ContentItem } from '@/state/global/types';

import { styles } from './styles';

/** How many logos show before the user asks for the rest. */
const fewBrands = 4;

/** The logos of the brands that can be ordered. */
export function BrandDiscovery({ brandImages = [] }: { brandImages?: ContentItem['images'] }) {
  const { Translate } = useTranslate();
  const [isExpanded, setExpanded] = useState(false);
  // With 4 brands or fewer the slice already holds them all and no button appears; with 5, four
  // logos show and the button reveals the fifth. The choice is derived on each render, so a list
  // that arrives later needs no reset.
  const shown = isExpanded ? brandImages : brandImages.slice(0, fewBrands);

  return (
    <>
      {brandImages.length > 0 && (
        <View {...identified('vw_wavyborder_brand_discovery')}>
          <WavyBorder title={Translate.WelcomeView_our_brands} />
        </View>
      )}
      <View style={styles.grid}>
        {shown.map(({ id, image }) => (
          <FastImage key={id} imagePath={image} imageWrapperStyle={styles.logo} testID={id} />
        ))}
      </View>
      <View {...identified('vw_buttonContainer_brandDiscovery')} style={styles.toggle}>
        {brandImages.length > fewBrands && (
          <Button
            isTextButton
            title={isExpanded ? Translate.WelcomeView_see_less : Translate.WelcomeView_see_more_brands}
            onPress={() => setExpanded(!isExpanded)}
            numberOfLines={2}
            testID="vw_btn_showall_brands"
          />
        )}
      </View>
    </>
  );
}
