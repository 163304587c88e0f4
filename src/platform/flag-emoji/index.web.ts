let isDrawn: boolean | null = null;

// Windows writes two letters in place of a flag, and some machines have no emoji at all.
export function hasFlagEmoji(): boolean {
  isDrawn ??= drawsInColour('🇲🇾');
  return isDrawn;
}

function drawsInColour(text: string): boolean {
  const canvas = document.createElement('canvas');
  canvas.width = 16;
  canvas.height = 16;
  const context = canvas.getContext('2d');
  if (!context) return false;
  context.font = '12px sans-serif';
  context.fillText(text, 0, 12);
  const { data } = context.getImageData(0, 0, 16, 16);
  return data.some((red, index) => index % 4 === 0 && red !== data[index + 1]);
}
