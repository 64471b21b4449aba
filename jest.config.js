// Packages that ship modern module code and have to be compiled for the tests.
const compiled = [
  'react-native',
  '@react-native',
  '@react-native-async-storage',
  'expo',
  '@expo/.*',
  'expo-.*',
  '@expo-google-fonts/.*',
  '@react-navigation/.*',
  'react-redux',
  '@reduxjs/toolkit',
  'immer',
  'redux',
  'redux-thunk',
  'reselect',
  'react-native-.*',
  '@shopify/flash-list',
  'posthog-react-native',
  '@posthog/.*',
  'yoga-layout',
].join('|');

const appOn = (system) => ({
  preset: `jest-expo/${system}`,
  setupFiles: ['<rootDir>/scripts/jest-setup.js'],
  // As Metro compiles the app: with the React compiler.
  transform: {
    '\\.[jt]sx?$': [
      'babel-jest',
      { caller: { name: 'metro', bundler: 'jest', platform: system, supportsReactCompiler: true } },
    ],
  },
  transformIgnorePatterns: [`/node_modules/(?!(${compiled})(/|$))`],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
});

module.exports = {
  // A busy machine is no fault, nor is a first run, which compiles what a test opens.
  testTimeout: 60_000,
  projects: [
    { ...appOn('ios'), displayName: 'app', testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'] },
    ...['android', 'ios'].map((system) => ({
      ...appOn(system),
      displayName: system,
      testMatch: ['<rootDir>/e2e/{phone,release}/*.test.ts'],
      setupFilesAfterEnv: ['<rootDir>/e2e/phone/setup.ts'],
    })),
    {
      displayName: 'server',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/server/**/*.test.ts', '<rootDir>/scripts/**/*.test.ts'],
      transform: { '\\.[jt]s$': ['babel-jest', { presets: ['babel-preset-expo'] }] },
    },
  ],
};
