/** Rules run in plain Node, in a second or two; views (`.test.tsx`) with the interface kit. */
module.exports = {
  // The first test of a view waits for the interface kit to be compiled.
  testTimeout: 60_000,
  projects: [
    {
      displayName: 'rules',
      testMatch: ['<rootDir>/src/**/*.test.ts'],
      testEnvironment: 'node',
      transform: {
        '\\.[jt]sx?$': [
          'babel-jest',
          {
            presets: ['babel-preset-expo'],
            plugins: ['@babel/plugin-transform-dynamic-import', './scripts/strictTests.cjs'],
            caller: { name: 'metro', bundler: 'metro', platform: 'ios' },
          },
        ],
      },
      transformIgnorePatterns: ['/node_modules/(?!(expo|@expo|expo-.*|react-native|@react-native.*)/)'],
    },
    {
      displayName: 'views',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/src/**/*.test.tsx'],
      // The store's packages come as modules too.
      transformIgnorePatterns: [
        '/node_modules/(?!(react-native|@react-native|@react-navigation|expo|@expo|react-redux|redux))',
      ],
    },
  ],
}
