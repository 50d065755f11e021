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
  /** Else Android plays nothing for people who switched touch feedback off. */
  ignoreAndroidSystemSettings?: boolean;
};

/** A device that can't vibrate, or won't, is no error. */
const play = (feedback: Promise<void>) => void feedback.catch(() => {});

/** Short taps that the hand feels. */
export const haptic = {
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
