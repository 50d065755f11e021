/*
 * Asks the server about the party chat block on each call and turns the answer into a yes or no.
 */
import { Dialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { getPartyChatSanctionMessage } from "@/lib/dates";
import { getProfileSanction, SanctionType } from "./api";

/** Returns a check whether the user is banned from party chats. It shows the ban's dialog. */
export function useCheckPartyChatSanction() {
  const { handleErrorWithToast } = useApiErrorHandler();
  return async function isBanned(): Promise<boolean> {
    try {
      const { isSanctioned, sanctionDetails } = await getProfileSanction({
        sanctionType: SanctionType.PARTY_CHAT_BLOCK,
      });
      if (isSanctioned && sanctionDetails) {
        // Not awaited: the caller gets its answer while the dialog is still open.
        void Dialog.show({
          title: "파티챗 이용 정지 안내",
          description: getPartyChatSanctionMessage(sanctionDetails),
          primaryActionLabel: "확인",
        });
      }
      // A ban without details gives true as well, only without the dialog.
      return isSanctioned;
    } catch (error) {
      handleErrorWithToast(error);
      // A failed check counts as a ban.
      return true;
    }
  };
}
