/** One word of a message, drawn in bold or regular type. */
export interface BoldMessageTag {
  message: string;
  key: number;
  bold: boolean;
}

/**
 * Cuts a template into words. An asterisk opens a bold span and the next word with one closes it; words between the
 * two are regular.
 */
export function parseBoldMessageTemplateUtil(template: string, bold = true): BoldMessageTag[] {
  const tags: BoldMessageTag[] = [];
  let key = 1;
  let inSpan = false;
  // An amount is several words, too: its blanks, at which no line ends, stay with the word before them.
  const spaced = (word: string) => (word.endsWith('\u00a0') ? word : `${word} `);
  for (const word of template.split(/ |(?<=\u00a0)/)) {
    const asterisk = word.indexOf('*');
    if (asterisk < 0) {
      if (word) tags.push({ message: spaced(word), key: key++, bold: false });
    } else if (inSpan) {
      const end = word.slice(0, asterisk);
      if (end) tags.push({ message: end, key, bold });
      tags.push({ message: spaced(word.slice(asterisk + 1)), key: key + 1, bold: true });
      key += 2;
      inSpan = false;
    } else {
      tags.push({ message: spaced(word.slice(1)), key: key++, bold });
      inSpan = true;
    }
  }
  return tags;
}
