import { View } from 'react-native';

export type ExpandableHtmlTextProps = {
  html?: string | null;
  /** Accepted for the own-profile pages; the look is the same. */
  privateProfile?: boolean;
};

export function ExpandableHtmlText(_: ExpandableHtmlTextProps) {
  return <View />;
}
