/**
 * Builds ESLint's flat config, where a later entry that sets the same rule for a file replaces the
 * earlier options. Two lists are worked out first: import bans from the order of `rooms`, and one
 * closed zone per folder found in `src/screens`. They then join Expo's base rules and the rules
 * for TypeScript files in the exported array.
 */
const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const { existsSync, readdirSync } = require('node:fs');

// Imports run one way: app → screens → components → data → platform.
const rooms = ['app', 'screens', 'components', 'data', 'platform'];
/**
 * `index` counts from the second room, so `slice(0, index + 1)` gives the rooms before this one:
 * `components` has index 1 and may not import `app` or `screens`. The pattern catches `@/app/x`
 * and `../../app`, but not `@/apple`.
 */
const higherRooms = rooms.slice(1).map((room, index) => ({
  files: [`src/${room}/**/*.{ts,tsx}`],
  ignores: ['**/*.test.{ts,tsx}'],
  rules: {
    'no-restricted-imports': [
      'error',
      {
        paths: room === 'platform' ? [] : [{ name: 'react-native-svg', message: 'Use @/platform/svg.' }],
        patterns: rooms.slice(0, index + 1).map((higher) => ({
          regex: `^(@|\\.\\.(/\\.\\.)*)/${higher}(/|$)`,
          message: `${room} must not import ${higher}.`,
        })),
      },
    ],
  },
}));

// A group of screens keeps its inside to itself; what two of them need moves down to components or data.
const foldersIn = (folder) =>
  existsSync(folder)
    ? readdirSync(folder, { withFileTypes: true }).flatMap((entry) => (entry.isDirectory() ? entry.name : []))
    : [];
/**
 * With groups `a` and `b`, a file in `a` may import from `src/screens/a`, but not from `b` or from
 * files directly in `src/screens`.
 */
const closedGroups = foldersIn('src/screens').map((group) => ({
  target: `./src/screens/${group}`,
  from: './src/screens',
  except: [`./${group}`],
  message: 'A screen group must not import the inside of another one.',
}));

const noBarrels = {
  files: ['src/components/**/index.{ts,tsx}'],
  ignores: ['src/components/{base,icons}/**'],
  rules: {
    'no-restricted-syntax': [
      'error',
      { selector: 'Program', message: 'Components are imported from the file that holds them.' },
    ],
  },
};

// `noBarrels` stays last: before the TypeScript entry, its `no-restricted-syntax` would be
// replaced.
module.exports = defineConfig([
  { ignores: ['dist/**', '.cache/**', '.expo/**', '.scratch/**'] },
  expo,
  ...higherRooms,
  { files: ['scripts/jest-setup.js'], languageOptions: { globals: { jest: 'readonly' } } },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'import/no-restricted-paths': ['error', { zones: closedGroups }],
      'react-hooks/exhaustive-deps': 'error',
      // React Compiler would leave out the whole component, which is then drawn anew with its parent.
      'react-hooks/todo': 'error',
      'react-hooks/invariant': 'error',
      'no-restricted-syntax': [
        'error',
        {
          selector: "JSXAttribute[name.name='accessibilityState']",
          message: 'Browsers ignore it: use aria-checked, aria-selected, aria-disabled or aria-expanded.',
        },
        {
          selector:
            'Property[computed=true]:not(CallExpression[callee.name="createStyles"] *) > :matches(ConditionalExpression, TSNonNullExpression).key',
          message: 'React Compiler leaves out components with such a key: name the key first.',
        },
      ],
    },
  },
  noBarrels,
]);
