export const VARIANT_CONFIG = {
  default: {
    titleColor: "background",
    descriptionColor: "lineGray1",
    buttonBackground: "primaryForeground",
    buttonTextColor: "primary",
    closeIconColor: "lineGray3",
    iconColor: "background",
  },
  error: {
    titleColor: "background",
    descriptionColor: "lineGray1",
    buttonBackground: "background",
    buttonTextColor: "primary",
    closeIconColor: "lineGray3",
    iconColor: "destructive",
  },
} as const;

/** A hidden toast waits this far outside the screen. */
export const TOAST_HEIGHT_ESTIMATE = 80;
export const TOAST_STACK_GAP = 12;
/** Of a toast that hasn't been measured yet. */
export const TOAST_HEIGHT_FALLBACK = 48;
export const GESTURE_DISMISS_VELOCITY_THRESHOLD = 500;
export const GESTURE_DISMISS_DISTANCE_THRESHOLD = 60;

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
