/*
 * Gives a function that checks whether the cost can be paid, logs the press and leaves the builder
 * for the sheet screen.
 */
import { useRef } from "react";
import { leaveBuilder } from "@/features/arpg/characterBuilder";
import type { ARPGCharacterData } from "@/features/arpg/records/game";
import { useCanPay } from "@/features/wallet/useCanPay";
import { useIapStore } from "@/features/wallet/useIapStore";
import { ARPG_PEBBIT_COST } from "@/lib/arpg";
import { Analytics } from "@/services/analytics/Analytics";

/** Opens the character sheet, which creates the character. */
export function useGenerateCharacter({ funnelId }: { funnelId?: string }) {
  const canPay = useCanPay();
  // A ref changes at once, without waiting for a render, so a quick second tap already sees it.
  // Nothing here sets it back, so a mounted caller starts at most once.
  const hasStarted = useRef(false);

  return function generate(characterData: ARPGCharacterData) {
    if (hasStarted.current) return;
    if (!canPay(ARPG_PEBBIT_COST.CHARACTER_CREATE)) return useIapStore.getState().showIapSheet();
    // Set only after the payment check, so a user who was sent to the purchase sheet can press
    // again.
    hasStarted.current = true;
    Analytics.logEvent("click_generate_btn", {
      feature_menu: "ARPG_character",
      feature_name: "",
      funnel_id: funnelId,
      service_detail: "ARPG",
    });
    void leaveBuilder({
      key: "ARPGCharacterSheetScreen",
      name: "ARPGCharacterSheetScreen",
      params: { characterData, funnelId, mode: "create" },
    });
  };
}
