export { clearToasts, say, showToast } from '../toasts';
