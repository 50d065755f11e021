/*
 * Exercises the popups through their show and hide calls, with TestRoot as the layer host, and
 * checks both what appears on screen and how the returned promises end. Most calls sit in act so
 * that React has applied the updates before the next check.
 */
import { TestRoot } from "@testing/TestRoot";
import { act, configure, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Text } from "react-native";
import { ActionSheetUI } from "./ActionSheetUI";
import { createPopup } from "./core/createPopup";
import { Dialog } from "./Dialog";
import { LoadingOverlayView } from "./LoadingOverlayView";
import { ToastView } from "./useToast";

// Closing takes most of a second, and more on a busy machine.
configure({ asyncUtilTimeout: 5000 });

const ActionSheet = createPopup(ActionSheetUI);
const openHost = () => render(<TestRoot />);
const button = (name: string) => screen.getByRole("button", { name });

test("popups end at once without a host, and when it unmounts", async () => {
  jest.spyOn(console, "warn").mockImplementation(() => {});
  // Runs before any host is rendered: show must resolve with a reason here, not hang or reject.
  expect(await Dialog.show({ primaryActionLabel: "확인" })).toMatchObject({ reason: "unmounted" });

  const { unmount } = openHost();
  const ends: string[] = [];
  act(() => {
    for (const title of ["첫째", "둘째"]) {
      void Dialog.show({ title, primaryActionLabel: "확인" }).then(({ reason }) => ends.push(reason));
    }
  });
  // The second dialog waits in the queue, so only one is on screen.
  expect(screen.getAllByRole("dialog")).toHaveLength(1);
  unmount();
  // The waiting dialog never appeared, yet its promise must end as well, and as "unmounted" rather
  // than "replaced".
  await waitFor(() => expect(ends).toEqual(["unmounted", "unmounted"]));
});

test("a dialog is labelled by its title or heading, and described by its text", async () => {
  openHost();
  const ask = (dialog: object) => act(() => void Dialog.show({ ...dialog, primaryActionLabel: "확인" }));
  ask({ title: "그릴까요?", description: "돌려받을 수 없어요", CenterComponent: <Text>90개 차감</Text> });
  screen.getByRole("dialog", { name: "그릴까요?", description: "돌려받을 수 없어요 90개 차감" });
  // Dialogs queue, so the first has to go before the next one can be shown.
  await act(() => Dialog.hide());
  // Without a title, the heading inside the centre content has to supply the name.
  ask({ CenterComponent: <Text role="heading">유의사항</Text> });
  screen.getByRole("dialog", { name: "유의사항" });
});

test("a dialog stays open after its action has failed", async () => {
  jest.spyOn(console, "warn").mockImplementation(() => {});
  openHost();
  // Fails once and then succeeds, so one mock covers both the dialog that stays and the one that
  // closes.
  const save = jest.fn().mockRejectedValueOnce(new Error("offline")).mockResolvedValueOnce(undefined);
  act(() => void Dialog.show({ title: "저장", primaryActionLabel: "저장", onPressPrimaryAction: save }));

  // A press that comes too early is the second of a double tap.
  await waitFor(() => {
    // An ignored press leaves the count at 0, so waitFor keeps clicking until one is accepted.
    fireEvent.click(button("저장"));
    expect(save).toHaveBeenCalledTimes(1);
  });
  await waitFor(() => {
    fireEvent.click(button("저장"));
    expect(save).toHaveBeenCalledTimes(2);
  });
  await waitFor(() => expect(screen.queryByRole("dialog")).toBeNull());
  // Both calls receive false, the state of a "don't show again" box that was never ticked.
  expect(save.mock.calls).toEqual([[false], [false]]);
});

test("of two toasts at once only the last appears, for its own duration", async () => {
  openHost();
  act(() => {
    void ToastView.show({ title: "첫째", duration: 100 });
    void ToastView.show({ title: "둘째", duration: 3000 });
  });
  expect(screen.getByRole("status").textContent).toBe("둘째");
  // 600 ms is well past the first toast's 100 and well short of the second's 3000, so a leftover
  // timer from the first would show up here.
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  expect(screen.getByRole("status").textContent).toBe("둘째");
  await waitFor(() => expect(screen.queryByRole("status")).toBeNull());
});

test("the loading overlay stays until the last task has finished", async () => {
  openHost();
  // getShown counts open popups only, so this turns false when closing starts, without waiting for
  // the fade.
  const isCovered = () => LoadingOverlayView.getShown() !== undefined;
  // The user count goes 1, 2, 1, so the overlay has to stay; the single hide further down brings
  // it to 0.
  act(() => {
    void LoadingOverlayView.show({});
    void LoadingOverlayView.show({});
    void LoadingOverlayView.hide();
  });
  expect(isCovered()).toBe(true);
  act(() => void LoadingOverlayView.hide());
  expect(isCovered()).toBe(false);

  // A hide with nothing shown must leave the count at 0, not -1. The show then makes it 1, and the
  // last hide closes the overlay.
  act(() => {
    void LoadingOverlayView.hide();
    void LoadingOverlayView.show({});
    void LoadingOverlayView.hide();
  });
  expect(isCovered()).toBe(false);
});

test("an action sheet's row acts once on several taps", async () => {
  openHost();
  const remove = jest.fn();
  act(() => void ActionSheet.show({ title: "이야기", actions: [{ text: "삭제", onPress: remove }] }));
  expect(getComputedStyle(screen.getByRole("menu")).minHeight).toBe("196px");
  const choice = screen.getByRole("menuitem", { name: "삭제" });
  // Both clicks land in one act, before the sheet can re-render, so the row's own check of the
  // layer has to stop the second.
  act(() => {
    choice.click();
    choice.click();
  });
  expect(remove.mock.calls).toEqual([["삭제"]]);
  await waitFor(() => expect(screen.queryByRole("menu")).toBeNull());
});
