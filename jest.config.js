const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  'expo-.*',
  '@react-navigation/.*',
  'react-navigation',
  'redux',
  'redux-thunk',
  'react-redux',
];

const app = {
  transformIgnorePatterns: [`node_modules/(?!(${transformed.join('|')}))`],
  moduleNameMapper: { '^d3-(shape|path)$': '<rootDir>/node_modules/d3-$1/dist/d3-$1.min.js' },
  setupFiles: ['<rootDir>/test/setup.ts'],
};

/** @type {import('jest').Config} */
module.exports = {
  testTimeout: 120_000, // only for what never comes: a busy machine is no fault
  globalSetup: '<rootDir>/test/folder/make.js',
  globalTeardown: '<rootDir>/test/folder/remove.js',
  testSequencer: '<rootDir>/test/longestFirst.js',
  forceExit: true, // the app's own timers never end
  projects: [
    { ...app, displayName: 'app', preset: 'jest-expo/ios', testMatch: ['<rootDir>/app/**/*.test.{ts,tsx}'] },
    { ...app, displayName: 'android', preset: 'jest-expo/android', testMatch: ['<rootDir>/app/shell/App.test.tsx'] },
    {
      displayName: 'node',
      testEnvironment: 'node',
      testMatch: ['<rootDir>/{sandbox,tools}/**/*.test.ts'],
      transform: { '\\.[jt]sx?$': 'babel-jest' },
      transformIgnorePatterns: ['node_modules/(?!(content-disposition|cookie)/)'],
    },
  ],
};
