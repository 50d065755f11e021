/*
 * Checks that `showDialog` answers "dismissed" when no button was pressed, and that a medium
 * dialog shows its children without any text.
 */
import { TestRoot } from "@testing/TestRoot";
import { act, render, screen } from "@testing-library/react";
import { Typo } from "@/components/common/design/Typo";
import { DialogHost } from "./DialogHost";
import { DialogView } from "./DialogView";
import { getDialogRef, hideDialog, showDialog } from "./showDialog";

test("`showDialog` resolves without a host, when hidden, and when the host unmounts", async () => {
  expect(await showDialog({ title: "없음" })).toBe("dismissed");

  const { unmount } = render(
    <TestRoot>
      <DialogHost ref={getDialogRef()} />
    </TestRoot>,
  );
  // Hands back the pending promise without awaiting it. Waiting here would hang, since the dialog
  // is answered only by the `hideDialog` or `unmount` that follows.
  const ask = (title: string) => {
    let answer: ReturnType<typeof showDialog> | undefined;
    act(() => {
      answer = showDialog({ title, primaryLabel: "네" });
    });
    return answer;
  };
  const hidden = ask("첫째");
  act(hideDialog);
  expect(await hidden).toBe("dismissed");
  expect(screen.queryByRole("dialog")).toBeNull();

  const left = ask("둘째");
  screen.getByRole("dialog", { name: "둘째" });
  unmount();
  expect(await left).toBe("dismissed");
});

test("a medium dialog without text renders its content", () => {
  render(
    <DialogView size="medium">
      <Typo>내용</Typo>
    </DialogView>,
    { wrapper: TestRoot },
  );
  // An exact match also shows that the children appear once, not in both of the places kept for
  // them.
  expect(screen.getByRole("alert").textContent).toBe("내용");
});
