import { useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { useContentActionSheet } from "@/components/myContent/actions/useContentActionSheet";
import { ORIGINALS_SHEET } from "@/components/myContent/originals/ORIGINALS_SHEET";
import { TavioOriginalApprovedBottomSheet } from "@/components/myContent/originals/TavioOriginalApprovedBottomSheet";
import { TavioOriginalRejectedBottomSheet } from "@/components/myContent/originals/TavioOriginalRejectedBottomSheet";
import { TavioOriginalStatus } from "@/features/myContent/originals/TavioOriginalStatus";
import type { MyContentItem } from "@/features/myContent/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

const SAMPLE_EMAIL = "jiu@reader.example";

/** What the rows lead to, with nothing changed on the server. */
export function useMockHandlers() {
  const { navigate } = useRootNavigation();
  const { show } = useCustomScreenTrueSheet();
  const toast = useToast();
  const say = (title: string) => toast({ title });

  const refetchMyContents = () => say("[Mock] refetchMyContents 호출됨");
  const { handlePressContentMoreButton } = useContentActionSheet({
    refetchMyContents,
    patchCharacter: ({ visibility }) => say(`[Mock] patchCharacter: ${visibility}`),
    patchCharacterVisibility: ({ visibility }) => say(`[Mock] patchCharacterVisibility: ${visibility}`),
    requestFanficConsent({ onConfirm, sourceSeriesId }) {
      say(`[팬픽 동의 mock] sourceSeriesId=${sourceSeriesId}`);
      onConfirm({ consented: true, isFanfic: true, sourceSeriesId });
    },
  });

  const results: Record<string, React.ReactElement> = {
    test_approved: <TavioOriginalApprovedBottomSheet email={SAMPLE_EMAIL} callback={refetchMyContents} />,
    test_rejected: <TavioOriginalRejectedBottomSheet callback={refetchMyContents} />,
  };

  return {
    say,
    onPressCard: ({ name }: MyContentItem) => say(`[카드 클릭] ${name}`),
    onPressMoreButton: handlePressContentMoreButton,
    onPressBlockedInfo: ({ moderationInfo }: MyContentItem) =>
      say(`[차단정보] ${moderationInfo?.blockedReason ?? "차단 사유 없음"}`),
    onPressOperationPolicy: () => say("[운영정책] 이동"),
    onPressCloseAdultAlert: (id: string) => say(`[성인알림닫기] ${id}`),
    onPressTavioOriginalStats({ content, status }: { content: MyContentItem; status: TavioOriginalStatus }) {
      if (status === TavioOriginalStatus.CAN_SUBMIT)
        navigate("TavioOriginalSubmissionScreen", { config: { content } });
      else if (status === TavioOriginalStatus.COMPLETED) {
        const Component = results[content.original?.submissionId ?? ""];
        if (Component) void show({ Component, trueSheetProps: ORIGINALS_SHEET });
        else say("[COMPLETED] 실제 API 호출이 필요한 케이스");
      } else if (status === TavioOriginalStatus.BLOCKED)
        say("타비오 오리지널 심사 신청이 불가능한 작품이에요");
      else say(`[${status}] 해당 상태에서는 동작 없음`);
    },
  };
}
