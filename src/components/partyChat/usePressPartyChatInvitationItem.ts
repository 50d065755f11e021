/*
 * Logs the press on an invitation and then opens the invitation screen. The event and the screen
 * get the same party id and service detail, so both report the same origin.
 */
import type { PartyChatInfo } from "@/features/partyChat/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Gives the press on a party's card, which opens its invitation. */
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
