export { CustomToastContainer, ToastsOverModal } from '../toasts/CustomToastContainer';
export { clearToasts, showToast } from '../toasts/toast-queue';
