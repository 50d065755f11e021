/*
 * Opens the option sheet with the caller's options and an accessibility label that fits their
 * type.
 */
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { ARPGCharacterOptionBottomSheet, type CharacterOptions } from "./ARPGCharacterOptionBottomSheet";

export function useARPGCharacterOptionBottomSheet() {
  const { show } = useCustomScreenTrueSheet();
  return {
    // The options are fixed at the call, so an open sheet does not see later ones.
    showARPGCharacterOptionBottomSheet: (options: CharacterOptions) =>
      void show({
        Component: <ARPGCharacterOptionBottomSheet {...options} />,
        trueSheetProps: { accessibilityLabel: options.type === "brood" ? "종족 선택" : "클래스 선택" },
      }),
  };
}
