/*
 * Lays out the user's stores on one scrolling page: the current store's card, its points, the list
 * and the link for adding another. useMyStores supplies the data ready to spread into the
 * components, and this view decides on layout alone. Most of that depends on whether there is more
 * than one store, which changes the heading, the tinted background and the place of the privacy
 * footer.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { Button, SafeView, Text, WavyBorder } from '@/components/atoms';
import { PrivacyPolicyFooter } from '@/components/molecules';
import { Header, ScrollView, StoreInfoCard, StoreList, TargetsRewardBreakDownPoints } from '@/components/organisms';
import { useMyStores } from '@/features/stores/hooks/useMyStores';

import { styles } from './styles';

/** The current store's details, credit and points, and the ways to the user's other stores. */
export function MyStoresView() {
  const { Translate: texts, storeCount, scrollToTop, card, points, list, addStoreFeature, onAddStore } = useMyStores();
  // False for one store and also for none. The footer below the page tests for exactly 1, so with
  // no stores neither footer shows.
  const hasSeveral = storeCount > 1;
  // Gives the effect a handle on the list. The effect runs on mount and again whenever the signal
  // takes a new value, whatever that value is; the optional call covers a ref that is not set.
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: its change is the signal.
  useEffect(() => scroll.current?.scrollToTop(), [scrollToTop]);

  // Card and points are left out while the hook gives none, though the wrapper around the points
  // keeps its padding. Just one section takes up the spare height: the one for adding a store if
  // that feature is on, else the footer's. With several stores the footer scrolls with the page;
  // with one it stays fixed beneath it.
  return (
    <SafeView style={styles.screen}>
      <View style={styles.band}>
        <Header
          isLeftContainer
          isTextContainer
          headerText={hasSeveral ? texts.MyProfileView_your_stores : texts.MyStoreView_your_store}
          showStoreSelector
        />
      </View>
      <ScrollView
        ref={scroll}
        testID="scv_flatList_store_view"
        contentContainerStyle={styles.content}
        // Else the first tap on the nickname sheet's button would only hide the keyboard.
        keyboardShouldPersistTaps="handled"
      >
        {card && <StoreInfoCard {...card} />}
        <View testID="current_reward_points_view" style={styles.points}>
          {points && (
            <View testID="c_targets_reward_break_pown_points" style={points.ClubLoyalty_Program && styles.club}>
              <TargetsRewardBreakDownPoints {...points} />
            </View>
          )}
        </View>
        <View testID="vw_store_info_wavy_border">{hasSeveral && <WavyBorder style={styles.border} />}</View>
        <View testID="scv_flatList_store_list_view" style={hasSeveral && styles.list}>
          <View testID="my_stores_view_store_list">
            <StoreList {...list} storeTitleStyle={styles.listTitle} />
          </View>
        </View>
        <View testID="vw_helpline" style={[!addStoreFeature && styles.rest, hasSeveral && styles.tinted]}>
          {hasSeveral && <PrivacyPolicyFooter footerContainerStyle={styles.policy} />}
        </View>
        {addStoreFeature && (
          <View testID="vw_addStore" style={[styles.rest, styles.tinted, styles.add]}>
            <Text numberOfLines={2} style={styles.missing}>
              {texts.MyProfileView_store_missing}
            </Text>
            <Button
              isTextButton
              testID="vw_btn_add_store"
              title={texts.MyProfileView_add_new_store}
              onPress={onAddStore}
              textStyle={styles.addLink}
            />
          </View>
        )}
      </ScrollView>
      {storeCount === 1 && <PrivacyPolicyFooter />}
    </SafeView>
  );
}
