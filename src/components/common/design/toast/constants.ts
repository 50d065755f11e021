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
