/*
 * Hands a party's link to the native share, after fetching it if the record has none.
 */
import { useState } from "react";
import { useNativeShare } from "@/components/common/hooks/useNativeShare";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { getPartyChatShareUrl } from "./api";
import type { PartyChatInfo } from "./records";

/** Shares a party's invite link. */
export function useSharePartyChat({ _id: partyChatId, shareUrl }: Pick<PartyChatInfo, "_id" | "shareUrl">) {
  const { share } = useNativeShare();
  const { handleErrorWithToast } = useApiErrorHandler();
  const [isFetchingLink, setFetchingLink] = useState(false);

  async function shareLink() {
    // With a link at hand nothing is fetched, so no loading shows.
    setFetchingLink(!shareUrl);
    try {
      // `||` also takes an empty link for a missing one.
      const url = shareUrl || (await getPartyChatShareUrl({ partyChatId })).shareUrl;
      // Loading means the fetch only, so it ends before sharing starts.
      setFetchingLink(false);
      await share(url);
    } catch (error) {
      setFetchingLink(false);
      handleErrorWithToast(error);
    }
  }
  return { shareLink: () => void shareLink(), isFetchingLink };
}
