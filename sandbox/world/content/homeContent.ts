/*
 * Builds the content for a store's first screen: announcement cards followed by clickable banners,
 * in the form the app receives. The cards are constants holding their text in several languages,
 * and the exported function picks and orders them for one market, asking the feature flags about
 * the club card and a table about the seasonal one. Each chosen card is then turned into a sent
 * item, with its texts passed through the market's locales and its picture name resolved. Position
 * in the assembled array becomes the display order, so moving a card in the code moves it on the
 * screen.
 */
import { createFeatureFlags } from '@sandbox/world/flags/featureFlags';
import { byLocale, type Text } from '@sandbox/world/languages';

import { permissions } from '@/config/constants/stores';
import { ContentTag } from '@/config/content/contentTags';
import type { ByMarket, Market } from '@/config/markets';
import { Banner_LANDING_PAGE } from '@/features/home/landingPages';
import type { SentContent } from '@/state/global/types';

import { clubLists, clubPictures } from './clubContent';
import { picture } from './picture';

/**
 * These values are used as plain tags beside the content tags. Each of the four banners carries
 * two of the three, and nothing here filters by them: every market is sent all four banners, tags
 * included.
 */
const { CE, DO, CEDO } = permissions;

/**
 * The form in which cards are written here, before a market is known. It holds all languages at
 * once and a picture by name; homeContent turns it into SentContent, adding what doesn't differ by
 * card, such as the version number, and what depends on position, such as the display order.
 */
interface Card {
  /**
   * Also becomes the id of the card's first image. It must be unique among the cards, because
   * homeContent recognises the club card by comparing ids: a second card with the id
   * 'loyalty-club' would be given the club's pictures and lists too.
   */
  id: string;
  /**
   * Passed on by reference, not copied, so the sent item and the constant share one array.
   * Changing the tags of a returned item would change them for later calls as well.
   */
  tags: string[];
  /**
   * A name that homeContent hands to picture(), not a path or an address. Two cards may use the
   * same one: 'banner-rewards' serves both the club card and the rewards banner, and their images
   * still differ in id, because that comes from the card.
   */
  picture: string;
  /** The app has colours for cards without any. */
  colours?: { background: string; text: string };
  /**
   * Set on the banners only; on the announcement cards it stays undefined and is sent that way.
   * The type is a plain string, so the compiler won't notice a mistyped literal: take the value
   * from Banner_LANDING_PAGE.
   */
  landingPage?: string;
  /**
   * The cards here are written in nine languages. Text also accepts a pt_BR entry, as the legal
   * texts show, and it may be left out, as it is on every card. byLocale makes the choice for the
   * market, so a card never deals with markets itself.
   */
  title: Text;
  /**
   * Goes through byLocale just as the title does. Give both the same set of languages, so that a
   * card doesn't end up with a title in one language and no matching content.
   */
  content: Text;
}

/**
 * Heads the list in every market, with display order 1. It has no colours, so its parameters are
 * sent as undefined and the app falls back on its own.
 */
const newProducts: Card = {
  id: 'new-products',
  tags: [ContentTag.ANNOUNCEMENTS],
  picture: 'banner-new-products',
  title: {
    en: 'New on the shelf',
    es: 'Novedades en el estante',
    pl: 'Nowości na półce',
    pt: 'Novidades na prateleira',
    ro: 'Noutăți la raft',
    ru: 'Новинки на полке',
    th: 'สินค้าใหม่บนชั้น',
    tr: 'Raftaki yenilikler',
    zh: '货架新品',
  },
  content: {
    en: 'Order the new snacks and drinks for your store today. Customers ask for them, so put them at eye level.',
    es: 'Pide hoy los nuevos snacks y bebidas para tu tienda. Los clientes preguntan por ellos: colócalos a la altura de los ojos.',
    pl: 'Zamów dziś nowe przekąski i napoje do swojego sklepu. Klienci o nie pytają, więc ustaw je na wysokości oczu.',
    pt: 'Peça hoje os novos snacks e bebidas para a sua loja. Os clientes perguntam por eles: coloque-os à altura dos olhos.',
    ro: 'Comandă azi noile gustări și băuturi pentru magazinul tău. Clienții întreabă de ele, așa că pune-le la nivelul ochilor.',
    ru: 'Закажите новые снеки и напитки для своего магазина уже сегодня. Покупатели о них спрашивают, поэтому ставьте их на уровне глаз.',
    th: 'สั่งขนมและเครื่องดื่มใหม่เข้าร้านของคุณได้วันนี้ ลูกค้าถามหาอยู่เสมอ วางไว้ระดับสายตาได้เลย',
    tr: 'Mağazanız için yeni atıştırmalık ve içecekleri bugün sipariş edin. Müşteriler onları soruyor, göz hizasına yerleştirin.',
    zh: '今天就为您的店铺订购新的零食和饮料。顾客常来询问，请摆在与视线齐平的位置。',
  },
};

/**
 * Second in every market, and the only card with the DELIVERY_BANNER tag, which it carries in
 * addition to the general announcement tag. Its colours become three parameters: background
 * '#0060B6', then '#FFFFFF' once for the title and once for the description.
 */
const nextDelivery: Card = {
  id: 'next-delivery',
  tags: [ContentTag.ANNOUNCEMENTS, ContentTag.DELIVERY_BANNER],
  picture: 'banner-delivery',
  colours: { background: '#0060B6', text: '#FFFFFF' },
  title: {
    en: 'Your next delivery is close',
    es: 'Tu próxima entrega está cerca',
    pl: 'Następna dostawa już blisko',
    pt: 'A sua próxima entrega está perto',
    ro: 'Următoarea livrare e aproape',
    ru: 'Скоро следующая доставка',
    th: 'รอบส่งถัดไปใกล้มาถึงแล้ว',
    tr: 'Bir sonraki teslimat yaklaşıyor',
    zh: '下一次配送即将到来',
  },
  content: {
    en: 'Order in time, and everything comes with the next round. You see the day before you confirm.',
    es: 'Haz tu pedido a tiempo y todo llegará con la próxima ruta. Verás el día antes de confirmar.',
    pl: 'Złóż zamówienie na czas, a wszystko przyjedzie najbliższym kursem. Dzień dostawy zobaczysz, zanim potwierdzisz.',
    pt: 'Faça o pedido a tempo e tudo chega na próxima rota. Antes de confirmar, veja o dia da entrega.',
    ro: 'Comandă la timp și totul ajunge cu următoarea cursă. Vezi ziua livrării înainte să confirmi.',
    ru: 'Оформите заказ вовремя, и всё приедет ближайшим рейсом. День доставки вы увидите до подтверждения.',
    th: 'สั่งให้ทันเวลา แล้วรับของพร้อมรอบส่งถัดไป ดูวันส่งได้ก่อนยืนยัน',
    tr: 'Zamanında sipariş verin, hepsi ilk seferle gelsin. Teslimat gününü onaylamadan önce görürsünüz.',
    zh: '及时下单，商品随下一趟车送达。确认前即可看到送达日期。',
  },
};

/**
 * Shown in the markets that the seasonal table maps to it, nine of the fifteen. It shares one
 * place on the screen with filmNight, so a market gets one of the two and never both. Which one it
 * gets depends on the table alone: no date is looked at.
 */
const summer: Card = {
  id: 'summer-drinks',
  tags: [ContentTag.ANNOUNCEMENTS],
  picture: 'banner-summer-drinks',
  colours: { background: '#0B6E99', text: '#FFFFFF' },
  title: {
    en: 'Summer on the shelf',
    es: 'El verano, en tu estante',
    pl: 'Lato na półce',
    pt: 'Verão na prateleira',
    ro: 'Vara la raft',
    ru: 'Лето на полке',
    th: 'รับหน้าร้อนให้เต็มชั้น',
    tr: 'Rafta yaz havası',
    zh: '夏日货架',
  },
  content: {
    en: 'Cold drinks sell best now. Stock up before the next hot day. Keep one cold shelf for water and lemonade.',
    es: 'Las bebidas frías son las que más se venden. Prepárate para el próximo día de calor. Reserva un estante frío para el agua y la limonada.',
    pl: 'Zimne napoje sprzedają się teraz najlepiej. Uzupełnij zapas przed kolejnym upałem. Jedną zimną półkę przeznacz na wodę i lemoniadę.',
    pt: 'As bebidas geladas são as que mais vendem agora. Abasteça antes do próximo dia de calor. Reserve uma prateleira fria para água e limonada.',
    ro: 'Băuturile reci se vând acum cel mai bine. Fă-ți stocul înainte de următoarea zi caldă. Păstrează un raft rece pentru apă și limonadă.',
    ru: 'Холодные напитки сейчас продаются лучше всего. Пополните запас до следующего жаркого дня. Отведите одну холодную полку под воду и лимонад.',
    th: 'ช่วงนี้เครื่องดื่มเย็นขายดีที่สุด เติมสต็อกก่อนวันร้อนถัดไป เว้นชั้นแช่เย็นไว้สำหรับน้ำเปล่าและน้ำมะนาว',
    tr: 'Şimdi en çok soğuk içecekler satılıyor. Bir sonraki sıcak günden önce stoklayın. Soğuk raflardan birini su ve limonataya ayırın.',
    zh: '冷饮正当热销，趁下一个热天到来前备足货。留一层冷柜给水和柠檬汽水。',
  },
};

/**
 * The other choice for the seasonal place, used by the six remaining markets in the table. It has
 * the same shape and tag as the summer card, so swapping one for the other changes neither the
 * number of cards nor the display order of those that follow.
 */
const filmNight: Card = {
  id: 'film-night',
  tags: [ContentTag.ANNOUNCEMENTS],
  picture: 'banner-film-night',
  colours: { background: '#2B1B5A', text: '#FFFFFF' },
  title: {
    en: 'Film night sells snacks',
    es: 'Noche de cine, noche de snacks',
    pl: 'Wieczór filmowy to przekąski',
    pt: 'Noite de cinema pede snacks',
    ro: 'Seara de film cere gustări',
    ru: 'Вечер кино — время снеков',
    th: 'คืนดูหนังต้องมีขนม',
    tr: 'Film gecesi, atıştırmalık gecesi',
    zh: '电影之夜，零食热卖',
  },
  content: {
    en: 'Put popcorn, crisps and cola side by side, and they leave the store together. Friday evening is the best time.',
    es: 'Pon juntas las palomitas, las patatas fritas y la cola, y saldrán juntas de la tienda. El viernes por la tarde es el mejor momento.',
    pl: 'Postaw popcorn, chipsy i colę obok siebie, a klienci wezmą je razem. Najlepiej w piątek wieczorem.',
    pt: 'Ponha pipocas, batatas fritas e cola lado a lado, e os clientes levam tudo junto. Sexta à noite é o melhor momento.',
    ro: 'Pune popcornul, chipsurile și cola alături, iar clienții le vor lua împreună. Vineri seara e cel mai bun moment.',
    ru: 'Поставьте попкорн, чипсы и колу рядом, и покупатели возьмут всё вместе. Лучшее время — вечер пятницы.',
    th: 'วางป๊อปคอร์น มันฝรั่งทอด และโคล่าไว้ด้วยกัน ลูกค้าจะหยิบไปพร้อมกัน เย็นวันศุกร์ขายดีที่สุด',
    tr: 'Patlamış mısırı, cipsi ve kolayı yan yana koyun, müşteriler hepsini birlikte alsın. En iyi zaman cuma akşamı.',
    zh: '把爆米花、薯片和可乐摆在一起，顾客会一并带走。周五傍晚效果最好。',
  },
};

/**
 * Sent only where the club's feature flag is on. It is the one card that homeContent treats
 * specially: by its id it receives further pictures and the lists from clubContent, both made for
 * the market. The checks read club.id instead of repeating the text, so the id can be changed here
 * without touching them. Its dark text on a light background is the reverse of the other coloured
 * cards; since one text colour serves both title and description, it has to be readable for both.
 */
const club: Card = {
  id: 'loyalty-club',
  tags: [ContentTag.ANNOUNCEMENTS, ContentTag.LOYALTY_CLUB],
  picture: 'banner-rewards',
  colours: { background: '#FFE14A', text: '#171717' },
  title: {
    en: 'Welcome to the Lumora club',
    es: 'Te damos la bienvenida al club Lumora',
    pl: 'Witamy w klubie Lumora',
    pt: 'Boas-vindas ao clube Lumora',
    ro: 'Bine ai venit în clubul Lumora',
    ru: 'Добро пожаловать в клуб Lumora',
    th: 'ยินดีต้อนรับสู่คลับ Lumora',
    tr: 'Lumora kulübüne hoş geldiniz',
    zh: '欢迎加入 Lumora 俱乐部',
  },
  content: {
    en: 'Members earn more points with every order. See what else is in it for your store.',
    es: 'Los socios suman más puntos con cada pedido. Mira qué más hay para tu tienda.',
    pl: 'Członkowie zbierają więcej punktów za każde zamówienie. Zobacz, co jeszcze czeka na Twój sklep.',
    pt: 'Os membros ganham mais pontos com cada pedido. Veja o que mais há para a sua loja.',
    ro: 'Membrii adună mai multe puncte cu fiecare comandă. Vezi ce altceva primește magazinul tău.',
    ru: 'Участники получают больше баллов за каждый заказ. Узнайте, что ещё получит ваш магазин.',
    th: 'สมาชิกได้คะแนนมากขึ้นทุกคำสั่งซื้อ ดูว่าร้านของคุณจะได้อะไรอีก',
    tr: 'Üyeler her siparişte daha çok puan kazanır. Mağazanızı başka neler bekliyor, görün.',
    zh: '会员每笔订单可获得更多积分。看看您的店铺还能获得什么。',
  },
};

/**
 * Always the last four items, in this order. Their display order isn't fixed, because the club
 * card before them may be absent: 'crisps-offer' is number 5 in a market with the club and number
 * 4 without it, and 'all-products' is number 8 or 7. A banner added here needs the CLICKABLEBANNER
 * tag and a landing page like its neighbours, and it reaches all markets at once.
 */
const banners: Card[] = [
  {
    id: 'crisps-offer',
    tags: [ContentTag.CLICKABLEBANNER, DO, CEDO],
    picture: 'banner-crisps-offer',
    colours: { background: '#B3261E', text: '#FFFFFF' },
    landingPage: Banner_LANDING_PAGE.OrderPromotionsForYouPage,
    title: {
      en: 'Crisps for less',
      es: 'Más snacks por menos',
      pl: 'Chipsy w lepszej cenie',
      pt: 'Mais snacks por menos',
      ro: 'Chipsuri la preț mai mic',
      ru: 'Чипсы дешевле',
      th: 'มันฝรั่งทอดราคาดีกว่า',
      tr: 'Cipslerde daha iyi fiyat',
      zh: '薯片更优惠',
    },
    content: {
      en: 'Buy more bags of your favourites and pay less for each. All tastes count, also mixed.',
      es: 'Compra más bolsas de tus favoritos y paga menos por cada una. Valen todos los sabores, también combinados.',
      pl: 'Kup więcej paczek ulubionych smaków i zapłać mniej za każdą. Liczą się wszystkie smaki, także mieszane.',
      pt: 'Compre mais pacotes dos seus favoritos e pague menos por cada um. Valem todos os sabores, também misturados.',
      ro: 'Cumpără mai multe pungi preferate și plătești mai puțin pentru fiecare. Se pun toate aromele, și combinate.',
      ru: 'Берите больше пачек любимых вкусов и платите меньше за каждую. Считаются все вкусы, можно вместе.',
      th: 'ซื้อรสที่ชอบหลายถุงขึ้น จ่ายต่อถุงน้อยลง ใช้ได้กับทุกรส ซื้อคละรสก็ได้',
      tr: 'Sevilen çeşitlerden daha çok alın, paket başına daha az ödeyin. Tüm çeşitler geçerli, karışık da olur.',
      zh: '多买心仪口味，每袋更省钱。所有口味都参加，可混搭。',
    },
  },
  {
    id: 'rewards',
    tags: [ContentTag.CLICKABLEBANNER, CE, CEDO],
    picture: 'banner-rewards',
    landingPage: Banner_LANDING_PAGE.BasketRewardCataloguePage,
    title: {
      en: 'Rewards for your store',
      es: 'Recompensas para tu tienda',
      pl: 'Nagrody dla Twojego sklepu',
      pt: 'Recompensas para a sua loja',
      ro: 'Recompense pentru magazinul tău',
      ru: 'Награды для вашего магазина',
      th: 'ของรางวัลสำหรับร้านคุณ',
      tr: 'Mağazanıza ödüller',
      zh: '为店铺准备的奖励',
    },
    content: {
      en: 'Swap your points for something useful, from a kettle to a voucher. New ones arrive every month.',
      es: 'Cambia tus puntos por algo útil, desde un hervidor hasta un vale. Cada mes llegan nuevas.',
      pl: 'Wymień punkty na coś przydatnego, od czajnika po bon. Co miesiąc pojawiają się nowe.',
      pt: 'Troque os seus pontos por algo útil, da chaleira ao vale. Todos os meses há novidades.',
      ro: 'Schimbă punctele pe ceva util, de la fierbător la voucher. În fiecare lună apar altele noi.',
      ru: 'Обменяйте баллы на полезное, от чайника до сертификата. Новые появляются каждый месяц.',
      th: 'แลกคะแนนเป็นของใช้ดี ๆ ตั้งแต่กาต้มน้ำถึงบัตรกำนัล มีของใหม่ทุกเดือน',
      tr: 'Puanlarınızı işe yarar bir şeyle değiştirin: su ısıtıcısı ya da hediye çeki. Her ay yenileri ekleniyor.',
      zh: '用积分兑换实用好物，从水壶到代金券。每月上新。',
    },
  },
  {
    id: 'more-points',
    tags: [ContentTag.CLICKABLEBANNER, CE, CEDO],
    picture: 'banner-points',
    colours: { background: '#3B1E87', text: '#FFFFFF' },
    landingPage: Banner_LANDING_PAGE.AccountPointsBreakdownPage,
    title: {
      en: 'Every order earns points',
      es: 'Cada pedido suma puntos',
      pl: 'Każde zamówienie to punkty',
      pt: 'Cada pedido vale pontos',
      ro: 'Fiecare comandă aduce puncte',
      ru: 'Баллы за каждый заказ',
      th: 'ทุกคำสั่งซื้อได้คะแนน',
      tr: 'Her sipariş puan kazandırır',
      zh: '每笔订单都能赚积分',
    },
    content: {
      en: 'See where your points came from, and how many more this month can bring.',
      es: 'Mira de dónde vienen tus puntos y cuántos más puedes sumar este mes.',
      pl: 'Zobacz, skąd masz swoje punkty i ile jeszcze możesz zdobyć w tym miesiącu.',
      pt: 'Veja de onde vieram os seus pontos e quantos mais pode ganhar este mês.',
      ro: 'Vezi de unde vin punctele tale și câte mai poți aduna luna aceasta.',
      ru: 'Посмотрите, за что начислены баллы и сколько ещё можно получить в этом месяце.',
      th: 'ดูว่าคะแนนของคุณมาจากไหน และเดือนนี้รับเพิ่มได้อีกเท่าไร',
      tr: 'Puanlarınızın nereden geldiğini ve bu ay ne kadar daha kazanabileceğinizi görün.',
      zh: '查看您的积分来源，以及本月还能赚取多少。',
    },
  },
  {
    id: 'all-products',
    tags: [ContentTag.CLICKABLEBANNER, CE, DO],
    picture: 'banner-order-on-phone',
    colours: { background: '#0060B6', text: '#FFFFFF' },
    landingPage: Banner_LANDING_PAGE.OrderAllProductsPage,
    title: {
      en: 'Everything in one place',
      es: 'Todo en un solo lugar',
      pl: 'Wszystko w jednym miejscu',
      pt: 'Tudo num só lugar',
      ro: 'Totul într-un singur loc',
      ru: 'Всё в одном месте',
      th: 'ครบทุกอย่างในที่เดียว',
      tr: 'Her şey tek yerde',
      zh: '一站选齐',
    },
    content: {
      en: 'See all snacks and drinks, brand by brand. What you order often stands at the top.',
      es: 'Mira todos los snacks y bebidas, marca por marca. Lo que más pides aparece primero.',
      pl: 'Zobacz wszystkie przekąski i napoje, marka po marce. To, co często zamawiasz, jest na górze.',
      pt: 'Veja todos os snacks e bebidas, marca por marca. O que pede com frequência aparece primeiro.',
      ro: 'Vezi toate gustările și băuturile, marcă cu marcă. Ce comanzi des apare primul.',
      ru: 'Посмотрите все снеки и напитки, бренд за брендом. То, что вы часто заказываете, стоит первым.',
      th: 'ดูขนมและเครื่องดื่มทั้งหมดทีละแบรนด์ สินค้าที่สั่งบ่อยอยู่บนสุด',
      tr: 'Tüm atıştırmalık ve içecekleri marka marka görün. Sık sipariş ettikleriniz en üstte durur.',
      zh: '按品牌浏览全部零食和饮料。常订商品排在最前。',
    },
  },
];

/**
 * One seasonal card for each market. homeContent reads the entry without a fallback and then takes
 * the card apart, so a market without an entry would make the whole list fail, not just leave out
 * this card. Several markets point at the same card object, which works because homeContent builds
 * new items and leaves the cards as they are.
 */
const seasonal: ByMarket<Card> = {
  Colombia: summer,
  Brazil: summer,
  Spain: filmNight,
  Turkey: filmNight,
  Russia: filmNight,
  Portugal: filmNight,
  NewZealand: summer,
  DominicanRepublic: summer,
  Romania: filmNight,
  Mexico: summer,
  MexicoWholesaler: summer,
  Thailand: summer,
  Poland: filmNight,
  Chile: summer,
  Argentina: summer,
};

/** What a store is told on its first screen. */
export function homeContent(market: Market): SentContent[] {
  // Flag values are strings, so the comparison with 'true' is needed: a plain truth test would
  // also accept the string 'false'. Any other value, or a missing flag, leaves the club out. The
  // flags are created anew on each call, for the market that was asked for.
  const hasClub = createFeatureFlags(market)['ClubLoyalty.Program'] === 'true';
  // Order matters here, because the index becomes the display order. The club is spread in as a
  // list of one or none, so its absence leaves no gap and no undefined entry for the map below to
  // trip over. The result has eight cards with the club (three announcements, the seasonal card,
  // four banners) and seven without it.
  const cards = [newProducts, nextDelivery, ...(hasClub ? [club] : []), seasonal[market], ...banners];
  // The card's picture is renamed to name because it would otherwise hide the imported picture
  // function, which is called with it below. place counts from 0 and the display order from 1, so
  // the seasonal card at index 3 is sent as number 4. The card's own image comes first, and only
  // the club adds more behind it; other cards get lists as undefined, not as an empty array.
  // Colours are optional, and the && passes their absence on as undefined parameters.
  return cards.map(({ id, tags, picture: name, colours, landingPage, title, content }, place) => ({
    id,
    tags,
    landingPage,
    displayOrder: place + 1,
    version_number: 1,
    title: byLocale(market, title),
    content: byLocale(market, content),
    images: [{ id, image: picture(name) }, ...(id === club.id ? clubPictures(market) : [])],
    lists: id === club.id ? clubLists(market) : undefined,
    parameters: colours && [
      { key: 'background', value: colours.background },
      { key: 'title_color', value: colours.text },
      { key: 'description_color', value: colours.text },
    ],
  }));
}
