import { rememberPortrait } from '../soulmate/portrait/unseen-portraits';
import { commandsInWriting, type PendingReportPurchaseCommand } from './pending-command';

/** For a report that is paid for, and that its buyer doesn't see yet: whoever asks for it again gets this one. */
export function keepForLater(command: PendingReportPurchaseCommand): void {
  commandsInWriting.add(command);
  const { purchaseId, request } = command;
  const { profileIds, soulmateTargetGender: gender } = request;
  // A portrait is owed until it has been revealed, also after its buyer has been told that it is there.
  if (purchaseId && gender) rememberPortrait({ purchaseId, profileId: profileIds[0] ?? '', gender });
}
