/*
 * Tests the two state hooks behind the members' events: expiry of typing members and the cap on
 * animated emojis. Both pin the exact limits.
 */
import { act, renderHook } from "@testing-library/react";
import { useManageEmojiAnimation, useManageTypingUsers } from "./memberEvents";

afterEach(() => jest.useRealTimers());

test("a member is removed when typing signals stop", () => {
  jest.useFakeTimers();
  const { result } = renderHook(useManageTypingUsers);
  const signal = (userId: string) => act(() => result.current.addTypingUser({ userId, nickname: userId }));
  const getNames = () => [...result.current.typingUsers.keys()];
  signal("하늘");
  signal("수아");
  // One millisecond short of the limit. The second signal restarts that member's time, so at 2000
  // ms the ages are 2000 and 1, and only the first member expires.
  act(() => void jest.advanceTimersByTime(1999));
  signal("수아");
  act(() => result.current.removeExpiredTypingUsers());
  expect(getNames()).toEqual(["하늘", "수아"]);
  act(() => void jest.advanceTimersByTime(1));
  act(() => result.current.removeExpiredTypingUsers());
  expect(getNames()).toEqual(["수아"]);
  act(() => result.current.removeTypingUser("수아"));
  expect(getNames()).toEqual([]);
});

test("at most twenty emojis are animated: the oldest is removed", () => {
  const { result } = renderHook(useManageEmojiAnimation);
  act(() => {
    // The 21st emoji pushes out "1", which leaves "2" to "21".
    for (let count = 1; count <= 21; count += 1) result.current.addEmojiAnimation(`${count}`, "");
  });
  const queue = result.current.emojiAnimations;
  expect([queue.length, queue[0]?.emojiImageUrl]).toEqual([20, "2"]);
  // An unknown id must return the very same array, hence `toBe` and not `toEqual`.
  act(() => result.current.removeEmojiAnimation("gone already"));
  expect(result.current.emojiAnimations).toBe(queue);
  act(() => result.current.removeEmojiAnimation(queue[0]?.id ?? ""));
  expect(result.current.emojiAnimations[0]?.emojiImageUrl).toBe("3");
});
