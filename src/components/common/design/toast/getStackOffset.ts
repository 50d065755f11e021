import { TOAST_HEIGHT_FALLBACK, TOAST_STACK_GAP } from "./constants";
import type { ToastEntry } from "./records";

const getEdge = ({ options }: ToastEntry) => options.position ?? "top";

/** How far a toast stands from its edge: newer ones that stack there push it away. */
export function getStackOffset(entry: ToastEntry, entries: ToastEntry[], heights: Record<string, number>) {
  const newer = entries.slice(entries.indexOf(entry) + 1);
  return newer
    .filter((each) => each.resolved.stackOffset && getEdge(each) === getEdge(entry))
    .reduce(
      (offset, { id }) => offset + (heights[id] ?? TOAST_HEIGHT_FALLBACK) + TOAST_STACK_GAP,
      entry.options.offset ?? 0,
    );
}
