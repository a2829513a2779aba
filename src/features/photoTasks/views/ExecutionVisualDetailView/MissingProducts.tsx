/*
 * Lists the products the recognition missed as ordinary product cards, so that they can be ordered
 * from the task's screen. The ids come from the task, and everything shown about a product comes
 * from the priced catalogue, matched by getMissingProductsData. An id without a catalogue entry
 * therefore produces no card.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/atoms';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { useLanguage } from '@/content/useLanguage';
import { ProductInfoCard } from '@/features/catalogue/components/cards/ProductInfoCard';
import { usePricedProducts } from '@/features/catalogue/hooks/usePricedProducts';
import { getMissingProductsData } from '@/features/photoTasks/rules/result';
import type { VistrelTask } from '@/features/photoTasks/types';
import { useTranslate } from '@/hooks';
import { useAppSelector } from '@/state/hooks';

import { styles } from './styles';

/** What the recognition did not find, to be ordered. It shows as soon as the catalogue is there. */
export function MissingProducts({ missing }: { missing: NonNullable<VistrelTask['missingProducts']> }) {
  const { Translate: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const { catalogue, loadState } = usePricedProducts();
  const permission = useAppSelector(state => state.store.currentStore.permissions);
  // The matching walks the whole catalogue, so it is repeated only when the ids or the catalogue
  // change.
  const products = useMemo(() => getMissingProductsData(missing, catalogue), [missing, catalogue]);
  // This return has to stay below the hooks, since React needs them called in the same order on
  // each render. It hides the heading as well, not just the cards.
  if (loadState !== 'loaded') return null;

  return (
    <>
      <WavyBorder style={styles.border} />
      <Text style={styles.heading} value={texts.Vistrel_rewards_targets_missing_products_title} />
      <Text style={styles.text} value={texts.Vistrel_rewards_targets_missing_products_description} />
      <View testID="vw_missing_products">
        {products.map(product => (
          <ProductInfoCard
            key={product.id}
            data={product}
            translate={texts}
            currentLanguageCode={currentLanguageCode}
            permission={permission}
            noMarging
            isOutsideTabs
            testID={product.id}
          />
        ))}
      </View>
    </>
  );
}
