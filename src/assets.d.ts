/// <reference types="expo/types" />

declare module '*.woff2' {
  // In React Native, importing a bundled asset gives a number that refers to it, not its contents.
  const asset: number;
  export default asset;
}

declare module '*.otf' {
  const asset: number;
  export default asset;
}

declare module '*.png' {
  // The type that Image accepts as its source, so the import can be passed on directly.
  const asset: import('react-native').ImageRequireSource;
  export default asset;
}

declare module '*.webp' {
  const asset: import('react-native').ImageRequireSource;
  export default asset;
}

declare module '*.mp3' {
  const asset: number;
  export default asset;
}

declare module '*.mp4' {
  const asset: number;
  export default asset;
}
