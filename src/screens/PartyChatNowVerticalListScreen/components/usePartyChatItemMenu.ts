/*
 * Builds the press handler of a row's menu button, which logs the click, hides the custom sheet
 * and opens the report menu for that party.
 */
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { usePartyReportMenu } from "@/components/partyChat/usePartyReportMenu";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { Analytics } from "@/services/analytics/Analytics";

const SERVICE_DETAIL = "party_chat_now";

export function usePartyChatItemMenu(partyChat: PartyChatInfo) {
  const { hide } = useCustomScreenTrueSheet();
  const openMenu = usePartyReportMenu(partyChat, {
    serviceDetail: SERVICE_DETAIL,
    properties: { owner_id: partyChat.manager.userId },
  });
  return () => {
    Analytics.logEvent("click_partychat_now_list_more", {
      feature_name: "party_chat",
      is_for_funnel: false,
      partychat_id: partyChat._id,
      service_detail: SERVICE_DETAIL,
    });
    // Not awaited, so openMenu runs within the same press and does not wait for the sheet to
    // finish closing.
    void hide();
    openMenu();
  };
}
