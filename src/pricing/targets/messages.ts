import { type BoldMessageTag, parseBoldMessageTemplateUtil } from '@/utils/boldMessages';

type Template = string | null | undefined;
type Value = string | number | null | undefined;

/** The dollar sign belongs to the placeholder of an amount: the amount brings its own currency. */
export const amountPlaceholder = (name: string) => `\${${name}}`;

/** Fills the first of each placeholder, in the order given. Half a message is none. */
export function filledOrEmpty(template: Template, values: Readonly<Record<string, Value>>): string {
  const entries = Object.entries(values);
  if (!template || entries.some(([, value]) => !value)) return '';
  // As a function, so that the "$" of an amount stays text.
  return entries.reduce((text, [placeholder, value]) => text.replace(placeholder, () => String(value)), template);
}

export const getLockMessageTemplate = (template: Template, level: Value, points: Value, target: Value) =>
  filledOrEmpty(template, { '{level}': level, '{points}': points, [amountPlaceholder('target')]: target });

export const getProgressBarContentTemplate = (template: Template, target: Value, category: Value): BoldMessageTag[] =>
  parseBoldMessageTemplateUtil(
    filledOrEmpty(template, { [amountPlaceholder('dollarTarget')]: target && `*${target}`, '{category}': category }),
  );
