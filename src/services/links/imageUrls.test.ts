/*
 * Checks that an address counts as first-party only below `IMAGE_URL` itself.
 */
import { ENV } from "@/platform/env";
import { isFirstPartyImageUrl } from "./imageUrls";

const { IMAGE_URL } = ENV;

// Parsing resolves `..` and so leaves the base, while `%2f` stays encoded and is refused by
// pattern. `.example` continues the base without the slash that must follow it.
test.each([
  [`${IMAGE_URL}/party/me.webp`, true],
  [`${IMAGE_URL}/party/me.webp?v=2`, true],
  [`${IMAGE_URL}/../api/gen/leave`, false],
  [`${IMAGE_URL}/..%2fapi/gen/leave`, false],
  [`${IMAGE_URL}.example/me.webp`, false],
  ["https://tracker.example/cdn/me.webp", false],
  ["data:image/svg+xml,<svg/>", false],
  ["/cdn/me.webp", false],
  [undefined, false],
])("%s is a first-party image: %p", (address, expected) =>
  expect(isFirstPartyImageUrl(address)).toBe(expected),
);
