// Comes first: whatever shows pictures keeps the registry that it was loaded with.
import { jest } from '@jest/globals';

declare global {
  /** The app's pictures and fonts, by their numbers. */
  var files: string[];
}

jest.mock('@react-native/assets-registry/registry', () => ({
  registerAsset: () => 1,
  getAssetByID: (id: number) => ({
    // Android knows it by this name.
    name: `picture_${id}`,
    type: 'png',
    scales: [1],
    httpServerLocation: '/assets',
    ...globalThis.layout.sizeOf(globalThis.files[id] ?? ''),
  }),
}));
