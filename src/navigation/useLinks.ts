import { CommonActions } from '@react-navigation/native';
import { useEffect } from 'react';

import type { Destination } from '@/config/routes/routeParameters';
import { firstScreen } from '@/hooks/navigation/firstScreen';
import { goToNews } from '@/hooks/navigation/goTo';
import { modalRefs } from '@/hooks/navigation/modalRefs';
import { isGateOpen, navigationRef } from '@/hooks/navigation/navigationRef';
import { links } from '@/platform/links';
import { leadOn } from '@/platform/window';
import { useAppStore } from '@/state/hooks';

import { type LinkTarget, startTargetOf, targetsOf } from './links';

const isScreen = (target: LinkTarget): target is Destination => !('dial' in target);

/** Where a link may lead is asked for again when it does: a sign-in can end before that, at the choice of a store. */
function follow(targets: () => readonly LinkTarget[]): void {
  // An iPhone shows no window of a page that lies over a dialog, and the one about log-in points would come again there.
  if (targets().some(isScreen)) modalRefs.closeOnTop(navigationRef);
  leadOn(() => {
    for (const { route, params } of targets().filter(isScreen)) navigationRef.dispatch(goToNews(route, params));
  });
}

/** Follows the links of ours, the one that started the app included. */
export function useLinks(): void {
  const store = useAppStore();

  useEffect(() => {
    const user = () => {
      const state = store.getState();
      return {
        signedIn: state.user.loginstatus === true,
        storeType: state.store.storeType,
        isAtGate: isGateOpen(state),
      };
    };

    const stop = links.listen(address => {
      const targets = () => targetsOf(address, user());
      // A phone number takes nobody away from the page, so it waits for nothing.
      for (const target of targets()) if ('dial' in target) links.open(`tel:${target.dial}`);
      firstScreen.lead(() => follow(targets));
    });

    links.startLink().then(address => {
      if (!address) return;
      firstScreen.lead(() => {
        const target = startTargetOf(address, user());
        if (!target || 'dial' in target) return;
        if (isGateOpen(store.getState())) return follow(() => [target]); // the gate stays under the document
        const routes = [{ name: target.route, params: target.params }];
        navigationRef.dispatch(CommonActions.reset({ index: 0, routes }));
      });
    });

    return stop;
  }, [store]);
}
