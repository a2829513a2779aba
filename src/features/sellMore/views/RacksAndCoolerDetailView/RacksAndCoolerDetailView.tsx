/*
 * Shows one category of racks and coolers, with its items in a list and two buttons below. The
 * category comes whole in the route's parameters, and categoryDetail turns it into the texts and
 * items for the screen. A press on an item and the upper button both go through onPressItem to the
 * next screen.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';

import { Button, SafeView } from '@/components/atoms';
import { RacksAndCoolersList } from '@/components/molecules';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import { Gradient, LightButton, onGradient } from '@/features/sellMore/components/ChallengePage';
import { categoryDetail } from '@/features/sellMore/displays/pictures';
import { useGoToSellMore } from '@/features/sellMore/hooks/useGoToSellMore';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { useNavigate } from '@/hooks';

export function RacksAndCoolerDetailView() {
  const { rackItem } = useRoute<RouteProp<RouteParameters, 'RacksAndCoolerDetail'>>().params;
  const { RedirectToView } = useNavigate();
  const handleGoToSellMore = useGoToSellMore();
  const wording = useWording();
  const { racks } = wording;
  // Title and button text are taken out, and what remains goes to the list as props. The list gets
  // a title of its own, written after the spread so that it would win over one in there.
  const { title, button, ...list } = categoryDetail(rackItem, wording);
  // The index counts into the same rackCardItems that go along as images, so the two must stay
  // together. The upper button passes 0 and so asks for the first.
  const onPressItem = (index: number) =>
    RedirectToView(views.activitySellMoreRacksCooler, { index, id: rackItem.id, title, images: list.rackCardItems });

  return (
    <Gradient title={title}>
      <SafeView style={onGradient.fill}>
        <ScrollView bounces={false}>
          <RacksAndCoolersList
            {...list}
            title={racks.RacksAndCoolerDetailTitle}
            secondaryText={racks.RacksAndCoolerSecondaryDescription}
            onPressItem={onPressItem}
          />
        </ScrollView>
        <View style={onGradient.buttons}>
          <LightButton title={button} onPress={() => onPressItem(0)} testID="rack_detail_btn_check_display" />
          <Button
            isTextButton
            title={racks.RacksAndCoolers_GoTo_SellMore}
            onPress={handleGoToSellMore}
            textStyle={onGradient.text}
            testID="rack_detail_btn_go_to_homepage"
          />
        </View>
      </SafeView>
    </Gradient>
  );
}
