/*
 * Shows its children as they are, whatever the user has agreed to.
 */
import type { ReactNode } from 'react';

export function TermsAgreementGate({ children }: { children: ReactNode }) {
  return children;
}
