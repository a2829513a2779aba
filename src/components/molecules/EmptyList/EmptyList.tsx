import type { ReactNode } from 'react';

import { EmptyResult } from '@/components/molecules/EmptyResult';
import { AppImagesId } from '@/config/constants/images';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { hasFailed, type LoadState } from '@/hooks/loading/loadState';
import { useAppImage } from '@/hooks/useAppImage';

interface EmptyListProps {
  loadState: LoadState;
  /** Under other content, as for `EmptyResult`. */
  isCompact?: boolean;
  /** What went wrong, where the page has words of its own. */
  failure?: { title: string; subTitle: string; button: string };
  /** Says that there is nothing. */
  children?: ReactNode;
}

/** Stands in place of a list that has no entries: says that there are none, or that they could not be loaded. */
export function EmptyList({ loadState, isCompact, failure, children }: EmptyListProps) {
  const { Translate: texts } = useTranslate();
  const { getAppImagesById } = useAppImage();
  if (!hasFailed(loadState)) return loadState === 'loaded' ? children : null;
  return (
    <EmptyResult
      isCompact={isCompact}
      imageSource={getAppImagesById(AppImagesId.EmptyOrdersImage)}
      noResultTitle={failure?.title ?? texts.Error_title_general}
      noResultSubTitle={failure?.subTitle ?? texts.Error_description_general}
      showButton
      buttonTitle={failure?.button ?? texts.No_Internet_Try_Again}
      onButtonClick={loadState.tryAgain}
      testID="scrollView_loadFailure"
    />
  );
}
