import { isRecord } from '@/core/is-record';
import { decode } from '@/features/live-kit/bridge/decode';
import type { LiveGift } from '@/features/live-kit/gifts/gift-state';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { newShortId } from '@/platform/ids';
import { giftEventKey } from './effects/gift-effect';

interface ReceivedGift {
  /** The same each time this gift is told of. */
  eventKey: string;
  gift: LiveGift;
  sender: Partial<LiveUser>;
  count: number;
  /** Empty when the gift has none. */
  iconURL: string;
}

const firstText = (...values: unknown[]) =>
  values.find((value) => value && typeof value === 'string') as string;

const isPng = (url: string) => /\.png($|\?)/i.test(url);

/** Null for what isn't a gift. Its parts may come as JSON texts, and under either spelling. */
export function readReceivedGift(event: unknown): ReceivedGift | null {
  const fields = decode(event);
  if (!isRecord(fields)) return null;
  const gift = decode(fields.gift);
  const giver = decode(fields.sender);
  if (!isRecord(gift)) return null;
  const sender = isRecord(giver) ? giver : {};
  const giftID = String(gift.giftID ?? gift.giftId ?? '');
  const resourceURL = firstText(gift.resourceURL, gift.resourceUrl);
  const userID = firstText(sender.userID, sender.userId);
  return {
    eventKey: giftEventKey({ ...fields, sender: { userID } }, giftID) || newShortId(),
    gift: { ...gift, giftID, resourceURL },
    sender: { ...sender, userID, avatarURL: firstText(sender.avatarURL, sender.avatarUrl) },
    count: Number(fields.count) || 1,
    iconURL: firstText(gift.iconURL, gift.iconUrl) ?? (resourceURL && isPng(resourceURL) ? resourceURL : ''),
  };
}
