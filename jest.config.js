// Test the release configuration.
process.env.EXPO_PUBLIC_IS_DEV = "false";

/** Packages that Node can run without compiling them. */
const PRECOMPILED = [
  "@fastify/.*",
  "@jest/.*",
  "@testing-library/.*",
  "aria-query",
  "engine\\.io-client",
  "es-toolkit",
  "fast-.*",
  "fastify",
  "find-my-way",
  "pretty-format",
  "react",
  "react-dom",
  "scheduler",
  "socket\\.io-.*",
];

const shared = {
  roots: ["<rootDir>/src", "<rootDir>/backend"],
  transform: { "\\.mjs$": "babel-jest", "/backend/.*\\.ts$": "<rootDir>/testing/compileBackend.js" },
  transformIgnorePatterns: [`/node_modules/(${PRECOMPILED.join("|")})/.*(?<!\\.mjs)$`],
};
const folders = { "^@/(.*)$": "<rootDir>/src/$1", "^@testing/(.*)$": "<rootDir>/testing/$1" };

// Tests with the native presets find errors that browsers tolerate.
const phone = (system, tests) => ({
  ...shared,
  preset: `jest-expo/${system}`,
  testMatch: [tests],
  setupFiles: ["<rootDir>/testing/setupPhone.js"],
  // The preset's snapshot resolver can't be loaded with this transform.
  snapshotResolver: undefined,
  resolver: "react-native-worklets/jest/resolver",
  moduleNameMapper: folders,
});

module.exports = {
  // Tests must not fail on busy machines.
  testTimeout: 90_000,
  // Failed tests may leave handles open.
  forceExit: true,
  globalSetup: "<rootDir>/testing/bundleBackend.ts",
  projects: [
    {
      ...shared,
      preset: "jest-expo/web",
      testPathIgnorePatterns: ["/node_modules/", "\\.phone\\.test\\."],
      setupFilesAfterEnv: ["<rootDir>/testing/configureTests.ts"],
      testEnvironment: "<rootDir>/testing/jsdomEnvironment.js",
      moduleNameMapper: {
        "^react-native$": "react-native-web",
        "/websocket\\.node\\.js$": "<rootDir>/testing/webSocketTransport.js",
        ...folders,
      },
    },
    phone("android", "**/*.phone.test.tsx"),
    phone("ios", "**/src/{app,platform}/**/*.phone.test.tsx"),
  ],
};
