import { BusinessPending } from '../stay/BusinessPending';
import type { BusinessLiveContext } from '../stay/business-live-context';

/** The host's side of a live room. */
export const BusinessAnchorContent = ({ context }: { context: BusinessLiveContext }) => (
  <BusinessPending context={context} anchor />
);
