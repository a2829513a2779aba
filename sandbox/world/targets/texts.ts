/*
 * Holds the wording of the sales targets in all languages of the sandbox: three titles for monthly
 * targets, a general one for campaigns, and the lines of the terms. The functions that build a
 * target's title and terms choose the market's languages from these.
 */
import { inLanguages } from '@sandbox/world/languages';

/**
 * Each row has nine texts divided by bars, in this order: English, Spanish, Polish, Portuguese,
 * Romanian, Russian, Thai, Turkish and Chinese. The place tells the language, so a text must not
 * contain a bar, and none may be left out. The terms promise what the counting code does: orders
 * from before joining, cancelled orders and returns are skipped, and a tier is paid once. Change
 * both together.
 */
export const targetTexts = {
  month: inLanguages(
    'Target of the month|Meta del mes|Cel miesiąca|Meta do mês|Obiectivul lunii|Цель месяца|เป้าหมายประจำเดือน|Ayın hedefi|本月目标',
  ),
  mix: inLanguages(
    'A full shelf|Estante completo|Pełna półka|Prateleira completa|Raft plin|Полная полка|ชั้นวางครบครัน|Dolu raf|满满货架',
  ),
  steps: inLanguages(
    'Step by step|Paso a paso|Krok po kroku|Passo a passo|Pas cu pas|Шаг за шагом|ทีละขั้น|Adım adım|步步高升',
  ),
  weeks: inLanguages(
    'Special weeks|Semanas especiales|Tygodnie specjalne|Semanas especiais|Săptămâni speciale|Особые недели|สัปดาห์พิเศษ|Özel haftalar|特惠周',
  ),
  terms: inLanguages(
    'How it works|Cómo funciona|Jak to działa|Como funciona|Cum funcționează|Как это работает|วิธีร่วมรายการ|Nasıl çalışır|活动规则',
  ),
  important: inLanguages('Important|Importante|Ważne|Importante|Important|Важно|สำคัญ|Önemli|重要提示'),
  joinFirst: inLanguages(
    'Only orders placed after joining count.|Solo cuentan los pedidos hechos después de unirte.|Liczą się tylko zamówienia złożone po dołączeniu.|Só contam os pedidos feitos depois da adesão.|Contează doar comenzile plasate după înscriere.|Учитываются только заказы после вступления.|นับเฉพาะคำสั่งซื้อหลังเข้าร่วมเท่านั้น|Yalnızca katıldıktan sonra verilen siparişler sayılır.|仅计算参加活动后的订单。',
  ),
  cancelled: inLanguages(
    'Cancelled orders and returns do not count.|Los pedidos cancelados y las devoluciones no cuentan.|Anulowane zamówienia i zwroty się nie liczą.|Pedidos cancelados e devoluções não contam.|Comenzile anulate și retururile nu contează.|Отменённые заказы и возвраты не учитываются.|ไม่นับคำสั่งซื้อที่ยกเลิกและการคืนสินค้า|İptal edilen siparişler ve iadeler sayılmaz.|已取消的订单和退货不计入。',
  ),
  once: inLanguages(
    'Each store earns the points once.|Cada tienda gana los puntos una sola vez.|Każdy sklep otrzymuje punkty jeden raz.|Cada loja ganha os pontos uma única vez.|Fiecare magazin primește punctele o singură dată.|Каждый магазин получает баллы один раз.|แต่ละร้านรับคะแนนได้ครั้งเดียว|Her mağaza puanları bir kez kazanır.|每家门店仅可获得一次积分。',
  ),
};
