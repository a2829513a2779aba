/*
 * Holds the wording of challenges, displays and tips in nine languages, each row turned into a
 * Text when the module loads. The market is applied later, by the code that builds the targets and
 * content. Languages are told apart by their place in the row, so a translation must not contain a
 * bar, and none may be left out or moved. The keys of displayNames do more than name a text: they
 * are also passed to picture as drawing names, they limit which drawings the display table
 * accepts, and their 'rack' or 'cooler' prefix puts them in a category.
 */
import { inLanguages } from '@sandbox/world/languages';

// Each row: English | Spanish | Polish | Portuguese | Romanian | Russian | Thai | Turkish | Chinese.

export const challengeTexts = {
  favourites: inLanguages(
    'Snack favourites|Snacks favoritos|Ulubione przekąski|Snacks favoritos|Gustări preferate|Любимые снеки|ขนมยอดนิยม|Favori atıştırmalıklar|人气零食',
  ),
  refreshing: inLanguages(
    'Cold drinks|Bebidas frías|Zimne napoje|Bebidas geladas|Băuturi reci|Холодные напитки|เครื่องดื่มเย็น|Soğuk içecekler|清凉饮料',
  ),
  sweet: inLanguages(
    'The sweet corner|El rincón dulce|Słodki kącik|O cantinho doce|Colțul dulce|Сладкий уголок|มุมขนมหวาน|Tatlı köşesi|甜食角',
  ),
  variety: inLanguages(
    'Something for everyone|Algo para todos|Coś dla każdego|Algo para todos|Câte ceva pentru toți|На любой вкус|มีครบทุกความชอบ|Herkese göre bir şey|人人都有所爱',
  ),
  buyProducts: inLanguages(
    'Order {products} of these products this month.|Pide {products} de estos productos este mes.|Zamów w tym miesiącu {products} z tych produktów.|Peça {products} destes produtos este mês.|Comandă {products} dintre aceste produse luna aceasta.|Закажите {products} из этих товаров в этом месяце.|สั่งสินค้าเหล่านี้ {products} รายการในเดือนนี้|Bu ay bu ürünlerden {products} tanesini sipariş edin.|本月订购其中 {products} 款产品。',
  ),
  buyGroups: inLanguages(
    'Order one product of each group.|Pide un producto de cada grupo.|Zamów po jednym produkcie z każdej grupy.|Peça um produto de cada grupo.|Comandă câte un produs din fiecare grupă.|Закажите по одному товару из каждой группы.|สั่งสินค้ากลุ่มละหนึ่งรายการ|Her gruptan bir ürün sipariş edin.|每组各订购一款产品。',
  ),
  snackRacks: inLanguages(
    'Snack racks|Exhibidores de snacks|Stojaki na przekąski|Expositores de snacks|Rafturi de gustări|Стойки для снеков|ชั้นวางขนม|Atıştırmalık stantları|零食货架',
  ),
  beverageRacks: inLanguages(
    'Drinks racks|Exhibidores de bebidas|Stojaki na napoje|Expositores de bebidas|Rafturi de băuturi|Стойки для напитков|ชั้นวางเครื่องดื่ม|İçecek stantları|饮料货架',
  ),
  coolers: inLanguages('Coolers|Refrigeradores|Lodówki|Refrigeradores|Frigidere|Холодильники|ตู้แช่|Soğutucular|冰柜'),
  racks: inLanguages('Racks|Exhibidores|Stojaki|Expositores|Rafturi|Стойки|ชั้นวาง|Stantlar|货架'),
  keepFilled: inLanguages(
    'Keep them filled with our products.|Mantenlos llenos con nuestros productos.|Dbaj, by były pełne naszych produktów.|Mantenha-os cheios com os nossos produtos.|Ține-le pline cu produsele noastre.|Заполняйте их нашей продукцией.|เติมสินค้าของเราให้เต็มอยู่เสมอ|Ürünlerimizle dolu tutun.|请始终摆满我们的产品。',
  ),
  coolerSales: inLanguages(
    'Sales from your cooler|Ventas de bebidas frías|Sprzedaż z lodówki|Vendas do refrigerador|Vânzări din frigider|Продажи из холодильника|ยอดขายจากตู้แช่|Soğutucu satışları|冰柜销售额',
  ),
  orderDrinks: inLanguages(
    'Every order of drinks counts.|Cada pedido de bebidas cuenta.|Liczy się każde zamówienie napojów.|Cada pedido de bebidas conta.|Fiecare comandă de băuturi contează.|Учитывается каждый заказ напитков.|นับทุกคำสั่งซื้อเครื่องดื่ม|Her içecek siparişi sayılır.|每笔饮料订单都计入。',
  ),
  shelves: inLanguages(
    'Shelves full of drinks|Estantes llenos de bebidas|Półki pełne napojów|Prateleiras cheias de bebidas|Polițe pline cu băuturi|Полки, полные напитков|ชั้นที่เต็มไปด้วยเครื่องดื่ม|İçecek dolu raflar|摆满饮料的层架',
  ),
  firstPosition: inLanguages(
    'First position|Primera posición|Pierwsza pozycja|Primeira posição|Prima poziție|Первая позиция|ตำแหน่งแรก|İlk sıra|黄金位置',
  ),
  byTheDoor: inLanguages(
    'Put our rack where customers see it first.|Pon nuestros productos donde tus clientes los vean primero.|Ustaw nasz stojak tam, gdzie klienci zobaczą go najpierw.|Ponha o nosso expositor onde os clientes o vejam primeiro.|Pune raftul nostru acolo unde clienții îl văd primul.|Поставьте нашу стойку там, где её увидят первой.|วางชั้นของเราในจุดที่ลูกค้าเห็นก่อน|Standımızı müşterilerin ilk göreceği yere koyun.|把我们的货架放在顾客最先看到的位置。',
  ),
};

/** By the name of its drawing. */
export const displayNames = {
  'rack-floor': inLanguages(
    'Floor rack|De pie|Stojak podłogowy|De chão|Raft de podea|Напольная стойка|ชั้นตั้งพื้น|Yer standı|落地架',
  ),
  'rack-counter': inLanguages(
    'Counter rack|De mostrador|Stojak na ladę|De balcão|Raft de tejghea|Стойка на прилавок|ชั้นบนเคาน์เตอร์|Tezgâh standı|台面架',
  ),
  'rack-strip': inLanguages(
    'Hanging strip|Tira colgante|Listwa wisząca|Tira suspensa|Bandă suspendată|Подвесная лента|แผงแขวน|Askılı şerit|挂条',
  ),
  'rack-bottles': inLanguages(
    'Bottle rack|Para botellas|Stojak na butelki|Para garrafas|Raft de sticle|Стойка для бутылок|ชั้นวางขวด|Şişe standı|瓶装饮料架',
  ),
  'cooler-tall': inLanguages(
    'One door|Una puerta|Jednodrzwiowa|Uma porta|O ușă|Однодверный|หนึ่งประตู|Tek kapılı|单门冰柜',
  ),
  'cooler-double': inLanguages(
    'Two doors|Dos puertas|Dwudrzwiowa|Duas portas|Două uși|Двухдверный|สองประตู|Çift kapılı|双门冰柜',
  ),
  'cooler-counter': inLanguages(
    'Counter cooler|De mostrador|Na ladę|De balcão|De tejghea|Настольный|ตู้แช่บนเคาน์เตอร์|Tezgâh üstü|台式冰柜',
  ),
};

/**
 * Mostly pairs of a title and a longer text under the same key with About added. Some rows serve
 * twice, so a change in wording shows in more than one place: eyeLevel and eyeLevelAbout are used
 * by the tip with the video and by the second step about the first position. In the steps the
 * longer text accompanies the picture, while the title also fills the entry's content. The rows
 * tips and displays, with their About texts, are used only for stores that have challenges.
 */
export const tipTexts = {
  tips: inLanguages(
    'Key tips|Consejos clave|Kluczowe porady|Dicas essenciais|Sfaturi esențiale|Главные советы|เคล็ดลับสำคัญ|Önemli ipuçları|关键技巧',
  ),
  tipsAbout: inLanguages(
    'Learn how a tidy store sells more.|Descubre cómo una tienda ordenada vende más.|Zobacz, jak porządek w sklepie zwiększa sprzedaż.|Veja como uma loja arrumada vende mais.|Află cum vinde mai mult un magazin ordonat.|Узнайте, как порядок в магазине повышает продажи.|เรียนรู้ว่าร้านที่เป็นระเบียบขายดีขึ้นอย่างไร|Düzenli bir mağazanın nasıl daha çok sattığını öğrenin.|了解整洁的门店如何卖得更多。',
  ),
  displays: inLanguages(
    'Room for more|Espacio para más|Miejsce na więcej|Espaço para mais|Loc pentru mai mult|Больше места|พื้นที่ที่มากขึ้น|Daha fazlasına yer açın|更多陈列空间',
  ),
  displaysAbout: inLanguages(
    'Find the rack or cooler that fits your store.|Encuentra el mueble ideal para tu tienda.|Znajdź stojak lub lodówkę do swojego sklepu.|Encontre o expositor ou refrigerador ideal para a sua loja.|Găsește raftul sau frigiderul potrivit magazinului tău.|Подберите стойку или холодильник для магазина.|เลือกชั้นวางหรือตู้แช่ที่เหมาะกับร้านของคุณ|Mağazanıza uygun standı veya soğutucuyu bulun.|找到适合您门店的货架或冰柜。',
  ),
  pairs: inLanguages(
    'Sell in pairs|Vende en pareja|Sprzedawaj w parach|Venda aos pares|Vinde în pereche|Продавайте в паре|ขายเป็นคู่|Birlikte satın|搭配销售',
  ),
  pairsAbout: inLanguages(
    'Who buys crisps is soon thirsty: put them beside the drinks.|Lo salado da sed: ponlo junto a las bebidas.|Po chipsach chce się pić: postaw je obok napojów.|O salgado dá sede: ponha-o junto das bebidas.|Chipsurile fac sete: pune-le lângă băuturi.|После чипсов хочется пить: поставьте их рядом с напитками.|กินขนมแล้วย่อมกระหายน้ำ วางไว้ข้างเครื่องดื่ม|Cips susatır: içeceklerin yanına koyun.|吃薯片容易口渴：把它们放在饮料旁边。',
  ),
  eyeLevel: inLanguages(
    'At eye level|A la altura de los ojos|Na wysokości oczu|À altura dos olhos|La nivelul ochilor|На уровне глаз|ระดับสายตา|Göz hizasında|与视线齐平',
  ),
  eyeLevelAbout: inLanguages(
    'Your best sellers belong where the eye falls first.|Tus más vendidos van donde primero se mira.|Bestsellery ustaw tam, gdzie najpierw pada wzrok.|Os mais vendidos ficam onde se olha primeiro.|Cele mai vândute stau unde cade prima dată privirea.|Хиты продаж ставьте туда, куда сразу падает взгляд.|วางสินค้าขายดีในจุดที่มองเห็นก่อน|Çok satanlar gözün ilk gittiği yerde durmalı.|畅销品应放在第一眼能看到的地方。',
  ),
  checklist: inLanguages(
    'The morning checklist|La lista de cada mañana|Poranna lista kontrolna|A lista de cada manhã|Lista de dimineață|Утренний чек-лист|รายการตรวจตอนเช้า|Sabah kontrol listesi|每日晨检清单',
  ),
  checklistAbout: inLanguages(
    'Print it and hang it beside the till.|Imprímela y cuélgala junto a la caja.|Wydrukuj ją i powieś przy kasie.|Imprima-a e pendure-a junto ao caixa.|Tipărește-o și pune-o lângă casă.|Распечатайте и повесьте у кассы.|พิมพ์และติดไว้ข้างเครื่องคิดเงิน|Yazdırıp kasanın yanına asın.|打印出来贴在收银台旁。',
  ),
  visit: inLanguages(
    'Earn at every visit|Gana en cada visita|Zyskuj przy każdej wizycie|Ganhe em cada visita|Câștigă la fiecare vizită|Баллы за каждый визит|รับคะแนนทุกการเยี่ยม|Her ziyarette kazanın|每次拜访都能得分',
  ),
  visitAbout: inLanguages(
    'Your sales representative takes a look and gives you the points.|Tu representante lo revisa y te da los puntos.|Przedstawiciel sprawdza ekspozycję i przyznaje punkty.|O seu representante confere e dá os pontos.|Reprezentantul verifică și îți acordă punctele.|Представитель проверит выкладку и начислит баллы.|พนักงานขายจะตรวจและให้คะแนนคุณ|Temsilciniz kontrol eder ve puanınızı verir.|销售代表检查后为您发放积分。',
  ),
};
