/*
 * Turns native messages into the shape that the client hands out, with the context read from the
 * attributes and the image's address sorted into local or remote. It makes no calls and leaves the
 * native message unchanged.
 */
import type { ImImage, TencentNativeMessage } from '@orlavo/shared-types/im';
import type { MasterChatMessageContext } from '@orlavo/shared-types/master-chat';
import { isLocalFailure, readContext } from './attributes';

interface TencentChatImage extends Omit<ImImage, 'uri'> {
  displayName: string | null;
  isGif: boolean;
  localUri: string | null;
  remoteUri: string | null;
  thumbnailLocalUri: string | null;
  thumbnailRemoteUri: string | null;
}

export interface TencentChatMessage
  extends Pick<
    TencentNativeMessage,
    'id' | 'from' | 'to' | 'attributes' | 'timestamp' | 'direction' | 'status'
  > {
  /** A conversation key or a group's id; the other person's id on a direct message that has no binding yet. */
  conversationId: string;
  type: 'text' | 'image';
  text: string;
  context?: MasterChatMessageContext;
  image?: TencentChatImage;
}

function mapImage({ uri, fileSize, width, height }: ImImage): TencentChatImage {
  const isRemote = /^https?:/.test(uri);
  // The address fills one of the two fields and leaves the other null. The GIF test goes by the
  // ending, in either case and before a query: "a.GIF?x=1" passes, "a.gif.png" doesn't.
  return {
    displayName: null,
    fileSize,
    width,
    height,
    isGif: /\.gif(\?|$)/i.test(uri),
    localUri: isRemote ? null : uri,
    remoteUri: isRemote ? uri : null,
    thumbnailLocalUri: null,
    thumbnailRemoteUri: null,
  };
}

export function mapMessage(
  native: TencentNativeMessage,
  conversationId = native.conversationId,
): TencentChatMessage {
  const { id, from, to, attributes, timestamp, direction, image } = native;
  const context = readContext(attributes);
  // A local failure mark outranks the native status. An empty text stays empty, and "[image]"
  // stands in when an image comes without any text.
  return {
    id,
    conversationId,
    from,
    to,
    attributes,
    timestamp,
    direction,
    type: image ? 'image' : 'text',
    text: native.text ?? (image ? '[image]' : ''),
    status: isLocalFailure(attributes) ? 'failed' : native.status,
    ...(context && { context }),
    ...(image && { image: mapImage(image) }),
  };
}
