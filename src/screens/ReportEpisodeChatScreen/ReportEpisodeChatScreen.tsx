/*
 * Shows the report form for a story, which the route passes under the param name `character`. A
 * submit logs the story's properties along with the chosen reason, then runs the "report" user
 * action and gives its promise to the form.
 */
import { ReportForm } from "@/components/reports/ReportForm";
import { getIsOwner, joinCategories } from "@/features/cards/cardEvents";
import type { Story } from "@/features/content/records";
import { useMutateStoryUserActions } from "@/features/userActions/userActions";
import { Analytics } from "@/services/analytics/Analytics";
import { UploadServiceType } from "@/services/imageUpload";
import { useRootRoute } from "@/services/navigation/useRootRoute";

type Props = { character: Story; screenName: string };

/**
 * The prop is renamed at once because it holds a `Story`; the event's `character_` fields below
 * are filled from that story too.
 */
function ReportEpisodeChat({ character: story, screenName }: Props) {
  const { mutateAsync } = useMutateStoryUserActions();
  return (
    <ReportForm
      title="스토리 신고"
      uploadType={UploadServiceType.STORY_REPORT}
      onSubmit={(reportData) => {
        // Comes before the mutation, so a report that fails is still logged as a submit. Genre and
        // target are optional, and are logged as undefined when the story has none.
        Analytics.logEvent("click_character_complain_submit_btn", {
          character_category: joinCategories(story),
          character_genre: story.genre?.name,
          character_id: story._id,
          character_name: story.name,
          character_target: story.target?.name,
          creator_name: story.creator.nickname,
          feature_name: "character",
          is_adult: story.isAdult,
          is_owner: getIsOwner(story),
          report_contents: reportData.reportReason,
          screen_name: screenName,
          service_detail: "chat",
        });
        // The form gets this promise, so a failed mutation reaches it as a rejection.
        return mutateAsync({ action: "report", storyId: story._id, reportData });
      }}
    />
  );
}

export default function ReportEpisodeChatScreen() {
  const { name, params } = useRootRoute<"ReportEpisodeChatScreen">();
  return <ReportEpisodeChat character={params.character} screenName={name} />;
}
