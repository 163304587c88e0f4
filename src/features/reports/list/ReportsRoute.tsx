import { Poppins_500Medium_Italic } from '@expo-google-fonts/poppins/500Medium_Italic';
import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { loadFont } from '@/platform/fonts';
import { ReportsScreen } from './ReportsScreen';

export function ReportsRoute() {
  const isFocused = useIsFocused();

  useEffect(() => {
    // Until it is there, or without it, texts keep the fonts they have.
    loadFont('SoulmatePoppinsMediumItalic', Poppins_500Medium_Italic).catch(() => {});
  }, []);

  return (
    <>
      {isFocused && <StatusBar barStyle="dark-content" />}
      <ReportsScreen isFocused={isFocused} />
    </>
  );
}
