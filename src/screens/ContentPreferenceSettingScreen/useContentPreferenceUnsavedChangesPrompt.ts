/*
 * Wraps the save dialog for unsaved changes and turns its result into one of four answers. The
 * save itself runs here, through the function passed in, and its boolean decides between "saved"
 * and "saveFailed".
 */
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { ContentPreferenceAnalytics } from "@/features/storyTaste/ContentPreferenceAnalytics";

type Answer = "saved" | "saveFailed" | "discarded" | "dismissed";
type Options = { saveContentPreferenceSettings: () => Promise<boolean> };

/** Asks what to do with a taste that was changed and not saved. */
export function useContentPreferenceUnsavedChangesPrompt({ saveContentPreferenceSettings }: Options) {
  async function confirmUnsavedChanges(): Promise<Answer> {
    const { createImpressionId, logSaveModalButtonClick, logSaveModalImpression } =
      ContentPreferenceAnalytics;
    logSaveModalImpression(createImpressionId());
    const answer = await showDialog({
      title: "취향 설정을 저장할까요?",
      description: "그냥 나가면 변경된 설정은 저장되지 않아요",
      primaryLabel: "저장",
      secondaryLabel: "취소",
    });
    if (answer === "primary") {
      logSaveModalButtonClick("save");
      return (await saveContentPreferenceSettings()) ? "saved" : "saveFailed";
    }
    // Neither button was pressed, so no click is logged and the caller can tell this apart from
    // giving up the changes.
    if (answer !== "secondary") return "dismissed";
    logSaveModalButtonClick("cancel");
    return "discarded";
  }
  return { confirmUnsavedChanges };
}
