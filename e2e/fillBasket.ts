import type { Site } from '@sandbox/serving/site';
import { articleOf, categories } from '@sandbox/world/catalogue/range';
import type { Page } from 'playwright-core';

import { ProductsType } from '@/pricing/basket/warehouses';

import { atLeisure } from './openApp';

/** Screens stay mounted behind the one in front. */
export const shown = (page: Page, id: string | RegExp) => page.getByTestId(id).filter({ visible: true });

/** Waits until the basket's tab shows this many pieces. */
export const badge = (page: Page, pieces: number) =>
  page.getByTestId('vw_animatable_BasketTab').getByText(String(pieces), { exact: true }).waitFor();

/** From any tab, through the catalogue, by brand, by snacks and beverages, or in the first of a market's categories. */
export async function addToBasket(page: Page, key: string, quantity: number) {
  const { id, subCategoryId, category } = articleOf(key);
  await page.getByTestId('OrderTab').click();
  await atLeisure(page);
  const type = shown(
    page,
    `btn_category_selection_card_${categories[category].type === ProductsType.SNACKS ? 'snacks' : 'beverages'}`,
  );
  const brand = shown(page, new RegExp(`^pressable_brand_card_(bbv_brandCard_)?${subCategoryId}$`));
  await type.or(brand).or(shown(page, 'vw_category_card_container_1')).first().click();

  const list = shown(page, 'vw_flatlist_product_catalogue');
  const card = list.getByTestId(`vw_product_info_container_${id}`);
  await list
    .getByTestId(/^vw_product_info_container_/)
    .first()
    .waitFor();
  for (let screens = 0; screens < 40 && !(await card.isVisible()); screens += 1) {
    await list.evaluate(element => element.scrollBy(0, 500));
    await page.waitForTimeout(150);
  }
  await card.getByTestId(`product_info_add_to_basket_btn${id}`).click();
  await card.getByRole('textbox').fill(String(quantity));
  await card.getByRole('textbox').blur();
}

/** From any tab through the basket's checks, past the product that they suggest, until the checkout has loaded. */
export async function openCheckout(page: Page) {
  await page.getByTestId('BasketTab').click();
  await shown(page, 'checkout_button').click();
  const checkout = shown(page, 'vw_checkout_view_container');
  const notNow = page.getByTestId('btn_NotNowThanks');
  await checkout.or(notNow).first().waitFor();
  if (await notNow.isVisible()) await notNow.click();
  await checkout.getByTestId('btn_header_left').click({ trial: true });
}

/** For `before`: in Mexico and Chile the choice of a category would fill the basket with its suggested order. */
export function withoutSuggestedOrders({ site }: { site: Site }) {
  site.world.featureFlags['Config.KVD_URL'] = 'false';
}
