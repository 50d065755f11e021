/*
 * Pins the version comparison: parts count as numbers, missing parts as zero, and a missing or
 * empty target as supported.
 */
import { isSupportedVersion } from "./versionGates";

test.each([
  ["1.0.0", "1.0.0", true],
  ["1.10.0", "1.9.9", true],
  ["1.9.9", "1.10.0", false],
  ["2.0", "2.0.0", true],
  ["2.0", "2.0.1", false],
  ["1.2.0-beta", "1.2.0", true],
  ["1.0.0", "", true],
  ["1.0.0", undefined, true],
])("version %s supports target %s: %s", (currentVersion, targetVersion, expected) => {
  expect(isSupportedVersion({ currentVersion, targetVersion })).toBe(expected);
});
