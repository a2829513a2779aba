/*
 * Shows the parts that greet a store and explain its points, inside a market and a navigation
 * container. Most examples get their data as props, but the welcome view takes none, so its points
 * are first dispatched to the store. Popups and the welcome view hang on an opener, which hands
 * them its open state.
 */
import { NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';

import { permissions } from '@/config/constants/stores';
import { views } from '@/config/routes/views';
import { Example } from '@/controls/Example';
import { InMarket } from '@/controls/InMarket';
import { Opener } from '@/controls/Opener';
import { EarnPointsModal } from '@/features/points/components/EarnPointsModal';
import { FloatingEarnPointPopup } from '@/features/points/components/FloatingEarnPointPopup';
import { GreetingUser } from '@/features/points/components/GreetingUser';
import { QuickActionButton } from '@/features/points/components/QuickActionButton';
import { StorePoints } from '@/features/points/components/StorePoints';
import { WelcomePoints } from '@/features/points/views/WelcomePoints';
import { updateRewardPointsAction } from '@/features/session/stores/points';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useReduxApi } from '@/hooks/useReduxApi';

const nothing = () => {};

/**
 * WelcomePoints has no points prop, so the number travels through the Redux state instead.
 */
function Welcome({ points }: { points: number }) {
  const { dispatch } = useReduxApi();
  // The effect runs after the first render is committed, so that render still meets the points
  // that were there before. Nothing restores them on closing.
  useEffect(() => {
    dispatch(updateRewardPointsAction(points));
  }, [dispatch, points]);
  return <WelcomePoints />;
}

/**
 * Kept apart from Points so that its hooks run below InMarket and the navigation container.
 */
function Examples() {
  const { Translate } = useTranslate();
  // The quick actions are drawn nine times, for three languages and three store types. Translate
  // is the same for all nine, so between languages nothing but currentLanguageCode differs. The
  // welcome example is mounted only while open, so its points are dispatched on opening and not
  // with the page.
  const actions = { translate: Translate, onOrderClick: nothing, onRewardClick: nothing };
  return (
    <>
      <Example name="Greeting">
        <GreetingUser translate={Translate} userDetail={{ firstName: 'Anna' }} />
      </Example>
      {['en', 'ru', 'tr'].flatMap(language =>
        [permissions.CEDO, permissions.CE, permissions.DO].map(storeType => (
          <Example key={language + storeType} name={`Quick actions of a ${storeType} store, worded for "${language}"`}>
            <QuickActionButton {...actions} storeType={storeType} currentLanguageCode={language} />
          </Example>
        )),
      )}
      {[views.target, views.sellMore].map(name => (
        <Example key={name} name={`How to earn points on "${name}"`}>
          <EarnPointsModal showEarnPointsHint={name} />
        </Example>
      ))}
      <Example name="Points of a store">
        <StorePoints points={1250} />
      </Example>
      <Opener name="Club popup without a club">
        {(isOpen, close) => <FloatingEarnPointPopup visible={isOpen} onClose={close} />}
      </Opener>
      {[500, 0].map(points => (
        <Opener key={points} name={`Welcome with ${points} points`}>
          {isOpen => isOpen && <Welcome points={points} />}
        </Opener>
      ))}
    </>
  );
}

export default function Points() {
  return (
    <InMarket>
      <NavigationContainer>
        <Examples />
      </NavigationContainer>
    </InMarket>
  );
}
