import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { EmptyResult } from '@/components/molecules/EmptyResult';
import { AppImagesId } from '@/config/constants/images';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { hasFailed, type LoadState } from '@/hooks/loading/loadState';
import { useAppImage } from '@/hooks/useAppImage';
import { color } from '@/theme';

interface EmptyListProps {
  loadState: LoadState;
  /** Under other content, as for `EmptyResult`. */
  isCompact?: boolean;
  isOnDark?: boolean;
  /** What went wrong, where the page has words of its own. */
  failure?: { title: string; subTitle: string; button: string };
  /** Says that there is nothing. */
  children?: ReactNode;
}

/** Stands in place of a list that has no entries: says that there are none, or that they could not be loaded. */
export function EmptyList({ loadState, isCompact, isOnDark = false, failure, children }: EmptyListProps) {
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
      textStyle={isOnDark && styles.white}
      subTextStyle={isOnDark && styles.white}
      testID="scrollView_loadFailure"
    />
  );
}

const styles = StyleSheet.create({ white: { color: color._WHITE } });
