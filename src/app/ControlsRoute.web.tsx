import { lazy, type ReactNode, Suspense } from 'react';

import { loadFonts } from '@/theme/loadFonts';

const ControlsPage = lazy(async () => {
  await loadFonts();
  return import('@/controls/ControlsPage');
});

/** An address that ends in "#controls" opens the page of controls in place of the app. */
export function ControlsRoute({ children }: { children: ReactNode }) {
  if (window.location.hash !== '#controls') return children;
  return (
    <Suspense>
      <ControlsPage />
    </Suspense>
  );
}
