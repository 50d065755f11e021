/*
 * Checks that opening a room empties a leftover draft of bare markers but keeps written text.
 */
import { renderHook } from "@testing-library/react";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import { useRoomInput } from "./useRoomInput";

test.each([
  ["/", ""],
  [" / ", ""],
  ["** ", ""],
  ["가자 /", "가자 /"],
  ["/여관", "/여관"],
])("a room that was left with %j opens with %j", (left, found) => {
  // Saved before mounting: the clearing effect runs only then or when the key changes.
  useChatInputDraftStore.getState().setDraft("room", left);
  expect(renderHook(() => useRoomInput("room")).result.current.input).toBe(found);
});
