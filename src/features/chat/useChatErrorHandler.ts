import { Keyboard } from "react-native";
import { useToast } from "@/components/common/popups/useToast";
import { INSUFFICIENT_PEBBITS_STATUS } from "@/features/wallet/balance";
import { useExplainShortBalance } from "@/features/wallet/shop";
import { unionLogger } from "@/services/unionLogger";
import { useDeprecatedChatModelDialog } from "./models";
import type { SocketAck } from "./records";

/** Texts by the server's `errorDetail`. */
const CHAT_GENERATION_ERROR_DETAIL_MESSAGE: Record<string, string> = {
  NOT_FOUND_SHORTCUT_COMMAND: "사용할 수 없는 단축어예요.",
};

const CONFLICT = 409;
const MODEL_REMOVED = 410;

type Options = {
  /** Explains the removal of the room's model. */
  announcementId?: string;
  logPressModelDialog: (action: "confirm" | "notice") => void;
  /** Switches the room to the replacement of its removed model. */
  replaceModel: () => unknown;
};

/** Handles errors of story and party chats: short balance, removed model, or the server's message. */
export function useChatErrorHandler(options: Options) {
  const toast = useToast();
  const explainShortBalance = useExplainShortBalance();
  const showDeprecatedChatModelDialog = useDeprecatedChatModelDialog();

  return function handleChatError({ statusCode, message, errorDetail }: NonNullable<SocketAck["error"]>) {
    if (statusCode === CONFLICT) return;
    if (statusCode === INSUFFICIENT_PEBBITS_STATUS) {
      explainShortBalance();
      Keyboard.dismiss();
      return;
    }
    if (statusCode === MODEL_REMOVED) {
      showDeprecatedChatModelDialog({
        announcementId: options.announcementId,
        logPressAction: options.logPressModelDialog,
        onConfirm: options.replaceModel,
      });
      return;
    }
    toast({ title: CHAT_GENERATION_ERROR_DETAIL_MESSAGE[errorDetail ?? ""] ?? message });
    unionLogger.info("Socket response error", {
      error: Object.assign(new Error(message), { statusCode, type: "socket_response_error" }),
    });
  };
}
