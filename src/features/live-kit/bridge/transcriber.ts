/*
 * Passes live caption commands straight to the native proxy, and delivers its events as objects.
 * Only the events go through the shared listener registry, which is what makes them removable by
 * key.
 */
import { isRecord } from '@/core/is-record';
import {
  hybridBridgeProxy,
  type ListenerHandle,
  type LiveCaptionEvent,
  type LiveCaptionTask,
  type LiveCaptionTaskDemand,
} from '@/platform/live-bridge';
import { decode } from './decode';
import { addListener } from './HybridBridge';

/**
 * Not async, unlike the readers of the journal and the clock: if the proxy throws at once, so does
 * this.
 */
export const startLiveCaptionTranscriber = (task: LiveCaptionTask) =>
  hybridBridgeProxy.startLiveCaptionTranscriber(task);

export const stopLiveCaptionTranscriber = (robotId: string) =>
  hybridBridgeProxy.stopLiveCaptionTranscriber(robotId);

export const updateLiveCaptionTaskDemand = (demand: LiveCaptionTaskDemand) =>
  hybridBridgeProxy.updateLiveCaptionTaskDemand(demand);

/** The tasks that have outlived an earlier run of the app. */
export const readLiveCaptionTaskJournal = async () => hybridBridgeProxy.readLiveCaptionTaskJournal();

export const recoverLiveCaptionTask = (
  robotId: string,
  accountId: string,
  roomId: string,
  sessionId: string,
) => hybridBridgeProxy.recoverLiveCaptionTask(robotId, accountId, roomId, sessionId);

/** The clock of every `robotDeadline`, in milliseconds. */
export const getLiveCaptionMonotonicTime = async () => hybridBridgeProxy.getLiveCaptionMonotonicTime();

/**
 * Without a native channel the caller gets a handle that does nothing, and no events.
 */
export const subscribeLiveCaptionTranscriber = (
  callback: (event: LiveCaptionEvent) => void,
): ListenerHandle =>
  addListener('live.caption.events', (value) => {
    const event = decode(value);
    // Text that is no JSON comes out of decode as a string and is dropped here. The fields of a
    // record are not checked.
    if (isRecord(event)) callback(event as LiveCaptionEvent);
  }) ?? { remove() {} };
