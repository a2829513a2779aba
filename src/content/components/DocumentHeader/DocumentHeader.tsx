import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { Header } from '@/components/organisms/Header';
import { HtmlContentViewStyle as looks } from '@/theme';

type DocumentHeaderProps = Pick<
  ComponentProps<typeof Header>,
  'headerText' | 'leftIconName' | 'onBackClick' | 'isShowDownloadIcon' | 'handleDownloadClick'
>;

/** The name of a document between the way back and the icon that saves it. */
export function DocumentHeader(props: DocumentHeaderProps) {
  return (
    <View testID="hcv_header_download">
      <Header
        {...props}
        isLeftContainer
        isTextContainer
        headerTextStyle={looks.headerTextStyle}
        isRightContainer
        headerDownloadIcon={looks.headerDownloadIcon}
      />
    </View>
  );
}
