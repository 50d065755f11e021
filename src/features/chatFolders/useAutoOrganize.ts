/*
 * Runs auto-organize from preview to applied folders, with one stage that moves from idle through
 * loading-preview and sheet to applying. The preview hook loads the data and sets the first
 * stages; this hook adds confirming, applying and cancelling. A failed apply returns to the sheet
 * unless the preview has expired, and success returns to idle.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { useToast } from "@/components/common/popups/useToast";
import { isApiError } from "@/services/http/errors";
import { postAutoOrganizeApply } from "./api";
import { ChatFolderAnalytics } from "./ChatFolderAnalytics";
import { invalidateChatFolderQueries } from "./queries";
import { type AutoOrganizeStage, getProposedCounts, useAutoOrganizePreview } from "./useAutoOrganizePreview";

type ApplyError = { message: string; isPreviewExpired: boolean };

const DEFAULT_ERROR: ApplyError = {
  message: "자동 정리에 실패했어요. 잠시 후 다시 시도해주세요.",
  isPreviewExpired: false,
};
/** Keyed by status and error code. */
const APPLY_ERRORS: Record<string, ApplyError> = {
  "400 not_found_preview": { message: "다시 자동 정리를 실행해주세요", isPreviewExpired: true },
  "409 auto_organize_in_progress": { message: "잠시 후 다시 시도해주세요", isPreviewExpired: false },
};

/**
 * Both status and code must match: 409 with auto_organize_in_progress finds its entry, while 409
 * with another code or none falls back to the default.
 */
function getApplyError(error: unknown): ApplyError {
  if (!isApiError(error)) return DEFAULT_ERROR;
  const { statusCode, response } = error.metadata;
  return APPLY_ERRORS[`${statusCode} ${response?.code}`] ?? DEFAULT_ERROR;
}

/** Groups chats without a folder by story: shows a preview, then applies it. */
export function useAutoOrganize() {
  const queryClient = useQueryClient();
  const toast = useToast();
  const [stage, setStage] = useState<AutoOrganizeStage>("idle");
  const flow = useAutoOrganizePreview({ setStage });
  // The closing sheet still renders the last preview.
  const { preview: lastPreview, expanded, isLoadingMore } = flow;
  const isOpen = stage === "sheet" || stage === "applying";
  // Outside the open stages callers get null, so apply does nothing then, while the sheet's own
  // props keep reading lastPreview.
  const preview = isOpen ? lastPreview : null;
  const reset = () => setStage("idle");

  /** The sheet also closes after applying, which isn't a cancel. */
  function cancel() {
    // Also ignores a cancel while applying, since the request is already on its way.
    if (stage !== "sheet") return;
    ChatFolderAnalytics.logEvent("click_folder_auto_organize_modal_btn", {
      btn_type: "cancel",
      modal_type: "preview",
    });
    reset();
  }

  async function apply() {
    // Needs an open preview and refuses a second start while one is running.
    if (!preview || stage === "applying") return;
    setStage("applying");
    try {
      await postAutoOrganizeApply({ previewId: preview.previewId });
    } catch (error) {
      const { message, isPreviewExpired } = getApplyError(error);
      toast({ title: message });
      // An expired preview can't be applied again, so the flow ends. After other failures the
      // sheet stays open and the same preview can be retried.
      if (isPreviewExpired) reset();
      else setStage("sheet");
      // Leaves before the invalidation and the done event, which belong to success alone.
      return;
    }
    void invalidateChatFolderQueries(queryClient);
    // Counts only the suggested folders loaded so far: if further pages were never scrolled to,
    // they aren't in the numbers.
    ChatFolderAnalytics.logEvent("process_folder_auto_organize_done", getProposedCounts(preview.items));
    toast({ title: "자동 정리가 완료되었어요" });
    reset();
  }

  // The sheet's apply button leads here. Declining only logs the cancel; the stage stays at sheet,
  // so the preview remains open behind the dialog.
  async function confirmAndApply() {
    const answer = await showDialog({
      title: "자동 정리를 적용할까요?",
      description: "자동 정리 적용 시 이전으로 변경은 불가해요\n(기존 생성된 보관함은 유지)",
      primaryLabel: "적용",
      secondaryLabel: "취소",
      size: "small",
      backdropDismiss: false,
    });
    // Any answer other than the primary button counts as a cancel.
    const isConfirmed = answer === "primary";
    ChatFolderAnalytics.logEvent("click_folder_auto_organize_modal_btn", {
      btn_type: isConfirmed ? "apply" : "cancel",
      modal_type: "confirm",
    });
    if (isConfirmed) await apply();
  }

  return {
    ...flow,
    preview,
    stage,
    confirmAndApply,
    apply,
    cancel,
    reset,
    sheetProps: {
      visible: isOpen,
      isApplying: stage === "applying",
      items: lastPreview?.items ?? [],
      chatsByStory: lastPreview?.chatsByStory ?? {},
      expanded,
      hasMore: Boolean(lastPreview?.nextCursor),
      isLoadingMore,
      onEndReached: () => void flow.loadMore(),
      onToggle: flow.toggleExpanded,
      onPressMoreChats: flow.loadMoreStoryChats,
      onPressApply: () => void confirmAndApply(),
      onPressCancel: cancel,
    },
  };
}
