export { ApiErrorToast } from './ApiErrorToast';
export { ToastBanner } from './ToastBanner';
export { ToastHost } from './ToastHost';
export { toastConfig } from './toastConfig';
