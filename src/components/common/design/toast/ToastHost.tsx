/*
 * Keeps the list of open toasts and draws each as a `Toast` inside one `LayerPortal`. The ref's
 * handle adds an entry and starts its timer; closing first marks the entry invisible, so that it
 * can animate out, and a second timer then removes it. List and timers live in `useToastList`,
 * with at most one pending timer for each toast.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { LayerPortal } from "@/components/common/layers/LayerPortal";
import { LAYER_BAND } from "@/components/common/layers/layersStore";
import {
  type ResolvedToastConfig,
  TOAST_HEIGHT_FALLBACK,
  TOAST_STACK_GAP,
  type ToastEntry,
  type ToastHostHandle,
  type ToastOptions,
  type ToastType,
} from "./records";
import { Toast } from "./Toast";

/**
 * Shared by the whole module, so ids don't repeat when a host mounts again. They key the rendered
 * toasts, the timers and the heights.
 */
let count = 0;

function generateToastId(): string {
  count += 1;
  return `toast-${count}`;
}

export const TOAST_TYPE_PRESETS: Record<ToastType, Omit<ResolvedToastConfig, "type" | "onClose">> = {
  button: { timeout: 1800, showCloseButton: false, stackOffset: false, titleAlign: "left" },
  close: { timeout: null, showCloseButton: true, stackOffset: true, titleAlign: "left" },
  textOnly: { timeout: 1800, showCloseButton: false, stackOffset: false, titleAlign: "center" },
};

export function resolveToastConfig({
  type,
  actionLabel,
  timeout,
  onClose,
}: ToastOptions): ResolvedToastConfig {
  const chosen = type ?? (actionLabel ? "button" : "textOnly");
  const preset = TOAST_TYPE_PRESETS[chosen];
  // Null has to survive, as it means no timeout: a "textOnly" toast stays open with null but
  // closes after 1800 ms with undefined. `??` would treat both alike.
  return { ...preset, type: chosen, timeout: timeout === undefined ? preset.timeout : timeout, onClose };
}

/**
 * Equals the default `animationDuration` of `Toast`. A shorter time would remove the toast before
 * its animation ends.
 */
const EXIT_MS = 300;

/**
 * An item with `isVisible` false is on its way out but still in the list.
 */
type Item = ToastEntry & { isVisible: boolean };

/** The open toasts, oldest first, with their timers. */
function useToastList() {
  const [items, setItems] = useState<Item[]>([]);
  // Is current before React renders again. Two `show` calls in a row would otherwise both start
  // from the old `items`, and the second would drop the first toast.
  const latest = useRef(items);
  const timers = useRef(new Map<string, ReturnType<typeof setTimeout>>());

  const update = (next: Item[]) => {
    latest.current = next;
    setItems(next);
  };
  const startTimer = (id: string, run: () => void, milliseconds: number) => {
    // Closing by hand thus replaces the timeout that was still pending.
    clearTimeout(timers.current.get(id));
    timers.current.set(id, setTimeout(run, milliseconds));
  };
  const remove = (id: string) => {
    timers.current.delete(id);
    update(latest.current.filter((item) => item.id !== id));
  };

  const close = (id: string) => {
    const item = latest.current.find((each) => each.id === id);
    // A toast that is already leaving is skipped, so its `onClose` runs only once.
    if (!item?.isVisible) return;
    update(latest.current.map((each) => (each.id === id ? { ...each, isVisible: false } : each)));
    startTimer(id, () => remove(id), EXIT_MS);
    // Comes after the update, so a callback that shows another toast builds on the new list.
    item.resolved.onClose?.();
  };

  const clearTimers = () => {
    for (const timer of timers.current.values()) clearTimeout(timer);
    timers.current.clear();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the host unmounts
  useEffect(() => clearTimers, []);

  const handle: ToastHostHandle = {
    show(options) {
      const id = generateToastId();
      const resolved = resolveToastConfig(options);
      update([...latest.current, { id, options, resolved, isVisible: true }]);
      // Neither null nor 0 starts a timer; such a toast waits to be closed.
      if (resolved.timeout) startTimer(id, () => close(id), resolved.timeout);
    },
    hide() {
      const newest = latest.current.at(-1);
      if (newest) close(newest.id);
    },
    // Empties the list at once, without exit animations and without calling each toast's
    // `onClose`.
    hideAll() {
      clearTimers();
      update([]);
    },
  };
  return { items, close, handle };
}

const getEdge = ({ options }: ToastEntry) => options.position ?? "top";

/** Newer toasts on the same side push this one away from the edge. */
export function getStackOffset(entry: ToastEntry, entries: ToastEntry[], heights: Record<string, number>) {
  // The list runs from oldest to newest, so whatever follows the entry is newer.
  const newer = entries.slice(entries.indexOf(entry) + 1);
  // What counts is whether the newer toast stacks, not this one. Two newer "close" toasts, one
  // measured at 50 and one not yet measured, give 50 + 12 + 48 + 12 = 122 on top of the own
  // offset.
  return newer
    .filter((each) => each.resolved.stackOffset && getEdge(each) === getEdge(entry))
    .reduce(
      (offset, { id }) => offset + (heights[id] ?? TOAST_HEIGHT_FALLBACK) + TOAST_STACK_GAP,
      entry.options.offset ?? 0,
    );
}

/** Renders the toasts of `showToast`. Mounted once, in the app's root. */
export function ToastHost({ ref }: { ref?: Ref<ToastHostHandle> }) {
  const { items, close, handle } = useToastList();
  const [heights, setHeights] = useState<Record<string, number>>({});
  useImperativeHandle(ref, () => handle);

  // Leaving toasts still count as items, so the layer stays open until the last one is removed.
  return (
    <LayerPortal isOpen={items.length > 0} band={LAYER_BAND.toast} onClose={handle.hideAll}>
      {items.map((item) => {
        const { id, isVisible, options, resolved } = item;
        const { title, description, variant, actionLabel, onActionPress, position } = options;
        return (
          <Toast
            key={id}
            visible={isVisible}
            title={title}
            description={description}
            variant={variant}
            actionLabel={actionLabel}
            onActionPress={onActionPress}
            position={position}
            showCloseButton={resolved.showCloseButton}
            titleAlign={resolved.titleAlign}
            offset={getStackOffset(item, items, heights)}
            dismissStyle={resolved.type === "close" ? "fade" : "slide"}
            onClose={() => close(id)}
            onMeasuredHeight={(height) => setHeights((known) => ({ ...known, [id]: height }))}
          />
        );
      })}
    </LayerPortal>
  );
}
