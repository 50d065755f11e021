/*
 * Turns a failed card request into a message the reader can act on. The HTTP status picks it: 402
 * explains the balance, 410 the retired chat model, and the rest get a toast asking to try again.
 */
import { useToast } from "@/components/common/popups/useToast";
import { useDeprecatedChatModelDialog } from "@/features/chat/models/useDeprecatedChatModelDialog";
import { useExplainShortBalance } from "@/features/wallet/shop";
import { NetworkError } from "@/services/http/errors";

type Options = { onLeave: () => void; logPressAction?: (action: "confirm" | "notice") => void };

/** Tells why no card is made. */
export function useExplainCardRefusal({ onLeave, logPressAction = () => {} }: Options) {
  const toast = useToast();
  const explainShortBalance = useExplainShortBalance();
  const explainRetiredModel = useDeprecatedChatModelDialog();
  return function explain(error: Error) {
    // Errors other than `NetworkError` have no status here, so they fall through to the toast.
    const status = error instanceof NetworkError ? error.metadata.statusCode : undefined;
    if (status === 402) return explainShortBalance();
    if (status === 410) return explainRetiredModel({ logPressAction, onConfirm: onLeave });
    toast({ title: "이미지 생성에 실패했어요.\n다시 시도해 주세요." });
  };
}
