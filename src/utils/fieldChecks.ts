/** Answers true, or what is wrong: a message, '' where the colours alone say so. */
export type Check = (value: string) => string | true;

/** What a field takes. */
export interface FieldRule {
  /** No more can be typed. */
  length?: number;
  keyboardType: 'default' | 'numeric';
  /** Of a number with letters, which papers have in capitals. */
  autoCapitalize?: 'characters';
  /** Takes out what doesn't count, before the length and the check. */
  clean?: (text: string) => string;
  check: Check;
}

/** The first one that fails is told. A market that lacks a check has something false in its place. */
export const inOrder =
  (...checks: (Check | false)[]): Check =>
  value =>
    checks.map(check => !check || check(value)).find(result => result !== true) ?? true;

export const required =
  (message: string): Check =>
  value =>
    value !== '' || message;

export const atLeast =
  (length: number | undefined, message: string): Check =>
  value =>
    value.length >= (length ?? 0) || message;

export const matching =
  (pattern: RegExp | '', message: string): Check =>
  value =>
    !pattern || pattern.test(value) || message;
