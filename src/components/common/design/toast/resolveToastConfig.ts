/*
 * Completes a toast's options with the preset of its type, which follows from `actionLabel` when
 * none is given.
 */
import type { ResolvedToastConfig, ToastOptions, ToastType } from "./records";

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
  // Only undefined falls back to the preset; null is kept and means that the toast has no timeout.
  return { ...preset, type: chosen, timeout: timeout === undefined ? preset.timeout : timeout, onClose };
}
