import { isRecord } from '@/core/is-record';
import type { LiveInfo } from './live-list-store';

const VOICE_ROOM_TEMPLATE = 70;

/** Some senders describe the seats by a template of their own, in several forms. */
type Live = LiveInfo & { seatTemplate?: unknown };

function nameOf(template: unknown): string {
  if (!isRecord(template)) return ['string', 'number'].includes(typeof template) ? String(template) : '';
  const { type, name, templateName, seatLayoutTemplateID, templateID } = template;
  return [type, name, templateName, seatLayoutTemplateID, templateID]
    .filter((part) => part != null)
    .join(' ');
}

/** A voice live has no video, so it connects with no host and shows no picture. */
export function isVoiceRoomLive(live: Live | null | undefined): boolean {
  if (!live) return false;
  const { seatTemplate } = live;
  const template = isRecord(seatTemplate)
    ? (seatTemplate.seatLayoutTemplateID ?? seatTemplate.templateID)
    : null;
  return (
    live.seatLayoutTemplateID === VOICE_ROOM_TEMPLATE ||
    template === VOICE_ROOM_TEMPLATE ||
    /audio.?salon/i.test(nameOf(seatTemplate))
  );
}
