import type { ViewStyle } from "react-native";
import type { ColorTokens } from "@/components/common/design/tokens/colors";
import { getInputBoxShadow } from "@/components/common/design/utils/getInputBoxShadow";
import { ALIGN_MAP, JUSTIFY_MAP } from "@/components/common/design/utils/layout";
import type { TextAreaInternalState } from "./TextAreaContext";

export const SPACING = { xs: 4, sm: 6, md: 8, lg: 10, xl: 12 } as const;
export const BORDER_RADIUS = 8;

export type Justify = keyof typeof JUSTIFY_MAP;
export type Align = Exclude<keyof typeof ALIGN_MAP, "baseline">;

export const mapJustify = (key: Justify): ViewStyle["justifyContent"] => JUSTIFY_MAP[key];
export const mapAlign = (key: Align): ViewStyle["alignItems"] => ALIGN_MAP[key];

export function buildContainerStyles(
  colors: ColorTokens,
  internalState: TextAreaInternalState,
  focusShadow = true,
  borderColor?: string,
): { containerStyle: ViewStyle } {
  const hasError = internalState === "error" || internalState === "error_focus";
  const isFocused = internalState === "typing" || internalState === "error_focus";
  const isDisabled = internalState === "disabled";
  return {
    containerStyle: {
      backgroundColor: isDisabled ? colors.primaryForeground : colors.bgInput30,
      borderWidth: 1,
      borderColor: hasError ? colors.destructive : (borderColor ?? colors.input),
      borderRadius: BORDER_RADIUS,
      overflow: "hidden",
      opacity: isDisabled ? 0.5 : 1,
      ...(focusShadow && getInputBoxShadow(isFocused, hasError, isDisabled, colors)),
    },
  };
}
