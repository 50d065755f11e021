/*
 * Manages the intervention input and the two sheets that go with it. The first press opens the
 * guide; confirming it blocks the guide from then on and leads to the notice, whose confirmation
 * submits the agreement. With the guide blocked, a press goes straight to the notice, and with the
 * agreement known, no sheet opens. The input is shown alongside the sheets, while hasReadNotices
 * tells the caller whether both steps are done.
 */
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { ARPGQueryKeys } from "@/features/arpg/ARPGQueryKeys";
import { useArpgInterveneGuideStore } from "@/features/arpg/intervention/useArpgInterveneGuideStore";
import { usePatchARPGAgreement } from "@/features/arpg/usePatchARPGAgreement";
import { Analytics } from "@/services/analytics/Analytics";
import { ARPGInterveneGuideBottomSheet } from "./sheets/ARPGInterveneGuideBottomSheet";
import { ARPGInterveneNoticeBottomSheet } from "./sheets/ARPGInterveneNoticeBottomSheet";
import { useWishDraft } from "./useWishDraft";

const TYPE = "INTERVENTION";

/** The player's own words for the next turn, and what they must have read before. */
export function useARPGIntervene({ gameId, cardId }: { gameId: string; cardId: string }) {
  const { input, setInput, send } = useWishDraft({ characterCardId: cardId });
  const [isInterveneInputShown, setIsInterveneInputShown] = useState(false);
  const { show, hide } = useCustomScreenTrueSheet();
  const { isInterveneGuideBlocked, setInterveneGuideBlocked } = useArpgInterveneGuideStore();
  const { mutate } = usePatchARPGAgreement();
  const { data } = useQuery({ ...ARPGQueryKeys.getARPGAgreement({ gameId }), enabled: gameId !== "" });
  // Counts as not agreed until the agreements have loaded.
  const hasAgreed = data?.agreements.some(({ type, isAgreed }) => type === TYPE && isAgreed) ?? false;

  function onPressInterventionNoticeConfirm() {
    // The sheet closes without waiting for the request to finish.
    mutate({ gameId, isAgreed: true, type: TYPE });
    void hide();
  }

  function showNotice() {
    if (hasAgreed) return;
    void show({
      Component: (
        <ARPGInterveneNoticeBottomSheet onPressInterventionNoticeConfirm={onPressInterventionNoticeConfirm} />
      ),
      trueSheetProps: { accessibilityLabel: "개입하기 유의사항" },
    });
  }

  async function onPressInterventionGuideConfirm() {
    // Stored before the sheet closes, so the guide counts as read even if the notice is never
    // confirmed.
    setInterveneGuideBlocked(true);
    // Both sheets share one show and hide pair, so the guide is hidden before the notice is
    // requested.
    await hide();
    showNotice();
  }

  return {
    input,
    setInput,
    isInterveneInputShown,
    setIsInterveneInputShown,
    hasReadNotices: isInterveneGuideBlocked && hasAgreed,
    onPressIntervention() {
      Analytics.logEvent("click_intervene_btn", { feature_name: "", service_detail: "ARPG" });
      if (isInterveneGuideBlocked) showNotice();
      else
        void show({
          Component: (
            <ARPGInterveneGuideBottomSheet
              onPressInterventionGuideConfirm={() => void onPressInterventionGuideConfirm()}
            />
          ),
          trueSheetProps: { accessibilityLabel: "개입 안내" },
        });
      // Runs without waiting for a sheet, so the input is already in place when the sheet closes.
      setIsInterveneInputShown(true);
    },
    async send(...wish: Parameters<typeof send>) {
      // The input disappears at once and returns if sending yields a falsy result, so the player
      // can try again.
      setIsInterveneInputShown(false);
      if (!(await send(...wish))) setIsInterveneInputShown(true);
    },
    // Going back discards the draft, whereas sending does not clear the text here.
    onPressBack() {
      setIsInterveneInputShown(false);
      setInput("");
    },
  };
}
