type Text = string | null | undefined;

/** Fills the first "{name}" of each value; a missing or empty template comes back as it is. */
export function getMessageFromTemplate(template: string, values: Readonly<Record<string, string | number>>): string;
export function getMessageFromTemplate<Template extends Text>(
  template: Template,
  values: Readonly<Record<string, string | number>>,
): string | Template;
export function getMessageFromTemplate(template: Text, values: Readonly<Record<string, string | number>>): Text {
  if (!template) return template;
  let message = template;
  for (const [name, value] of Object.entries(values)) {
    // As a function, so that "$&" and the like in a value stay text.
    message = message.replace(`{${name}}`, () => String(value));
  }
  return message;
}

const markupCharacters: Readonly<Record<string, string>> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/** For values that fill a template which is drawn as markup: what a user typed stays text. */
export function escapeMarkup(value: string): string {
  return value.replace(/[&<>"']/g, character => markupCharacters[character] ?? character);
}

/** JSON that cannot end the script in which it stands. */
export const asScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/** Hides all but the last characters; keeping none, or all, hides nothing. */
export function maskCharacter(value: string | number, mask = '*', kept = 1): string {
  const text = String(value);
  return kept > 0 && kept < text.length ? mask.repeat(text.length - kept) + text.slice(-kept) : text;
}

export function Capitalize(text: Text): string {
  return text ? text.charAt(0).toUpperCase() + text.slice(1).toLowerCase() : '';
}

/** "new-YORK" as "New York". */
export function capitalizeWords(text: Text, joiner = ' '): string {
  return text?.trim() ? text.split('-').map(Capitalize).join(joiner) : '';
}

export function sanitizeDisplayValue(text: Text): string {
  return text?.trim() ?? '';
}

export function replaceEmptySpaces(text: string): string;
export function replaceEmptySpaces(text: Text): Text;
export function replaceEmptySpaces(text: Text): Text {
  return text?.replace(/\s+/g, '-').toLowerCase();
}

export const withoutSpaces = (text: string) => text.replace(/\s/g, '');

/** Texts with markup are not shown as plain text: nothing is left of them. */
export function stripHtmlTags(_text: Text): string {
  return '';
}

/** Without accents, for searches: "Ação" gives "Acao". */
export function normalizeText(text: string): string {
  return text.normalize('NFD').replace(/\p{Diacritic}/gu, '');
}

/** The number with its ending, which the translation gives as a JSON list: for 1, 2, 3 and the rest. */
export function getOrdinalSuffix(number = 0, suffixes = ''): string {
  const endings = listIn(suffixes);
  if (!endings) return '';
  const lastDigit = number % 10;
  const isTeen = Math.floor(number / 10) % 10 === 1;
  const ending = endings[lastDigit >= 1 && lastDigit <= 3 && !isTeen ? lastDigit - 1 : 3];
  return `${number}${ending ?? ''}`;
}

/** The list that a translation gives as JSON; nothing where the text is none. */
export function listIn(json: string): unknown[] | undefined {
  if (/missing translation/i.test(json)) return undefined;
  try {
    const value: unknown = JSON.parse(json);
    return Array.isArray(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

/** Of a text, or of texts by language code; empty where the language is missing. */
export function textIn(text: Text | Readonly<Record<string, Text>>, languageCode: string): string {
  return (typeof text === 'string' ? text : text?.[languageCode]) ?? '';
}

/** The text with blanks at which no line ends, such as those of "500 ml". */
export const unbroken = (text: Text) => text?.replaceAll(' ', '\u00a0') ?? '';

/** With ordinary blanks again, as back ends know it. */
export const breakable = (text: string) => text.replaceAll('\u00a0', ' ');
