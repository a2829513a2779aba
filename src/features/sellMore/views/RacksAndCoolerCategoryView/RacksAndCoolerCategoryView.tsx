/*
 * Lists the display categories of the store content as cards, and leads from each to its detail
 * screen. One hook gives the entries and how far their load has come, another the fixed texts and
 * the language. Each entry goes through categoryCard for its label and picture, and a press hands
 * the whole entry over as a route parameter, which is where the detail screen reads it from.
 */
import { FlatList, TouchableOpacity, View } from 'react-native';

import { FastImage, Icon, SafeView, Text } from '@/components/atoms';
import { EmptyList } from '@/components/molecules';
import { ContentTag } from '@/config/content/contentTags';
import { views } from '@/config/routes/views';
import { Gradient, LightButton, onGradient } from '@/features/sellMore/components/ChallengePage';
import { categoryCard } from '@/features/sellMore/displays/pictures';
import { useGoToSellMore } from '@/features/sellMore/hooks/useGoToSellMore';
import { useStoreContent } from '@/features/sellMore/hooks/useStoreContent';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { useNavigate } from '@/hooks';

import { styles } from './styles';

/**
 * Rows are keyed by their position, so two equal entries can't clash. After a reorder a row stays
 * in its place and takes on other content, instead of moving with its entry.
 */
export function RacksAndCoolerCategoryView() {
  // The load state reaches only the empty list's component, so it shows only while there are no
  // entries.
  const { entries: racksCategoryData, loadState } = useStoreContent(ContentTag.DISPLAY_CATEGORIES);
  const { racks, language } = useWording();
  const { RedirectToView } = useNavigate();
  const handleGoToSellMore = useGoToSellMore();

  return (
    <Gradient title={racks.RacksAndCoolerCategoryHeader}>
      <SafeView style={onGradient.fill}>
        <View style={onGradient.block}>
          <Text testID="txt_display_category" style={onGradient.heading} value={racks.RacksAndCoolerCategoryTitle} />
        </View>
        <FlatList
          testID="fl_RacksAndCooler"
          data={racksCategoryData}
          keyExtractor={(_, index) => String(index)}
          initialNumToRender={3}
          ListEmptyComponent={<EmptyList isCompact isOnDark loadState={loadState} />}
          bounces={false}
          contentContainerStyle={styles.list}
          renderItem={({ item: rackItem }) => {
            // This runs inside renderItem because the label and picture depend on the language
            // too: the closure changes with it, and the rows follow although the data is the same.
            const { label, picture } = categoryCard(rackItem, language);
            return (
              <TouchableOpacity
                testID="racks_redirectToRacksDetail"
                style={styles.card}
                onPress={() => RedirectToView(views.racksAndCoolerDetail, { rackItem })}
              >
                <FastImage imagePath={picture} imageWrapperStyle={styles.picture} testID="racks_image" />
                <Text testID="txt_racks_title" style={styles.label} value={label} />
                <Icon type={Icon.Types.AntDesign} name="arrowright" style={styles.arrow} testID="racks_right_image" />
              </TouchableOpacity>
            );
          }}
        />
        <View style={onGradient.buttons}>
          <Text testID="txt_cat_racks_sales" style={onGradient.centred} value={racks.RacksAndCoolerCategoryFooter} />
          <LightButton
            title={racks.RacksAndCoolers_GoTo_SellMore}
            onPress={handleGoToSellMore}
            testID="btn_goto_homepage"
          />
        </View>
      </SafeView>
    </Gradient>
  );
}
