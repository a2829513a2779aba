import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';

/** Whether there is a service that suggests orders. */
export function useHasSuggestionService(): boolean {
  const { Config_KVD_URL: address } = useFeatureFlagHook();
  return typeof address === 'string' && address !== '' && address !== 'false';
}
