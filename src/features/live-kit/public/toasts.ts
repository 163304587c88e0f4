export { clearToasts, showToast } from '../toasts';
