export { CustomToastContainer, ToastsOverModal } from '../toasts/CustomToastContainer';
export { clearToasts, showToast, type ToastOptions } from '../toasts/toast-queue';
