export { ErrorBoundary, Stack as default } from 'expo-router';
