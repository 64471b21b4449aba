import { Fragment, type ReactNode } from 'react';

import { AppText, type AppTextProps } from './AppText';

type Props = AppTextProps & {
  /** "The words in [brackets] are highlighted, and {slot} is replaced by an element." */
  children: string;
  mark: Pick<AppTextProps, 'size' | 'weight' | 'color'>;
  slots?: Record<string, ReactNode>;
};

/** A sentence in which some words are styled differently. */
export const MarkedText = ({ children, mark, slots, ...sentence }: Props) => (
  <AppText {...sentence}>
    {children.split(/(\[[^\]]+\]|\{\w+\})/).map((part, place) => {
      const inner = part.slice(1, -1);
      if (part.startsWith('{')) return slots?.[inner] && <Fragment key={place}>{slots[inner]}</Fragment>;
      if (!part.startsWith('[')) return part;
      return (
        <AppText key={place} size={sentence.size} weight={sentence.weight} {...mark}>
          {inner}
        </AppText>
      );
    })}
  </AppText>
);
