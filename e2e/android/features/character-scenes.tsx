import { opens } from '@orlavo/android';
import { screen } from '@testing-library/react-native';
import { Canvas } from '@/platform/drawing/canvas';

// A scene that can't come to life stays a picture and says nothing.
for (const scene of ['orlavo-light', 'raz-magic', 'tarot-magic', 'zizuduva-magic', 'zozezur-magic'])
  opens(`/${scene}-scene`, ({ until }) => until('its canvas', () => screen.UNSAFE_queryAllByType(Canvas)[0]));
