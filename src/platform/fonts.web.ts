import light from '@expo-google-fonts/almarai/300Light/Almarai_300Light.ttf';
import regular from '@expo-google-fonts/almarai/400Regular/Almarai_400Regular.ttf';
import bold from '@expo-google-fonts/almarai/700Bold/Almarai_700Bold.ttf';
import extraBold from '@expo-google-fonts/almarai/800ExtraBold/Almarai_800ExtraBold.ttf';

const files = {
  Almarai_300Light: light,
  Almarai_400Regular: regular,
  Almarai_700Bold: bold,
  Almarai_800ExtraBold: extraBold,
};

/** Declares the typeface; the browser loads a weight when a text first needs it. */
export function installFonts() {
  const style = document.createElement('style');
  style.textContent = Object.entries(files)
    .map(([family, file]) => {
      const url = typeof file === 'string' ? file : (file as { uri: string }).uri;
      return `@font-face{font-family:${family};src:url(${url});font-display:swap}`;
    })
    .join('');
  document.head.append(style);
  return Promise.resolve();
}
