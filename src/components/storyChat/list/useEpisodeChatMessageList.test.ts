/*
 * Checks how messages, newest first, are split into turns. Short strings are turned into message
 * lists, and the expected numbers are group sizes in the same order.
 */
import type { ChatMessage } from "@/features/storyChat/records";
import { groupRerollMessages } from "./useEpisodeChatMessageList";

/** "a:T" is an answer of turn T, "a" an answer without a turn, "u" a message of the user. */
const createMessages = (names: string) =>
  names
    .split(" ")
    .filter(Boolean)
    .map((name, index) => {
      const [role, parentTurnId] = name.split(":");
      return { _id: String(index), role: role === "u" ? "user" : "assistant", parentTurnId } as ChatMessage;
    });

// In the second row three answers of turn T precede "u", giving one group of 3 and two of 1.
test.each([
  ["", []],
  ["a:T a:T a:T u a:S", [3, 1, 1]],
  ["u a:T a:T", [1, 1, 1]],
  ["a:T a:S u", [1, 1, 1]],
  ["a:T a:T", [1, 1]],
  ["a a u", [1, 1, 1]],
])("groups the versions of the newest answer: %s", (names, sizes) => {
  const messages = createMessages(names);
  const groups = groupRerollMessages(messages);
  expect(groups.map(({ length }) => length)).toEqual(sizes);
  // Grouping must neither lose nor reorder a message.
  expect(groups.flat()).toEqual(messages);
});

test("keeps the groups of earlier turns when a message is added", () => {
  const messages = createMessages("u a:T u");
  const groups = groupRerollMessages(messages);
  const later = groupRerollMessages([...createMessages("a:S"), ...messages]);
  // Compares by identity, not content. The added answer is group 0, so `slice(1)` lines the rest
  // up with the earlier result.
  expect(later.slice(1).every((group, index) => group === groups[index])).toBe(true);
});
