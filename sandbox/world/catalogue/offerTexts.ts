/*
 * Writes what a shop owner reads about an offer: title, terms, tag and brand, in each language of
 * the market. `textsOf` takes a pair of templates from `wording` by the offer's type, and for each
 * locale `blanksOf` supplies the values that go into their braces. Names of goods depend on the
 * language and amounts on the market, so the values are gathered anew for every locale. The
 * templates, the offer's fields and `blanksOf` must agree on the names of the blanks.
 */
import { inLanguages, type Say, type Text, written } from '@sandbox/world/languages';
import type { World } from '@sandbox/world/world';

import { CountrySiteId } from '@/config/markets';
import { moneyFormatter } from '@/pricing/money';
import { PromotionType } from '@/pricing/promotions/vocabulary';

import { roundSum } from './marketTerms';
import { fullName, type Offer } from './offers';

/**
 * The names in braces are keys of what `blanksOf` returns, so they stay the same in every
 * language, while their place is free: Turkish writes `%{percent}`, and Chinese puts `{what}`
 * first. A name that `blanksOf` does not know would be written as "undefined". `{amount}` arrives
 * with its currency, so no template adds one.
 */
const titles = {
  gift: inLanguages(
    'Buy {buy}, get 1 free|Compra {buy} + 1 gratis|Kup {buy} + 1 gratis|Compre {buy} e ganhe 1|La {buy}, încă 1 gratuit|Купите {buy} — 1 в подарок|ซื้อ {buy} แถม 1|{buy} al, 1 bedava|买{buy}送1',
  ),
  choice: inLanguages(
    'Choose your gift|Elige tu regalo|Wybierz swój prezent|Escolha o seu brinde|Alege-ți cadoul|Выберите подарок|เลือกของแถมได้เอง|Hediyenizi seçin|赠品任您选',
  ),
  together: inLanguages(
    'Better together|Mejor juntos|Razem taniej|Juntos é melhor|Mai bine împreună|Вместе выгоднее|ซื้อคู่คุ้มกว่า|Birlikte daha kazançlı|搭配更划算',
  ),
  amount: inLanguages(
    'A gift from {amount}|Regalo desde {amount}|Prezent od {amount}|Brinde desde {amount}|Un cadou de la {amount}|Подарок от {amount}|รับของแถมเมื่อซื้อครบ {amount}|{amount} ve üzerine hediye|满{amount}有赠品',
  ),
  percent: inLanguages(
    '{percent}% off: {what}|{percent}% de descuento: {what}|{percent}% rabatu: {what}|{percent}% de desconto: {what}|{percent}% reducere: {what}|Скидка {percent}%: {what}|ลด {percent}%: {what}|%{percent} indirim: {what}|{what}优惠{percent}%',
  ),
  tiers: inLanguages(
    'Up to {percent}% off {what}|Hasta {percent}% de descuento en {what}|Do {percent}% rabatu na {what}|Até {percent}% de desconto em {what}|Până la {percent}% reducere la {what}|Скидка до {percent}% на {what}|{what} ลดสูงสุด {percent}%|{what}: %{percent} indirime kadar|{what}最高优惠{percent}%',
  ),
  points: inLanguages(
    '{points} extra points|{points} puntos extra|{points} dodatkowych punktów|{points} pontos extra|{points} de puncte în plus|{points} бонусных баллов|รับเพิ่ม {points} คะแนน|{points} ekstra puan|额外{points}积分',
  ),
};

const giftTag = inLanguages('Gift|Regalo|Prezent|Brinde|Cadou|Подарок|ของแถม|Hediye|赠品');

/** What fits on a tag. */
function tagOf(offer: Offer, say: Say): string {
  // The order of these checks matters. Offers with a percentage or points can have a `buy` as
  // well, so `buy` comes last: 10 percent off from 5 pieces must give "-10%" and not "5 + 1". Of
  // the tiers the last one counts, so they have to be listed from small to large, and there must
  // be at least one. Offers with none of these fields, such as a gift from a certain amount, get
  // the word for a gift.
  if ('tiers' in offer) return `-${offer.tiers.at(-1)?.[1]}%`;
  if ('percent' in offer) return `-${offer.percent}%`;
  if ('points' in offer) return `+${offer.points}`;
  return 'buy' in offer ? `${offer.buy} + 1` : say(giftTag);
}

/**
 * The wordings for goods bought together have no `{buy}`, because `{what}` already names the whole
 * combination. `percent` and `tiers` do not name the goods at all and rely on the title for that.
 * `welcome` has a second argument that replaces the Portuguese text for Brazil, where the word for
 * an app takes another article.
 */
const terms = {
  gift: inLanguages(
    'For every {buy} × {what} you get 1 × {gift} for free.|Por cada {buy} × {what} recibes gratis 1 × {gift}.|Za każde {buy} × {what} dostajesz gratis 1 × {gift}.|A cada {buy} × {what}, ganhe 1 × {gift}.|La fiecare {buy} × {what} primești gratuit 1 × {gift}.|За каждые {buy} × {what} — в подарок 1 × {gift}.|ซื้อ {what} ทุก {buy} รายการ รับฟรี {gift} 1 รายการ|Her {buy} × {what} için 1 × {gift} bedava.|每购买{buy} × {what}，赠送1 × {gift}。',
  ),
  giftTogether: inLanguages(
    'Order {what} and get 1 × {gift} for free.|Pide {what} y recibe gratis 1 × {gift}.|Zamów {what} i odbierz gratis 1 × {gift}.|Peça {what} e ganhe 1 × {gift}.|Comandă {what} și primești gratuit 1 × {gift}.|Закажите {what} и получите в подарок 1 × {gift}.|สั่ง {what} รับฟรี {gift} 1 รายการ|{what} sipariş edin, 1 × {gift} bedava.|订购{what}，赠送1 × {gift}。',
  ),
  amount: inLanguages(
    '{what}: spend {amount} and get 1 × {gift} for free.|{what}: compra {amount} y recibe gratis 1 × {gift}.|{what}: wydaj {amount} i odbierz gratis 1 × {gift}.|{what}: compre {amount} e ganhe 1 × {gift}.|{what}: cumpără de {amount} și primești gratuit 1 × {gift}.|{what}: закажите на {amount} и получите в подарок 1 × {gift}.|{what}: ซื้อครบ {amount} รับฟรี {gift} 1 รายการ|{what}: {amount} tutarında alın, 1 × {gift} bedava.|{what}：满{amount}赠送1 × {gift}。',
  ),
  percent: inLanguages(
    'Order {buy} or more and save {percent}%.|Pide {buy} o más y ahorra un {percent}%.|Zamów co najmniej {buy} i oszczędź {percent}%.|Peça {buy} ou mais e pague menos {percent}%.|Comandă cel puțin {buy} și economisești {percent}%.|Закажите от {buy} шт. и сэкономьте {percent}%.|สั่งตั้งแต่ {buy} รายการ ลด {percent}%|En az {buy} adet alın, %{percent} kazanın.|订购{buy}件及以上，立省{percent}%。',
  ),
  percentTogether: inLanguages(
    'Order {what} and save {percent}%.|Pide {what} y ahorra un {percent}%.|Zamów {what} i oszczędź {percent}%.|Peça {what} e pague menos {percent}%.|Comandă {what} și economisești {percent}%.|Закажите {what} и сэкономьте {percent}%.|สั่ง {what} ลด {percent}%|{what} sipariş edin, %{percent} kazanın.|订购{what}，立省{percent}%。',
  ),
  tiers: inLanguages(
    'The more you order, the more you save: {tiers}.|Cuanto más pides, más ahorras: {tiers}.|Im więcej zamawiasz, tym więcej oszczędzasz: {tiers}.|Quanto mais pedir, maior o desconto: {tiers}.|Cu cât comanzi mai mult, cu atât economisești: {tiers}.|Чем больше заказ, тем больше скидка: {tiers}.|ยิ่งสั่งมาก ยิ่งลดมาก: {tiers}|Ne kadar çok alırsanız o kadar kazanırsınız: {tiers}.|买得越多，省得越多：{tiers}。',
  ),
  points: inLanguages(
    'For every {buy} × {what} you earn {points} extra points.|Por cada {buy} × {what} ganas {points} puntos extra.|Za każde {buy} × {what} dostajesz {points} dodatkowych punktów.|A cada {buy} × {what}, ganhe {points} pontos extra.|La fiecare {buy} × {what} câștigi {points} de puncte în plus.|За каждые {buy} × {what} — {points} бонусных баллов.|ซื้อ {what} ทุก {buy} รายการ รับเพิ่ม {points} คะแนน|Her {buy} × {what} için {points} ekstra puan.|每购买{buy} × {what}，额外获得{points}积分。',
  ),
  priceCut: inLanguages(
    'The discount is already in the price.|El descuento ya está incluido en el precio.|Rabat jest już wliczony w cenę.|O desconto já está incluído no preço.|Reducerea este deja inclusă în preț.|Скидка уже учтена в цене.|ราคานี้รวมส่วนลดแล้ว|İndirim fiyata dahildir.|价格已含优惠。',
  ),
  welcome: inLanguages(
    'For your first order in the app.|En tu primer pedido en la app.|Na pierwsze zamówienie w aplikacji.|No seu primeiro pedido na app.|La prima ta comandă în aplicație.|На первый заказ в приложении.|สำหรับคำสั่งซื้อแรกในแอป|Uygulamadaki ilk siparişinize özel.|限应用内首单。',
    { pt_BR: 'No seu primeiro pedido no app.' },
  ),
};

/**
 * The record type demands a pair for every promotion type, so a new type does not compile until it
 * has one. The compiler does not check the blanks: an offer of that type must bring each value
 * that its two templates name, either as a field or through `blanksOf`. Types may share a
 * template, as the fixed and the welcome discount share a title and differ in their terms.
 */
const wording: Readonly<Record<PromotionType, readonly [title: Text, terms: Text]>> = {
  [PromotionType.BUYXGETY]: [titles.gift, terms.gift],
  [PromotionType.ProductListDiscount]: [titles.gift, terms.gift],
  [PromotionType.BuyXGetYFromList]: [titles.choice, terms.gift],
  [PromotionType.ProductCombinationDiscount]: [titles.together, terms.giftTogether],
  [PromotionType.BuyXAmountGetYItem]: [titles.amount, terms.amount],
  [PromotionType.FixedPercentDiscount]: [titles.percent, terms.percent],
  [PromotionType.LayeredDiscount]: [titles.tiers, terms.tiers],
  [PromotionType.LayeredAndPercentageDiscount]: [titles.together, terms.percentTogether],
  [PromotionType.BxGyPoints]: [titles.points, terms.points],
  [PromotionType.FIXED]: [titles.percent, terms.priceCut],
  [PromotionType.WelcomeDiscount]: [titles.percent, terms.welcome],
};

/** Writes amounts as the market's app does. */
export const moneyTextOf = ({ market, featureFlags }: World) =>
  moneyFormatter({
    siteId: CountrySiteId[market],
    currencyType: featureFlags['Config.CurrencyType'],
    currencyCode: featureFlags['Config.CurrencyCode'],
    leading: featureFlags['Config.CurrencyOnLeading'] === 'true',
  }).currencyFormat;

function blanksOf(world: World, offer: Offer, say: Say, locale: string): Readonly<Record<string, unknown>> {
  const giftName = (key: string) => fullName(key)(say, locale);
  // The offer's own fields come first, so `buy`, `points` and a plain `percent` pass through as
  // they are, and the later entries replace raw values with readable ones: a gift's key becomes
  // its name, and several gifts are joined with a slash. Tiers of 5% from 3 and 10% from 6 become
  // "3+ → 5%, 6+ → 10%", with 10 as `percent`. An entry whose field the offer lacks spreads
  // `false`, which adds nothing.
  return {
    ...offer,
    what: offer.scope.name(say, locale),
    ...('gift' in offer && { gift: giftName(offer.gift) }),
    ...('gifts' in offer && { gift: offer.gifts.map(giftName).join(' / ') }),
    ...('euros' in offer && { amount: moneyTextOf(world)(roundSum(world.market, offer.euros)) }),
    ...('tiers' in offer && {
      percent: offer.tiers.at(-1)?.[1],
      tiers: offer.tiers.map(([buy, percent]) => `${buy}+ → ${percent}%`).join(', '),
    }),
  };
}

/** What an offer is called and what it asks for, by language. */
export function textsOf(world: World, offer: Offer) {
  const filled = (text: Text) =>
    written(world.market, (say, locale) => {
      const blanks = blanksOf(world, offer, say, locale);
      // A function supplies the replacement, since in a replacement string a `$`, as some
      // currencies have it, could be read as a pattern. "Buy {buy}, get 1 free" with a `buy` of 5
      // becomes "Buy 5, get 1 free". Values that were put in are not searched for blanks again.
      return say(text).replace(/\{(\w+)\}/g, (_, name: string) => String(blanks[name]));
    });
  const [title, conditions] = wording[offer.type];
  // The brand is that of the first article in the offer's scope and reads the same in every
  // language; without one, the translated name of the scope stands in.
  return {
    title: filled(title),
    terms: filled(conditions),
    tag: written(world.market, say => tagOf(offer, say)),
    brand: written(world.market, (say, locale) => offer.scope.articles[0]?.brand ?? offer.scope.name(say, locale)),
  };
}
