import { AppText, Row } from '@/components/base';
import { IconButton } from '@/components/buttons';
import type { ScreenID } from '@/data/constants';
import { goBack } from '@/data/navigation';

export type ScreenHeaderProps = {
  title?: string;
  /** Draws the back control. */
  isArrow?: boolean;
  /** Selects what back does. */
  screenID?: ScreenID;
  /** Caption beside the back control. */
  BackText?: string;
  /** A cross in place of the chevron. */
  isCross?: boolean | number;
  /** Laid out as in Arabic whatever the language. */
  isWebview?: boolean;
  /** The screen's own filter reset, run by some back rules. */
  clearFilters?: () => void;
  /** Leaves the hardware back to the screen. */
  isCarDetail?: boolean;
  /** Called before back opens the previous car of the chain. */
  onBackPress?: () => void;
  isCartIcon?: boolean;
  /** Closes the parts list that is shown as a modal view. */
  onPress?: () => void;
  isShareIcon?: boolean;
  /** The page that the share icon shares, relative to the web site. */
  baseURL?: string;
  /** The sentence before the shared link. */
  description?: string;
  /** The wider title offset in Arabic beside `BackText`. */
  ecoMargin?: boolean;
  /** Whether the shared link says the language. */
  appendLangParam?: boolean;
};

export function ScreenHeader({ title, isArrow }: ScreenHeaderProps) {
  return (
    <Row justify="space-between">
      {isArrow && <IconButton icon="back" label="Back" onPress={goBack} />}
      <AppText weight="bold">{title}</AppText>
    </Row>
  );
}
