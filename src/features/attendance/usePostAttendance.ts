/*
 * Wraps the attendance post in a mutation with optional callbacks that aren't awaited, so
 * `onSettled` may start while `onSuccess` is still busy.
 */
import { useMutation } from "@tanstack/react-query";
import { postAttendance } from "./api/postAttendance";
import type { AttendanceResult } from "./records";

type Callbacks = {
  onSuccess?: (result: AttendanceResult) => void;
  onError?: (error: unknown) => void;
  onSettled?: () => void;
};

export function usePostAttendance({ onSuccess, onError, onSettled }: Callbacks = {}) {
  const { mutateAsync } = useMutation({
    mutationFn: postAttendance,
    // What follows an attendance takes as long as the reader reads.
    onSuccess: (result) => void onSuccess?.(result),
    onError: (error) => void onError?.(error),
    onSettled: () => void onSettled?.(),
  });
  // Rejects when the post fails, even though `onError` has run.
  return { attend: () => mutateAsync() };
}
