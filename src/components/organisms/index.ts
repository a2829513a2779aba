export { BrandDiscovery } from '@/features/welcome/components/BrandDiscovery';
export { RegisterNow } from '@/features/welcome/components/RegisterNow';
export { SystemInfoContainer } from '@/features/welcome/components/SystemInfoContainer';
export { WelcomeSection } from '@/features/welcome/components/WelcomeSection';

export { AppIntroSliderWithAutoPlay } from './AppIntroSliderWithAutoPlay';
export { CarouselSection } from './CarouselSection';
export { ClearAllConfirmation, FailureModal } from './ClearAllConfirmation';
export { ConfirmationModalPopup } from './ConfirmationModalPopup';
export { ConfirmationModalView } from './ConfirmationModalView';
export { FailureModalPopup } from './FailureModalPopup';
export { Header } from './Header';
export { ImageUpload } from './ImageUpload';
export { NoInternetModal } from './NoInternetModal';
export { PagingFlatList } from './PagingFlatList';
export { ScrollView } from './ScrollView';
export { UpdateModalPopup } from './UpdateModalPopup';
