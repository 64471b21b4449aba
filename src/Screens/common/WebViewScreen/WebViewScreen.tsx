import { View } from 'react-native';

export type WebViewScreenProps = {
  /** The page address when another screen embeds the component. */
  showMapUrl?: string;
  route?: { params?: { url?: string } };
  /** The surrounding screen scrolls instead of the page. */
  stopWebViewScrolling?: boolean;
  /** Folds a tall page behind "Read more...". */
  isSellerNote?: boolean;
};

export function WebViewScreen(_: WebViewScreenProps) {
  return <View />;
}
