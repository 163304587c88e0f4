/*
 * Hands its children back unchanged, with no condition holding them back.
 */
import type { ReactNode } from 'react';

export function ProfileRequirementGate({ children }: { children: ReactNode }) {
  return children;
}
