const PAUSE_MS = 150;
/** A code fills a good part of the picture, and a smaller picture is read sooner. */
const LONGEST_SIDE = 800;

/** Reads the codes that a video shows. Gives back its own end; rejects when the decoder can't be loaded. */
export async function startReading(
  video: HTMLVideoElement,
  onCode: (text: string) => void,
): Promise<() => void> {
  const { default: decode } = await import('jsqr');
  const canvas = document.createElement('canvas');
  const context = canvas.getContext('2d', { willReadFrequently: true });

  function look() {
    const { videoWidth, videoHeight } = video;
    if (!context || videoWidth === 0) return;
    const scale = Math.min(1, LONGEST_SIDE / Math.max(videoWidth, videoHeight));
    const [width, height] = [Math.round(videoWidth * scale), Math.round(videoHeight * scale)];
    if (canvas.width !== width) canvas.width = width;
    if (canvas.height !== height) canvas.height = height;
    context.drawImage(video, 0, 0, width, height);
    const code = decode(context.getImageData(0, 0, width, height).data, width, height, {
      inversionAttempts: 'dontInvert',
    });
    if (code?.data) onCode(code.data);
  }

  // Counted from the end of a look, so that a slow device has time for the rest of the page.
  let timer = setTimeout(function lookAgain() {
    look();
    timer = setTimeout(lookAgain, PAUSE_MS);
  }, 0);
  return () => clearTimeout(timer);
}
