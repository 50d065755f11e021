// As released: events go out, debug lines don't.
process.env.EXPO_PUBLIC_IS_DEV = "false";

/** Published as Node reads them: compiling them anew would take a quarter of a first run. */
const PLAIN = [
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
  transformIgnorePatterns: [`/node_modules/(${PLAIN.join("|")})/.*(?<!\\.mjs)$`],
};
const folders = { "^@/(.*)$": "<rootDir>/src/$1", "^@testing/(.*)$": "<rootDir>/testing/$1" };

// What a browser forgives: drawn as on a phone, with a phone's script engine and network.
const phone = (system, tests) => ({
  ...shared,
  preset: `jest-expo/${system}`,
  testMatch: [tests],
  setupFiles: ["<rootDir>/testing/setupPhone.js"],
  // Nothing here keeps snapshots, and with this transform the preset's resolver can't be loaded.
  snapshotResolver: undefined,
  resolver: "react-native-worklets/jest/resolver",
  moduleNameMapper: folders,
});

module.exports = {
  // As for the journeys: a busy computer is slow, which is no fault.
  testTimeout: 90_000,
  // Something left open by a failed test must not keep the other checks waiting.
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
