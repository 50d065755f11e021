import type { PendingPickerResult } from "@/features/series/records";

/** Names the editor of a series that has no id yet. */
export const PICKER_CREATE_KEY = "__create__";

const pending = new Map<string, PendingPickerResult>();

/** Leaves a choice for the editor that goes by this key. */
export const setPendingPickerResult = (key: string, result: PendingPickerResult) =>
  void pending.set(key, result);

export function consumePendingPickerResult(key: string): PendingPickerResult | undefined {
  const result = pending.get(key);
  pending.delete(key);
  return result;
}
