// All JSX in src/ compiles to these functions (see babel.config.js): React's own, with checked labels.
import * as runtime from 'react/jsx-runtime';

import { withTextProps } from './textProps';

export { Fragment } from 'react/jsx-runtime';

export const jsx: typeof runtime.jsx = (type, props, key) => runtime.jsx(type, withTextProps(props), key);
export const jsxs: typeof runtime.jsxs = (type, props, key) => runtime.jsxs(type, withTextProps(props), key);
