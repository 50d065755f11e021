/*
 * Connects the party chat report form with its mutation and its analytics. The story query feeds
 * only the events, so the form is usable while it loads. Once the story is there, impressions are
 * tracked, and a later submit logs its click with the first impression's id before the report is
 * posted.
 */
import { useEffect, useEffectEvent } from "react";
import { getPartyStoryProperties } from "@/components/partyChat/getPartyStoryProperties";
import { ReportForm } from "@/components/reports/ReportForm";
import { useGetStory } from "@/features/content/storyQueries";
import { PartyChatReportKind } from "@/features/partyChat/enums";
import type { ReportData } from "@/features/userActions/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useViewImpressionTracking } from "@/services/analytics/impressions";
import { UploadServiceType } from "@/services/imageUpload";
import type { AppParamList } from "@/services/navigation/routes";
import { getPartyReportReasons } from "./partyReportReasons";
import { useReportPartyChat } from "./useReportPartyChat";

type Props = AppParamList["ReportPartyChatScreen"];

export function ReportPartyChat({ characterId, kind, partyChatId, serviceDetail, targetUserId }: Props) {
  const { character: story } = useGetStory({ storyId: characterId });
  const { mutateAsync } = useReportPartyChat({ kind, partyChatId, targetUserId });
  const { impIdsRef, startTracking, reset } = useViewImpressionTracking();

  function log(event: string, impId: string | null, report?: ReportData) {
    // An event needs the story's facts; the report itself waits for nothing.
    if (!story) return;
    // `is_owner` is taken out so that the spread below doesn't log it.
    const { is_owner, ...facts } = getPartyStoryProperties(story);
    // Impressions pass no report, so they count 0 images; a report with three logs `cnt_img` 3 and
    // `is_get_img` true.
    const imageCount = report?.reportImages.length ?? 0;
    Analytics.logEvent(event, {
      ...facts,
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
  // A boolean stays the same when a refetch replaces the story object, so the effect below runs
  // once the story arrives and not on each new copy.
  const isKnown = story !== undefined;
  // Lets the effect call the current `log` without listing it as a dependency, since `log` changes
  // on each render.
  const track = useEffectEvent(() =>
    startTracking((impIds) => {
      for (const impId of impIds) log("imp_partychat_complaint_submit", impId);
    }),
  );
  useEffect(() => {
    // The tracking callback keeps the `log` of the render that started it, so starting before the
    // story is known would drop the impressions.
    if (!isKnown) return;
    track();
    return reset;
  }, [isKnown, reset]);

  return (
    <ReportForm
      title="파티챗 신고"
      uploadType={UploadServiceType.PARTYCHAT_REPORT}
      reasons={getPartyReportReasons(kind)}
      needsWords={false}
      onSubmit={(report) => {
        // Runs before the mutation, so the click is logged whether or not the report succeeds.
        log("click_partychat_complaint_submit", impIdsRef.current[0] ?? null, report);
        return mutateAsync(report);
      }}
    />
  );
}
