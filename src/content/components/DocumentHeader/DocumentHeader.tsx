import type { ComponentProps } from 'react';

import { Header } from '@/components/organisms/Header';
import { HtmlContentViewStyle as looks } from '@/theme';

type DocumentHeaderProps = Pick<
  ComponentProps<typeof Header>,
  'headerText' | 'leftIconName' | 'onBackClick' | 'isShowDownloadIcon' | 'handleDownloadClick' | 'fromModal'
>;

/** The name of a document between the way back and the icon that saves it. */
export function DocumentHeader(props: DocumentHeaderProps) {
  return (
    <Header
      {...props}
      isLeftContainer
      isTextContainer
      headerTextStyle={looks.headerTextStyle}
      isRightContainer
      headerDownloadIcon={looks.headerDownloadIcon}
    />
  );
}
