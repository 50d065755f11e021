/*
 * Builds the action sheet behind a post's menu button and carries out what is chosen in it.
 * useFeedMenu supplies logging callbacks to usePressFeedMore, which picks the items by ownership
 * and blind state and gets the opener from usePressMore. Deleting goes through a confirming
 * dialog, reporting through a gate and a bottom sheet. Both requests run inside withErrorToast, so
 * a failure shows a toast and ends the flow before its success steps.
 */
import { useQueryClient } from "@tanstack/react-query";
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { Dialog } from "@/components/common/popups/Dialog";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import SimpleReportBottomSheet from "@/components/common/sheets/SimpleReportBottomSheet";
import { deleteFeed, type FeedReport, postFeedReport } from "@/features/feeds/api";
import { feedInfiniteQueries } from "@/features/feeds/queries";
import type { FeedPost } from "@/features/feeds/records";
import { useGateAction } from "@/features/session/useGateAction";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { logFeedEvent } from "./logFeedEvent";

/**
 * `value` is sent as `reportType`, so it has to match what the report request accepts, while
 * `desc` is text for people.
 */
const feedReportTypes = [
  { value: "malicious", desc: "악의적인 의도를 포함하고 있어요" },
  { value: "sexual", desc: "성적인 내용이 있어요" },
  { value: "violence", desc: "폭력, 범죄 등 유해한 내용이 있어요" },
  { value: "wrong_information", desc: "잘못된 정보가 있어요" },
  { value: "etc", desc: "기타", allowInput: true, placeholder: "기타 사유를 작성해 주세요 (필수)" },
];

/**
 * `name` is both the title and the React key, so two items of one menu can't share a name.
 */
type MenuItem = { name: string; handleAction: (name: string) => void };

function usePressMore(items: MenuItem[], onPressMore?: () => void) {
  const showActionSheet = useActionSheet();
  return function pressMore() {
    onPressMore?.();
    showActionSheet({
      actions: items.map(({ name, handleAction }) => (
        <ActionSheetItem key={name} title={name} onPress={handleAction} />
      )),
    });
  };
}

/**
 * The press callbacks run before the work they announce. `onDeleted` is the one that waits for a
 * successful request.
 */
type Callbacks = {
  onPressMore?: () => void;
  onPressEdit?: () => void;
  onPressDelete?: () => void;
  onDeleted?: () => void;
  onPressReport?: () => void;
};

/** The menu of a post. Its writer can edit and delete it, others report it. */
function usePressFeedMore(
  feed: FeedPost | undefined,
  { onPressMore, onPressEdit, onPressDelete, onDeleted, onPressReport }: Callbacks = {},
) {
  const queryClient = useQueryClient();
  const navigation = useRootNavigation();
  const toast = useToast();
  const sheet = useCustomScreenTrueSheet();
  const { gateAction } = useGateAction();
  const { handleErrorWithToast } = useApiErrorHandler();

  // Rethrows after the toast so that the caller's lines after the `await` are skipped: a failed
  // deletion shows no success message and doesn't reach `onDeleted`. The promise handed to the
  // dialog or the report sheet rejects as well.
  async function withErrorToast(request: Promise<unknown>) {
    try {
      await request;
    } catch (error) {
      handleErrorWithToast(error);
      throw error;
    }
  }

  // Passes the text along as a route parameter, so the edit screen receives the content this menu
  // was built with.
  function edit({ _id: feedId, content }: FeedPost) {
    onPressEdit?.();
    navigation.push("FeedEditScreen", { feedId, content });
  }
  // Deletes nothing yet. `onPressDelete` tells of the choice in the menu, even if the dialog is
  // then cancelled.
  function askToDelete({ _id }: FeedPost) {
    onPressDelete?.();
    void Dialog.show({
      title: "피드를 삭제하시겠어요?",
      description: "삭제된 피드는 복구할 수 없어요",
      primaryActionLabel: "확인",
      secondaryActionLabel: "취소",
      async onPressPrimaryAction() {
        await withErrorToast(deleteFeed(_id));
        toast({ title: "피드가 삭제되었어요" });
        // Not awaited, so `onDeleted` doesn't wait for the lists to load again.
        void queryClient.invalidateQueries({ queryKey: feedInfiniteQueries.getFeeds._def });
        onDeleted?.();
      },
    });
  }
  async function report(reportData: FeedReport) {
    // Possible because the report item is also offered while `feed` is undefined. Nothing is sent
    // or logged then.
    if (!feed) return;
    onPressReport?.();
    await withErrorToast(postFeedReport(feed._id, reportData));
    toast({ title: "신고가 제출되었어요" });
  }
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

  // Called on each render, so the items follow the current `feed`. An undefined post counts as not
  // owned and gets the report item. Owners can delete a blind post but not edit it.
  const getItems = (): MenuItem[] => {
    if (!feed?.isOwner) return [{ name: "신고하기", handleAction: () => openReport() }];
    const remove = { name: "삭제하기", handleAction: () => askToDelete(feed) };
    return feed.isBlind ? [remove] : [{ name: "수정하기", handleAction: () => edit(feed) }, remove];
  };
  return usePressMore(getItems(), onPressMore);
}

/** The menu of a post with its analytics events. */
export function useFeedMenu(feed: FeedPost | undefined, onDeleted?: () => void) {
  // The given properties are spread last, so they can replace `feed_id`.
  const log = (name: string, properties = {}) => logFeedEvent(name, { feed_id: feed?._id, ...properties });
  const logItem = (btn_type: string) => log("click_profile_feed_action_item", { btn_type });
  return usePressFeedMore(feed, {
    onPressMore: () => log("click_profile_feed_action_btn"),
    onPressEdit: () => logItem("edit"),
    onPressDelete: () => logItem("delete"),
    onDeleted() {
      onDeleted?.();
      log("delete_feed");
    },
  });
}
