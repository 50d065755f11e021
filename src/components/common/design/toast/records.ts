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

/** Distance of a hidden toast from the screen. */
export const TOAST_HEIGHT_ESTIMATE = 80;
export const TOAST_STACK_GAP = 12;
/** Height of a toast before its first layout. */
export const TOAST_HEIGHT_FALLBACK = 48;
export const GESTURE_DISMISS_VELOCITY_THRESHOLD = 500;
export const GESTURE_DISMISS_DISTANCE_THRESHOLD = 60;

export type ToastType = "button" | "close" | "textOnly";
export type ToastPosition = "top" | "bottom";

export type ToastOptions = {
  title: string;
  description?: string;
  variant?: keyof typeof VARIANT_CONFIG;
  /** Defaults to "button" with an `actionLabel`, else to "textOnly". */
  type?: ToastType;
  /** Milliseconds; null or 0 disables it. */
  timeout?: number | null;
  actionLabel?: string;
  /** Doesn't close the toast. */
  onActionPress?: () => void;
  position?: ToastPosition;
  offset?: number;
  onClose?: () => void;
};

export type ResolvedToastConfig = {
  type: ToastType;
  timeout: number | null;
  showCloseButton: boolean;
  /** Stacks with other toasts. */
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
