import { type RouteProp, useRoute } from '@react-navigation/native';

import type { RouteParameters } from '@/config/routes/routeParameters';
import { useLanguage } from '@/content/useLanguage';
import { useAppSelector } from '@/state/hooks';
import { textIn } from '@/utils/texts';

/** The target that the screen was opened for. It is missing after a load that failed. */
export function useStoreExecutionTarget() {
  const { storeExecutionId } = useRoute<RouteProp<RouteParameters, 'StoreExecutionDetail'>>().params;
  const { currentLanguageCode: language } = useLanguage();
  const target = useAppSelector(({ activity }) =>
    activity.storeExecutionTarget?.data?.find(({ id }) => id === storeExecutionId),
  );
  return { storeExecutionId, target, language, title: textIn(target?.targetName, language) };
}
