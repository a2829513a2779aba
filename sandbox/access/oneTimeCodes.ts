import { randomInt } from 'node:crypto';
import type { SentMessage, Site } from '@sandbox/serving/site';
import { inOwnLanguage, type Text } from '@sandbox/world/languages';

import { responseStatus } from '@/config/codes/responseStatus';

/** A code that someone was sent to prove who they are. */
export interface OneTimeCode {
  code: string;
  kind: SentMessage['kind'];
  /** The number or the address. */
  to: string;
  /** Milliseconds since 1970, like all below. */
  sentAt: number;
  wrongTries: number;
  lockedAt?: number;
  /** Typed in correctly: the next step may follow. */
  isProven: boolean;
}

const validFor = 10 * 60_000;
const triesAllowed = 3;

const texts: Text = {
  en: 'Your code is {code}. Do not share it with anyone.',
  es: 'Tu código es {code}. No lo compartas con nadie.',
  pl: 'Twój kod to {code}. Nie podawaj go nikomu.',
  pt: 'O seu código é {code}. Não o partilhe com ninguém.',
  pt_BR: 'Seu código é {code}. Não compartilhe com ninguém.',
  ro: 'Codul tău este {code}. Nu îl spune nimănui.',
  ru: 'Ваш код: {code}. Никому его не сообщайте.',
  th: 'รหัสของคุณคือ {code} โปรดอย่าบอกรหัสนี้กับผู้อื่น',
  tr: 'Kodunuz: {code}. Kimseyle paylaşmayın.',
  zh: '您的验证码是 {code}，请勿告诉他人。',
};

const subject: Text = {
  en: 'Your code',
  es: 'Tu código',
  pl: 'Twój kod',
  pt: 'O seu código',
  ro: 'Codul tău',
  ru: 'Ваш код',
  th: 'รหัสของคุณ',
  tr: 'Kodunuz',
  zh: '您的验证码',
};

function isLocked({ world }: Site, userId: string): boolean {
  const lockedAt = world.codes.get(userId)?.lockedAt;
  const seconds = Number(world.featureFlags['Authentication.OTPLockedTimeOut']);
  return lockedAt !== undefined && Date.now() < lockedAt + seconds * 1000;
}

/** Sends the user a new code, by mail to an address and as a text message to a number. False while codes are locked. */
export function sendCode(site: Site, userId: string, to: string): boolean {
  if (isLocked(site, userId)) return false;
  const kind = to.includes('@') ? 'email' : 'sms';
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  const wrongTries = site.world.codes.get(userId)?.wrongTries ?? 0;
  site.world.codes.set(userId, { code, kind, to, sentAt: Date.now(), wrongTries, isProven: false });
  const text = inOwnLanguage(site.market, texts).replace('{code}', code);
  site.send({ kind, to, text, subject: kind === 'email' ? inOwnLanguage(site.market, subject) : undefined });
  return true;
}

/** The business code of what is wrong with a typed code; nothing when it is right. */
export function codeFault(site: Site, userId: string, typed: string): string | undefined {
  const sent = site.world.codes.get(userId);
  if (isLocked(site, userId)) return responseStatus.INCORRECT_CODE_MORE_THAN_3_ATTEMPTS_110;
  if (!sent) return responseStatus.INVALID_TOKEN_IN_FORGOT_PASS_123;
  if (Date.now() > sent.sentAt + validFor) return responseStatus.BACKEND_OTP_EXPIRED_109;
  if (typed === sent.code) {
    sent.isProven = true;
    sent.wrongTries = 0;
    return undefined;
  }
  sent.wrongTries += 1;
  if (sent.wrongTries > triesAllowed) {
    sent.lockedAt = Date.now();
    sent.wrongTries = 0;
    return responseStatus.INCORRECT_CODE_MORE_THAN_3_ATTEMPTS_110;
  }
  return sent.kind === 'sms'
    ? responseStatus.INCORRECT_OTP_VERIFICATION_CODE_105
    : responseStatus.INCORRECT_EMAIL_VERIFICATION_CODE_106;
}

/** Whether the user has typed in the last code that was sent, to this address if one is given. */
export function hasProved({ world }: Site, userId: string, to?: string): boolean {
  const sent = world.codes.get(userId);
  return sent?.isProven === true && (to === undefined || sent.to === to);
}
