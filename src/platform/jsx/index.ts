// JSX with a `key` after spread properties compiles to this function.
import { createElement as create, type ElementType, type ReactNode } from 'react';

import { withTextProps } from './textProps';

export const createElement = (type: ElementType, props: object | null, ...children: ReactNode[]) =>
  create(type, withTextProps(props), ...children);
