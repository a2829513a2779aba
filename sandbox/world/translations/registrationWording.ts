/*
 * Words the first step of registration for a market: the label of the field that identifies the
 * shop and, where a feature flag says so, the texts for starting with a phone number. Each key
 * gets an object with a single entry, the language asked for, which is the same shape as the
 * general translations have.
 */
import { inLanguages, textIn } from '@sandbox/world/languages';
import type { World } from '@sandbox/world/world';

import type { Market } from '@/config/markets';

/** What the market calls the number that it knows a shop by, where that is the same in all its languages. */
const idNames: Record<Market, string | undefined> = {
  Colombia: 'NIT',
  Brazil: 'CNPJ',
  Spain: 'NIF / CIF',
  Turkey: 'VKN / TCKN',
  Russia: 'ИНН',
  Portugal: 'NIF',
  NewZealand: 'IRD / GST',
  DominicanRepublic: 'RNC / Cédula',
  Romania: 'CUI',
  Mexico: 'RFC',
  MexicoWholesaler: 'RFC',
  Thailand: undefined,
  Poland: 'NIP',
  Chile: 'RUT',
  Argentina: 'CUIT',
};

/**
 * The label for a market without an entry in idNames, which is Thailand. Like the rows below, it
 * lists nine languages in a fixed order, so a text cannot be left out or moved.
 */
const customerNumber =
  'Customer number|Número de cliente|Numer klienta|Número de cliente|Număr de client|Номер клиента|หมายเลขลูกค้า|Müşteri numarası|客户编号';

/** The phone-first step has its phone field under the keys of the customer number. */
const phoneFirst = {
  'authentication.registration_sap_number_label':
    'Phone number|Número de teléfono|Numer telefonu|Número de telefone|Număr de telefon|Номер телефона|หมายเลขโทรศัพท์|Telefon numarası|电话号码',
  'authentication.registration_sap_number_placeholder':
    'Enter your phone number|Escribe tu número de teléfono|Wpisz numer telefonu|Escreva o seu número de telefone|Introdu numărul de telefon|Введите номер телефона|กรอกหมายเลขโทรศัพท์|Telefon numaranızı girin|请输入电话号码',
  'authentication.empty_sap_number':
    'Please enter your phone number|Escribe tu número de teléfono|Wpisz numer telefonu|Escreva o seu número de telefone|Introdu numărul de telefon|Введите номер телефона|โปรดกรอกหมายเลขโทรศัพท์|Lütfen telefon numaranızı girin|请输入电话号码',
  'authentication.Incorrect_CNPJ_number_or_Dalvero_code':
    'Please check both numbers|Revisa los dos números|Sprawdź oba numery|Verifique os dois números|Verifică ambele numere|Проверьте оба номера|โปรดตรวจสอบทั้งสองหมายเลข|Lütfen iki numarayı da kontrol edin|请核对这两个号码',
  'authentication.welcome_subtitle_second':
    'Use the phone number that you gave your sales representative.|Usa el teléfono que le diste a tu representante de ventas.|Użyj numeru podanego przedstawicielowi handlowemu.|Use o telefone que indicou ao seu representante comercial.|Folosește numărul dat reprezentantului de vânzări.|Укажите телефон, который вы дали торговому представителю.|ใช้หมายเลขโทรศัพท์ที่คุณให้ไว้กับพนักงานขาย|Satış temsilcinize verdiğiniz telefon numarasını kullanın.|请使用您提供给销售代表的电话号码。',
};

/** Texts of the first step that differ by market. Several markets have no prefix for keys of their own. */
export function registrationWording({ market, featureFlags }: World, language: string) {
  // Reads a whole row and keeps only the text for the language asked for, under that language's
  // code.
  const entry = (row: string) => ({ [language]: textIn(market, language, inLanguages(row)) });
  // A name such as 'NIP' is the same in every language, so it goes out untranslated; only the
  // fallback goes through entry.
  const idName = idNames[market];
  // The flag is a text, so only 'true' in exactly this spelling turns the phone texts on.
  // Otherwise the spread below adds nothing and those keys are missing from the answer.
  const startsWithPhone = featureFlags['Registration.RigistrationWithPhoneNumber'] === 'true';
  return {
    'authentication.registration_personal_id_label': idName ? { [language]: idName } : entry(customerNumber),
    ...(startsWithPhone && Object.fromEntries(Object.entries(phoneFirst).map(([key, row]) => [key, entry(row)]))),
  };
}
