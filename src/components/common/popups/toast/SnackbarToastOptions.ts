/*
 * Describes what a toast can be given: texts, timing, placement, side elements and style
 * overrides. Each field is optional, so the defaults are up to the component that reads them.
 */
import type { ReactNode } from "react";
import type { StyleProp, TextStyle, ViewStyle } from "react-native";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import type { FadeOptions } from "@/components/common/popups/core/useFadeAnimationStyle";
import type { SlideOptions } from "@/components/common/popups/core/useSlideAnimationStyle";

export type SnackbarToastOptions = {
  title?: string;
  description?: string;
  /** From the toast's appearance to the start of its exit. */
  duration?: number;
  position?: "top" | "bottom";
  bgColor?: ColorToken;
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  onPress?: () => void;
  hideOnPress?: boolean;
  offsetY?: number;
  translateY?: number;
  styles?: {
    style?: StyleProp<ViewStyle>;
    container?: StyleProp<ViewStyle>;
    titleContainer?: StyleProp<ViewStyle>;
    title?: StyleProp<TextStyle>;
    description?: StyleProp<TextStyle>;
  };
  fadeAnimationConfig?: FadeOptions;
  /**
   * Only the slide's timing can be set here, since its distance is the separate translateY field.
   */
  slideAnimationConfig?: Pick<SlideOptions, "animationConfig">;
};
