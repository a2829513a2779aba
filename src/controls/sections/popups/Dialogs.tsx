/*
 * Lets a dialog that is a navigation route be opened and answered on a page of samples. `Dialogs`
 * puts a navigation container with its own stack into a native modal; the stack holds `Owner` and
 * the routes of `confirmationRoutes`. `Owner` keeps the open flag and the last answer, and passes
 * the flag, the route's name and two callbacks to the wrapper of the dialog.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Modal, View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Text } from '@/components/atoms/Text';
import { ConfirmationModalView } from '@/components/organisms/ConfirmationModalView';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { modalViews } from '@/config/routes/views';
import { InMarket } from '@/controls/InMarket';
import { Opener } from '@/controls/Opener';
import { styles } from '@/controls/sections/styles';
import { navigationRef } from '@/hooks/navigation/navigationRef';
import { confirmationRoutes } from '@/navigation/modalRoutes';

/**
 * Made once, outside the components: a stack created during a render would be a new component type
 * each time, and its screens would lose their state.
 */
const Stack = createNativeStackNavigator<RouteParameters>();

function Owner() {
  const [isOpen, setOpen] = useState(false);
  const [answer, setAnswer] = useState('none yet');
  // Takes the answer first and returns the handler, so `close('confirmed')` in the markup changes
  // nothing until the dialog calls it. Then the screen reads "Answer: confirmed" and the flag
  // drops.
  const close = (given: string) => () => {
    setAnswer(given);
    setOpen(false);
  };
  return (
    <View style={styles.screen}>
      <Text style={styles.large}>A screen</Text>
      <Text>Answer: {answer}</Text>
      <Button title="Open the dialog" style={styles.filled} textStyle={styles.onFilled} onPress={() => setOpen(true)} />
      <ConfirmationModalView.Wrapper
        visible={isOpen}
        routeName={modalViews.loginPointsModalPopup}
        headerText="You have earned"
        decoratedTitle=" 100 points"
        source={require('@/resources/images/medal.png')}
        messageText="Log in every day and collect more."
        confirmationText="Start shopping"
        onConfirm={close('confirmed')}
        onCloseModal={close('closed')}
      />
    </View>
  );
}

/** Dialogs that are routes, over a screen of a navigator of their own. */
export default function Dialogs() {
  // `LandingPage` stands first because a stack without a named initial route starts with its first
  // screen. With `documentTitle` disabled, the container leaves the title of the browser page
  // alone on the web.
  return (
    <InMarket>
      <Opener name="Screen with a dialog">
        {(isOpen, close) => (
          <Modal visible={isOpen} onRequestClose={close}>
            <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
              <Stack.Navigator>
                <Stack.Screen name="LandingPage" component={Owner} options={{ headerShown: false }} />
                {confirmationRoutes.map(route => (
                  <Stack.Screen key={route.name} {...route} />
                ))}
              </Stack.Navigator>
            </NavigationContainer>
          </Modal>
        )}
      </Opener>
    </InMarket>
  );
}
