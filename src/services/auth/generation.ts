/*
 * Ties the sign-in counter to the app's store for all importers.
 */
import { useAuthStore } from '@/store/auth.store';
import { createAuthGenerations } from './create-auth-generations';

export const captureAuthGeneration = createAuthGenerations(useAuthStore);
