/*
 * Renders the overlay for four kinds of block and checks the reason shown, as well as that the
 * settings button is there and works only for a safety block.
 */
import { render, screen } from "@testing-library/react";
import userEvent from "@testing-library/user-event";
import { InputBlockOverlay } from "./EpisodeChatInput";

// The second row is private too, so it also checks that the status wins over the visibility.
test.each([
  [true, "active", "private", "이 스토리는 관리자에 의해 성인 작품으로 전환되었어요"],
  [false, "blocked", "private", "플레이가 제한된 스토리예요"],
  [false, "deleted", "public", "스토리가 삭제되어 플레이가 어려워요"],
  [false, "active", "private", "스토리가 비공개되어 플레이가 어려워요"],
] as const)("blocked input, adult %p, %s and %s: %s", async (isSafetyBlocked, status, visibility, reason) => {
  const open = jest.fn();
  render(
    <InputBlockOverlay
      isSafetyBlocked={isSafetyBlocked}
      status={status}
      visibility={visibility}
      onPressSafetySetting={open}
    />,
  );
  // The text for "blocked" goes on after this sentence, so an exact match would fail.
  expect(screen.getByText(reason, { exact: false })).toBeTruthy();
  const button = screen.queryByRole("button", { name: "설정 변경하기" });
  expect(button !== null).toBe(isSafetyBlocked);
  if (button) await userEvent.click(button);
  expect(open).toHaveBeenCalledTimes(isSafetyBlocked ? 1 : 0);
});
