/*
 * Keeps the wording of games, shelf lessons and surveys in three plain tables, filled once when
 * the module loads. Each entry is one string for `inLanguages`, with nine parts split by `|` in
 * one fixed order: English, Spanish, Polish, Portuguese, Romanian, Russian, Thai, Turkish,
 * Chinese. The choice of a language comes later: `award` in progress.ts, for one, takes such a
 * text as its title, lets `byLocale` spread it over the market's locales and writes the English
 * part into the points history as `event_name`. A new wording needs all nine parts, and none may
 * hold a `|` of its own.
 */
import { inLanguages } from '@sandbox/world/languages';

/**
 * Numbers are written out in the prose, not filled in: `kickAbout`, `diceAbout` and `rules` all
 * speak of three tries, and `wheelAbout` of one spin. A game with another number of tries needs
 * new wording in nine languages, and `rules` does not suit a wheel. `points` is a bare unit, so
 * the caller adds the number. Parts that read the same, such as the two `Backgammon` or the two
 * `Guardar resultado`, must both stay, because a part's place decides its language.
 */
export const gameTexts = {
  freeKick: inLanguages(
    'Free kick|Tiro libre|Rzut wolny|Cobrança de falta|Lovitură liberă|Штрафной удар|ฟรีคิก|Serbest vuruş|任意球',
  ),
  penalties: inLanguages(
    'Penalty cup|Copa de penales|Puchar karnych|Copa de pênaltis|Cupa penalty-urilor|Кубок пенальти|ดวลจุดโทษ|Penaltı kupası|点球杯',
  ),
  backgammon: inLanguages('Backgammon|Backgammon|Tryktrak|Gamão|Table|Нарды|แบ็กแกมมอน|Tavla|双陆棋'),
  masters: inLanguages(
    'Backgammon masters|Maestros del backgammon|Mistrzowie tryktraka|Mestres do gamão|Maeștrii tablelor|Мастера нард|เซียนแบ็กแกมมอน|Tavla ustaları|双陆棋大师赛',
  ),
  quizWheel: inLanguages(
    'Spin and answer|Gira y responde|Zakręć i odpowiedz|Gire e responda|Învârte și răspunde|Крутите и отвечайте|หมุนแล้วตอบ|Çevir ve yanıtla|转盘答题',
  ),
  wheel: inLanguages(
    'Wheel of fortune|Ruleta de la suerte|Koło fortuny|Roda da sorte|Roata norocului|Колесо удачи|วงล้อนำโชค|Şans çarkı|幸运转盘',
  ),
  goldenWheel: inLanguages(
    'Golden wheel|Ruleta de oro|Złote koło|Roda de ouro|Roata de aur|Золотое колесо|วงล้อทองคำ|Altın çark|黄金转盘',
  ),
  kickAbout: inLanguages(
    'Three shots, one goalkeeper.|Tres tiros y un portero.|Trzy strzały, jeden bramkarz.|Três chutes para marcar.|Trei șuturi, un portar.|Три удара, один вратарь.|ยิงสามครั้ง ผู้รักษาประตูหนึ่งคน|Üç şut, bir kaleci.|三次射门，一位门将。',
  ),
  diceAbout: inLanguages(
    'Three throws to get far.|Tres tiradas para llegar lejos.|Trzy rzuty, by zajść daleko.|Três jogadas para ir longe.|Trei aruncări ca să ajungi departe.|Три броска, чтобы уйти далеко.|ทอยสามครั้ง ไปให้ไกลที่สุด|Uzağa gitmek için üç atış.|掷三次，走得越远越好。',
  ),
  wheelAbout: inLanguages(
    'Win points with one spin.|Gana puntos con un giro.|Wygraj punkty jednym obrotem.|Ganhe pontos com um giro.|Câștigă puncte dintr-o rotire.|Выиграйте баллы за одно вращение.|หมุนครั้งเดียว ลุ้นรับคะแนน|Tek çevirişte puan kazanın.|转一次，赢积分。',
  ),
  rules: inLanguages(
    'You have three tries. Tap one of the three buttons for each. The higher your score, the more points you earn and the higher you stand in the ranking.|Tienes tres intentos. Toca uno de los tres botones en cada uno. Cuanto mejor sea tu resultado, más puntos ganas y más subes en la clasificación.|Masz trzy próby. W każdej dotknij jednego z trzech przycisków. Im lepszy wynik, tym więcej punktów i wyższe miejsce w rankingu.|São três tentativas. Toque num dos três botões em cada uma. Quanto melhor o resultado, mais pontos e melhor a posição no ranking.|Ai trei încercări. La fiecare, apasă unul dintre cele trei butoane. Cu cât scorul e mai mare, cu atât câștigi mai multe puncte și urci în clasament.|У вас три попытки. В каждой нажмите одну из трёх кнопок. Чем выше результат, тем больше баллов и выше место в рейтинге.|คุณมีสามโอกาส แตะหนึ่งในสามปุ่มในแต่ละครั้ง ยิ่งทำได้ดี ยิ่งได้คะแนนมากและอันดับสูงขึ้น|Üç hakkınız var. Her birinde üç düğmeden birine dokunun. Skorunuz yükseldikçe daha çok puan kazanır, sıralamada yükselirsiniz.|您有三次机会，每次点击三个按钮之一。得分越高，积分越多，排名越靠前。',
  ),
  points: inLanguages('points|puntos|pkt|pontos|puncte|баллов|คะแนน|puan|积分'),
  start: inLanguages('Start|Empezar|Start|Começar|Începe|Начать|เริ่ม|Başla|开始'),
  finish: inLanguages(
    'Save score|Guardar resultado|Zapisz wynik|Guardar resultado|Salvează scorul|Сохранить результат|บันทึกผล|Skoru kaydet|保存得分',
  ),
};

/**
 * `where` is a question, and `eyeLevel`, `floor` and `storeroom` are its answers. Nothing in the
 * table marks the right one; `tip` only argues for eye level, so whoever shows the question has to
 * know the answer, and a change to one of these texts should be checked against the others.
 * `drinksAbout` goes with the title `drinks`. Whole sentences end with a stop or a question mark,
 * except in Thai, which is written here without either.
 */
export const shelfTexts = {
  where: inLanguages(
    'Where do new products sell best?|¿Dónde se venden mejor los productos nuevos?|Gdzie nowości sprzedają się najlepiej?|Onde as novidades vendem melhor?|Unde se vând cel mai bine noutățile?|Где новинки продаются лучше всего?|สินค้าใหม่ขายดีที่สุดตรงไหน|Yeni ürünler en iyi nerede satılır?|新品摆在哪里最好卖？',
  ),
  eyeLevel: inLanguages(
    'At eye level|A la altura de los ojos|Na wysokości oczu|À altura dos olhos|La nivelul ochilor|На уровне глаз|ระดับสายตา|Göz hizasında|与视线齐平处',
  ),
  floor: inLanguages(
    'On the lowest shelf|En el estante más bajo|Na najniższej półce|Na prateleira mais baixa|Pe raftul de jos|На нижней полке|ชั้นล่างสุด|En alt rafta|最底层货架',
  ),
  storeroom: inLanguages(
    'In the storeroom|En el almacén|Na zapleczu|No depósito|În depozit|На складе|ในห้องเก็บของ|Depoda|仓库里',
  ),
  tip: inLanguages(
    'What customers see first, they buy first.|Lo primero que ven los clientes es lo primero que compran.|Co klient zobaczy najpierw, to najpierw kupi.|O que o cliente vê primeiro, compra primeiro.|Ce văd clienții mai întâi, aceea cumpără.|Что покупатель видит первым, то и покупает.|ลูกค้าเห็นอะไรก่อน ก็ซื้อสิ่งนั้นก่อน|Müşteri ilk gördüğünü ilk alır.|顾客先看到什么，就先买什么。',
  ),
  title: inLanguages(
    'A shelf that sells|Un estante que vende|Półka, która sprzedaje|Uma prateleira que vende|Un raft care vinde|Полка, которая продаёт|ชั้นวางที่ช่วยขาย|Satış getiren raf|会卖货的货架',
  ),
  choose: inLanguages(
    'You decide: fill the shelf|Tú decides: llena el estante|Ty decydujesz: ułóż półkę|Decida: arrume a prateleira|Tu decizi: aranjează raftul|Решайте сами: заполните полку|คุณเลือกเอง: จัดชั้นวาง|Karar sizin: rafı dizin|由您决定：摆好货架',
  ),
  drinks: inLanguages(
    'Meet our new drinks|Conoce nuestras nuevas bebidas|Poznaj nasze nowe napoje|Conheça as nossas novas bebidas|Descoperă noile noastre băuturi|Знакомьтесь: наши новые напитки|รู้จักเครื่องดื่มใหม่ของเรา|Yeni içeceklerimizle tanışın|认识我们的新饮料',
  ),
  drinksAbout: inLanguages(
    'See the new tastes, and where they sell best.|Mira los nuevos sabores y dónde se venden mejor.|Zobacz nowe smaki i miejsca, w których sprzedają się najlepiej.|Veja os novos sabores e onde vendem melhor.|Vezi noile arome și unde se vând cel mai bine.|Узнайте о новых вкусах и о том, где они продаются лучше.|ดูรสชาติใหม่ และจุดที่ขายดีที่สุด|Yeni tatları ve en iyi nerede satıldıklarını görün.|了解新口味及其最佳陈列位置。',
  ),
};

/**
 * `deliveries` and `app` are titles of two surveys, and the other texts fit both. That works
 * because `satisfied` asks about "it" and leaves the subject to the title, so it makes little
 * sense without one. `about` promises two questions, which are `satisfied` and `recommend`; a
 * third would make that promise wrong in nine languages. `yes` and `no` answer either question.
 */
export const surveyTexts = {
  deliveries: inLanguages(
    'Your deliveries|Tus entregas|Twoje dostawy|As suas entregas|Livrările tale|Ваши доставки|การจัดส่งของคุณ|Teslimatlarınız|您的配送',
  ),
  app: inLanguages(
    'Ordering in the app|Pedidos en la app|Zamawianie w aplikacji|Pedidos no app|Comenzile în aplicație|Заказы в приложении|การสั่งซื้อในแอป|Uygulamadan sipariş|在应用中下单',
  ),
  about: inLanguages(
    'Two questions, less than a minute.|Dos preguntas, menos de un minuto.|Dwa pytania, niecała minuta.|Duas perguntas, menos de um minuto.|Două întrebări, sub un minut.|Два вопроса, меньше минуты.|สองคำถาม ไม่ถึงหนึ่งนาที|İki soru, bir dakikadan kısa.|两个问题，不到一分钟。',
  ),
  satisfied: inLanguages(
    'Are you happy with it?|¿Estás conforme?|Czy wszystko Ci odpowiada?|Está tudo do seu agrado?|Ești mulțumit?|Вас всё устраивает?|คุณพอใจหรือไม่|Memnun musunuz?|您满意吗？',
  ),
  recommend: inLanguages(
    'Would you recommend us?|¿Nos recomendarías?|Czy polecisz nas innym?|Recomendaria o nosso serviço?|Ne-ai recomanda?|Вы бы нас порекомендовали?|คุณจะแนะนำเราหรือไม่|Bizi tavsiye eder misiniz?|您会推荐我们吗？',
  ),
  yes: inLanguages('Yes|Sí|Tak|Sim|Da|Да|ใช่|Evet|是'),
  no: inLanguages('No|No|Nie|Não|Nu|Нет|ไม่|Hayır|否'),
  send: inLanguages('Send|Enviar|Wyślij|Enviar|Trimite|Отправить|ส่ง|Gönder|提交'),
};
