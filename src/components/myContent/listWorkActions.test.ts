/*
 * Checks `listWorkActions` against a table in which each row gives a status, a visibility, an
 * optional fan fiction marker and the expected menu. `toEqual` compares arrays in order, so the
 * rows also fix the order of the items, including that of the visibilities.
 */
import type { ContentVisibility } from "@/features/content/records";
import type { TavioOriginalStatus } from "@/features/myContent/originals";
import { listWorkActions } from "./listWorkActions";

const fanfic = { isFanfic: true };

// The last row shows that a completed submission outranks the rule for public fan fiction, which
// would otherwise give "edit".
test.each<[TavioOriginalStatus, ContentVisibility, typeof fanfic | undefined, string[]]>([
  ["none", "private", undefined, ["edit", "delete", "public", "linkonly"]],
  ["can_submit", "public", undefined, ["edit", "delete", "linkonly", "private"]],
  ["blocked", "linkonly", undefined, ["edit", "delete", "public", "private"]],
  ["none", "linkonly", fanfic, ["edit", "delete", "public", "private"]],
  ["none", "public", fanfic, ["edit"]],
  ["tavio_original", "public", undefined, ["edit"]],
  ["reviewing", "private", undefined, ["cancelSubmission"]],
  ["completed", "public", fanfic, ["cancelSubmission"]],
])("the menu of a work with the status %s that is %s", (status, visibility, fanficInfo, actions) => {
  expect(listWorkActions({ visibility, fanfic: fanficInfo }, status)).toEqual(actions);
});
