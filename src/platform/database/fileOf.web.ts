import { useEnv } from '@/config/build';

/** One browser stands for a phone of each market. */
export const fileOf = (name: string) => `${name}.${useEnv().API_SITE_ID}`;
