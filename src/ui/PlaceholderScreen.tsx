import { StyleSheet, Text, View } from 'react-native';

// Shown by every route whose screen isn't built yet.
export function PlaceholderScreen() {
  return (
    <View style={styles.page}>
      <Text style={styles.title}>ORLAVO</Text>
      <Text style={styles.text}>This page opens in a later version.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, gap: 8 },
  title: { fontFamily: 'Poppins_600SemiBold', fontSize: 20, color: '#4B1C9C' },
  text: { fontFamily: 'Poppins_400Regular', fontSize: 15, color: '#5B4B73', textAlign: 'center' },
});
