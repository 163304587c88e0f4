export { ErrorBoundary, RootLayout as default } from '@/features/shell/RootLayout';
