/*
 * Plays short vibrations for touches, picks and successes. Android uses its own system effects and
 * other platforms the library's general ones; `play` starts them without making the caller wait.
 */
import {
  AndroidHaptics,
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  performAndroidHapticsAsync,
  selectionAsync,
} from "expo-haptics";
import { Platform } from "react-native";

type Options = {
  /** Also vibrates if touch feedback is off in Android's settings. */
  ignoreAndroidSystemSettings?: boolean;
};

/** Ignores errors of devices without vibration. */
const play = (feedback: Promise<void>) => void feedback.catch(() => {});

export const haptic = {
  // Android's system effect follows the touch feedback setting. `impactAsync` doesn't depend on
  // it, so the option switches to that one.
  medium: ({ ignoreAndroidSystemSettings = false }: Options = {}) =>
    play(
      Platform.OS === "android" && !ignoreAndroidSystemSettings
        ? performAndroidHapticsAsync(AndroidHaptics.Long_Press)
        : impactAsync(ImpactFeedbackStyle.Medium),
    ),
  selection: () =>
    play(
      Platform.OS === "android" ? performAndroidHapticsAsync(AndroidHaptics.Clock_Tick) : selectionAsync(),
    ),
  success: () =>
    play(
      Platform.OS === "android"
        ? performAndroidHapticsAsync(AndroidHaptics.Confirm)
        : notificationAsync(NotificationFeedbackType.Success),
    ),
};
