import { expect, test } from 'vitest';
import { findBrokenRules } from './import-rules';

const SCREEN = 'src/features/home/screens/Home.tsx';

test.each([
  [SCREEN, "import { a } from '../../tarot/draw/a';", 'tarot/public/<subject>'],
  [SCREEN, "import { a } from '../../tarot/public/a';", 'tarot/public/<subject>'],
  [SCREEN, "const a = await import('@/features/tarot/draw/a');", 'tarot/public/<subject>'],
  [SCREEN, 'const a = import(/* late */ `@/features/tarot/draw/a`);', 'tarot/public/<subject>'],
  [
    SCREEN,
    "import {\n  a, // the one\n  /* and */ b,\n} from '@/features/tarot/draw/a';",
    'tarot/public/<subject>',
  ],
  [SCREEN, "export * from '../public/a';", 'the file itself'],
  [
    'src/features/tarot/draw/a.ts',
    "import type { A } from '@/features/home/public/a';",
    'tarot stands below home',
  ],
  [SCREEN, "import { a } from '@/features/new-thing/public/a';", 'home stands below new-thing'],
  [SCREEN, "import 'expo-haptics';", 'behind a door'],
  [SCREEN, "import {\n  View,\n  Alert as Box,\n} from 'react-native';", 'Alert stands'],
  [SCREEN, "import * as Native from 'react-native';", 'by name'],
  [SCREEN, 'globalThis.localStorage.clear();', 'Phones have none'],
  [SCREEN, 'const price = coins.toLocaleString();', 'formatCoins'],
  [SCREEN, '<Image source={masterImages.orlavoCoin} />', 'CoinAmount'],
  [SCREEN, 'const list = <Animated.FlatList />;', 'leaves out'],
  ['src/core/a.ts', "import { Text } from '../ui/Text';", "core doesn't import ui"],
  ['packages/shared-types/a.ts', "import { a } from '@/core/a';", 'stand alone'],
])('refuses in %s: %s', (file, source, problem) => {
  expect(findBrokenRules(file, source)).toEqual([expect.stringContaining(problem)]);
});

test.each([
  [SCREEN, "import { a } from '@/features/tarot/public/a';"],
  ['src/features/live-room/gifts/a.ts', "import { a } from '@/features/live-kit/gifts/a';"],
  ['src/platform/haptics/index.ts', "import 'expo-haptics';"],
])('allows in %s: %s', (file, source) => {
  expect(findBrokenRules(file, source)).toEqual([]);
});
