import { Keyboard } from "react-native";
import { useToast } from "@/components/common/popups/useToast";
import { INSUFFICIENT_PEBBITS_STATUS } from "@/features/wallet/balance";
import { useExplainShortBalance } from "@/features/wallet/shop";
import { unionLogger } from "@/services/unionLogger";
import { useDeprecatedChatModelDialog } from "./models";
import type { SocketAck } from "./records";

/** What to say about failures that the server gives a code. */
const CHAT_GENERATION_ERROR_DETAIL_MESSAGE: Record<string, string> = {
  NOT_FOUND_SHORTCUT_COMMAND: "사용할 수 없는 단축어예요.",
};

const CONFLICT = 409;
const MODEL_RETIRED = 410;

type Options = {
  /** A notice about the withdrawal of the room's chat mode. */
  announcementId?: string;
  logPressModelDialog: (action: "confirm" | "notice") => void;
  /** Switches the room to the mode that replaces its withdrawn one. */
  replaceModel: () => unknown;
};

/** Explains a failed request of a story or party chat: store, retired mode, or the server's message. */
export function useChatErrorHandler(options: Options) {
  const toast = useToast();
  const explainShortBalance = useExplainShortBalance();
  const showDeprecatedChatModelDialog = useDeprecatedChatModelDialog();

  return function explainRefusal({ statusCode, message, errorDetail }: NonNullable<SocketAck["error"]>) {
    if (statusCode === CONFLICT) return;
    if (statusCode === INSUFFICIENT_PEBBITS_STATUS) {
      explainShortBalance();
      Keyboard.dismiss();
      return;
    }
    if (statusCode === MODEL_RETIRED) {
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
