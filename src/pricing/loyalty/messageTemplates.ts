import { escapeMarkup } from '@/utils/texts';

/** Turns a share of the screen's width, in per cent, into a size. */
type SizeOf = (percent: number) => number;

/** An asterisk would be taken for a bold marker by the message that the value goes into. */
const literal = (value: string) => escapeMarkup(value).replaceAll('*', '&#42;');

const fontOf = (size: number | null, family: string | null) =>
  size === null || family === null ? undefined : `fontSize:${size}px;fontFamily:${family};`;

export const BoldText = (text: string, size: number | null = null, family: string | null = null) =>
  `<span style="${fontOf(size, family) ?? 'fontWeight:700'}">${literal(text)}</span>`;

export function BoldTextWithLink(
  text: string,
  address: string,
  size: number | null = null,
  family: string | null = null,
): string {
  const style = `${fontOf(size, family) ?? 'fontWeight:700;'}textDecoration:none`;
  return `<span><a style="${style}" href="${literal(address)}">${literal(text)}</a></span>`;
}

/** The message is markup, and marks one bold part: "*" opens it, "**" closes it. */
function centred(message: string, boldTag: string, colour: string | undefined, size: number, family: string): string {
  const marked = message.replace('*', `<${boldTag} style='fontWeight:700'>`).replace('**', `</${boldTag}>`);
  return `<div style="color:${colour};textAlign:center;${fontOf(size, family)}">${marked}</div>`;
}

/** White with a size function, otherwise in the given colour. */
export const getRewardTemplate = (message: string, family: string, sizeOf?: SizeOf | null, colour?: string) =>
  sizeOf ? centred(message, 'span', '#fff', sizeOf(4), family) : centred(message, 'span', colour, 16, family);

export const getCoolerTemplate = (message: string, family: string, sizeOf: SizeOf) =>
  centred(message, 'strong', '#000', sizeOf(4), family);

const webAddress = /^(?:https?:\/\/)?([a-z\d.-]+)(?::\d+)?(?:\/[\w%.~+-]*)*(?:\?[\w;&%.~+=-]*)?(?:#[\w-]*)?$/i;

// Label by label: one pattern for the whole host takes exponential time on a plain voucher code.
function isHost(host: string): boolean {
  const labels = host.split('.');
  if (labels.length === 4 && labels.every(label => /^\d{1,3}$/.test(label))) return true;
  const last = labels.pop() ?? '';
  const isLabel = (label: string) => label !== '' && !label.startsWith('-') && !label.endsWith('-');
  return /^[a-z]{2,}$/i.test(last) && labels.length > 0 && labels.every(isLabel);
}

/** Whether the text is a list of web addresses, separated by commas. */
export const checkIsUrl = (text: string) =>
  text.split(',').every(part => isHost(webAddress.exec(part.trim())?.[1] ?? ''));
