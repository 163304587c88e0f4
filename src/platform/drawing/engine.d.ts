// What the drawing engine puts beside the page's own globals.
declare var CanvasKit: import('canvaskit-wasm').CanvasKit;

declare var SkiaViewApi: {
  views: Record<string, unknown>;
  registerView(
    id: string,
    view: { setPicture(picture: import('@shopify/react-native-skia').SkPicture): void },
  ): void;
};
