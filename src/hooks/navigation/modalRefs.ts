import { leavePlace, openInTurn } from '@/platform/window';

/** What a dialog calls back. Each dialog screen knows the arguments of its own. */
type ModalMethod = (...args: never[]) => unknown;
type ModalMethods = Record<string, ModalMethod>;

/** What is used of the app's navigation container. */
interface ModalNavigation {
  getCurrentRoute(): { params?: object } | undefined;
  navigate(name: string, params: object): void;
  goBack(): void;
}

type NavigationRef = ModalNavigation | null | undefined;

interface ModalRequest {
  data?: object;
  navigationRef: NavigationRef;
  /** By the names under which the dialog finds them; absent ones are skipped. */
  methods?: Record<string, ModalMethod | null | undefined>;
  uniqueModalId?: string;
  routeName?: string;
}

/** The callbacks of open dialogs by modal id: route parameters can't carry functions. */
const modals: Record<string, ModalMethods> = {};

let lastNumber = 0;

function modalIdIn(params: object | undefined): string | undefined {
  return params && 'modalId' in params && typeof params.modalId === 'string' ? params.modalId : undefined;
}

const modalIdOnTop = (navigationRef: NavigationRef) => modalIdIn(navigationRef?.getCurrentRoute()?.params);

const isMethod = (value: unknown): value is ModalMethod => typeof value === 'function';

function methodsIn(members: object): ModalMethods {
  const methods: ModalMethods = {};
  for (const [name, value] of Object.entries(members)) if (isMethod(value)) methods[name] = value;
  return methods;
}

/** Opens a dialog route. When the dialog is on top already, only its callbacks are replaced. */
function show({ data = {}, navigationRef, methods = {}, uniqueModalId, routeName }: ModalRequest): void {
  const modalId = modalIdIn(data) || uniqueModalId || `${routeName || 'common'}_${++lastNumber}`;
  modals[modalId] = methodsIn(methods);
  if (!navigationRef || !routeName || modalIdOnTop(navigationRef) === modalId) return;
  openInTurn(modalId, () => navigationRef.navigate(routeName, { ...data, modalId }));
}

/** Goes back one route, whatever is on top. */
function hide(navigationRef: NavigationRef): void {
  const modalId = modalIdOnTop(navigationRef);
  if (modalId) delete modals[modalId];
  navigationRef?.goBack();
}

/** Does what the dialog's own close button does, when there is a dialog on top. */
function closeOnTop(navigationRef: NavigationRef): void {
  modals[modalIdOnTop(navigationRef) ?? '']?.onCloseModal?.();
}

/** Closes the dialog on top only when it is this one. */
export function hideDialogWithUniueModalId({ navigationRef, id }: { navigationRef: NavigationRef; id: string }): void {
  if (modalIdOnTop(navigationRef) === id) hide(navigationRef);
  else leavePlace(id);
}

export const modalRefs = { modals, show, hide, closeOnTop, hideDialogWithUniueModalId };

interface RouteProps<Params> {
  route: { params: Params };
}

function isOnRoute<Params extends object>(props: RouteProps<Params> | Params): props is RouteProps<Params> {
  if (!('route' in props) || typeof props.route !== 'object' || !props.route) return false;
  return 'params' in props.route && !!props.route.params;
}

/** The parameters of a dialog screen, with its callbacks among them. */
export function getParameters<Params extends object>(props: RouteProps<Params> | Params): Params {
  const params = isOnRoute(props) ? props.route.params : props;
  return { ...params, ...modals[modalIdIn(params) ?? ''] };
}

const ownProps = new Set(['children', 'visible', 'autoHideDialogue', 'uniqueModalId']);

/** Splits the properties of a dialog's wrapper into what its route can carry and what it can't. */
export function seperateMethodsAndObjects(props: object): { data: Record<string, unknown>; methods: ModalMethods } {
  const data = Object.entries(props).filter(([name, value]) => !isMethod(value) && !ownProps.has(name));
  return { data: Object.fromEntries(data), methods: methodsIn(props) };
}
