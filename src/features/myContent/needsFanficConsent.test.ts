/*
 * Checks that consent is needed just when a story marked as fan fiction, without earlier consent,
 * is to become public.
 */
import { needsFanficConsent } from "./needsFanficConsent";

/**
 * It has no `consentedAt`, so the rows that expect false each change one condition, such as the
 * visibility or the type.
 */
const FANFIC = { isFanfic: true, sourceSeriesId: "late-letters" };

test.each([
  ["a fan fiction", "story", FANFIC, "public", true],
  ["a fan fiction with link access", "story", FANFIC, "linkonly", false],
  [
    "a fan fiction with consent",
    "story",
    { ...FANFIC, consentedAt: "2026-12-01T00:00:00Z" },
    "public",
    false,
  ],
  ["another story", "story", { isFanfic: false }, "public", false],
  ["a story without fan fiction data", "story", undefined, "public", false],
  ["a character", "character", FANFIC, "public", false],
] as const)("%s: %s %j → %s needs consent: %s", (_what, type, fanfic, visibility, isNeeded) => {
  expect(needsFanficConsent({ type, fanfic }, visibility)).toBe(isNeeded);
});
