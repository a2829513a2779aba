import { hasNewVersion } from '@/utils/versions';

const isVersion = (text: unknown): text is string => typeof text === 'string' && /^\s*v?\d+\.\d+\.\d+/.test(text);

/** Compares versions of three numbers; a text of another form is never newer. */
export const isNewerVersion = (offered: unknown, installed: string): boolean =>
  isVersion(offered) && isVersion(installed) && hasNewVersion(installed, offered);
