/*
 * Plays one bundled VAP film over content supplied by the parent and shows its progress. Play
 * hands the native host a task with a new id, then waits for its result while the host reports
 * intermediate states. Both channels write the same state, and the awaited id decides which
 * reports still count. Stopping only asks the host; the display changes when the host answers.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import dreamCastle from '@/assets/party/vap-demo.mp4';
import { GiftAnimationHost, type GiftAnimationPlayer } from '@/platform/gift-animation';
import { Action, Actions, Card, ErrorLine, Fact } from '../parts';

const STATUS_LABELS = {
  idle: '未播放',
  preparing: '正在准备资源',
  loading: '正在加载',
  playing: '正在播放',
  stopping: '正在停止',
  stopped: '已停止',
  completed: '播放完成',
  error: '播放失败',
};
/**
 * Deriving the type from the labels means that a status without a label cannot be set.
 */
type Status = keyof typeof STATUS_LABELS;

/**
 * The states in which there is something to stop. The wider Status type lets includes accept any
 * status, which a list of literals would refuse.
 */
const ACTIVE: Status[] = ['preparing', 'loading', 'playing', 'stopping'];
const RESOURCE = { uri: dreamCastle, version: 'dream-castle-2026-07-30' };

interface LabState {
  status: Status;
  taskId: string | null;
  errorMessage: string | null;
}

/** Tries a gift's film over a picture. */
export function VapGiftAnimationLab({ children }: { children: (overlay: ReactNode) => ReactNode }) {
  const player = useRef<GiftAnimationPlayer>(null);
  // Only what is displayed lives in state. The counter and the awaited id are refs, because
  // callbacks need their current value at once and a change to them needs no redraw.
  const [{ status, errorMessage }, setState] = useState<LabState>({
    status: 'idle',
    taskId: null,
    errorMessage: null,
  });
  const taskCount = useRef(0);
  // The one whose result is waited for: what older ones report changes nothing.
  const awaited = useRef<string | null>(null);

  async function play() {
    taskCount.current += 1;
    // A fresh id per press, such as vap-lab-1 and then vap-lab-2, tells two plays of the same film
    // apart.
    const taskId = `vap-lab-${taskCount.current}`;
    // The ref is empty until the host has mounted. Leaving here keeps the awaited id as it was.
    if (!player.current) {
      return setState({ status: 'error', taskId: null, errorMessage: '礼物动画 Host 尚未挂载。' });
    }
    // Must be set before play is called, or states the host reports while starting would be
    // ignored.
    awaited.current = taskId;
    setState({ status: 'preparing', taskId, errorMessage: null });
    // The const assertion keeps the format and content mode as literal types instead of plain
    // strings.
    const task = { taskId, format: 'vap', contentMode: 'contain', muted: false, resource: RESOURCE } as const;
    const result = await player.current.play(task);
    // A second press may have replaced the awaited id during the wait; the older result must not
    // overwrite the newer task's status.
    if (awaited.current !== taskId) return;
    // Clearing it closes the task, so a state reported late under this id cannot undo the final
    // status.
    awaited.current = null;
    // The host's failed is the one result that needs translating, to error with its code and
    // message. Other results are used as the status unchanged.
    const hasFailed = result.status === 'failed';
    setState({
      status: hasFailed ? 'error' : result.status,
      taskId: null,
      errorMessage: hasFailed ? `${result.code}: ${result.message}` : null,
    });
  }

  // The overlay lies above the picture but lets touches through to what is beneath.
  return (
    <>
      {children(
        <View style={styles.overlay} testID="vap-gift-animation-overlay">
          <GiftAnimationHost
            ref={player}
            onStateChange={({ state, taskId }) => {
              if (taskId === awaited.current) setState({ status: state, taskId, errorMessage: null });
            }}
            style={StyleSheet.absoluteFill}
            testID="vap-gift-player"
          />
        </View>,
      )}
      <Card title="VAP 豪华礼物验证" testID="vap-gift-animation-controls">
        <Actions>
          <Action label="播放 VAP 礼物" onPress={() => void play()} testID="vap-gift-play" />
          <Action
            label="停止"
            disabled={!ACTIVE.includes(status)}
            onPress={() => player.current?.stop()}
            testID="vap-gift-stop"
          />
        </Actions>
        <Fact label="状态" value={STATUS_LABELS[status]} />
        <Fact label="资源" value="vap-demo.mp4" />
        <ErrorLine>{errorMessage}</ErrorLine>
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 2, elevation: 2, pointerEvents: 'none' },
});
