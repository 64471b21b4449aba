import type { ComponentType } from 'react';

import type { IconName } from '@/components/icons/glyphs';
import type { StringKey } from '@/data/strings';

export type Tab = {
  label: StringKey;
  icon: IconName;
  /** Each press, also of the open one, puts its lists back to their plain state. */
  onPress: () => void;
};

export type TabScreen = ComponentType<object> & { tab: Tab };

/** A screen that one of the tabs opens. */
export const tabOf = <Screen extends object>(tab: Tab, screen: Screen) => Object.assign(screen, { tab });
