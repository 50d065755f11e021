/*
 * Keeps the intervention text and its visibility, and leads a first-time player through two
 * sheets. The guide is remembered in a store, while the notice depends on an agreement queried per
 * game. Confirming the guide leads to the notice, and confirming the notice saves the agreement.
 * Sending hides the input while the request runs and then clears or restores it.
 */
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { useArpgInterveneGuideStore } from "@/features/arpg/guideStores";
import { usePatchARPGAgreement } from "@/features/arpg/mutations";
import { ARPGQueryKeys } from "@/features/arpg/queries";
import { Analytics } from "@/services/analytics/Analytics";
import { ARPGInterveneGuideBottomSheet, ARPGInterveneNoticeBottomSheet } from "./guideSheets";

const AGREEMENT_TYPE = "INTERVENTION";

/** Intervention input, with the guide and notice shown before the first use. */
export function useARPGIntervene({ gameId }: { gameId: string }) {
  const [input, setInput] = useState("");
  const [isInterveneInputShown, setIsInterveneInputShown] = useState(false);
  const { show, hide } = useCustomScreenTrueSheet();
  const { isInterveneGuideBlocked, setInterveneGuideBlocked } = useArpgInterveneGuideStore();
  const { mutate } = usePatchARPGAgreement();
  // An empty gameId disables the query, so no agreement is requested without a game.
  const { data } = useQuery({ ...ARPGQueryKeys.getARPGAgreement({ gameId }), enabled: gameId !== "" });
  // Until the query has data this is false, so the notice is shown rather than skipped when the
  // answer isn't known yet.
  const hasAgreed =
    data?.agreements.some(({ type, isAgreed }) => type === AGREEMENT_TYPE && isAgreed) ?? false;

  function onPressInterventionNoticeConfirm() {
    // The sheet closes without waiting for the mutation, so a slow request doesn't hold the player
    // up.
    mutate({ gameId, isAgreed: true, type: AGREEMENT_TYPE });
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
    setInterveneGuideBlocked(true);
    // Both sheets use the same host, so the guide must finish hiding before the notice is shown.
    await hide();
    showNotice();
  }

  // hasReadNotices drives the input's autofocus: the keyboard opens at once for a returning player
  // but stays down when a sheet is about to cover the input.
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
      // Runs without waiting for the sheets, so the input is already in place when they close.
      setIsInterveneInputShown(true);
    },
    /** Keeps the text if the request fails. */
    async send(intervene: () => Promise<boolean>) {
      // Hidden before the await, which keeps the same text from being sent twice from this input
      // while the request is pending.
      setIsInterveneInputShown(false);
      if (await intervene()) setInput("");
      else setIsInterveneInputShown(true);
    },
    // Going back discards the draft, unlike a request that returns false, which brings the input
    // back with its text.
    onPressBack() {
      setIsInterveneInputShown(false);
      setInput("");
    },
  };
}
