import { useNativeShare } from "@/components/common/hooks/useNativeShare";
import { useApiErrorHandler } from "@/components/common/popups/useApiErrorHandler";
import { getPartyChatShareUrl } from "./api/getPartyChatShareUrl";
import type { PartyChatInfo } from "./records";

/** Shares a party's invitation. */
export function useSharePartyChat() {
  const { share } = useNativeShare();
  const { handleErrorWithToast } = useApiErrorHandler();
  return async ({ _id: partyChatId, shareUrl }: Pick<PartyChatInfo, "_id" | "shareUrl">) => {
    try {
      await share(shareUrl || (await getPartyChatShareUrl({ partyChatId })).shareUrl);
    } catch (error) {
      handleErrorWithToast(error);
    }
  };
}
