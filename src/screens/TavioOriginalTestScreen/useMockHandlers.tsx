/*
 * Supplies press handlers for content cards whose callbacks end in a toast naming the call and its
 * argument. The more button still goes through the real action sheet hook, which is handed these
 * callbacks in place of ones that change data. The stats press branches on the status and can open
 * the real submission screen or a result sheet picked by submission id.
 */
import { useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import {
  ORIGINALS_SHEET,
  TavioOriginalApprovedBottomSheet,
  TavioOriginalRejectedBottomSheet,
} from "@/components/myContent/OriginalsSheets";
import { useContentActionSheet } from "@/components/myContent/useContentActionSheet";
import { TavioOriginalStatus } from "@/features/myContent/originals";
import type { MyContentItem } from "@/features/myContent/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

const SAMPLE_EMAIL = "jiu@reader.example";

/** Handlers that show toasts instead of sending requests. */
export function useMockHandlers() {
  const { navigate } = useRootNavigation();
  const { show } = useCustomScreenTrueSheet();
  const toast = useToast();
  const showToast = (title: string) => toast({ title });

  const refetchMyContents = () => showToast("[Mock] refetchMyContents 호출됨");
  const { handlePressContentMoreButton } = useContentActionSheet({
    refetchMyContents,
    patchCharacter: ({ visibility }) => showToast(`[Mock] patchCharacter: ${visibility}`),
    patchCharacterVisibility: ({ visibility }) => showToast(`[Mock] patchCharacterVisibility: ${visibility}`),
    requestFanficConsent({ onConfirm, sourceSeriesId }) {
      showToast(`[팬픽 동의 mock] sourceSeriesId=${sourceSeriesId}`);
      // Answers as if the user had agreed and hands the same series id back, so the step that
      // waits for consent can go on without a dialog.
      onConfirm({ consented: true, isFanfic: true, sourceSeriesId });
    },
  });

  // Keyed by submission id. Both sheets get the refetch toast as their callback, so finishing in a
  // sheet is visible without reloading a list.
  const results: Record<string, React.ReactElement> = {
    test_approved: <TavioOriginalApprovedBottomSheet email={SAMPLE_EMAIL} callback={refetchMyContents} />,
    test_rejected: <TavioOriginalRejectedBottomSheet callback={refetchMyContents} />,
  };

  return {
    showToast,
    onPressCard: ({ name }: MyContentItem) => showToast(`[카드 클릭] ${name}`),
    onPressMoreButton: handlePressContentMoreButton,
    onPressBlockedInfo: ({ moderationInfo }: MyContentItem) =>
      showToast(`[차단정보] ${moderationInfo?.blockedReason ?? "차단 사유 없음"}`),
    onPressOperationPolicy: () => showToast("[운영정책] 이동"),
    onPressCloseAdultAlert: (id: string) => showToast(`[성인알림닫기] ${id}`),
    onPressTavioOriginalStats({ content, status }: { content: MyContentItem; status: TavioOriginalStatus }) {
      if (status === TavioOriginalStatus.CAN_SUBMIT)
        navigate("TavioOriginalSubmissionScreen", { config: { content } });
      else if (status === TavioOriginalStatus.COMPLETED) {
        // An item with no original or no submission id finds no sheet and ends in the toast below.
        // The id test_rejected, for example, opens the rejected sheet.
        const Component = results[content.original?.submissionId ?? ""];
        if (Component) void show({ Component, trueSheetProps: ORIGINALS_SHEET });
        else showToast("[COMPLETED] 실제 API 호출이 필요한 케이스");
      } else if (status === TavioOriginalStatus.BLOCKED)
        showToast("타비오 오리지널 심사 신청이 불가능한 작품이에요");
      else showToast(`[${status}] 해당 상태에서는 동작 없음`);
    },
  };
}
