// As released: events go out, debug lines don't.
process.env.EXPO_PUBLIC_IS_DEV = "false";

module.exports = {
  preset: "jest-expo/web",
  testTimeout: 30_000,
  // Something left open by a failed test must not keep the other checks waiting.
  forceExit: true,
  setupFilesAfterEnv: ["<rootDir>/testing/configureTests.ts"],
  testEnvironment: "<rootDir>/testing/jsdomEnvironment.js",
  roots: ["<rootDir>/src", "<rootDir>/backend"],
  moduleNameMapper: {
    "^react-native$": "react-native-web",
    "^@/(.*)$": "<rootDir>/src/$1",
    "^@testing/(.*)$": "<rootDir>/testing/$1",
  },
  transform: { "\\.mjs$": "babel-jest" },
  transformIgnorePatterns: [],
};
