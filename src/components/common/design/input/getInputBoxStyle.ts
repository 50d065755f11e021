/*
 * Builds the style of an input's box from its state, focus and number of lines. Shared measures
 * come first, then those for one or several lines, then the colours and the optional shadow. Focus
 * has no effect on border or background here; it is only passed on to the shadow.
 */
import type { ViewStyle } from "react-native";
import type { ColorTokens } from "@/components/common/design/tokens/colors";
import { getInputBoxShadow } from "@/components/common/design/utils/getInputBoxShadow";
import { toDrawableShadow } from "@/components/common/design/utils/layout";
import type { InputState } from "./InputState";

const BOX: ViewStyle = {
  flexDirection: "row",
  gap: 8,
  paddingHorizontal: 12,
  paddingVertical: 8,
  borderWidth: 1,
  borderRadius: 8,
};
const ONE_LINE: ViewStyle = { alignItems: "center", height: 40 };
/**
 * Grows with its text from 40 up to 100, and keeps whatever stands beside the text at the bottom.
 */
const LINES: ViewStyle = { alignItems: "flex-end", minHeight: 40, maxHeight: 100 };

type Options = {
  colors: ColorTokens;
  state: InputState;
  isFocused: boolean;
  hasShadow?: boolean;
  multiline?: boolean;
};

/** The bordered row around a text. Its border has the resting colour. */
export function getInputBoxStyle({
  colors,
  state,
  isFocused,
  hasShadow = true,
  multiline,
}: Options): ViewStyle {
  // At most one of these two flags is true, as both compare the same state.
  const hasError = state === "error";
  const isDisabled = state === "disabled";
  return {
    ...BOX,
    ...(multiline ? LINES : ONE_LINE),
    backgroundColor: isDisabled ? colors.primaryForeground : colors.bgInput30,
    borderColor: hasError ? colors.destructive : colors.input,
    opacity: isDisabled ? 0.5 : 1,
    ...(hasShadow && {
      boxShadow: toDrawableShadow(getInputBoxShadow(isFocused, hasError, isDisabled, colors).boxShadow),
    }),
  };
}
