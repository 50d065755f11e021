import { needsFanficConsent } from "./needsFanficConsent";

const FANFIC = { isFanfic: true, sourceSeriesId: "late-letters" };

test.each([
  ["a fan fiction", "story", FANFIC, "public", true],
  ["one for those with its link", "story", FANFIC, "linkonly", false],
  ["one that has the consent", "story", { ...FANFIC, consentedAt: "2026-12-01T00:00:00Z" }, "public", false],
  ["a story of one's own", "story", { isFanfic: false }, "public", false],
  ["a story without the record", "story", undefined, "public", false],
  ["a character", "character", FANFIC, "public", false],
] as const)("%s: %s %j → %s needs consent: %s", (_what, type, fanfic, visibility, isNeeded) => {
  expect(needsFanficConsent({ type, fanfic }, visibility)).toBe(isNeeded);
});
