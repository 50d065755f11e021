/*
 * Shows the report form for a character taken from the route's params. A submit logs the event and
 * then runs the "report" user action, whose promise goes back to the form. The route's name
 * travels down as `screenName`, so the event tells which screen sent it.
 */
import { ReportForm } from "@/components/reports/ReportForm";
import { getIsOwner } from "@/features/cards/cardEvents";
import type { Character } from "@/features/content/records";
import { useMutateCharacterUserActions } from "@/features/userActions/userActions";
import { Analytics } from "@/services/analytics/Analytics";
import { UploadServiceType } from "@/services/imageUpload";
import { useRootRoute } from "@/services/navigation/useRootRoute";

type Props = { character: Character; screenName: string };

function ReportCharacterChat({ character, screenName }: Props) {
  const { mutateAsync } = useMutateCharacterUserActions();
  return (
    <ReportForm
      title="캐릭터 신고"
      uploadType={UploadServiceType.CHARACTER_REPORT}
      onSubmit={(reportData) => {
        // Logged before the request starts, so the event counts submits, including those whose
        // report then fails. A character without a genre is logged with an undefined
        // `character_genre`.
        Analytics.logEvent("click_single_character_complain_submit_btn", {
          character_genre: character.genre?.name,
          character_id: character._id,
          character_name: character.name,
          character_target: character.target,
          creator_name: character.creator.nickname,
          feature_name: "character",
          is_adult: false,
          is_owner: getIsOwner(character),
          report_contents: reportData.reportReason,
          screen_name: screenName,
          service_detail: "chat",
        });
        // Returned rather than voided, so that the form receives the promise and its outcome.
        return mutateAsync({ action: "report", characterId: character._id, reportData });
      }}
    />
  );
}

export default function ReportCharacterChatScreen() {
  const { name, params } = useRootRoute<"ReportCharacterChatScreen">();
  return <ReportCharacterChat character={params.character} screenName={name} />;
}
