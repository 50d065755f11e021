import { useState } from "react";
import { useNativeShare } from "@/components/common/hooks/useNativeShare";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { getPartyChatEnteredValidation } from "@/features/partyChat/api/getPartyChatEnteredValidation";
import { getPartyChatShareUrl } from "@/features/partyChat/api/getPartyChatShareUrl";
import type { PartyChatInfo } from "@/features/partyChat/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** What a host can do with a new party: share its link, and go in. */
export function useOpenedParty({ _id: partyChatId, shareUrl }: PartyChatInfo, funnelId?: string) {
  const navigation = useRootNavigation();
  const { share } = useNativeShare();
  const { handleErrorWithToast } = useApiErrorHandler();
  const [isFetchingLink, setFetchingLink] = useState(false);
  const [isEntering, setEntering] = useState(false);

  const log = (event: string) =>
    Analytics.logEvent(event, {
      feature_name: "party_chat",
      partychat_id: partyChatId,
      service_detail: "tavio",
    });

  async function shareLink() {
    log("click_partychat_creation_link_btn");
    setFetchingLink(!shareUrl);
    try {
      const url = shareUrl || (await getPartyChatShareUrl({ partyChatId })).shareUrl;
      setFetchingLink(false);
      await share(url);
    } catch (error) {
      setFetchingLink(false);
      handleErrorWithToast(error);
    }
  }
  async function enterRoom() {
    log("click_partychat_creation_enter_lobby_btn");
    setEntering(true);
    try {
      const { userPartyChatId } = await getPartyChatEnteredValidation({ partyChatId });
      if (userPartyChatId) navigation.replace("PartyChatScreen", { funnelId, userPartyChatId });
    } catch (error) {
      handleErrorWithToast(error);
    }
    setEntering(false);
  }
  return {
    shareLink: () => void shareLink(),
    isFetchingLink,
    enterRoom: () => void enterRoom(),
    isEntering,
  };
}
