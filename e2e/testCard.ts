import type { Page } from 'playwright-core';

/** Fills the card form with a card that pays. The form still moves when it appears, and a tap can miss then. */
export async function fillTestCard(page: Page) {
  const form = page.frameLocator('[data-testid="webView_payment_gateway"] iframe');
  while (!(await form.locator('input[name="number"]').inputValue()).startsWith('4242')) {
    await form.getByText('4242 4242 4242 4242').click();
  }
}
