import { Header } from '@/components/organisms/Header';
import type { HeaderProps } from '@/components/organisms/Header/types';
import { useTranslate } from '@/hooks/formats/useTranslate';

interface StackHeaderProps extends HeaderProps {
  title: (texts: ReturnType<typeof useTranslate>) => string;
}

/** The common header with a title in the user's language. */
export function StackHeader({ title, ...others }: StackHeaderProps) {
  return <Header isTextContainer isRightContainer headerText={title(useTranslate())} {...others} />;
}
