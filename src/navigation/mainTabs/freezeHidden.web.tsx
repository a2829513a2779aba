import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, type ReactNode, Suspense, use, useEffect, useState } from 'react';

const never = new Promise<never>(() => {});

function Frozen({ isFrozen, children }: { isFrozen: boolean; children: ReactNode }) {
  if (isFrozen) use(never);
  return children;
}

/** Hides the tab and stops drawing it again. Its effects go on, as on a phone. */
function Freezing({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const [isFrozen, setIsFrozen] = useState(false);

  // After the next tab shows, and once the screens in this one know that they have lost the focus.
  useEffect(() => {
    const timer = setTimeout(() => setIsFrozen(!isFocused));
    return () => clearTimeout(timer);
  }, [isFocused]);

  return (
    <Suspense>
      <Frozen isFrozen={isFrozen && !isFocused}>{children}</Frozen>
    </Suspense>
  );
}

export const freezeHidden = ({ children }: { children: ReactElement }) => <Freezing>{children}</Freezing>;
