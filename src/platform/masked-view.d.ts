// The library's own types name some of React Native's that are gone.
declare module '@react-native-masked-view/masked-view' {
  import type { ReactElement, ReactNode } from 'react';
  import type { ViewProps } from 'react-native';

  export default function MaskedView(
    props: ViewProps & { maskElement: ReactElement; androidRenderingMode?: 'software' | 'hardware' },
  ): ReactNode;
}
