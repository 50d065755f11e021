/*
 * Gives a view two actions with a loading flag for each. Sharing is handed to useSharePartyChat,
 * while entering first asks the API for a userPartyChatId and then navigates with it.
 */
import { useState } from "react";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { getPartyChatEnteredValidation } from "@/features/partyChat/api/getPartyChatEnteredValidation";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { useSharePartyChat } from "@/features/partyChat/useSharePartyChat";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** What a host can do with a new party: share its link, and go in. */
export function useOpenedParty(partyChat: PartyChatInfo, funnelId?: string) {
  const partyChatId = partyChat._id;
  const navigation = useRootNavigation();
  const { shareLink, isFetchingLink } = useSharePartyChat(partyChat);
  const { handleErrorWithToast } = useApiErrorHandler();
  const [isEntering, setEntering] = useState(false);

  const log = (event: string) =>
    Analytics.logEvent(event, {
      feature_name: "party_chat",
      partychat_id: partyChatId,
      service_detail: "tavio",
    });

  // Logs first, so failed attempts count as clicks. An answer without a userPartyChatId changes no
  // screen; it just ends the loading state.
  async function enterRoom() {
    log("click_partychat_creation_enter_lobby_btn");
    setEntering(true);
    try {
      const { userPartyChatId } = await getPartyChatEnteredValidation({ partyChatId });
      if (userPartyChatId) navigation.replace("PartyChatScreen", { funnelId, userPartyChatId });
    } catch (error) {
      handleErrorWithToast(error);
    }
    // Reached after success and failure alike, since the catch does not rethrow.
    setEntering(false);
  }
  return {
    // Calls the outer shareLink from useSharePartyChat, not itself, as a method's name is not
    // bound in its body.
    shareLink() {
      log("click_partychat_creation_link_btn");
      shareLink();
    },
    isSharing: isFetchingLink,
    enterRoom: () => void enterRoom(),
    isEntering,
  };
}
