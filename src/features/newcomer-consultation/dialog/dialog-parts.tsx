import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Blur } from '@/platform/blur';
import { PALETTE } from '@/ui/look/colors';
import { Text, type TextProps } from '@/ui/text/Text';

interface DialogProps {
  testID: string;
  blur?: number;
  children: ReactNode;
}

export const Backdrop = ({ testID, blur = 10, children }: DialogProps) => (
  <View style={styles.layer} testID={testID}>
    <Blur intensity={blur} tint="dark" style={StyleSheet.absoluteFill} />
    <View style={styles.dim} />
    {children}
  </View>
);

export const CardDialog = ({ children, ...backdrop }: DialogProps) => (
  <Backdrop {...backdrop}>
    <View style={styles.card}>
      <Blur intensity={24} tint="light" style={StyleSheet.absoluteFill} />
      <View style={styles.content}>{children}</View>
    </View>
  </Backdrop>
);

export const DialogTitle = (props: TextProps) => (
  <Text role="heading" variant="heading" weight="semiBold" {...props} style={styles.title} />
);

export const DialogText = ({ style, ...props }: TextProps) => (
  <Text variant="subhead" weight="regular" {...props} style={[styles.text, style]} />
);

export const DialogAlert = (props: TextProps) => <DialogText role="alert" {...props} style={styles.alert} />;

export const ButtonRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.buttons}>{children}</View>
);

export const HALF_ROW = { flex: 1, minWidth: 0 };

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(15, 8, 32, 0.5)' },
  card: { width: '88%', maxWidth: 340, borderRadius: 24, overflow: 'hidden' },
  content: { padding: 22, gap: 12, backgroundColor: 'rgba(255, 255, 255, 0.97)' },
  title: { color: PALETTE.ink, textAlign: 'center' },
  text: { color: PALETTE.inkSoft, textAlign: 'center' },
  alert: { color: PALETTE.danger, fontSize: 13, lineHeight: 20 },
  buttons: { marginTop: 8, flexDirection: 'row', gap: 12 },
});
