import type { EventArg, NavigationAction, NavigationProp, ParamListBase } from '@react-navigation/native';

import { screens } from '@/platform/window';

/** What a navigator listens to: windows that stand on one another close before the screen below them leaves. */
export const leaveAfterWindows = ({ navigation }: { navigation: NavigationProp<ParamListBase> }) => ({
  beforeRemove(event: EventArg<'beforeRemove', true, { action: NavigationAction }>) {
    if (!screens.isStacked()) return;
    event.preventDefault();
    screens.clear(() => navigation.dispatch(event.data.action));
  },
});
