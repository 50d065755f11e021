/*
 * Tests the shortcut form hook and the reading of field errors. The hook runs under a query
 * client, which its mutations need, and is driven through its setters and through new props.
 * Nothing is submitted here: the checks look at the derived values, mainly whether submitting is
 * enabled.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook } from "@testing-library/react";
import { AxiosError, type AxiosResponse } from "axios";
import type { ReactNode } from "react";
import { NetworkError } from "@/services/http/errors";
import { rootQueryClient } from "@/services/query/rootQueryClient";
import { extractShortcutFieldErrors } from "./useSaveShortcut";
import { type ShortcutFormOptions, useShortcutForm } from "./useShortcutForm";

const wrapper = ({ children }: { children?: ReactNode }) => (
  <QueryClientProvider client={rootQueryClient}>{children}</QueryClientProvider>
);
const stored = {
  name: "요약",
  description: "세 줄",
  prompt: "줄여 줘",
  isPublic: false,
  adminBlockedAt: null,
};
/**
 * The options are the hook's props, so rerender can play the part of a refetch that brings other
 * data.
 */
const open = (initialProps: ShortcutFormOptions) =>
  renderHook((options: ShortcutFormOptions) => useShortcutForm(options), { wrapper, initialProps });

test("refetched data keeps the typed text and updates what counts as a change", () => {
  const { result, rerender } = open({ id: "own-1", initialData: stored });
  expect(result.current.isSubmitEnabled).toBe(false);
  act(() => result.current.setName("정리"));
  expect(result.current.isSubmitEnabled).toBe(true);

  rerender({ id: "own-1", initialData: { ...stored, name: "줄거리" } });
  expect(result.current).toMatchObject({ name: "정리", isSubmitEnabled: true });
  // The typed name now equals the refetched one, so nothing differs from the stored shortcut and
  // submitting is off again.
  act(() => result.current.setName("줄거리"));
  expect(result.current.isSubmitEnabled).toBe(false);
});

test("a shortcut blocked by an operator can be edited, but not published", () => {
  const initialData = { ...stored, isPublic: true, adminBlockedAt: "2026-10-02T09:00:00.000Z" };
  const { result } = open({ id: "own-1", initialData });
  expect(result.current).toMatchObject({ isPublic: false, isHubPublicBlocked: true });
  // Changes the form's own flag, but a blocked shortcut is compared by its stored flag, true here,
  // so this doesn't count as a change.
  act(() => result.current.setIsPublic(false));
  expect(result.current.isSubmitEnabled).toBe(false);
  act(() => result.current.setDescription("네 줄"));
  expect(result.current).toMatchObject({ isPublic: false, isSubmitEnabled: true });
});

// In the first case the name entry passes, "color" is no form field, and null and "x" are no
// objects. The second fails on a message that is a number, the last two because the data isn't a
// list.
test.each([
  [[{ property: "name", message: "안 돼요" }, { property: "color", message: "?" }, null, "x"], ["안 돼요"]],
  [[{ property: "prompt", message: 3 }], []],
  [{ code: "FULL" }, []],
  [undefined, []],
])("the response %j gives the field errors %j", (data, expected) => {
  // The list sits under the body's own data key, hence the two nested levels.
  const response = { status: 400, data: { data } } as AxiosResponse;
  const error = new NetworkError(new AxiosError("refused", "400", undefined, undefined, response));
  expect(extractShortcutFieldErrors(error).map(({ message }) => message)).toEqual(expected);
});
