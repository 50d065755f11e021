import { useToast } from "@/components/common/popups/useToast";
import { useDeprecatedChatModelDialog } from "@/features/chat/models/useDeprecatedChatModelDialog";
import { hasOtherPrice } from "@/features/wallet/hasOtherPrice";
import { useExplainShortBalance } from "@/features/wallet/useExplainShortBalance";
import { NetworkError } from "@/services/http/NetworkError";

type Options = { onLeave: () => void; logPressAction?: (action: "confirm" | "notice") => void };

/** Tells why no card is made. */
export function useExplainCardRefusal({ onLeave, logPressAction = () => {} }: Options) {
  const toast = useToast();
  const explainShortBalance = useExplainShortBalance();
  const explainRetiredModel = useDeprecatedChatModelDialog();
  return function explain(error: Error) {
    if (hasOtherPrice(error)) return void toast({ title: error.userMessage });
    if (!(error instanceof NetworkError)) return;
    const status = error.metadata.statusCode;
    if (status === 402) return explainShortBalance();
    if (status === 410) return explainRetiredModel({ logPressAction, onConfirm: onLeave });
    // Ordered in another window: it comes here, too.
    if (status === 409) return void toast({ title: "이미 카드를 만들고 있어요" });
    toast({ title: "이미지 생성에 실패했어요.\n다시 시도해 주세요." });
  };
}
