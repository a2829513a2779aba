/*
 * Holds the headings, questions and answers of the help texts in nine languages. Each text is one
 * string with its translations separated by "|", which inLanguages receives when the module loads.
 * The order is the same throughout: English, Spanish, Polish, Portuguese, Romanian, Russian, Thai,
 * Turkish, Chinese. Nothing in a string names its languages, so the position alone tells them
 * apart. The headings and the questions are separate objects, and neither says which question
 * belongs under which heading.
 */
import { inLanguages } from '@sandbox/world/languages';

/**
 * Every string here and in the questions below needs all nine parts, so a new text takes eight "|"
 * signs, and none may occur within a translation. In "points", for example, the fourth part,
 * "Pontos", is the Portuguese one. In an answer with a link, each translation has its own pair of
 * brackets, and word order moves it: the English answer of "target" ends with the link, the
 * Turkish one begins with it. The answers of "whenPoints" and "invoice" have none. Where a link
 * leads isn't part of the text.
 */
export const titles = {
  orders: inLanguages(
    'Orders and deliveries|Pedidos y entregas|Zamówienia i dostawy|Pedidos e entregas|Comenzi și livrări|Заказы и доставка|คำสั่งซื้อและการจัดส่ง|Siparişler ve teslimatlar|订单与配送',
  ),
  points: inLanguages('Points|Puntos|Punkty|Pontos|Puncte|Баллы|คะแนน|Puanlar|积分'),
  club: inLanguages(
    'Rewards for your store|Premios para tu tienda|Nagrody dla Twojego sklepu|Presentes para a sua loja|Recompense pentru magazinul tău|Награды для вашего магазина|รางวัลสำหรับร้านของคุณ|Mağazanız için ödüller|您门店的奖励',
  ),
  invoices: inLanguages('Invoices|Facturas|Faktury|Faturas|Facturi|Счета|ใบแจ้งหนี้|Faturalar|发票'),
  earning: inLanguages(
    'Points for orders|Puntos por pedidos|Punkty za zamówienia|Pontos por pedidos|Puncte pentru comenzi|Баллы за заказы|คะแนนจากคำสั่งซื้อ|Sipariş puanları|订单积分',
  ),
  account: inLanguages(
    'Your account|Tu cuenta|Twoje konto|A sua conta|Contul tău|Ваш аккаунт|บัญชีของคุณ|Hesabınız|您的账户',
  ),
  privacy: inLanguages(
    'Privacy|Privacidad|Prywatność|Privacidade|Confidențialitate|Конфиденциальность|ความเป็นส่วนตัว|Gizlilik|隐私',
  ),
  about: inLanguages('About us|Quiénes somos|O nas|Sobre nós|Despre noi|О нас|เกี่ยวกับเรา|Hakkımızda|关于我们'),
};

/** Words in square brackets are the answer's link. */
export const questions = {
  changeOrder: {
    question: inLanguages(
      'Can I change an order?|¿Puedo cambiar un pedido?|Czy mogę zmienić zamówienie?|Posso alterar um pedido?|Pot modifica o comandă?|Можно ли изменить заказ?|แก้ไขคำสั่งซื้อได้ไหม|Siparişimi değiştirebilir miyim?|我可以修改订单吗？',
    ),
    answer: inLanguages(
      'Yes, until it is being prepared. [Call us] and we will change it for you.|Sí, hasta que se empiece a preparar. [Llámanos] y lo cambiamos por ti.|Tak, dopóki nie zaczniemy go przygotowywać. [Zadzwoń], a zmienimy je za Ciebie.|Sim, até começar a ser preparado. [Ligue para nós] e fazemos a alteração.|Da, până când începem să o pregătim. [Sună-ne] și o modificăm noi.|Да, пока мы не начали его собирать. [Позвоните нам], и мы всё изменим.|ได้ จนกว่าจะเริ่มจัดเตรียมสินค้า [โทรหาเรา]แล้วเราจะแก้ไขให้|Evet, hazırlanmaya başlanana kadar. [Bizi arayın], sizin için değiştirelim.|可以，只要尚未开始备货。[请致电我们]，我们会为您修改。',
    ),
  },
  whenPoints: {
    question: inLanguages(
      'When do I get my points?|¿Cuándo recibo mis puntos?|Kiedy dostanę punkty?|Quando recebo os meus pontos?|Când primesc punctele?|Когда начислят баллы?|จะได้รับคะแนนเมื่อไร|Puanlarımı ne zaman alırım?|我什么时候能获得积分？',
    ),
    answer: inLanguages(
      'As soon as your order has been delivered.|En cuanto se haya entregado tu pedido.|Gdy tylko zamówienie zostanie dostarczone.|Assim que o seu pedido for entregue.|Imediat ce comanda a fost livrată.|Сразу после доставки заказа.|ทันทีที่คำสั่งซื้อของคุณจัดส่งเรียบร้อยแล้ว|Siparişiniz teslim edilir edilmez.|订单送达后即可获得。',
    ),
  },
  pointsHistory: {
    question: inLanguages(
      'Where do I see my points?|¿Dónde veo mis puntos?|Gdzie zobaczę swoje punkty?|Onde vejo os meus pontos?|Unde îmi văd punctele?|Где посмотреть мои баллы?|ดูคะแนนได้ที่ไหน|Puanlarımı nerede görebilirim?|在哪里查看我的积分？',
    ),
    answer: inLanguages(
      'In your [points history].|En tu [historial de puntos].|W [historii punktów].|No seu [histórico de pontos].|În [istoricul punctelor].|В [истории баллов].|ใน[ประวัติคะแนน]ของคุณ|[Puan geçmişinizde].|请查看[积分记录]。',
    ),
  },
  spend: {
    question: inLanguages(
      'What do I get for my points?|¿Qué obtengo con mis puntos?|Co dostanę za punkty?|O que recebo com os meus pontos?|Ce primesc pentru puncte?|Что можно получить за баллы?|ใช้คะแนนแลกอะไรได้บ้าง|Puanlarımla ne alabilirim?|积分可以兑换什么？',
    ),
    answer: inLanguages(
      'Any reward of the [catalogue].|Cualquier premio del [catálogo].|Dowolną nagrodę z [katalogu].|Qualquer presente do [catálogo].|Orice recompensă din [catalog].|Любую награду из [каталога].|รางวัลใดก็ได้ใน[แคตตาล็อก]|[Katalogdaki] herhangi bir ödülü.|[目录]中的任何奖励。',
    ),
  },
  invoice: {
    question: inLanguages(
      'When do I get my invoice?|¿Cuándo recibo mi factura?|Kiedy dostanę fakturę?|Quando recebo a minha fatura?|Când primesc factura?|Когда я получу счёт?|จะได้รับใบแจ้งหนี้เมื่อไร|Faturamı ne zaman alırım?|我什么时候能收到发票？',
    ),
    answer: inLanguages(
      'It comes with the delivery.|Llega con la entrega.|Przyjeżdża razem z dostawą.|Chega com a entrega.|Vine odată cu livrarea.|Его привезут вместе с заказом.|มาพร้อมกับการจัดส่ง|Teslimatla birlikte gelir.|发票随货送达。',
    ),
  },
  target: {
    question: inLanguages(
      'How do I earn more with an order?|¿Cómo gano más con un pedido?|Jak zyskać więcej na zamówieniu?|Como ganho mais com um pedido?|Cum câștig mai mult cu o comandă?|Как получить больше за заказ?|ทำอย่างไรให้ได้คะแนนเพิ่ม|Siparişle nasıl daha çok kazanırım?|如何通过订单获得更多积分？',
    ),
    answer: inLanguages(
      'Order the products of your [targets].|Pide los productos de tus [objetivos].|Zamawiaj produkty ze swoich [celów].|Peça os produtos dos seus [objetivos].|Comandă produsele din [obiectivele] tale.|Заказывайте товары из ваших [целей].|สั่งสินค้าตาม[เป้าหมาย]ของคุณ|[Hedeflerinizdeki] ürünleri sipariş edin.|订购您[目标]中的商品。',
    ),
  },
  data: {
    question: inLanguages(
      'What happens to my data?|¿Qué pasa con mis datos?|Co dzieje się z moimi danymi?|O que acontece aos meus dados?|Ce se întâmplă cu datele mele?|Что происходит с моими данными?|ข้อมูลของฉันถูกใช้อย่างไร|Verilerime ne oluyor?|我的数据如何处理？',
    ),
    answer: inLanguages(
      'Our [privacy policy] explains it.|Lo explica nuestra [política de privacidad].|Wyjaśnia to nasza [polityka prywatności].|A nossa [política de privacidade] explica tudo.|Afli din [politica de confidențialitate].|Об этом говорит наша [политика конфиденциальности].|อ่านได้ใน[นโยบายความเป็นส่วนตัว]|[Gizlilik politikamız] bunu açıklar.|请参阅我们的[隐私政策]。',
    ),
  },
  maker: {
    question: inLanguages(
      'Who makes the products?|¿Quién fabrica los productos?|Kto wytwarza produkty?|Quem fabrica os produtos?|Cine fabrică produsele?|Кто производит товары?|ใครเป็นผู้ผลิตสินค้า|Ürünleri kim üretiyor?|产品由谁生产？',
    ),
    answer: inLanguages(
      'We do. Read more on [our website].|Nosotros. Lee más en [nuestra web].|My. Więcej przeczytasz na [naszej stronie].|Nós. Saiba mais no [nosso site].|Noi. Află mai multe pe [site-ul nostru].|Мы. Подробнее — на [нашем сайте].|เราเอง อ่านเพิ่มเติมได้ที่[เว็บไซต์ของเรา]|Biz. Ayrıntılar [web sitemizde].|由我们生产。详情请见[我们的网站]。',
    ),
  },
};
