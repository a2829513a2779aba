import { useNavigationState, useRoute } from '@react-navigation/native';
import { type ReactElement, type ReactNode, useEffect, useState } from 'react';

import { Freeze } from '@/platform/screens/Freeze';

/** Hides the tab and stops drawing it again. Its effects go on, as on a phone. */
function Freezing({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  // Not the focus: a tab loses that to a popup too, behind which it is still seen.
  const isChosen = useNavigationState(({ routes, index }) => routes[index]?.key === key);
  const [isFrozen, setIsFrozen] = useState(false);

  // After the next tab shows, and once the screens in this one know that they have lost the focus.
  useEffect(() => {
    if (isChosen) return setIsFrozen(false);
    let timer = setTimeout(function freeze() {
      // A window that is fading out could not leave a frozen tab, and would cover the app for good.
      if (document.querySelector('[aria-modal]')) timer = setTimeout(freeze, 200);
      else setIsFrozen(true);
    });
    return () => clearTimeout(timer);
  }, [isChosen]);

  return <Freeze freeze={isFrozen && !isChosen}>{children}</Freeze>;
}

export const freezeHidden = ({ children }: { children: ReactElement }) => <Freezing>{children}</Freezing>;
