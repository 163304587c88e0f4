import { Image } from 'expo-image';
import { createRef } from 'react';
import { Platform, View, type ViewInstance } from 'react-native';
import { snapshotView } from '@/platform/view-snapshot';
import { reportFault } from '../harness/faults';
import type { Rule } from '../harness/rules';
import { type NativeView, viewsOfType } from '../harness/views';

// Android draws the pictures of that library on the graphics card alone. A photograph of one ends the app.
require('@shopify/react-native-skia').makeImageFromView = async () => {
  if (Platform.OS === 'android' && viewsOfType('ViewManagerAdapter_ExpoImage').some(isPhotographed))
    reportFault('A photograph that ends the app', 'of a picture that only the graphics card has');
  return { encodeToBase64: () => 'AA==' };
};

// Nothing else on the page that has one is photographed.
function isPhotographed({ parent }: NativeView) {
  for (let each = parent; each; each = each.parent)
    if (each.type === 'View' && each.props.collapsable === false) return true;
  return false;
}

const view = createRef<ViewInstance>();

export const breaches: Rule['breaches'] =
  Platform.OS === 'android'
    ? {
        'a photograph of a kept picture': [
          <View ref={view} key="" collapsable={false} onLayout={() => void snapshotView(view)}>
            <Image source={{ uri: 'https://media.orlavo.example/home/moon.webp' }} />
          </View>,
          /A photograph/,
        ],
      }
    : {};
