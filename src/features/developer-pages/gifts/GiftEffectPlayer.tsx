/*
 * Loads what a gift request needs, then mounts a Lottie picture for it and passes its reports on
 * with the request's id. The document and the drawing component are fetched side by side, and
 * nothing is drawn until both are there. Results that belong to a replaced request are dropped.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { getErrorMessage } from '@/core/failure';
import { loadDrawingEngine } from '@/platform/drawing';
import type { GiftEffectRequest } from './create-gift-lab';
import type { LottiePicture as Picture } from './LottiePicture';

interface GiftEffectPlayerProps {
  request: GiftEffectRequest | null;
  onLoaded: (requestId: number) => void;
  onFinish: (requestId: number) => void;
  onFailure: (requestId: number, errorMessage: string) => void;
}

async function readDocument(source: string): Promise<string> {
  // A Lottie JSON document starts with a brace, so such a source is already the content. Anything
  // else is treated as an address.
  if (source.startsWith('{')) return source;
  const answer = await fetch(source);
  // fetch resolves for error statuses too, so without this check a 404 page would be handed on as
  // an animation.
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
  return answer.text();
}

async function loadPicture() {
  // The engine has to be ready before LottiePicture is imported, because that module pulls in the
  // drawing library as it loads. The import at the top is of a type only and loads nothing.
  if (!(await loadDrawingEngine())) throw new Error('This device cannot draw the animation.');
  return (await import('./LottiePicture')).LottiePicture;
}

/** Plays one Lottie animation after another. */
export function GiftEffectPlayer({ request, onLoaded, onFinish, onFailure }: GiftEffectPlayerProps) {
  const [loaded, setLoaded] = useState<{
    requestId: number;
    document: string;
    Picture: ComponentType<PictureProps>;
  }>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the callbacks are the lab's own and never change
  useEffect(() => {
    if (!request) return;
    let isWanted = true;
    Promise.all([readDocument(request.source), loadPicture()]).then(
      ([document, Picture]) => isWanted && setLoaded({ requestId: request.requestId, document, Picture }),
      (error) => isWanted && onFailure(request.requestId, getErrorMessage(error)),
    );
    // Runs when the request changes or the player unmounts, so a slow load can neither replace
    // newer content nor report a failure.
    return () => {
      isWanted = false;
    };
  }, [request]);

  // Right after a request changes, loaded still holds the previous one; comparing ids keeps the
  // old animation from showing under the new request.
  if (!request || loaded?.requestId !== request.requestId) return null;
  const { requestId, loop } = request;
  // The key forces a fresh mount per request, which LottiePicture needs because it parses its
  // document only once.
  return (
    <loaded.Picture
      key={requestId}
      document={loaded.document}
      loop={loop}
      onLoaded={() => onLoaded(requestId)}
      onFinish={() => onFinish(requestId)}
      onFailure={(message) => onFailure(requestId, message)}
    />
  );
}

type PictureProps = Parameters<typeof Picture>[0];
