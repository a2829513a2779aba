import { views } from './views';

interface TabPath<Tab, WayDown> {
  route: typeof views.MainTab;
  params: { screen: Tab; params: WayDown };
}

/** A tab's screen by its full path: its own name finds nothing while its tab has not been opened. */
export function inTab<Tab extends string, Screen extends string>(
  tab: Tab,
  screen: Screen,
): TabPath<Tab, { screen: Screen }>;
export function inTab<Tab extends string, Screen extends string, Page extends string, Params extends object = never>(
  tab: Tab,
  screen: Screen,
  page: Page,
  params?: Params,
): TabPath<Tab, { screen: Screen; params: { screen: Page; params?: NoInfer<Params> } }>;
export function inTab(tab: string, screen: string, page?: string, params?: object): TabPath<string, object> {
  return {
    route: views.MainTab,
    params: { screen: tab, params: { screen, ...(page && { params: { screen: page, ...(params && { params }) } }) } },
  };
}
