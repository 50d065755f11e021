/*
 * Checks which originals status a record gives and, from that same status, whether the row
 * replaces the counters.
 */
import type { OriginalInfo } from "@/features/content/records";
import { getContentItemTavioOriginalStatus, getShouldShowTavioOriginalStats } from "./originals";

test.each<[Partial<OriginalInfo> | undefined, string, boolean]>([
  [undefined, "none", false],
  [{ canSubmit: false }, "none", false],
  [{ canSubmit: true }, "can_submit", true],
  [{ canSubmit: true, submissionStatus: "completed" }, "completed", true],
  [{ submissionStatus: "reviewing" }, "reviewing", true],
  [{ isOriginal: true, submissionStatus: "reviewing" }, "tavio_original", false],
  [{ isOriginal: true, isBlocked: true }, "blocked", true],
])("the record %j gives the status %s", (original, status, hasRow) => {
  // An undefined record stays undefined; otherwise `isOriginal` starts as false and a row can
  // override it, as the last two do.
  const record = original && { isOriginal: false, ...original };
  const found = getContentItemTavioOriginalStatus("private", record);
  // Comparing both as a pair shows that tavio_original has a style yet gets no row.
  expect([found, getShouldShowTavioOriginalStats(found)]).toEqual([status, hasRow]);
});
