import { loadAsync } from 'expo-font';

/** Loads the typeface before the first text is drawn. */
export const installFonts = () =>
  loadAsync({
    Almarai_300Light: require('@expo-google-fonts/almarai/300Light/Almarai_300Light.ttf'),
    Almarai_400Regular: require('@expo-google-fonts/almarai/400Regular/Almarai_400Regular.ttf'),
    Almarai_700Bold: require('@expo-google-fonts/almarai/700Bold/Almarai_700Bold.ttf'),
    Almarai_800ExtraBold: require('@expo-google-fonts/almarai/800ExtraBold/Almarai_800ExtraBold.ttf'),
  });
