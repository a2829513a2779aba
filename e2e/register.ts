import type { Site } from '@sandbox/serving/site';
import type { Page } from 'playwright-core';

import { lastCode } from './landmarks';

/** The first shop of a newcomer; the third one has five. */
export function shopOf({ world }: Site, index = 0) {
  const newcomer = world.newcomers[index];
  if (!newcomer) throw new Error(`${world.market} has no such newcomer.`);
  const { storeId, taxId = '', mobile = '' } = newcomer.stores[0];
  return { storeId, taxId, mobile, invoiceNumber: newcomer.invoiceNumber };
}

/** From the landing page. */
export const openRegistration = (page: Page) =>
  page
    .getByTestId(/^btn_register_(text|container)$/)
    .first()
    .click();

/** Types the last one that was sent, once the dialog asks for it. */
export async function typeCode(page: Page, site: Site, code?: string) {
  const field = page.getByTestId('txt_default_number_input_field_code');
  await field.waitFor();
  await field.fill(code ?? lastCode(site));
  await page.getByTestId('pop_verify_default__btn_verify').click();
}

export async function choosePassword(page: Page, password = 'Crisps2025!') {
  await page.getByTestId('txt_create_password').fill(password);
  await page.getByTestId('txt_create_confirm_password').fill(password);
  await page.getByTestId('btn_create_password').click();
}
