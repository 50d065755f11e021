import { useToast } from "@/components/common/popups/useToast";
import { unionLogger } from "@/services/unionLogger";
import { extractSnapshotErrorCode } from "./extractSnapshotErrorCode";

type Words = {
  notFound: string;
  /** Stands at the start of the log's entry, with the chat that it is about. */
  chatName: string;
  chat: object;
};

/** Tells why a chat stays on its version. */
export function useAnswerFailedApply({ notFound, chatName, chat }: Words) {
  const toast = useToast();
  return function answerFailedApply(error: Error) {
    const code = extractSnapshotErrorCode(error);
    if (code === "BACKFILL_IN_PROGRESS") return toast({ title: "잠시 후 다시 시도해주세요" });
    if (code === "NOT_FOUND") return toast({ title: notFound });
    if (code === "NOT_LEADER") {
      const entry = { ...chat, type: "snapshot_apply_not_leader" };
      unionLogger.warn(`${chatName} snapshot apply received NOT_LEADER`, entry);
    }
    toast({ title: "적용에 실패했어요. 잠시 후 다시 시도해주세요" });
  };
}
