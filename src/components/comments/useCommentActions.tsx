/*
 * Builds the menu of one comment and carries out what is chosen in it. Each render works out from
 * the viewer, the work's ownership and the comment's status which actions apply, and opening the
 * menu shows just those. Pinning and unpinning go straight to the controller, deleting asks first,
 * and reporting opens a sheet or, for a guest, the sign-in gate. Opening the menu and choosing
 * from it are logged separately.
 */
import { ActionSheetItem } from "@/components/common/popups/ActionSheetItem";
import { Dialog } from "@/components/common/popups/Dialog";
import { useActionSheet } from "@/components/common/popups/useActionSheet";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import SimpleReportBottomSheet from "@/components/common/sheets/SimpleReportBottomSheet";
import type { CommentReportType, CommentVM } from "@/features/comments/records";
import { getEndingProps } from "@/features/comments/useCommentAnalytics";
import { useGateAction } from "@/features/session/useGateAction";
import { bypassLeaveGuards } from "@/services/navigation/leaveGuards";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import type { RedirectTarget } from "@/services/session/guestStores";
import { useCommentStaticContext } from "./CommentProvider";

const COMMENT_REPORT_REASONS: { value: CommentReportType; label: string }[] = [
  { value: "sexual", label: "성적인 내용이 있어요" },
  { value: "malicious", label: "악의적인 의도를 포함하고 있어요" },
  { value: "violence", label: "폭력, 범죄 등 유해한 내용이 있어요" },
  { value: "wrong_information", label: "잘못된 정보가 있어요" },
  { value: "etc", label: "기타" },
];

type Report = { reportType: CommentReportType; reportReason?: string };

/**
 * Typed text is allowed for "etc" alone.
 */
const REPORT_TYPES = COMMENT_REPORT_REASONS.map(({ value, label }) => ({
  value,
  desc: label,
  allowInput: value === "etc",
}));

/** Stays open until the report has been sent. */
const CommentReportBottomSheet = ({
  onPressReport,
}: {
  onPressReport: (report: Report) => Promise<void>;
}) => (
  <SimpleReportBottomSheet
    title="댓글 신고"
    types={REPORT_TYPES}
    waitsForReport
    hasCounter
    onPressReport={({ value }, reportReason) => onPressReport({ reportType: value, reportReason })}
  />
);

type Options = {
  guestRedirect?: RedirectTarget;
  /** The comment above a list of replies. */
  isParent: boolean;
  /**
   * Replies can't be pinned or unpinned; the flag is also logged on deletion.
   */
  isReply: boolean;
  item: CommentVM;
  onStartEdit: () => void;
};

type Action = {
  title: string;
  /**
   * Goes to the log. Pinning and unpinning share "pin", so the title, not the type, is the key of
   * a menu item.
   */
  type: "pin" | "edit" | "delete" | "complain";
  isAvailable: boolean;
  run: () => void;
};

const DELETE_TEXT = "삭제한 댓글은 복구할 수 없어요";
const DELETE_GIFT_TEXT = "삭제한 댓글과 선물한 재화는\n복구가 불가능해요";

/** The menu of a comment. The work's author can pin and delete it, its writer edit and delete it, others report it. */
export function useCommentActions({ guestRedirect, isParent, isReply, item, onStartEdit }: Options) {
  const { analytics, controller, isMine } = useCommentStaticContext();
  const { isGuest, runGate } = useGateAction();
  const showActionSheet = useActionSheet();
  const sheet = useCustomScreenTrueSheet();
  const navigation = useRootNavigation();

  // A guest never counts as the writer, even if the item says so.
  const isWriter = !isGuest && item.isOwner;
  const isActive = item.status !== "blocked" && item.status !== "deleted";
  // Either kind of gift is enough for the warning that it can't be recovered. Missing quantities
  // count as 0.
  const isGifted = (item.supportMegaTalkQuantity ?? 0) > 0 || (item.supportPebbitQuantity ?? 0) > 0;
  // The controller shows errors.
  const run = (request: Promise<void>) => void request.catch(() => {});

  const askToDelete = () =>
    void Dialog.show({
      title: "댓글을 삭제하시겠어요?",
      description: isGifted ? DELETE_GIFT_TEXT : DELETE_TEXT,
      primaryActionLabel: "삭제",
      secondaryActionLabel: "취소",
      async onPressPrimaryAction() {
        // Logged on confirmation, before the request, so a deletion that then fails is logged too.
        analytics.logDelete({ ...getEndingProps(item.endingCard), is_owner: isMine, is_reply: isReply });
        // An empty or null parentId is passed as undefined. If the request fails, the step below
        // is skipped and the screen stays open.
        await controller.delete(item.id, item.parentId || undefined);
        // The screen shows the replies of the deleted comment.
        if (isParent) bypassLeaveGuards(navigation.goBack);
      },
    });

  function report() {
    // Guests see the report item too; here they are sent to sign in, with the screen to return to.
    if (isGuest) return runGate({ redirectUrl: guestRedirect });
    void sheet.show({
      Component: (
        <CommentReportBottomSheet
          onPressReport={({ reportReason, reportType }) =>
            controller.report(item.id, { content: reportReason, type: reportType })
          }
        />
      ),
      trueSheetProps: { accessibilityLabel: "댓글 신고" },
    });
  }

  // For an active, unpinned comment that isn't a reply: its writer, on their own work, gets pin,
  // edit and delete; on someone else's work, edit and delete. A work's author gets pin, delete and
  // report for a comment by another person, and other viewers get report alone. A blind comment
  // can't be reported.
  const actions: Action[] = [
    {
      title: "댓글 고정하기",
      type: "pin",
      isAvailable: !isReply && isMine && !item.pinnedAt && isActive,
      run: () => run(controller.pin(item.id)),
    },
    {
      title: "댓글 고정 해제",
      type: "pin",
      isAvailable: !isReply && isMine && Boolean(item.pinnedAt),
      // Needs no active status, unlike pinning, so a comment blocked after it was pinned can still
      // be unpinned.
      run: () => run(controller.unpin(item.id)),
    },
    { title: "수정하기", type: "edit", isAvailable: isActive && isWriter, run: onStartEdit },
    { title: "삭제하기", type: "delete", isAvailable: isActive && (isWriter || isMine), run: askToDelete },
    {
      title: "신고하기",
      type: "complain",
      isAvailable: isActive && !item.isBlind && !isWriter,
      run: report,
    },
  ];

  return {
    showActions() {
      // is_on tells whether the comment was pinned when the menu opened, which the later "pin"
      // entry doesn't show.
      analytics.logMeatball({ is_on: Boolean(item.pinnedAt), is_owner: isMine });
      showActionSheet({
        actions: actions
          .filter(({ isAvailable }) => isAvailable)
          .map(({ title, type, run }) => (
            <ActionSheetItem
              key={title}
              title={title}
              onPress={() => {
                // Logged before the action runs, so it records the choice and not its success.
                analytics.logMeatballType({ btn_type: type });
                run();
              }}
            />
          )),
      });
    },
  };
}
