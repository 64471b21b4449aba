import { View } from 'react-native';

export type HtmlContentViewProps = {
  /** HTML of the server or of a user; cleaned before it is drawn. */
  source?: string | null;
};

export function HtmlContentView(_: HtmlContentViewProps) {
  return <View />;
}
