const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

// Imports run one way: app → Screens → components → data → platform.
const rooms = ['app', 'Screens', 'components', 'data', 'platform'];
const higherRooms = rooms.slice(1).map((room, index) => ({
  files: [`src/${room}/**/*.{ts,tsx}`],
  ignores: ['**/*.test.{ts,tsx}'],
  rules: {
    'no-restricted-imports': [
      'error',
      {
        patterns: rooms.slice(0, index + 1).map((higher) => ({
          group: [`@/${higher}`, `@/${higher}/**`],
          message: `${room} must not import ${higher}.`,
        })),
      },
    ],
  },
}));

module.exports = defineConfig([
  { ignores: ['dist/**', '.cache/**', '.expo/**', '.scratch/**'] },
  expo,
  ...higherRooms,
  { files: ['scripts/jest-setup.js'], languageOptions: { globals: { jest: 'readonly' } } },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'react-hooks/exhaustive-deps': 'error',
      'no-restricted-syntax': [
        'error',
        {
          selector: "JSXAttribute[name.name='accessibilityState']",
          message: 'Browsers ignore it: use aria-checked, aria-selected, aria-disabled or aria-expanded.',
        },
      ],
    },
  },
]);
