/*
 * Lists the redeemed products handed over by the route, and leads on to the basket or to the
 * rewards catalogue. The screen loads nothing itself: the products are those that the caller had
 * when it navigated here. Heading and catalogue button scroll with the cards, as they are the
 * list's header and footer, while the basket button stands below the list and stays in view.
 */
import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';

import { Button } from '@/components/atoms/Button';
import { Icon } from '@/components/atoms/Icon';
import { SafeView } from '@/components/atoms/SafeView';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { Header } from '@/components/organisms/Header';
import { PagingFlatList } from '@/components/organisms/PagingFlatList';
import { RewardStatus } from '@/config/codes/rewardTypes';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { inTab } from '@/config/routes/tabPath';
import { stackViews, views } from '@/config/routes/views';
import { useLanguage } from '@/content/useLanguage';
import { usePointsLinks } from '@/features/points/hooks/usePointsLinks';
import { RewardProductsCatalogueCard } from '@/features/redeemedRewards/components/RewardProductsCatalogueCard';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { share, theme } from '@/theme';

import { styles } from './styles';

/** The redeemed products that can still go into the basket. A tick puts one there at once. */
export function RewardProductsCatalogueView() {
  // Opened without parameters, the screen shows an empty list between its heading and its buttons.
  const products = useRoute<RouteProp<RouteParameters, 'RewardProductsCatalogueView'>>().params?.rewardProducts ?? [];
  const { Translate: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const { RedirectToView } = useNavigate();
  const { RedirectToRewardCatalogueView } = usePointsLinks();

  const heading = (
    <>
      <Text style={styles.title}>{texts.RewardProductsCatalogue_title}</Text>
      <Text style={styles.subTitle}>{texts.RewardProductsCatalogue_sub_title}</Text>
      <WavyBorder style={styles.wave} />
    </>
  );
  // Being the footer, it follows the last card and is there for an empty list too.
  const addMore = (
    <Button
      title={texts.RewardProductsCatalogue_add_more_rewards}
      leftIcon={<Icon type={Icon.Types.AntDesign} name="plus" size={share(4.5)} color={theme.PRIMARY_COLOR} />}
      onPress={RedirectToRewardCatalogueView}
      style={styles.more}
      textStyle={styles.moreText}
      testID="btn_add_more_rewards"
    />
  );

  // Expired products are dropped at each render, whatever the case of their status; one without a
  // status stays. The basket lies inside a tab, so the jump goes to the main tab view and carries
  // the inner path as parameters.
  return (
    <SafeView testID="vw_reward_products_catalogue" style={styles.screen}>
      <Header isLeftContainer isTextContainer headerText={texts.RewardProductsCatalogue_header} />
      <PagingFlatList
        data={products.filter(({ rewardStatus }) => rewardStatus?.toLowerCase() !== RewardStatus.Expired.toLowerCase())}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <RewardProductsCatalogueCard data={item} translate={texts} currentLanguageCode={currentLanguageCode} />
        )}
        ListHeaderComponent={heading}
        ListFooterComponent={addMore}
        contentContainerStyle={styles.list}
        bounces={false}
        showsVerticalScrollIndicator={false}
      />
      <Button
        title={texts.RewardProductsCatalogue_add_to_basket}
        onPress={() => RedirectToView(views.MainTab, inTab(stackViews.basketTab, views.basket).params)}
        style={styles.toBasket}
        textStyle={styles.toBasketText}
        testID="btn_rewards_to_basket"
      />
    </SafeView>
  );
}
