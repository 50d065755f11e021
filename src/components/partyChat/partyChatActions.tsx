/*
 * Provides two hooks that return press handlers for a party. The first opens an action sheet with
 * a single item for reporting: opening it logs an impression, and pressing the item goes through
 * the session gate, logs the click, opens the report and resets the tracking. The second logs the
 * press and navigates to the invitation screen.
 */
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { type PartyChatInfo, PartyChatReportKind } from "@/features/partyChat/records";
import { useReportPartyChatNavigation } from "@/features/partyChat/useReportPartyChatNavigation";
import { useGateAction } from "@/features/session/useGateAction";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { useViewImpressionTracking } from "@/services/analytics/impressions";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import type { RedirectTarget } from "@/services/session/guestStores";

type Options = {
  serviceDetail: string;
  /** Opened after a guest has signed in; by default the current screen. */
  redirectUrl?: RedirectTarget;
  /**
   * Spread last into both report events, so an entry here replaces the default of the same name,
   * for example service_detail.
   */
  properties?: EventProperties;
};

/** Returns a function that opens a party's menu for reporting it. */
export function usePartyReportMenu(
  { _id: partyChatId, story }: PartyChatInfo,
  { serviceDetail, redirectUrl, properties }: Options,
) {
  const showActionSheet = useActionSheet();
  const { impIdsRef, startTracking, reset } = useViewImpressionTracking();
  const openReport = useReportPartyChatNavigation({
    characterId: story._id,
    partyChatId,
    partyChatReportKind: PartyChatReportKind.PARTYCHAT,
    serviceDetail,
  });
  const { gateAction } = useGateAction({ defaultRedirectUrl: redirectUrl });

  const log = (event: string, impId: string | null) =>
    Analytics.logEvent(event, {
      feature_name: "party_chat",
      imp_id: impId,
      is_for_funnel: false,
      partychat_id: partyChatId,
      report_subject: "party_chat_room",
      service_detail: serviceDetail,
      ...properties,
    });
  // The impression id is read before reset is called, so that the click can be tied to the menu it
  // came from. Without an id the event carries null.
  const report = gateAction(() => {
    log("click_partychat_complaint_btn", impIdsRef.current[0] ?? null);
    openReport();
    reset();
  });
  return () => {
    // Tracking starts before the sheet is shown, so that the impression belongs to this opening
    // and not to a press on the item.
    startTracking(([impId]) => log("imp_partychat_complaint_btn", impId ?? null));
    showActionSheet({
      actions: [<ActionSheetItem key="report" title="신고하기" onPress={() => report()} />],
    });
  };
}

/** Returns a function that opens a party's invitation. */
export function usePressPartyChatInvitationItem(
  { _id: partyChatId }: Pick<PartyChatInfo, "_id">,
  serviceDetail: string,
) {
  const navigation = useRootNavigation();
  return () => {
    Analytics.logEvent("click_partychat_invitation", {
      feature_name: "party_chat",
      is_for_funnel: true,
      partychat_id: partyChatId,
      service_detail: serviceDetail,
    });
    navigation.navigate("PartyChatInvitationScreen", { partyChatId, serviceDetail });
  };
}
