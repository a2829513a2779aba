import { views } from './views';

/** A tab's screen by its full path: its own name finds nothing while its tab has not been opened. */
export const inTab = (tab: string, screen: string, page?: string, params?: object) => ({
  route: views.MainTab,
  params: { screen: tab, params: { screen, ...(page && { params: { screen: page, ...(params && { params }) } }) } },
});
