/*
 * Replaces two texts about closing an account with markup, each only where a feature of the market
 * asks for it. The result is laid over the common texts of the language, so an empty one leaves
 * them as they are.
 */
import { inLanguages, textIn } from '@sandbox/world/languages';

import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { CountrySiteId, type Market } from '@/config/markets';

/**
 * Also the key under which the language's own farewell is looked up, to be wrapped rather than
 * replaced.
 */
const farewell = 'Account.account_come_back_msg';
const question = 'Account.delete_account_subtitle';

const website = inLanguages(
  'Our website|Nuestra web|Nasza strona|O nosso site|Site-ul nostru|Наш сайт|เว็บไซต์ของเรา|Web sitemiz|我们的网站',
);
const privacy = inLanguages(
  'Privacy policy|Política de privacidad|Polityka prywatności|Política de privacidade|Politica de confidențialitate|Политика конфиденциальности|นโยบายความเป็นส่วนตัว|Gizlilik politikası|隐私政策',
);

/**
 * In English whatever the language asked for.
 */
const longQuestion = `<p>Points that are left expire with your account: <a href="dalveroconsumer://app/PointsBreakdown">see your points</a> before you go.</p>
<p>Orders that you have placed are still delivered and invoiced. Rewards that you have redeemed stay yours.</p>
<p>We keep invoices as long as the law asks us to, and delete everything else. This can't be undone.</p>`;

/** The texts about closing an account, for the markets that draw them as markup. */
export function accountWording(market: Market, language: string, texts: Readonly<Record<string, string>>) {
  const siteId = CountrySiteId[market];
  // One link is a full web address and the other the bare word "gdpr", so the app meets both
  // forms.
  const links = `<a href="https://www.dalvero.example">${textIn(market, language, website)}</a> · <a href="gdpr">${textIn(market, language, privacy)}</a>`;
  return {
    ...(addFeatureForCountry('showGDPRPopUpAtDeleteAccountModal', siteId) && {
      [farewell]: `<p>${texts[farewell]}</p><p>${links}</p>`,
    }),
    ...(addFeatureForCountry('showScrollableDeleteAccoutDescription', siteId) && { [question]: longQuestion }),
  };
}
