/*
 * Runs getBlockedText over a table of room states and checks which text, if any, each one gives.
 * The rows vary one playable room, so the spread shows what causes the text.
 */
import { getBlockedText } from "./PartyChatDataProvider";

const story = { isAdult: false, status: "active", visibility: "public" } as const;
const party = { status: "playing", currentMemberCount: 2, story } as const;
const room = { hasFailed: false, status: "entered", isManager: false, party } as const;
/**
 * A forced update: the rows expect it to block an ordinary member but not the manager.
 */
const updateInfo = { fromVersion: 1, toVersion: 2, isForceRequired: true, releasedAt: "" };

// An empty first column means that the room is playable. Rows with two reasons fix the precedence:
// a failed load wins over kicked, and an adult story wins over a deleted one.
test.each([
  ["", room],
  ["", { ...room, party: undefined }],
  ["", { ...room, party: { ...party, status: "waiting", currentMemberCount: 1 } as const }],
  ["", { ...room, isManager: true, party: { ...party, updateInfo } }],
  ["삭제해서", { ...room, hasFailed: true, status: "kicked", party: undefined } as const],
  ["내보내져서", { ...room, status: "kicked" } as const],
  ["언세이프티", { ...room, party: { ...party, story: { ...story, isAdult: true, status: "deleted" } } }],
  ["스토리가 삭제되어", { ...room, party: { ...party, story: { ...story, status: "deleted" } } }],
  ["제한된", { ...room, party: { ...party, updateInfo } }],
  ["비공개되어", { ...room, party: { ...party, story: { ...story, visibility: "private" } as const } }],
  ["혼자서는", { ...room, party: { ...party, currentMemberCount: 1 } }],
])("the blocked text contains %j", (says, state) => {
  const text = getBlockedText(state);
  if (says) expect(text).toContain(says);
  else expect(text).toBeUndefined();
});
