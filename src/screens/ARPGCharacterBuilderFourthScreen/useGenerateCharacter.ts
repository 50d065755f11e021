import { useRef } from "react";
import { leaveBuilder } from "@/features/arpg/builder/leaveBuilder";
import { useARPGCharacterBuilderStore } from "@/features/arpg/builder/useARPGCharacterBuilderStore";
import type { ARPGCharacterData } from "@/features/arpg/records/game";
import { useGetPebbitInfo } from "@/features/wallet/useGetPebbitInfo";
import { useIapStore } from "@/features/wallet/useIapStore";
import { ARPG_PEBBIT_COST } from "@/lib/arpg/constants";
import { Analytics } from "@/services/analytics/Analytics";

/** Hands the whole draft to the character sheet, which has the character made. */
export function useGenerateCharacter({ funnelId }: { funnelId?: string }) {
  const { quantity, isPending } = useGetPebbitInfo();
  const isHandled = useRef(false);

  return function generate(characterData: ARPGCharacterData) {
    if (isHandled.current) return;
    // A balance that isn't known yet is for the server to judge.
    if (!isPending && quantity < ARPG_PEBBIT_COST.CHARACTER_CREATE)
      return useIapStore.getState().showIapSheet();
    isHandled.current = true;
    Analytics.logEvent("click_generate_btn", {
      feature_menu: "ARPG_character",
      feature_name: "",
      funnel_id: funnelId,
      service_detail: "ARPG",
    });
    const { creationKey } = useARPGCharacterBuilderStore.getState();
    void leaveBuilder({
      key: "ARPGCharacterSheetScreen",
      name: "ARPGCharacterSheetScreen",
      params: { characterData, creationKey, funnelId, mode: "create" },
    });
  };
}
