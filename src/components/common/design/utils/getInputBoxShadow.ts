import type { ColorTokens } from "@/components/common/design/tokens/colors";

const NONE = "0 0 0 0 transparent";

/** The focus ring and resting shadow of a text input. */
export function getInputBoxShadow(
  isFocused: boolean,
  hasError: boolean,
  isDisabled: boolean,
  colors: ColorTokens,
): { boxShadow: string } {
  if (isDisabled) return { boxShadow: NONE };
  if (isFocused) return { boxShadow: `0 0 0 3px ${hasError ? colors.destructiveFocus : colors.focus}` };
  return { boxShadow: hasError ? "0 1px 2px 0 rgba(0, 0, 0, 0.05)" : NONE };
}
