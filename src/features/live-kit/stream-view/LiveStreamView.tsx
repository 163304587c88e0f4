import { BattleInfoView } from '../battle/BattleInfoView';
import type { BattleContributor } from '../battle/battle';
import { LiveStreamActionPanel } from '../seats/LiveStreamActionPanel';
import { StreamStage, type StreamStageProps } from './StreamStage';

interface LiveStreamViewProps extends Omit<StreamStageProps, 'renderBattle' | 'renderActionPanel'> {
  /** Taps on the seats open what can be done there. */
  enableClickPanel?: boolean;
  battleContributors?: BattleContributor[];
}

/** The stage of a room that is live, with the score of its battles and the panels of its seats. */
export function LiveStreamView({ enableClickPanel, battleContributors, ...stage }: LiveStreamViewProps) {
  const { onUserPress } = stage;
  return (
    <StreamStage
      {...stage}
      renderBattle={(place) => (
        <BattleInfoView
          {...place}
          contributors={battleContributors}
          onUserPress={onUserPress && ((user) => onUserPress(user))}
        />
      )}
      renderActionPanel={enableClickPanel ? (panel) => <LiveStreamActionPanel {...panel} /> : undefined}
    />
  );
}
