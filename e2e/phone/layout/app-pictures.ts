// Comes first: whatever shows pictures keeps the registry that it was loaded with.
import { jest } from '@jest/globals';

declare global {
  /** The app's pictures and fonts, by their numbers. */
  var files: string[];
}

// The library offers no other way to its registry.
jest.mock('../../../node_modules/react-native/src/private/assets/AssetRegistry', () => ({
  AssetRegistry: {
    registerAsset: () => 1,
    getAssetByID: (id: number) => ({
      // Android knows it by this name.
      name: `picture_${id}`,
      type: 'png',
      scales: [1],
      httpServerLocation: '/assets',
      ...globalThis.layout.sizeOf(globalThis.files[id] ?? ''),
    }),
  },
}));
