/*
 * Decides what the menu of a post offers and runs the chosen action. The entries depend on
 * ownership and blind state, and usePressMore turns them into the function that opens the menu.
 * Editing leads to another screen, deleting asks in a dialog first, and reporting passes a gate
 * before its sheet opens. Callers follow these steps through optional callbacks, and failed
 * requests end in a toast.
 */
import { useQueryClient } from "@tanstack/react-query";
import { Dialog } from "@/components/common/popups/Dialog";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import SimpleReportBottomSheet from "@/components/common/sheets/SimpleReportBottomSheet";
import { deleteFeed, type FeedReport, postFeedReport } from "@/features/feeds/api";
import { feedReportTypes } from "@/features/feeds/feedReportTypes";
import { feedInfiniteQueries } from "@/features/feeds/queries";
import type { FeedPost } from "@/features/feeds/records";
import { useGateAction } from "@/features/session/useGateAction";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { type MoreEntry, usePressMore } from "./usePressMore";

/**
 * Each is optional. `onPressDelete` fires when the dialog is requested, `onDeleted` once the post
 * is really deleted.
 */
type Callbacks = {
  onPressMore?: () => void;
  onPressEdit?: () => void;
  onPressDelete?: () => void;
  onDeleted?: () => void;
  onPressReport?: () => void;
};

/** The menu of a post: its writer edits and deletes, all others report. */
export function usePressFeedMore(
  feed: FeedPost | undefined,
  { onPressMore, onPressEdit, onPressDelete, onDeleted, onPressReport }: Callbacks = {},
) {
  const queryClient = useQueryClient();
  const navigation = useRootNavigation();
  const toast = useToast();
  const sheet = useCustomScreenTrueSheet();
  const { gateAction } = useGateAction();
  const { handleErrorWithToast } = useApiErrorHandler();

  // Shows the error and throws it again. Without the second throw, a failed request would go on to
  // the success toast below its `await`.
  async function tellFailure(work: Promise<unknown>) {
    try {
      await work;
    } catch (error) {
      handleErrorWithToast(error);
      throw error;
    }
  }

  function edit({ _id: feedId, content }: FeedPost) {
    onPressEdit?.();
    navigation.push("FeedEditScreen", { feedId, content });
  }
  function askToDelete({ _id }: FeedPost) {
    onPressDelete?.();
    void Dialog.show({
      title: "피드를 삭제하시겠어요?",
      description: "삭제된 피드는 복구할 수 없어요",
      primaryActionLabel: "확인",
      secondaryActionLabel: "취소",
      async onPressPrimaryAction() {
        await tellFailure(deleteFeed(_id));
        toast({ title: "피드가 삭제되었어요" });
        // Marks the lists whose keys start with `_def` as stale so that the deleted post drops
        // out. It isn't awaited, so `onDeleted` follows at once.
        void queryClient.invalidateQueries({ queryKey: feedInfiniteQueries.getFeeds._def });
        onDeleted?.();
      },
    });
  }
  async function report(reportData: FeedReport) {
    if (!feed) return;
    // Runs before the request, so it also fires for a report that then fails.
    onPressReport?.();
    await tellFailure(postFeedReport(feed._id, reportData));
    toast({ title: "신고가 제출되었어요" });
  }
  // `waitsForReport` goes with the promise that report() returns, which settles when the request
  // does and rejects if it fails.
  const openReport = gateAction(
    () =>
      void sheet.show({
        Component: (
          <SimpleReportBottomSheet
            title="피드 신고"
            types={feedReportTypes}
            waitsForReport
            onPressReport={({ value }, reportReason) => report({ reportType: value, reportReason })}
          />
        ),
        trueSheetProps: { accessibilityLabel: "피드 신고" },
      }),
  );

  // Without a post `isOwner` is undefined, which leads to the report entry. An owner gets edit and
  // delete, or delete alone when the post is blind.
  const getEntries = (): MoreEntry[] => {
    if (!feed?.isOwner) return [{ name: "신고하기", handleAction: () => openReport() }];
    const remove = { name: "삭제하기", handleAction: () => askToDelete(feed) };
    return feed.isBlind ? [remove] : [{ name: "수정하기", handleAction: () => edit(feed) }, remove];
  };
  return usePressMore(getEntries(), onPressMore);
}
