import type { VARIANT_CONFIG } from "./constants";

export type ToastType = "button" | "close" | "textOnly";
export type ToastPosition = "top" | "bottom";

export type ToastOptions = {
  title: string;
  description?: string;
  variant?: keyof typeof VARIANT_CONFIG;
  /** "button" when there is an `actionLabel`, else "textOnly". */
  type?: ToastType;
  /** Milliseconds; null or 0 keep the toast until it is closed. */
  timeout?: number | null;
  actionLabel?: string;
  /** The toast stays; call `hideToast` to close it. */
  onActionPress?: () => void;
  position?: ToastPosition;
  offset?: number;
  onClose?: () => void;
};

export type ResolvedToastConfig = {
  type: ToastType;
  timeout: number | null;
  showCloseButton: boolean;
  /** Pushes older toasts away from the edge. */
  stackOffset: boolean;
  titleAlign: "left" | "center";
  onClose?: () => void;
};

export type ToastEntry = { id: string; options: ToastOptions; resolved: ResolvedToastConfig };

export type ToastHostHandle = {
  show: (options: ToastOptions) => void;
  hide: () => void;
  hideAll: () => void;
};
