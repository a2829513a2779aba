/*
 * Holds the translated words of the catalogue, one row of nine texts per key. The bar separates
 * the languages, so a text may contain commas but no bar, and an empty or missing column would put
 * later texts under the wrong language. An optional second argument gives a different wording for
 * a single locale, such as pt_BR or es_ES, where the shared Portuguese or Spanish column does not
 * fit. The keys matter as much as the texts: range.ts derives its types from several of these
 * tables and builds article keys from kinds and flavours, while titles.ts joins the texts into
 * names and sizes.
 */
import { inLanguages } from '@sandbox/world/languages';

// Each row: English | Spanish | Polish | Portuguese | Romanian | Russian | Thai | Turkish | Chinese.

export const groupNames = {
  snacks: inLanguages('Snacks|Snacks|Przekąski|Snacks|Gustări|Снеки|ขนมขบเคี้ยว|Atıştırmalıklar|零食'),
  beverages: inLanguages('Beverages|Bebidas|Napoje|Bebidas|Băuturi|Напитки|เครื่องดื่ม|İçecekler|饮料'),
  everything: inLanguages(
    'All products|Todos los productos|Wszystkie produkty|Todos os produtos|Toate produsele|Все товары|สินค้าทั้งหมด|Tüm ürünler|全部商品',
  ),
  salty: inLanguages(
    'Salty snacks|Snacks salados|Słone przekąski|Snacks salgados|Gustări sărate|Солёные снеки|ขนมรสเค็ม|Tuzlu atıştırmalıklar|咸味零食',
    { pt_BR: 'Salgadinhos' },
  ),
  sweets: inLanguages('Sweets|Dulces|Słodycze|Doces|Dulciuri|Сладости|ขนมหวาน|Tatlılar|甜食'),
  fizzy: inLanguages(
    'Soft drinks|Refrescos|Napoje gazowane|Refrigerantes|Răcoritoare|Газированные напитки|น้ำอัดลม|Gazlı içecekler|碳酸饮料',
  ),
  still: inLanguages(
    'Water, juice and tea|Agua, jugos y té|Woda, soki i herbata|Águas, sumos e chás|Apă, sucuri și ceai|Вода, соки и чай|น้ำดื่ม น้ำผลไม้ และชา|Su, meyve suyu ve çay|水、果汁和茶',
    { pt_BR: 'Águas, sucos e chás', es_ES: 'Agua, zumos y té' },
  ),
  novelties: inLanguages('New|Novedades|Nowości|Novidades|Noutăți|Новинки|สินค้าใหม่|Yeni|新品'),
  bestSellers: inLanguages(
    'Best sellers|Más vendidos|Bestsellery|Mais vendidos|Cele mai vândute|Хиты продаж|สินค้าขายดี|Çok satanlar|热销',
  ),
  deposits: inLanguages(
    'Returnables|Envases retornables|Opakowania zwrotne|Vasilhame|Ambalaje returnabile|Возвратная тара|ภาชนะคืนได้|Depozitolu ürünler|可退包装',
  ),
};

/**
 * These keys are the kinds of the range. Adding one here stops range.ts from compiling until
 * families has an entry for it, and removing one leaves an entry there that the type rejects. The
 * key also starts the article key and the picture name, as in "crisps-paprika-40", so renaming it
 * reaches much further than changing a translation. In a product name the text stands between the
 * brand and the flavour: "Kravelo Crisps Paprika".
 */
export const kindNames = {
  crisps: inLanguages('Crisps|Papas fritas|Chipsy|Batatas fritas|Chipsuri|Чипсы|มันฝรั่งทอด|Patates cipsi|薯片', {
    es_ES: 'Patatas fritas',
  }),
  tortilla: inLanguages('Tortilla chips|Nachos|Nachosy|Nachos|Nachos|Начос|ตอร์ติญาชิปส์|Mısır cipsi|玉米片'),
  popcorn: inLanguages('Popcorn|Palomitas|Popcorn|Pipocas|Popcorn|Попкорн|ป๊อปคอร์น|Patlamış mısır|爆米花', {
    pt_BR: 'Pipoca',
  }),
  nuts: inLanguages('Nuts|Frutos secos|Orzechy|Frutos secos|Nuci și alune|Орехи|ถั่ว|Kuruyemiş|坚果', {
    pt_BR: 'Castanhas',
  }),
  crackers: inLanguages('Crackers|Galletas saladas|Krakersy|Crackers|Biscuiți sărați|Крекеры|แครกเกอร์|Kraker|咸饼干'),
  biscuits: inLanguages('Biscuits|Galletas|Ciastka|Bolachas|Biscuiți|Печенье|บิสกิต|Bisküvi|饼干', {
    pt_BR: 'Biscoitos',
  }),
  chocolate: inLanguages('Chocolate|Chocolate|Czekolada|Chocolate|Ciocolată|Шоколад|ช็อกโกแลต|Çikolata|巧克力'),
  cola: inLanguages('Cola|Cola|Cola|Cola|Cola|Кола|โคล่า|Kola|可乐'),
  soda: inLanguages('Soda|Refresco|Oranżada|Refrigerante|Suc acidulat|Газировка|น้ำหวานอัดลม|Gazoz|汽水'),
  energy: inLanguages(
    'Energy|Energética|Energetyk|Energético|Energizant|Энергетик|เครื่องดื่มชูกำลัง|Enerji içeceği|能量饮料',
  ),
  water: inLanguages('Water|Agua|Woda|Água|Apă|Вода|น้ำดื่ม|Su|饮用水'),
  juice: inLanguages('Juice|Jugo|Sok|Sumo|Suc|Сок|น้ำผลไม้|Meyve suyu|果汁', { pt_BR: 'Suco', es_ES: 'Zumo' }),
  icedtea: inLanguages('Iced tea|Té helado|Mrożona herbata|Chá gelado|Ceai rece|Холодный чай|ชาเย็น|Soğuk çay|冰茶'),
};

/**
 * Each text is written to follow the name of its kind, which is why some are phrases in lower
 * case: "Agua" and "sin Gas" give "Agua sin Gas". One text can serve several kinds, as lemon does
 * for soda, water and iced tea, so a new wording must read well after each of them. Similar keys
 * are different flavours: berry is the blueberry of energy drinks, berries the red berries of
 * juice, salt belongs to crisps and salted to nuts. The key zero also has an effect in range.ts,
 * where it marks a drink as not sugared.
 */
export const flavourNames = {
  apple: inLanguages('Apple|Manzana|Jabłko|Maçã|Mere|Яблоко|แอปเปิล|Elma|苹果味'),
  barbecue: inLanguages('Barbecue|Barbacoa|Barbecue|Churrasco|Barbecue|Барбекю|บาร์บีคิว|Barbekü|烧烤味'),
  berries: inLanguages(
    'Red Berries|Frutos Rojos|Owoce Leśne|Frutos Vermelhos|Fructe de Pădure|Лесные ягоды|เบอร์รีรวม|Orman Meyveli|莓果味',
    { pt_BR: 'Frutas Vermelhas' },
  ),
  berry: inLanguages('Blueberry|Arándano|Jagoda|Mirtilo|Afine|Черника|บลูเบอร์รี|Yaban Mersini|蓝莓味'),
  butter: inLanguages('Butter|Mantequilla|Masło|Manteiga|Unt|Сливочное масло|เนย|Tereyağlı|黄油味'),
  caramel: inLanguages('Caramel|Caramelo|Karmel|Caramelo|Caramel|Карамель|คาราเมล|Karamelli|焦糖味'),
  cashew: inLanguages('Cashews|Nuez de la India|Nerkowce|Caju|Caju|Кешью|มะม่วงหิมพานต์|Kaju|腰果', {
    es_ES: 'Anacardos',
  }),
  cheese: inLanguages('Cheese|Queso|Ser|Queijo|Brânză|Сыр|ชีส|Peynirli|芝士味'),
  cherry: inLanguages('Cherry|Cereza|Wiśnia|Cereja|Cireșe|Вишня|เชอร์รี|Vişne|樱桃味'),
  chili: inLanguages('Hot Chili|Picante|Chili|Picante|Chili|Острый чили|พริกเผ็ด|Acı Biberli|香辣味'),
  chocolate: inLanguages(
    'Choc Chip|Chispas de Chocolate|z Czekoladą|Pepitas de Chocolate|cu Ciocolată|с шоколадом|ช็อกชิป|Damla Çikolatalı|巧克力豆',
    { pt_BR: 'Gotas de Chocolate' },
  ),
  classic: inLanguages('Classic|Clásica|Classic|Clássica|Clasic|Классика|คลาสสิก|Klasik|经典'),
  cocoa: inLanguages('Cocoa|Cacao|Kakao|Cacau|Cacao|Какао|โกโก้|Kakaolu|可可味'),
  cream: inLanguages(
    'Sour Cream|Crema y Cebolla|Śmietanka|Natas e Cebola|Smântână|Сметана и зелень|ซาวร์ครีม|Yoğurtlu|酸奶油味',
    { pt_BR: 'Creme e Cebola' },
  ),
  dark: inLanguages('Dark|Amargo|Gorzka|Negro|Amăruie|Горький|ดาร์ก|Bitter|黑巧', {
    pt_BR: 'Meio Amargo',
    es_ES: 'Negro',
  }),
  grape: inLanguages('Grape|Uva|Winogrono|Uva|Struguri|Виноград|องุ่น|Üzüm|葡萄味'),
  green: inLanguages('Green|Verde|Zielona|Verde|Verde|Зелёный|ชาเขียว|Yeşil|绿茶味'),
  hazelnut: inLanguages('Hazelnut|Avellana|Orzechowa|Avelã|Alune de Pădure|Фундук|เฮเซลนัต|Fındıklı|榛子味'),
  honey: inLanguages(
    'Honey Almonds|Almendras con Miel|Migdały w Miodzie|Amêndoas com Mel|Migdale cu Miere|Миндаль в меду|อัลมอนด์น้ำผึ้ง|Ballı Badem|蜂蜜杏仁',
  ),
  lemon: inLanguages('Lemon|Limón|Cytryna|Limão|Lămâie|Лимон|เลมอน|Limon|柠檬味'),
  lime: inLanguages('Lime|Lima|Limonka|Lima|Limetă|Лайм|มะนาว|Misket Limonu|青柠味'),
  mango: inLanguages('Mango|Mango|Mango|Manga|Mango|Манго|มะม่วง|Mango|芒果味'),
  milk: inLanguages('Milk|con Leche|Mleczna|de Leite|cu Lapte|Молочный|นม|Sütlü|牛奶味', { pt_BR: 'ao Leite' }),
  mix: inLanguages('Mix|Mix|Mieszanka|Mix|Mix|Ассорти|รวมมิตร|Karışık|混合装'),
  oat: inLanguages('Oat|Avena|Owsiane|Aveia|Ovăz|Овсяное|ข้าวโอ๊ต|Yulaflı|燕麦味'),
  orange: inLanguages('Orange|Naranja|Pomarańcza|Laranja|Portocale|Апельсин|ส้ม|Portakal|橙味'),
  original: inLanguages('Original|Original|Original|Original|Original|Оригинальный|ออริจินัล|Orijinal|原味'),
  paprika: inLanguages('Paprika|Pimentón|Papryka|Páprica|Paprika|Паприка|ปาปริกา|Kırmızı Biberli|红椒味'),
  peach: inLanguages('Peach|Durazno|Brzoskwinia|Pêssego|Piersici|Персик|พีช|Şeftali|蜜桃味', { es_ES: 'Melocotón' }),
  salsa: inLanguages('Salsa|Salsa|Salsa|Tomate|Salsa|Сальса|ซัลซ่า|Salsa Soslu|莎莎酱味'),
  salt: inLanguages('Sea Salt|Sal de Mar|Solone|Sal Marinho|Sare de Mare|Морская соль|เกลือทะเล|Deniz Tuzlu|海盐味'),
  salted: inLanguages(
    'Salted Peanuts|Maní Salado|Ziemne Solone|Amendoim Salgado|Arahide Sărate|Солёный арахис|ถั่วลิสงอบเกลือ|Tuzlu Fıstık|咸花生',
    { es_ES: 'Cacahuetes Salados' },
  ),
  sesame: inLanguages('Sesame|Sésamo|Sezam|Sésamo|Susan|Кунжут|งา|Susamlı|芝麻味', { pt_BR: 'Gergelim' }),
  sparkling: inLanguages('Sparkling|con Gas|Gazowana|com Gás|Carbogazoasă|Газированная|โซดา|Gazlı|气泡'),
  still: inLanguages('Still|sin Gas|Niegazowana|sem Gás|Plată|Негазированная|ธรรมชาติ|Doğal|天然'),
  strawberry: inLanguages('Strawberry|Fresa|Truskawka|Morango|Căpșuni|Клубника|สตรอว์เบอร์รี|Çilek|草莓味'),
  tropical: inLanguages('Tropical|Tropical|Tropikalny|Tropical|Tropical|Тропический|ทรอปิคอล|Tropikal|热带水果味'),
  zero: inLanguages('Zero|Zero|Zero|Zero|Zero|Без сахара|ไม่มีน้ำตาล|Şekersiz|无糖'),
};

/**
 * The keys are the containers an article may have. No family uses multipack as its container; the
 * multipack function in range.ts sets it in place of the family's own. The key can is used both
 * ways: energy drinks have it as their family container, while cola and soda get it through the
 * can function.
 */
export const packageNames = {
  bag: inLanguages('Bag|Bolsa|Torebka|Pacote|Pungă|Пакет|ซอง|Paket|袋装'),
  bar: inLanguages('Bar|Barra|Tabliczka|Barra|Baton|Плитка|แท่ง|Bar|条装'),
  box: inLanguages('Box|Caja|Pudełko|Caixa|Cutie|Коробка|กล่อง|Kutu|盒装'),
  bottle: inLanguages('Bottle|Botella|Butelka|Garrafa|Sticlă|Бутылка|ขวด|Şişe|瓶装'),
  can: inLanguages('Can|Lata|Puszka|Lata|Doză|Банка|กระป๋อง|Teneke kutu|罐装'),
  multipack: inLanguages('Multipack|Multipack|Wielopak|Multipack|Multipack|Мультипак|แพ็กรวม|Çoklu paket|组合装'),
};

/**
 * The units g, ml and l are what sizeOf puts after the number and a space, with ml below 1000 and
 * l from there on. They are translated too, because the sign differs by language: Russian writes
 * "г" for grams, and Polish has a small "l" where English has a capital. The words case and piece
 * name a quantity to count in and play no part in sizeOf.
 */
export const unitNames = {
  case: inLanguages('Case|Caja|Karton|Caixa|Bax|Коробка|ลัง|Koli|箱'),
  piece: inLanguages('Unit|Unidad|Sztuka|Unidade|Bucată|Штука|ชิ้น|Adet|件'),
  g: inLanguages('g|g|g|g|g|г|กรัม|g|克'),
  ml: inLanguages('ml|ml|ml|ml|ml|мл|มล.|ml|毫升'),
  l: inLanguages('L|L|l|L|L|л|ลิตร|L|升'),
};

/**
 * Neither key is a kind, so families has no entry for them and they get no article, article key or
 * id in range.ts. Their heading is a separate text, deposits in groupNames.
 */
export const depositNames = {
  crate: inLanguages(
    'Bottle crate|Caja de botellas|Skrzynka na butelki|Grade de garrafas|Navetă|Ящик для бутылок|ลังขวด|Şişe kasası|周转箱',
  ),
  rack: inLanguages('Display rack|Expositor|Stojak|Expositor|Raft de prezentare|Стойка|ชั้นวางสินค้า|Teşhir standı|陈列架'),
};

/**
 * Not all of these stand alone. The text longName is added by nameOf after a comma, to the one
 * article with the key "nuts-honey-180", so it starts in lower case where the script has one and
 * ends without a full stop. The texts snack, beverage and sellsNearby are full sentences with
 * their own punctuation, and tryThis is a short heading without any. Keep that difference when
 * changing a translation, or the joined name will read as two broken sentences.
 */
export const sentences = {
  longName: inLanguages(
    'slowly roasted, in the family bag that closes again|tostado lento, en la bolsa familiar que se vuelve a cerrar|powoli prażone, w rodzinnej torebce wielokrotnego zamykania|torra lenta, no pacote familiar que volta a fechar|prăjite lent, în punga de familie care se reînchide|медленной обжарки, в семейном пакете с застёжкой|คั่วช้าด้วยไฟอ่อน ในถุงขนาดครอบครัวที่ปิดซ้ำได้|ağır ağır kavrulmuş, yeniden kapanabilen aile boy pakette|慢火烘焙，可重复封口的家庭分享装',
  ),
  snack: inLanguages(
    'A favourite between meals. Sells best at eye level and beside the till. Keep cool and dry.|Un favorito entre comidas. Se vende mejor a la altura de los ojos y junto a la caja. Conservar en un lugar fresco y seco.|Ulubiona przekąska między posiłkami. Najlepiej sprzedaje się na wysokości oczu i przy kasie. Przechowywać w suchym i chłodnym miejscu.|Um favorito entre refeições. Vende mais à altura dos olhos e junto ao caixa. Conservar em local fresco e seco.|Gustarea preferată dintre mese. Se vinde cel mai bine la nivelul ochilor și lângă casă. A se păstra la loc uscat și răcoros.|Любимый перекус. Лучше всего продаётся на уровне глаз и у кассы. Хранить в сухом прохладном месте.|ของว่างยอดนิยม ขายดีเมื่อวางระดับสายตาและใกล้จุดชำระเงิน เก็บในที่แห้งและเย็น|Öğün aralarının favorisi. En çok göz hizasında ve kasa yanında satar. Serin ve kuru yerde saklayın.|两餐之间的人气之选，摆在视线高度和收银台旁最好卖。请置于阴凉干燥处。',
  ),
  beverage: inLanguages(
    'Best served cold. Sells fastest from the fridge near the door. Keep out of the sun.|Se disfruta mejor bien fría. Se vende más rápido en el refrigerador junto a la entrada. Proteger del sol.|Najlepiej smakuje na zimno. Najszybciej sprzedaje się z lodówki przy wejściu. Chronić przed słońcem.|Melhor bem fresca. Vende mais depressa no expositor frio junto à entrada. Proteger do sol.|Se servește rece. Se vinde cel mai repede din frigiderul de la intrare. A se feri de soare.|Вкуснее охлаждённым. Быстрее всего продаётся из холодильника у входа. Беречь от солнца.|อร่อยที่สุดเมื่อแช่เย็น ขายเร็วจากตู้แช่ใกล้ประตู เก็บให้พ้นแสงแดด|Soğuk içiniz. En hızlı girişteki dolaptan satılır. Güneşten koruyun.|冰镇后口感更佳，放在门口冷柜里卖得最快。请避免阳光直射。',
  ),
  tryThis: inLanguages(
    'Try something new|Prueba algo nuevo|Wypróbuj nowość|Prove a novidade|Încearcă ceva nou|Попробуйте новинку|ลองสินค้าใหม่|Yeni bir şey deneyin|试试新品',
  ),
  sellsNearby: inLanguages(
    'Stores near you sell it well.|Se vende muy bien en tiendas cerca de ti.|Dobrze sprzedaje się w sklepach w Twojej okolicy.|Vende bem nas lojas perto de si.|Se vinde bine în magazinele din zona ta.|Хорошо продаётся в магазинах рядом с вами.|ร้านค้าใกล้คุณขายดี|Yakınınızdaki mağazalarda çok satıyor.|您附近的店铺都卖得很好。',
    { pt_BR: 'Vende bem nas lojas perto de você.' },
  ),
};
