import { Platform } from "react-native";
import type { ColorTokens } from "@/components/common/design/tokens/colors";

/** A selected chip shows it by its own background; the field's would lie over that. */
export function getSelectionColor({ blue, brand }: ColorTokens, isChipSelected: boolean) {
  if (!isChipSelected) return brand;
  return Platform.OS === "ios" ? blue : "rgba(0, 0, 0, 0.001)";
}
