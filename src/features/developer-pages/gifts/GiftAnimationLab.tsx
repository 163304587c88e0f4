/*
 * Lets a developer pick a bundled or remote Lottie animation, play it over content supplied by the
 * parent, and read how loading and playing went. One lab store joins the two halves: the controls
 * write choices and call play or stop, the player receives the resulting request and reports back
 * to the lab by request id. The settings are read when play is pressed, so changing them does not
 * alter an animation already running.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '@/core/time/format-date';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { SingleLineTextInput } from '@/ui/form/SingleLineTextInput';
import { Toggle } from '@/ui/form/Toggle';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { Action, Actions, Card, ErrorLine, Fact } from '../parts';
import { createGiftLab, type GiftLab } from './create-gift-lab';
import { GiftEffectPlayer } from './GiftEffectPlayer';
import { GIFT_EFFECT_ASSETS } from './gift-effects';

/**
 * The keys must match the statuses of the lab store, since the controls look the label up directly
 * by status.
 */
const STATUS_LABELS = {
  idle: '未播放',
  loading: '正在加载',
  playing: '正在播放',
  completed: '播放完成',
  stopped: '已停止',
  error: '发生错误',
};

/** Tries gift animations over a picture, without a gift being sent. */
export function GiftAnimationLab({ children }: { children: (overlay: ReactNode) => ReactNode }) {
  // The function is handed over uncalled, so React runs it for the first render and keeps that
  // lab. Its callbacks therefore stay the same across renders, which the player's effect relies
  // on.
  const [lab] = useState(createGiftLab);
  // With this selector typing an address or flipping a switch does not redraw the overlay; only a
  // new or cleared request does.
  const request = lab.useLab((state) => state.request);
  // The parent decides where the overlay goes by passing a function as children. The controls stay
  // outside that function and follow whatever it returns.
  return (
    <>
      {children(
        <GiftEffectPlayer
          request={request}
          onLoaded={lab.loaded}
          onFinish={lab.finished}
          onFailure={lab.failed}
        />,
      )}
      <GiftAnimationControls lab={lab} />
    </>
  );
}

/**
 * Keeps no state of its own: each field shows what the store holds, and edits go straight back to
 * it.
 */
function GiftAnimationControls({ lab }: { lab: GiftLab }) {
  const { selectedId, remoteMode, remoteUrl, loop, request, playback } = lab.useLab();
  // Zustand's setState merges, so each handler names only the field it changes and leaves the
  // running request and the playback alone.
  const set = lab.useLab.setState;
  const { status, activeLabel, loadDurationMs, completedAt, errorMessage } = playback;
  // Stop is enabled only while a request exists, so it turns off again once an animation has
  // finished or failed. The load time is compared with null instead of being tested for truth,
  // because a load of 0 ms is a real result and should be shown.
  return (
    <Card
      title="Lottie 礼物动画实验"
      caption="仅在本机视频画面上播放，不发送礼物消息或扣费。"
      testID="gift-animation-lab-controls"
    >
      <Switch label="使用网络资源">
        <Toggle
          accessibilityLabel="使用网络礼物动画资源"
          onValueChange={(isRemote) => set({ remoteMode: isRemote })}
          testID="gift-animation-remote-mode"
          value={remoteMode}
        />
      </Switch>
      {remoteMode ? (
        <FieldFrame style={styles.field}>
          <SingleLineTextInput
            autoCapitalize="none"
            autoCorrect={false}
            keyboardType="url"
            onChangeText={(text) => set({ remoteUrl: text })}
            placeholder="https://.../gift.json 或 gift.lottie"
            testID="gift-animation-remote-url"
            value={remoteUrl}
          />
        </FieldFrame>
      ) : (
        <Actions>
          {GIFT_EFFECT_ASSETS.map(({ id, label }) => (
            <Action
              key={id}
              label={label}
              selected={id === selectedId}
              onPress={() => set({ selectedId: id })}
              testID={`gift-animation-asset-${id}`}
            />
          ))}
        </Actions>
      )}
      <Switch label="循环播放">
        <Toggle
          accessibilityLabel="循环播放礼物动画"
          onValueChange={(isLooping) => set({ loop: isLooping })}
          testID="gift-animation-loop"
          value={loop}
        />
      </Switch>
      <Actions>
        <Action label="播放礼物" onPress={lab.play} testID="gift-animation-play" />
        <Action label="停止" disabled={!request} onPress={lab.stop} testID="gift-animation-stop" />
      </Actions>
      <Fact label="播放状态" value={STATUS_LABELS[status]} />
      <Fact label="当前资源" value={activeLabel} />
      <Fact label="加载耗时" value={loadDurationMs === null ? null : `${loadDurationMs} ms`} />
      <Fact
        label="完成时间"
        value={completedAt && formatDate(completedAt, 'zh-CN', { timeStyle: 'medium', hourCycle: 'h23' })}
      />
      <ErrorLine>{errorMessage}</ErrorLine>
    </Card>
  );
}

/**
 * Puts a caption and its control at opposite ends of a row; the control comes in as children, so
 * the row knows nothing of its state.
 */
const Switch = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text variant="footnote">{label}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  field: {
    minHeight: 46,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: PALETTE.white,
  },
});
