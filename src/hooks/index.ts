export { useEnv } from '@/config/build';

export { useAppImage } from './useAppImage';
export { useCurrencyFormatter } from './useCurrencyFormatter';
export { useDateTime } from './useDateTime';
export { useFeatureFlagHook } from './useFeatureFlagHook';
export { useFullstoryIdentity } from './useFullstoryIdentity';
export { useGlobal } from './useGlobal';
export { useGrowthBookFeatureFlags } from './useGrowthBookFeatureFlags';
export { useImageUpload } from './useImageUpload';
export { useLastOffset } from './useLastOffset';
export { useNavigate } from './useNavigate';
export { useReduxApi } from './useReduxApi';
export { useScrollToTop } from './useScrollToTop';
export { useToast } from './useToast';
export { useTranslate } from './useTranslate';
