import { BusinessPending } from '../stay/BusinessPending';
import type { BusinessLiveContext } from '../stay/business-live-context';

/** The viewer's side of a live room. */
export const BusinessAudienceContent = ({ context }: { context: BusinessLiveContext }) => (
  <BusinessPending context={context} />
);
