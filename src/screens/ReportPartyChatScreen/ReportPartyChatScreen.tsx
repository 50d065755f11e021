/*
 * Reports a party chat room or one of its members, depending on `kind`, which picks the reasons
 * offered and the subject logged. The story is loaded only for the analytics: impressions wait for
 * it, while a report can be sent without it. On submit the click is logged with the first
 * impression's id, then the mutation posts the report and shows a toast for success or failure.
 */
import { useMutation } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";
import { useApiErrorHandler, useToast } from "@/components/common/popups/useToast";
import { getPartyStoryProperties } from "@/components/partyChat/partyChatEvents";
import { ReportForm } from "@/components/reports/ReportForm";
import { useGetStory } from "@/features/content/storyQueries";
import { postPartyChatReports } from "@/features/partyChat/api";
import {
  type PartyChatReport,
  PartyChatReportKind,
  type PartyChatReportType,
} from "@/features/partyChat/records";
import type { ReportData } from "@/features/userActions/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useViewImpressionTracking } from "@/services/analytics/impressions";
import { UploadServiceType } from "@/services/imageUpload";
import type { AppParamList } from "@/services/navigation/routes";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * `type` becomes `kind` here and is turned back into `type` when the report is posted.
 */
type ReportTarget = Pick<PartyChatReport, "partyChatId" | "targetUserId"> & { kind: PartyChatReport["type"] };

/** Reports a party or one of its members. */
function useReportPartyChat({ kind, partyChatId, targetUserId }: ReportTarget) {
  const toast = useToast();
  const { handleErrorWithToast } = useApiErrorHandler();
  return useMutation({
    // `reportType` is taken out so that it can be put back with the API's narrower type. The cast
    // checks nothing at run time; it relies on the form returning a key from the reasons that it
    // was given.
    mutationFn: ({ reportType, ...report }: ReportData) =>
      postPartyChatReports({
        partyChatId,
        targetUserId,
        type: kind,
        ...report,
        reportType: reportType as PartyChatReport["reportType"],
      }),
    onSuccess: () => toast({ title: "신고가 접수되었어요" }),
    onError: handleErrorWithToast,
  });
}

type Reasons = [type: PartyChatReportType, label: string][];

const ROOM_REASONS: Reasons = [
  ["invalid_title", "방 제목이 부적절해요"],
  ["spam", "스팸, 광고, 도배 방이에요"],
  ["illegal", "불법적인 내용이 포함되어 있어요"],
  ["etc", "기타"],
];

const MEMBER_REASONS: Reasons = [
  ["profanity", "욕설, 모욕 등의 발언을 했어요"],
  ["hate_speech", "인종, 성별 등의 혐오 발언을 했어요"],
  ["spam", "광고, 스팸, 피싱을 했어요"],
  ["illegal", "음란성, 불법적 행위를 했어요"],
  ["etc", "기타"],
];

/**
 * Any kind other than `PARTYCHAT` gets the member reasons, so a new kind would need its own case
 * here.
 */
const getPartyReportReasons = (kind: PartyChatReportKind): Reasons =>
  kind === PartyChatReportKind.PARTYCHAT ? ROOM_REASONS : MEMBER_REASONS;

type Props = AppParamList["ReportPartyChatScreen"];

function ReportPartyChat({ characterId, kind, partyChatId, serviceDetail, targetUserId }: Props) {
  // `characterId` holds the story's id. Until the query has data, `story` is undefined.
  const { character: story } = useGetStory({ storyId: characterId });
  const { mutateAsync } = useReportPartyChat({ kind, partyChatId, targetUserId });
  const { impIdsRef, startTracking, reset } = useViewImpressionTracking();

  function log(event: string, impId: string | null, report?: ReportData) {
    // Events need the story's properties. The report doesn't.
    if (!story) return;
    // Taking `is_owner` out keeps it from the event. The fields written after the spread win over
    // properties of the same name.
    const { is_owner, ...properties } = getPartyStoryProperties(story);
    // With two images this logs `cnt_img` 2 and `is_get_img` true. An impression has no report, so
    // it logs 0 and false, with null as `report_contents`.
    const imageCount = report?.reportImages.length ?? 0;
    Analytics.logEvent(event, {
      ...properties,
      cnt_img: imageCount,
      creator_id: story.creator.zorliUid,
      feature_name: "party_chat",
      imp_id: impId,
      is_adult: false,
      is_for_funnel: false,
      is_get_detail: Boolean(report?.reportReason),
      is_get_img: imageCount > 0,
      partychat_id: partyChatId,
      report_contents: report?.reportType ?? null,
      report_subject: kind === PartyChatReportKind.PARTYCHAT ? "party_chat_room" : "party_chat_user",
      service_detail: serviceDetail,
      situation_images: story.imageCount,
      target_user_id: targetUserId ?? null,
    });
  }
  // The effect depends on this boolean and not on `story`, so a refetch that brings a new object
  // doesn't restart the tracking.
  const hasStory = story !== undefined;
  // An effect event sees the latest `log` without being a dependency of the effect; `log` is a new
  // function on each render and would restart the tracking each time.
  const track = useEffectEvent(() =>
    startTracking((impIds) => {
      for (const impId of impIds) log("imp_partychat_complaint_submit", impId);
    }),
  );
  useEffect(() => {
    // Tracking that started without a story would lose its impressions, because the `log` it holds
    // on to returns early.
    if (!hasStory) return;
    track();
    // Cleans up the tracking on unmount, or if the story goes away.
    return reset;
  }, [hasStory, reset]);

  return (
    <ReportForm
      title="파티챗 신고"
      uploadType={UploadServiceType.PARTYCHAT_REPORT}
      reasons={getPartyReportReasons(kind)}
      isReasonRequired={false}
      onSubmit={(report) => {
        // Null stands for a submit before any impression id exists. If there is no story this logs
        // nothing, but the report below is still sent.
        log("click_partychat_complaint_submit", impIdsRef.current[0] ?? null, report);
        return mutateAsync(report);
      }}
    />
  );
}

export default function ReportPartyChatScreen() {
  const { params } = useRootRoute<"ReportPartyChatScreen">();
  return <ReportPartyChat {...params} />;
}
