/*
 * Shows the header as on the home screen, with a title and a download icon, and with a close
 * button and a long title.
 */
import { NavigationContainer } from '@react-navigation/native';

import { Header } from '@/components/organisms/Header';
import { Example } from '@/controls/Example';
import { InMarket } from '@/controls/InMarket';

/**
 * One `NavigationContainer` surrounds all three headers, as React Navigation's hooks need one
 * above them. It holds no navigator, so there are no screens here to go to.
 */
export default function Headers() {
  return (
    <InMarket>
      <NavigationContainer>
        <Example name="Home">
          <Header isLeftContainer isHome isRightContainer isSearchActive />
        </Example>
        <Example name="A screen with a title">
          <Header
            isLeftContainer
            isTextContainer
            headerText="Order history"
            isRightContainer
            isShowDownloadIcon
            handleDownloadClick={() => {}}
          />
        </Example>
        <Example name="To close, without a shadow">
          <Header
            isTextContainer
            headerText="Terms and conditions of the loyalty programme"
            hideHeaderShadow
            isRightContainer
            isCloseButtonActive
          />
        </Example>
      </NavigationContainer>
    </InMarket>
  );
}
