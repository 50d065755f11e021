import { act, renderHook } from "@testing-library/react";
import { useChatInputDraftStore } from "@/features/chat/drafts/useChatInputDraftStore";
import { useRoomInput } from "./useRoomInput";

test.each([
  ["/", ""],
  [" / ", ""],
  ["** ", ""],
  ["가자 /", "가자 /"],
  ["/여관", "/여관"],
])("a room that was left with %j opens with %j", (left, found) => {
  useChatInputDraftStore.getState().setDraft("room", left);
  expect(renderHook(() => useRoomInput("room")).result.current.input).toBe(found);
});

test("only what was just typed counts as typed, not what has come back or a button has written", () => {
  const { result } = renderHook(() => useRoomInput("room"));
  const after = (change: (input: typeof result.current) => void) => {
    act(() => change(result.current));
    return result.current.isTyped;
  };
  expect(after(({ setInput }) => setInput(() => "** "))).toBe(false);
  expect(after(({ setInput }) => setInput("문을 연다"))).toBe(true);
  expect(after(({ startSending }) => startSending("문을 연다"))).toBe(false);
  expect(after(({ setInput }) => setInput("들어간다"))).toBe(true);
  expect(after(({ giveBack }) => giveBack())).toBe(false);
  expect(result.current.input).toBe("문을 연다\n들어간다");
});
