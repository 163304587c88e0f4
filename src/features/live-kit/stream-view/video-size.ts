import type { VideoSizeReport } from '@/platform/live-core-view';
import type { Size } from './shapes';

interface Subject {
  liveID: string;
  ownerID: string;
  isEnabled: boolean;
  /** The host streams from a computer, whose sizes may come late: each report names its observation. */
  isDesktop: boolean;
}

interface Observation extends Subject {
  /** Missing unless the reports must name it. */
  key?: string;
}

export const roomKeyOf = ({ liveID, ownerID }: Pick<Subject, 'liveID' | 'ownerID'>) => `${liveID}:${ownerID}`;

const isOfSameRoom = (one: Subject, other: Subject) => roomKeyOf(one) === roomKeyOf(other);

/** The last size of the host's picture that was reported for what is observed now. */
export function createVideoSize(onChange: () => void) {
  let current: Observation = { liveID: '', ownerID: '', isEnabled: false, isDesktop: false };
  let generation = 0;
  let size: Size | null = null;

  function isWanted(report: VideoSizeReport, installed: Observation, isWideShown: boolean) {
    const { liveID, ownerID } = current;
    if (!installed.isEnabled || !isOfSameRoom(installed, current)) return false;
    if (report.liveId !== liveID || !ownerID || report.userId !== ownerID) return false;
    if ((installed.isDesktop || current.isDesktop) && (!current.isEnabled || installed !== current))
      return false;
    if (report.observationKey && report.observationKey !== current.key) return false;
    // An old size of the mixed picture is likely to be from before the host turned the camera.
    const isOldMix = report.source === 'room-mix' && report.cached === true;
    return !(isOldMix && report.width <= report.height && isWideShown);
  }

  return {
    /** At every redraw. */
    observe(subject: Subject): Observation {
      const { isEnabled, isDesktop } = subject;
      if (
        isOfSameRoom(subject, current) &&
        isEnabled === current.isEnabled &&
        isDesktop === current.isDesktop
      )
        return current;
      if (!isEnabled || !isOfSameRoom(subject, current)) size = null;
      generation += 1;
      current = { ...subject, key: isDesktop ? `${roomKeyOf(subject)}:${generation}` : undefined };
      return current;
    },
    getSize: () => size,
    take(report: VideoSizeReport, installed: Observation, isWideShown: boolean) {
      if (!isWanted(report, installed, isWideShown)) return;
      const { width, height } = report;
      const isMeasured = [width, height].every((side) => Number.isFinite(side) && side > 0);
      if (isMeasured && size?.width === width && size.height === height) return;
      size = isMeasured ? { width, height } : null;
      onChange();
    },
  };
}
