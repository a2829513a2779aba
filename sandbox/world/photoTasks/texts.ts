import { inLanguages } from '@sandbox/world/languages';

export const says = {
  cooler: inLanguages(
    'Show us your cooler|Muéstranos tu refrigerador|Pokaż nam swoją lodówkę|Mostre-nos o seu refrigerador|Arată-ne frigiderul tău|Покажите свой холодильник|โชว์ตู้แช่ของคุณ|Dolabınızı gösterin|晒出您的冰柜',
  ),
  coolerAbout: inLanguages(
    'Fill the cooler with our drinks and photograph it from the front.|Llena el refrigerador con nuestras bebidas y fotografíalo de frente.|Wypełnij lodówkę naszymi napojami i sfotografuj ją z przodu.|Encha o refrigerador com as nossas bebidas e fotografe-o de frente.|Umple frigiderul cu băuturile noastre și fotografiază-l din față.|Заполните холодильник нашими напитками и снимите его спереди.|เติมเครื่องดื่มของเราให้เต็มตู้แล้วถ่ายจากด้านหน้า|Dolabı içeceklerimizle doldurun ve önden fotoğrafını çekin.|用我们的饮料装满冰柜，并从正面拍照。',
  ),
  snacks: inLanguages(
    'A full snack rack|Un exhibidor lleno de snacks|Pełny stojak z przekąskami|Um expositor cheio de snacks|Un raft plin cu gustări|Полная стойка снеков|ชั้นขนมเต็มชั้น|Dolu bir atıştırmalık standı|摆满零食的货架',
  ),
  snacksAbout: inLanguages(
    'Show as many of our snacks as you can, and photograph the whole rack.|Exhibe todos los snacks que puedas y fotografía el exhibidor completo.|Wystaw jak najwięcej naszych przekąsek i sfotografuj cały stojak.|Exponha o máximo de snacks e fotografe o expositor inteiro.|Expune cât mai multe gustări și fotografiază tot raftul.|Выставьте как можно больше наших снеков и снимите всю стойку.|วางขนมของเราให้มากที่สุดแล้วถ่ายให้เห็นทั้งชั้น|Olabildiğince çok çeşit dizin ve standın tamamını çekin.|尽量多摆放我们的零食，并拍下整个货架。',
  ),
  counter: inLanguages(
    'Snacks at the till|Snacks junto a la caja|Przekąski przy kasie|Snacks junto ao caixa|Gustări la casă|Снеки у кассы|ขนมหน้าเคาน์เตอร์|Kasa yanında atıştırmalıklar|收银台旁的零食',
  ),
  store: inLanguages(
    'The perfect store|La tienda perfecta|Sklep idealny|A loja perfeita|Magazinul perfect|Идеальный магазин|ร้านในฝัน|Mükemmel mağaza|完美门店',
  ),
  storeAbout: inLanguages(
    'Fill your displays with our products and send a photo of each.|Llena tus exhibidores con nuestros productos y envía una foto de cada uno.|Wypełnij ekspozycje naszymi produktami i wyślij zdjęcie każdej z nich.|Encha os expositores com os nossos produtos e envie uma foto de cada um.|Umple rafturile cu produsele noastre și trimite câte o fotografie.|Заполните витрины нашими товарами и пришлите фото каждой.|เติมสินค้าของเราให้เต็มแล้วส่งรูปของแต่ละจุด|Standlarınızı ürünlerimizle doldurun ve her birinin fotoğrafını gönderin.|用我们的产品摆满陈列，并分别拍照发送。',
  ),
  good: inLanguages('Like this|Así sí|Tak jest dobrze|Assim, sim|Așa da|Так правильно|แบบนี้ใช้ได้|Böyle olmalı|正确示范'),
  front: inLanguages(
    'Taken from the front|De frente|Z przodu|De frente|Din față|Снято спереди|ถ่ายจากด้านหน้า|Önden çekilmiş|正面拍摄',
  ),
  whole: inLanguages(
    'All products visible|Todos los productos a la vista|Widać wszystkie produkty|Todos os produtos visíveis|Se văd toate produsele|Видны все товары|เห็นสินค้าครบ|Tüm ürünler görünüyor|所有产品清晰可见',
  ),
  bad: inLanguages('Please avoid|Así no|Tego unikaj|Assim, não|Așa nu|Так не надо|ควรหลีกเลี่ยง|Bunlardan kaçının|请避免'),
  blurry: inLanguages(
    'Blurry or out of focus|Borrosa o desenfocada|Zdjęcie nieostre|Tremida ou desfocada|Neclară|Размытое фото|ภาพเบลอ|Bulanık fotoğraf|模糊或失焦',
  ),
  glare: inLanguages(
    'Glare or reflections|Brillos o reflejos|Odblaski i odbicia|Brilhos ou reflexos|Străluciri sau reflexii|Блики и отражения|แสงสะท้อน|Parlama veya yansıma|眩光或反光',
  ),
  judged: inLanguages(
    'Your photos have been checked|Ya revisamos tus fotos|Sprawdziliśmy Twoje zdjęcia|Já verificamos as suas fotos|Ți-am verificat fotografiile|Мы проверили ваши фото|ตรวจรูปของคุณแล้ว|Fotoğraflarınız incelendi|您的照片已审核',
  ),
};
