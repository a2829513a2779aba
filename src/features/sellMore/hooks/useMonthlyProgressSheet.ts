import { useTranslate } from '@/hooks/formats/useTranslate';

export function useMonthlyProgressSheet() {
  const names: Readonly<Record<string, string | undefined>> = useTranslate().MonthNamesTranslations;
  return {
    /** Of an English name in lower case. */
    getMonthNamesTranslations: (name: string) => names[`Month_${name}`],
  };
}
