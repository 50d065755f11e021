// As released: events go out, debug lines don't.
process.env.EXPO_PUBLIC_IS_DEV = "false";

module.exports = {
  preset: "jest-expo/web",
  testTimeout: 30_000,
  testEnvironment: "<rootDir>/testing/jsdomEnvironment.js",
  roots: ["<rootDir>/src", "<rootDir>/backend"],
  moduleNameMapper: {
    "^react-native$": "react-native-web",
    "^lucide-react-native/icons/(.*)$": "<rootDir>/node_modules/lucide-react-native/dist/cjs/icons/$1.js",
    "^@/(.*)$": "<rootDir>/src/$1",
    "^@testing/(.*)$": "<rootDir>/testing/$1",
  },
  transform: { "\\.mjs$": "babel-jest" },
  transformIgnorePatterns: [],
  // A backend of one's own takes its time to start on a busy computer.
  testTimeout: 30_000,
};
