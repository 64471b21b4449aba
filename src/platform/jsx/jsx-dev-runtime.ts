// What jsx-runtime.ts is for release builds.
import * as runtime from 'react/jsx-dev-runtime';

import { withTextProps } from './textProps';

export { Fragment } from 'react/jsx-dev-runtime';

export const jsxDEV: typeof runtime.jsxDEV = (type, props, ...rest) =>
  runtime.jsxDEV(type, withTextProps(props), ...rest);
