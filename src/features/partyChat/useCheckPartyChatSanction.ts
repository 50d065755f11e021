import { Dialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler } from "@/components/common/popups/useToast";
import { getPartyChatSanctionMessage } from "@/lib/dates";
import { getProfileSanction, SanctionType } from "./api";

/** Gives a check that is true for people who may not use party chats, and tells them until when. */
export function useCheckPartyChatSanction() {
  const { handleErrorWithToast } = useApiErrorHandler();
  return async function isBarredFromParties(): Promise<boolean> {
    try {
      const { isSanctioned, sanctionDetails } = await getProfileSanction({
        sanctionType: SanctionType.PARTY_CHAT_BLOCK,
      });
      if (isSanctioned && sanctionDetails) {
        void Dialog.show({
          title: "파티챗 이용 정지 안내",
          description: getPartyChatSanctionMessage(sanctionDetails),
          primaryActionLabel: "확인",
        });
      }
      return isSanctioned;
    } catch (error) {
      handleErrorWithToast(error);
      return true;
    }
  };
}
