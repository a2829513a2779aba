import { lazy } from 'react';

/** What the page shows, in its order. Each section is a file that loads when it is drawn. */
export const sections = {
  Texts: lazy(() => import('./sections/Texts')),
  'Rich texts': lazy(() => import('./sections/RichTexts')),
  Icons: lazy(() => import('./sections/Icons')),
  Buttons: lazy(() => import('./sections/Buttons')),
  'Arrow and round buttons': lazy(() => import('./sections/ArrowButtons')),
  'Check boxes': lazy(() => import('./sections/CheckBoxes')),
  'Radio buttons and switches': lazy(() => import('./sections/Choices')),
  'Text inputs': lazy(() => import('./sections/TextInputs')),
  'Filter chips': lazy(() => import('./sections/Chips')),
  Pictures: lazy(() => import('./sections/Pictures')),
  Loaders: lazy(() => import('./sections/Loaders')),
  'Popups over the whole screen': lazy(() => import('./sections/FullScreenPopups')),
  'Cards over the screen': lazy(() => import('./sections/Cards')),
  Sheets: lazy(() => import('./sections/Sheets')),
  'Dialogs that are routes': lazy(() => import('./sections/Dialogs')),
  Toasts: lazy(() => import('./sections/Toasts')),
  'Screen headers': lazy(() => import('./sections/Headers')),
  Helpline: lazy(() => import('./sections/Helpline')),
  'Hints, choices and empty lists': lazy(() => import('./sections/Hints')),
  Colours: lazy(() => import('./sections/Colours')),
};
