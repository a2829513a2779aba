import { useNavigationState, useRoute } from '@react-navigation/native';
import { type ReactElement, type ReactNode, Suspense, use, useEffect, useState } from 'react';

const never = new Promise<never>(() => {});

function Frozen({ isFrozen, children }: { isFrozen: boolean; children: ReactNode }) {
  if (isFrozen) use(never);
  return children;
}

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

  return (
    <Suspense>
      <Frozen isFrozen={isFrozen && !isChosen}>{children}</Frozen>
    </Suspense>
  );
}

export const freezeHidden = ({ children }: { children: ReactElement }) => <Freezing>{children}</Freezing>;
