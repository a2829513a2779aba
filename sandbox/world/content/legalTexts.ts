/*
 * Holds the wording of the legal documents as data: sections that several documents share, and the
 * titles of documents and menu entries. legalDocuments looks both up by key, picks the market's
 * locales and turns each section into HTML. Line breaks inside the sections are therefore part of
 * the format: the first line becomes the heading, and every further line its own paragraph or
 * item, so wrapping a long sentence would split it, and an indented "- " would no longer count as
 * an item. An edit to one section shows up in every document that lists it; 'rights', for example,
 * appears in six.
 */
import type { Text } from '@sandbox/world/languages';

/** Parts of documents: a heading, then a paragraph or a list item ("- ") on each line. */
export const sections = {
  account: {
    en: `Your account
The app is for the owners of shops that Dalvero delivers to, and for the people who work there.
- Keep your password to yourself. Whoever knows it can order in your name.
- Tell us when your phone number, your address or your tax id changes.
- You may close your account at any time.`,
    es: `Tu cuenta
La aplicación es para los dueños de las tiendas a las que Dalvero entrega, y para quienes trabajan en ellas.
- No compartas tu contraseña. Quien la conoce puede pedir en tu nombre.
- Avísanos si cambian tu teléfono, tu dirección o tu número fiscal.
- Puedes cerrar tu cuenta en cualquier momento.`,
    pl: `Twoje konto
Aplikacja jest dla właścicieli sklepów, do których dostarcza Dalvero, oraz dla osób, które w nich pracują.
- Nie podawaj nikomu swojego hasła. Kto je zna, może zamawiać w Twoim imieniu.
- Daj nam znać, gdy zmieni się Twój telefon, adres lub NIP.
- Konto możesz zamknąć w każdej chwili.`,
    pt: `A sua conta
A aplicação destina-se aos donos das lojas a que a Dalvero faz entregas e a quem lá trabalha.
- Não partilhe a sua palavra-passe. Quem a conhece pode encomendar em seu nome.
- Avise-nos quando o seu telefone, a sua morada ou o seu número fiscal mudarem.
- Pode encerrar a sua conta a qualquer momento.`,
    pt_BR: `Sua conta
O aplicativo é para os donos das lojas que a Dalvero atende e para quem trabalha nelas.
- Não compartilhe sua senha. Quem a conhece pode fazer pedidos em seu nome.
- Avise quando seu telefone, seu endereço ou seu CNPJ mudar.
- Você pode encerrar sua conta a qualquer momento.`,
    ro: `Contul tău
Aplicația este pentru proprietarii magazinelor în care livrează Dalvero și pentru cei care lucrează acolo.
- Nu spune nimănui parola ta. Cine o știe poate comanda în numele tău.
- Anunță-ne când se schimbă telefonul, adresa sau codul tău fiscal.
- Îți poți închide contul oricând.`,
    ru: `Ваш аккаунт
Приложение создано для владельцев магазинов, в которые доставляет Dalvero, и для тех, кто в них работает.
- Никому не сообщайте пароль. Тот, кто его знает, может заказывать от вашего имени.
- Сообщите нам, если изменились ваш телефон, адрес или ИНН.
- Вы можете закрыть аккаунт в любое время.`,
    th: `บัญชีของคุณ
แอปนี้สำหรับเจ้าของร้านที่ Dalvero จัดส่งสินค้าให้ และผู้ที่ทำงานในร้าน
- เก็บรหัสผ่านไว้เป็นความลับ ผู้ที่รู้รหัสสามารถสั่งซื้อในนามของคุณได้
- แจ้งเราเมื่อหมายเลขโทรศัพท์ ที่อยู่ หรือเลขประจำตัวผู้เสียภาษีของคุณเปลี่ยน
- คุณปิดบัญชีได้ทุกเมื่อ`,
    tr: `Hesabınız
Uygulama, Dalvero'nun teslimat yaptığı dükkânların sahipleri ve çalışanları içindir.
- Şifrenizi kimseyle paylaşmayın. Şifreyi bilen, sizin adınıza sipariş verebilir.
- Telefonunuz, adresiniz veya vergi numaranız değişirse bize bildirin.
- Hesabınızı dilediğiniz zaman kapatabilirsiniz.`,
    zh: `您的账户
本应用面向由 Dalvero 配送的店铺的店主及其员工。
- 请妥善保管密码。知道密码的人可以用您的名义下单。
- 如果您的电话、地址或税号有变，请告知我们。
- 您可以随时关闭账户。`,
  },
  orders: {
    en: `Orders and deliveries
An order is binding once we have confirmed it. Until we prepare it you can change it or call it off.
We deliver on the day that the app shows. If something is missing or damaged, tell the driver or call us within two days.`,
    es: `Pedidos y entregas
Un pedido es vinculante cuando lo confirmamos. Hasta que lo preparemos puedes cambiarlo o anularlo.
Entregamos el día que indica la aplicación. Si falta algo o llega dañado, díselo al repartidor o llámanos en un plazo de dos días.`,
    pl: `Zamówienia i dostawy
Zamówienie jest wiążące, gdy je potwierdzimy. Dopóki nie zaczniemy go przygotowywać, możesz je zmienić lub odwołać.
Dostarczamy w dniu, który pokazuje aplikacja. Jeśli czegoś brakuje lub coś jest uszkodzone, powiedz o tym kierowcy albo zadzwoń do nas w ciągu dwóch dni.`,
    pt: `Encomendas e entregas
Uma encomenda é vinculativa depois de a confirmarmos. Até começarmos a prepará-la pode alterá-la ou cancelá-la.
Entregamos no dia indicado na aplicação. Se faltar algo ou chegar danificado, diga ao motorista ou ligue-nos no prazo de dois dias.`,
    pt_BR: `Pedidos e entregas
Um pedido vale a partir da nossa confirmação. Até começarmos a prepará-lo, você pode alterá-lo ou cancelá-lo.
Entregamos no dia indicado no aplicativo. Se algo faltar ou chegar danificado, fale com o motorista ou ligue para nós em até dois dias.`,
    ro: `Comenzi și livrări
O comandă este fermă după ce o confirmăm. Până începem să o pregătim, o poți modifica sau anula.
Livrăm în ziua arătată de aplicație. Dacă lipsește ceva sau e deteriorat, spune-i șoferului sau sună-ne în două zile.`,
    ru: `Заказы и доставка
Заказ становится обязательным после нашего подтверждения. Пока мы не начали его собирать, его можно изменить или отменить.
Мы доставляем в день, указанный в приложении. Если чего-то не хватает или товар повреждён, скажите водителю или позвоните нам в течение двух дней.`,
    th: `คำสั่งซื้อและการจัดส่ง
คำสั่งซื้อมีผลผูกพันเมื่อเรายืนยันแล้ว คุณแก้ไขหรือยกเลิกได้จนกว่าเราจะเริ่มจัดเตรียมสินค้า
เราจัดส่งในวันที่แอปแสดง หากสินค้าขาดหรือเสียหาย โปรดแจ้งพนักงานส่งของหรือโทรหาเราภายในสองวัน`,
    tr: `Siparişler ve teslimatlar
Sipariş, biz onayladıktan sonra bağlayıcıdır. Hazırlamaya başlayana kadar değiştirebilir veya iptal edebilirsiniz.
Uygulamada gösterilen günde teslim ederiz. Eksik veya hasarlı ürün varsa sürücüye söyleyin ya da iki gün içinde bizi arayın.`,
    zh: `订单与配送
订单经我们确认后即具约束力。在我们开始备货之前，您可以修改或取消订单。
我们会在应用显示的日期送货。如有缺货或损坏，请告知司机，或在两天内致电我们。`,
  },
  payment: {
    en: `Payment and returns
Prices include the taxes that the app names. You pay on delivery or, if we have agreed on credit, by the date on the invoice.
- Unopened goods can be returned with the next delivery.
- Chilled goods can't be returned.`,
    es: `Pago y devoluciones
Los precios incluyen los impuestos que indica la aplicación. Pagas al recibir el pedido o, si acordamos un crédito, hasta la fecha de la factura.
- Los productos sin abrir se pueden devolver con la siguiente entrega.
- Los productos refrigerados no se pueden devolver.`,
    pl: `Płatność i zwroty
Ceny zawierają podatki podane w aplikacji. Płacisz przy odbiorze, a jeśli uzgodniliśmy kredyt, do dnia podanego na fakturze.
- Nieotwarte produkty możesz zwrócić przy następnej dostawie.
- Produktów chłodzonych nie można zwrócić.`,
    pt: `Pagamento e devoluções
Os preços incluem os impostos indicados na aplicação. Paga na entrega ou, se acordámos crédito, até à data da fatura.
- Os produtos fechados podem ser devolvidos na entrega seguinte.
- Os produtos refrigerados não podem ser devolvidos.`,
    pt_BR: `Pagamento e devoluções
Os preços incluem os impostos indicados no aplicativo. Você paga na entrega ou, se combinamos crédito, até a data da fatura.
- Produtos fechados podem ser devolvidos na próxima entrega.
- Produtos refrigerados não podem ser devolvidos.`,
    ro: `Plată și retururi
Prețurile includ taxele indicate în aplicație. Plătești la livrare sau, dacă am convenit un credit, până la data de pe factură.
- Produsele nedesfăcute pot fi returnate la următoarea livrare.
- Produsele refrigerate nu pot fi returnate.`,
    ru: `Оплата и возврат
Цены включают налоги, указанные в приложении. Вы платите при получении, а если мы договорились о кредите — до даты, указанной в счёте.
- Нераспечатанный товар можно вернуть при следующей доставке.
- Охлаждённые товары возврату не подлежат.`,
    th: `การชำระเงินและการคืนสินค้า
ราคารวมภาษีตามที่แอปแสดง คุณชำระเงินเมื่อรับสินค้า หรือหากตกลงเครดิตกันไว้ ให้ชำระภายในวันที่ในใบแจ้งหนี้
- สินค้าที่ยังไม่เปิดคืนได้ในการจัดส่งครั้งถัดไป
- สินค้าแช่เย็นคืนไม่ได้`,
    tr: `Ödeme ve iadeler
Fiyatlara uygulamada belirtilen vergiler dahildir. Teslimatta ya da kredi üzerinde anlaştıysak faturadaki tarihe kadar ödersiniz.
- Açılmamış ürünler bir sonraki teslimatta iade edilebilir.
- Soğuk ürünler iade edilemez.`,
    zh: `付款与退货
价格已包含应用中注明的税费。您可在收货时付款；如已约定赊账，请在发票所示日期前付款。
- 未开封的商品可在下次送货时退回。
- 冷藏商品不可退货。`,
  },
  points: {
    en: `Points and rewards
You collect points with orders that were delivered and with targets that you reached. Points can be spent for two years. They can't be paid out in money.`,
    es: `Puntos y premios
Sumas puntos con los pedidos entregados y con los objetivos alcanzados. Los puntos se pueden usar durante dos años y no se pagan en dinero.`,
    pl: `Punkty i nagrody
Zbierasz punkty za dostarczone zamówienia i osiągnięte cele. Punkty możesz wykorzystać przez dwa lata. Nie wypłacamy ich w gotówce.`,
    pt: `Pontos e prémios
Junta pontos com as encomendas entregues e as metas alcançadas. Os pontos podem ser usados durante dois anos e não são pagos em dinheiro.`,
    pt_BR: `Pontos e recompensas
Você junta pontos com os pedidos entregues e as metas alcançadas. Os pontos valem por dois anos e não são pagos em dinheiro.`,
    ro: `Puncte și recompense
Aduni puncte cu comenzile livrate și obiectivele atinse. Punctele pot fi folosite timp de doi ani și nu se plătesc în bani.`,
    ru: `Баллы и награды
Вы копите баллы за доставленные заказы и достигнутые цели. Баллы действуют два года и не выплачиваются деньгами.`,
    th: `คะแนนและรางวัล
คุณสะสมคะแนนจากคำสั่งซื้อที่จัดส่งแล้วและเป้าหมายที่ทำได้ คะแนนใช้ได้ภายในสองปี และแลกเป็นเงินสดไม่ได้`,
    tr: `Puanlar ve ödüller
Teslim edilen siparişler ve ulaştığınız hedeflerle puan toplarsınız. Puanlar iki yıl boyunca kullanılabilir ve paraya çevrilemez.`,
    zh: `积分与奖励
已送达的订单和达成的目标可以累积积分。积分两年内有效，不能兑换现金。`,
  },
  collected: {
    en: `What we know about you
- Your name, phone number and e-mail address
- The address and the tax id of your shop
- Your orders, points and rewards
- The kind of phone that you use and the version of the app`,
    es: `Qué sabemos de ti
- Tu nombre, teléfono y correo electrónico
- La dirección y el número fiscal de tu tienda
- Tus pedidos, puntos y premios
- El modelo de tu teléfono y la versión de la aplicación`,
    pl: `Co o Tobie wiemy
- Imię i nazwisko, numer telefonu i adres e-mail
- Adres i NIP Twojego sklepu
- Zamówienia, punkty i nagrody
- Model telefonu i wersja aplikacji`,
    pt: `O que sabemos sobre si
- O seu nome, telefone e e-mail
- A morada e o número fiscal da sua loja
- As suas encomendas, pontos e prémios
- O modelo do seu telefone e a versão da aplicação`,
    pt_BR: `O que sabemos sobre você
- Seu nome, telefone e e-mail
- O endereço e o CNPJ da sua loja
- Seus pedidos, pontos e recompensas
- O modelo do seu celular e a versão do aplicativo`,
    ro: `Ce știm despre tine
- Numele, telefonul și adresa ta de e-mail
- Adresa și codul fiscal al magazinului tău
- Comenzile, punctele și recompensele tale
- Modelul telefonului și versiunea aplicației`,
    ru: `Что мы о вас знаем
- Ваше имя, телефон и адрес электронной почты
- Адрес и ИНН вашего магазина
- Ваши заказы, баллы и награды
- Модель телефона и версия приложения`,
    th: `ข้อมูลที่เราเก็บ
- ชื่อ หมายเลขโทรศัพท์ และอีเมลของคุณ
- ที่อยู่และเลขประจำตัวผู้เสียภาษีของร้าน
- คำสั่งซื้อ คะแนน และรางวัลของคุณ
- รุ่นโทรศัพท์และเวอร์ชันของแอป`,
    tr: `Hakkınızda bildiklerimiz
- Adınız, telefon numaranız ve e-posta adresiniz
- Dükkânınızın adresi ve vergi numarası
- Siparişleriniz, puanlarınız ve ödülleriniz
- Telefonunuzun modeli ve uygulamanın sürümü`,
    zh: `我们掌握的信息
- 您的姓名、电话和电子邮箱
- 店铺的地址和税号
- 您的订单、积分和奖励
- 您的手机型号和应用版本`,
  },
  purposes: {
    en: `What we use it for
We use these data to deliver your orders, to write invoices and to keep your points. Our carriers and payment services see only what they need for their part. We sell data to nobody.`,
    es: `Para qué lo usamos
Usamos estos datos para entregar tus pedidos, emitir facturas y llevar tus puntos. Los transportistas y los servicios de pago solo ven lo que necesitan. No vendemos datos a nadie.`,
    pl: `Do czego tego używamy
Używamy tych danych, aby dostarczać zamówienia, wystawiać faktury i prowadzić Twoje punkty. Przewoźnicy i operatorzy płatności widzą tylko to, czego potrzebują. Nikomu nie sprzedajemy danych.`,
    pt: `Para que os usamos
Usamos estes dados para entregar as suas encomendas, emitir faturas e gerir os seus pontos. Os transportadores e os serviços de pagamento só veem o que precisam. Não vendemos dados a ninguém.`,
    pt_BR: `Para que usamos os dados
Usamos esses dados para entregar seus pedidos, emitir faturas e cuidar dos seus pontos. As transportadoras e os serviços de pagamento só veem o que precisam. Não vendemos dados a ninguém.`,
    ro: `La ce le folosim
Folosim aceste date ca să livrăm comenzile, să emitem facturi și să ținem evidența punctelor. Transportatorii și serviciile de plată văd doar ce au nevoie. Nu vindem date nimănui.`,
    ru: `Для чего это нужно
Эти данные нужны, чтобы доставлять заказы, выставлять счета и вести учёт баллов. Перевозчики и платёжные службы видят только то, что им необходимо. Мы никому не продаём данные.`,
    th: `เราใช้ข้อมูลเพื่ออะไร
เราใช้ข้อมูลนี้เพื่อจัดส่งสินค้า ออกใบแจ้งหนี้ และดูแลคะแนนของคุณ บริษัทขนส่งและผู้ให้บริการชำระเงินเห็นเฉพาะข้อมูลที่จำเป็น เราไม่ขายข้อมูลให้ใคร`,
    tr: `Bunları ne için kullanırız
Bu verileri siparişlerinizi teslim etmek, fatura kesmek ve puanlarınızı tutmak için kullanırız. Taşıyıcılar ve ödeme hizmetleri yalnızca ihtiyaç duyduklarını görür. Kimseye veri satmayız.`,
    zh: `我们的用途
我们使用这些数据来配送订单、开具发票和管理您的积分。承运商和支付服务商只能看到其所需的信息。我们不会向任何人出售数据。`,
  },
  rights: {
    en: `Your rights
- You can see and correct your data in the app.
- You can ask us for a copy, or to delete what we need not keep by law.
- You can take back your consent. What was done before stays lawful.`,
    es: `Tus derechos
- Puedes ver y corregir tus datos en la aplicación.
- Puedes pedirnos una copia, o que borremos lo que la ley no nos obliga a guardar.
- Puedes retirar tu consentimiento. Lo hecho antes sigue siendo lícito.`,
    pl: `Twoje prawa
- Swoje dane zobaczysz i poprawisz w aplikacji.
- Możesz poprosić o ich kopię albo o usunięcie tego, czego nie musimy przechowywać z mocy prawa.
- Zgodę możesz wycofać. To, co zrobiliśmy wcześniej, pozostaje zgodne z prawem.`,
    pt: `Os seus direitos
- Pode ver e corrigir os seus dados na aplicação.
- Pode pedir-nos uma cópia, ou que apaguemos o que a lei não nos obriga a guardar.
- Pode retirar o seu consentimento. O que foi feito antes continua lícito.`,
    pt_BR: `Seus direitos
- Você pode ver e corrigir seus dados no aplicativo.
- Você pode pedir uma cópia deles ou que apaguemos o que a lei não nos obriga a guardar.
- Você pode retirar seu consentimento. O que foi feito antes continua válido.`,
    ro: `Drepturile tale
- Îți poți vedea și corecta datele în aplicație.
- Ne poți cere o copie sau ștergerea a ceea ce legea nu ne obligă să păstrăm.
- Îți poți retrage acordul. Ce s-a făcut înainte rămâne legal.`,
    ru: `Ваши права
- Вы можете посмотреть и исправить свои данные в приложении.
- Вы можете запросить их копию или удаление того, что мы не обязаны хранить по закону.
- Вы можете отозвать согласие. Всё сделанное до этого остаётся законным.`,
    th: `สิทธิของคุณ
- คุณดูและแก้ไขข้อมูลของคุณได้ในแอป
- คุณขอสำเนา หรือขอให้ลบข้อมูลที่กฎหมายไม่ได้กำหนดให้เราเก็บได้
- คุณถอนความยินยอมได้ สิ่งที่ทำไปก่อนหน้านั้นยังชอบด้วยกฎหมาย`,
    tr: `Haklarınız
- Verilerinizi uygulamada görebilir ve düzeltebilirsiniz.
- Bizden bir kopya ya da yasa gereği saklamak zorunda olmadıklarımızın silinmesini isteyebilirsiniz.
- Onayınızı geri alabilirsiniz. Daha önce yapılanlar hukuka uygun kalır.`,
    zh: `您的权利
- 您可以在应用中查看和更正您的数据。
- 您可以索取副本，或要求我们删除法律未要求保留的数据。
- 您可以撤回同意。此前的处理仍然合法。`,
  },
  offers: {
    en: `Offers that suit you
If you agree, we also look at what you order, so that we can tell you about products and promotions that suit your shop. You can order without it.`,
    es: `Ofertas a tu medida
Si estás de acuerdo, también miramos lo que pides para avisarte de productos y promociones que convienen a tu tienda. Puedes pedir igual sin ello.`,
    pl: `Oferty dla Ciebie
Jeśli się zgodzisz, sprawdzamy też, co zamawiasz, aby podpowiadać produkty i promocje dobre dla Twojego sklepu. Zamawiać możesz także bez tego.`,
    pt: `Ofertas à sua medida
Se concordar, também vemos o que encomenda, para lhe falar de produtos e promoções adequados à sua loja. Pode encomendar sem isso.`,
    pt_BR: `Ofertas para você
Se você concordar, também olhamos o que você pede, para avisar sobre produtos e promoções que combinam com sua loja. Você pode fazer pedidos sem isso.`,
    ro: `Oferte potrivite ție
Dacă ești de acord, ne uităm și la ce comanzi, ca să îți spunem despre produse și promoții potrivite magazinului tău. Poți comanda și fără asta.`,
    ru: `Подходящие предложения
С вашего согласия мы смотрим и на то, что вы заказываете, чтобы рассказывать о товарах и акциях, подходящих вашему магазину. Заказывать можно и без этого.`,
    th: `ข้อเสนอที่เหมาะกับคุณ
หากคุณยินยอม เราจะดูสิ่งที่คุณสั่งเพื่อแนะนำสินค้าและโปรโมชันที่เหมาะกับร้านของคุณ คุณสั่งซื้อได้แม้ไม่ยินยอม`,
    tr: `Size uygun teklifler
Kabul ederseniz, dükkânınıza uygun ürün ve kampanyaları bildirmek için ne sipariş ettiğinize de bakarız. Kabul etmeden de sipariş verebilirsiniz.`,
    zh: `适合您的优惠
如果您同意，我们也会参考您的订购情况，向您介绍适合店铺的产品和促销。不同意也可以照常订购。`,
  },
  changes: {
    en: `Changes
When this document changes, the app asks you to read and accept it again. The old version holds until then.`,
    es: `Cambios
Cuando este documento cambia, la aplicación te pide que lo leas y lo aceptes de nuevo. Hasta entonces vale la versión anterior.`,
    pl: `Zmiany
Gdy ten dokument się zmieni, aplikacja poprosi Cię o ponowne przeczytanie i akceptację. Do tego czasu obowiązuje poprzednia wersja.`,
    pt: `Alterações
Quando este documento muda, a aplicação pede-lhe que o leia e aceite de novo. Até lá vale a versão anterior.`,
    pt_BR: `Alterações
Quando este documento muda, o aplicativo pede que você o leia e aceite de novo. Até lá, vale a versão anterior.`,
    ro: `Modificări
Când acest document se schimbă, aplicația îți cere să îl citești și să îl accepți din nou. Până atunci este valabilă versiunea veche.`,
    ru: `Изменения
Когда этот документ меняется, приложение просит прочитать и принять его снова. До этого действует прежняя версия.`,
    th: `การเปลี่ยนแปลง
เมื่อเอกสารนี้เปลี่ยน แอปจะขอให้คุณอ่านและยอมรับอีกครั้ง ระหว่างนี้ฉบับเดิมยังมีผล`,
    tr: `Değişiklikler
Bu belge değiştiğinde uygulama onu yeniden okuyup kabul etmenizi ister. O zamana kadar eski sürüm geçerlidir.`,
    zh: `变更
本文件如有变更，应用会请您重新阅读并接受。在此之前，旧版本仍然有效。`,
  },
  contact: {
    en: `Questions?
Write to <a href="mailto:legal@dalvero.test">legal@dalvero.test</a> or call the number on the start page of the app.`,
    es: `¿Preguntas?
Escribe a <a href="mailto:legal@dalvero.test">legal@dalvero.test</a> o llama al número que aparece al inicio de la aplicación.`,
    pl: `Pytania?
Napisz na <a href="mailto:legal@dalvero.test">legal@dalvero.test</a> lub zadzwoń pod numer ze strony startowej aplikacji.`,
    pt: `Perguntas?
Escreva para <a href="mailto:legal@dalvero.test">legal@dalvero.test</a> ou ligue para o número na página inicial da aplicação.`,
    pt_BR: `Perguntas?
Escreva para <a href="mailto:legal@dalvero.test">legal@dalvero.test</a> ou ligue para o número na página inicial do aplicativo.`,
    ro: `Întrebări?
Scrie-ne la <a href="mailto:legal@dalvero.test">legal@dalvero.test</a> sau sună la numărul de pe pagina de start a aplicației.`,
    ru: `Вопросы?
Напишите на <a href="mailto:legal@dalvero.test">legal@dalvero.test</a> или позвоните по номеру с первой страницы приложения.`,
    th: `มีคำถามไหม
เขียนถึง <a href="mailto:legal@dalvero.test">legal@dalvero.test</a> หรือโทรหมายเลขในหน้าแรกของแอป`,
    tr: `Sorularınız mı var?
<a href="mailto:legal@dalvero.test">legal@dalvero.test</a> adresine yazın veya uygulamanın ilk sayfasındaki numarayı arayın.`,
    zh: `有疑问？
请写信至 <a href="mailto:legal@dalvero.test">legal@dalvero.test</a>，或拨打应用首页上的电话。`,
  },
  signIn: {
    en: `No code arrived?
- Check that your phone number is the one we have for your shop.
- Wait a minute, then ask for a new code.
- You have a new number? Call us and we will change it.`,
    es: `¿No llegó el código?
- Comprueba que tu teléfono es el que tenemos para tu tienda.
- Espera un minuto y pide otro código.
- ¿Tienes un número nuevo? Llámanos y lo cambiamos.`,
    pl: `Kod nie dotarł?
- Sprawdź, czy to numer, który mamy dla Twojego sklepu.
- Odczekaj minutę i poproś o nowy kod.
- Masz nowy numer? Zadzwoń, a go zmienimy.`,
    pt: `O código não chegou?
- Verifique se o telefone é o que temos para a sua loja.
- Espere um minuto e peça outro código.
- Tem um número novo? Ligue-nos e alteramo-lo.`,
    pt_BR: `O código não chegou?
- Confira se o telefone é o que temos para sua loja.
- Espere um minuto e peça outro código.
- Tem um número novo? Ligue para nós e fazemos a troca.`,
    ro: `Nu a sosit codul?
- Verifică dacă telefonul este cel pe care îl avem pentru magazinul tău.
- Așteaptă un minut și cere alt cod.
- Ai număr nou? Sună-ne și îl schimbăm.`,
    ru: `Код не пришёл?
- Проверьте, тот ли это номер, который указан для вашего магазина.
- Подождите минуту и запросите новый код.
- У вас новый номер? Позвоните, и мы его изменим.`,
    th: `ไม่ได้รับรหัสใช่ไหม
- ตรวจสอบว่าหมายเลขโทรศัพท์ตรงกับที่เรามีสำหรับร้านของคุณ
- รอหนึ่งนาทีแล้วขอรหัสใหม่
- เปลี่ยนหมายเลขใหม่หรือ โทรหาเราแล้วเราจะแก้ไขให้`,
    tr: `Kod gelmedi mi?
- Telefon numaranızın dükkânınız için kayıtlı olan numara olduğunu kontrol edin.
- Bir dakika bekleyip yeni kod isteyin.
- Numaranız mı değişti? Bizi arayın, değiştirelim.`,
    zh: `没有收到验证码？
- 请确认您的电话号码与店铺登记的一致。
- 请等待一分钟，然后重新获取验证码。
- 换了新号码？请致电我们更改。`,
  },
} satisfies Record<string, Text>;

/**
 * Looked up separately from the sections, even where a key such as 'offers' or 'signIn' exists in
 * both. A title does more than name a document: the locales that byLocale returns for it are the
 * ones the body is built for. Unlike the sections, the titles have no pt_BR entry, only pt. One
 * title may serve several items: 'terms' names two documents and menu entries in four markets,
 * while 'cookies' is used by menus alone. The satisfies check verifies each entry as a Text yet
 * keeps the exact keys, from which legalDocuments derives its Title type; a Record annotation
 * would widen them to string.
 */
export const titles = {
  terms: {
    en: 'Terms and conditions',
    es: 'Términos y condiciones',
    pl: 'Regulamin',
    pt: 'Termos e condições',
    ro: 'Termeni și condiții',
    ru: 'Условия использования',
    th: 'ข้อกำหนดและเงื่อนไข',
    tr: 'Şartlar ve koşullar',
    zh: '条款与条件',
  },
  dataProtection: {
    en: 'Data-protection policy',
    es: 'Política de protección de datos',
    pl: 'Polityka ochrony danych',
    pt: 'Política de proteção de dados',
    ro: 'Politica de protecție a datelor',
    ru: 'Политика защиты данных',
    th: 'นโยบายคุ้มครองข้อมูล',
    tr: 'Veri koruma politikası',
    zh: '数据保护政策',
  },
  offers: {
    en: 'Personal offers',
    es: 'Ofertas personales',
    pl: 'Oferty osobiste',
    pt: 'Ofertas pessoais',
    ro: 'Oferte personale',
    ru: 'Личные предложения',
    th: 'ข้อเสนอเฉพาะคุณ',
    tr: 'Kişisel teklifler',
    zh: '个人优惠',
  },
  privacyPolicy: {
    en: 'Privacy policy',
    es: 'Política de privacidad',
    pl: 'Polityka prywatności',
    pt: 'Política de privacidade',
    ro: 'Politica de confidențialitate',
    ru: 'Политика конфиденциальности',
    th: 'นโยบายความเป็นส่วนตัว',
    tr: 'Gizlilik politikası',
    zh: '隐私政策',
  },
  policyAndNotices: {
    en: 'Privacy policy and notices',
    es: 'Política y avisos de privacidad',
    pl: 'Polityka i informacje o prywatności',
    pt: 'Política e avisos de privacidade',
    ro: 'Politica și notele de confidențialitate',
    ru: 'Политика и уведомления о конфиденциальности',
    th: 'นโยบายและประกาศความเป็นส่วนตัว',
    tr: 'Gizlilik politikası ve bildirimleri',
    zh: '隐私政策与声明',
  },
  privacyNotice: {
    en: 'Privacy notice',
    es: 'Aviso de privacidad',
    pl: 'Informacja o prywatności',
    pt: 'Aviso de privacidade',
    ro: 'Notă de confidențialitate',
    ru: 'Уведомление о конфиденциальности',
    th: 'ประกาศความเป็นส่วนตัว',
    tr: 'Gizlilik bildirimi',
    zh: '隐私声明',
  },
  legalPolicy: {
    en: 'Legal policy',
    es: 'Aviso legal',
    pl: 'Informacje prawne',
    pt: 'Informação legal',
    ro: 'Informații legale',
    ru: 'Правовая информация',
    th: 'นโยบายทางกฎหมาย',
    tr: 'Yasal bilgiler',
    zh: '法律声明',
  },
  salesAgreement: {
    en: 'Sales agreement',
    es: 'Contrato de venta',
    pl: 'Umowa sprzedaży',
    pt: 'Contrato de venda',
    ro: 'Contract de vânzare',
    ru: 'Договор продажи',
    th: 'ข้อตกลงการขาย',
    tr: 'Satış sözleşmesi',
    zh: '销售协议',
  },
  distanceSales: {
    en: 'Distance sales contract',
    es: 'Contrato de venta a distancia',
    pl: 'Umowa sprzedaży na odległość',
    pt: 'Contrato de venda à distância',
    ro: 'Contract de vânzare la distanță',
    ru: 'Договор дистанционной продажи',
    th: 'สัญญาขายทางไกล',
    tr: 'Mesafeli satış sözleşmesi',
    zh: '远程销售合同',
  },
  preliminaryInformation: {
    en: 'Preliminary information form',
    es: 'Información previa',
    pl: 'Informacje wstępne',
    pt: 'Informação preliminar',
    ro: 'Informații preliminare',
    ru: 'Предварительная информация',
    th: 'ข้อมูลเบื้องต้น',
    tr: 'Ön bilgilendirme formu',
    zh: '预先信息表',
  },
  paymentCard: {
    en: 'Terms of the payment card',
    es: 'Condiciones de la tarjeta de pago',
    pl: 'Warunki karty płatniczej',
    pt: 'Condições do cartão de pagamento',
    ro: 'Condițiile cardului de plată',
    ru: 'Условия платёжной карты',
    th: 'เงื่อนไขของบัตรชำระเงิน',
    tr: 'Ödeme kartı koşulları',
    zh: '支付卡条款',
  },
  signIn: {
    en: 'Help with the log-in',
    es: 'Ayuda para entrar',
    pl: 'Pomoc w logowaniu',
    pt: 'Ajuda para entrar',
    ro: 'Ajutor la autentificare',
    ru: 'Помощь со входом',
    th: 'ความช่วยเหลือในการเข้าสู่ระบบ',
    tr: 'Giriş yardımı',
    zh: '登录帮助',
  },
  cookies: {
    en: 'Cookie preferences',
    es: 'Preferencias de cookies',
    pl: 'Ustawienia plików cookie',
    pt: 'Preferências de cookies',
    ro: 'Preferințe cookie',
    ru: 'Настройки файлов cookie',
    th: 'การตั้งค่าคุกกี้',
    tr: 'Çerez tercihleri',
    zh: 'Cookie 偏好设置',
  },
} satisfies Record<string, Text>;
