/*
 * Holds the state and actions behind the taste setting page. Fetched tags become the categories
 * and the initial selection, which feed the selection hook; its selection state goes to the save
 * hook, and the save function goes to the prompt. All of it is returned as one object for the
 * page. Unsaved changes are caught on two paths that share one prompt: the guard for leaving, and
 * passWithChanges for opening another page.
 */
import { useEffect, useEffectEvent, useMemo } from "react";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { useToast } from "@/components/common/popups/useToast";
import {
  CONTENT_PREFERENCE_ENTRY_POINT,
  ContentPreferenceAnalytics,
  type ContentPreferenceEntryPoint,
} from "@/features/storyTaste/ContentPreferenceAnalytics";
import { useGetStoryTasteTags } from "@/features/storyTaste/queries";
import {
  getSelectedTagCodesFromStoryTasteTags,
  MAX_SELECTED_CHIPS,
  mapStoryTasteTagsToPreferenceCategories,
  useContentPreferenceSelection,
} from "@/features/storyTaste/useContentPreferenceSelection";
import { useSaveContentPreferenceSettings } from "@/features/storyTaste/useSaveContentPreferenceSettings";
import { useRootRoute } from "@/services/navigation/useRootRoute";

/**
 * The first and third let the user go on; the other two keep them on the page.
 */
type Answer = "saved" | "saveFailed" | "discarded" | "dismissed";
type Options = { saveContentPreferenceSettings: () => Promise<boolean> };

/** Asks whether to save, discard or keep editing. */
function useContentPreferenceUnsavedChangesPrompt({ saveContentPreferenceSettings }: Options) {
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
      // The save is finished before the answer is returned, so the caller does not have to start
      // one.
      return (await saveContentPreferenceSettings()) ? "saved" : "saveFailed";
    }
    // Closing the dialog without either button ends here, and no button click is logged.
    if (answer !== "secondary") return "dismissed";
    // The secondary button reads as cancel but means leaving without saving, hence "discarded".
    logSaveModalButtonClick("cancel");
    return "discarded";
  }
  return { confirmUnsavedChanges };
}

/** Selection of the keywords, with a warning about unsaved changes. */
export function useContentPreferenceEditor() {
  const entryPoint = useRootRoute<"ContentPreferenceSettingScreen">().params?.entryPoint;
  const toast = useToast();
  const { tags, isFetching, hasFailed, retry } = useGetStoryTasteTags({ ignoreCacheBeforeMountFetch: true });
  // Memoised so that the selection hook gets the same categories and initial ids for as long as
  // tags is the same array.
  const categories = useMemo(() => mapStoryTasteTagsToPreferenceCategories(tags), [tags]);
  const initialSelectedIds = useMemo(() => getSelectedTagCodesFromStoryTasteTags(tags), [tags]);
  const { actions, editorState, selectionState } = useContentPreferenceSelection({
    categories,
    initialSelectedIds,
  });
  const { isSaving, saveContentPreferenceSettings } = useSaveContentPreferenceSettings(selectionState);
  const { confirmUnsavedChanges } = useContentPreferenceUnsavedChangesPrompt({
    saveContentPreferenceSettings,
  });

  // An effect event reads the entry point without becoming a dependency, so the effect below runs
  // on mount only. Without an entry point in the route, the personal setting one is logged.
  const logView = useEffectEvent(() =>
    ContentPreferenceAnalytics.logViewPage(
      (entryPoint as ContentPreferenceEntryPoint | undefined) ??
        CONTENT_PREFERENCE_ENTRY_POINT.PERSONAL_SETTING,
    ),
  );
  useEffect(() => logView(), []);

  useLeaveGuard({
    isOn: selectionState.hasChanges,
    // True only if the changes were saved or given up; a failed save or a dismissed dialog gives
    // false.
    ask: async () => ["saved", "discarded"].includes(await confirmUnsavedChanges()),
    isSaving,
    lets: ["POP"],
  });

  return {
    categories,
    ...editorState,
    ...selectionState,
    isLoading: isFetching && !tags.length,
    hasFailed,
    retry,
    isSaving,
    onChangeCategory: actions.setActiveCategoryKey,
    onRemoveChip: actions.removeChip,
    onToggleChip(id: string) {
      // Only a refusal because of the limit needs the toast and its log entry.
      if (actions.toggleChip(id) !== "limitExceeded") return;
      toast({ title: `키워드는 ${MAX_SELECTED_CHIPS}개까지 고를 수 있어요` });
      const { createImpressionId, logKeywordLimitToastImpression } = ContentPreferenceAnalytics;
      logKeywordLimitToastImpression(createImpressionId());
    },
    onReset() {
      ContentPreferenceAnalytics.logActionButtonClick({ btnType: "reset" });
      actions.reset();
    },
    async onSave() {
      // Copied before the save starts. If a and b are being saved and the user adds c meanwhile,
      // only a and b are committed.
      const ids = [...editorState.selectedIds];
      ContentPreferenceAnalytics.logActionButtonClick({
        btnType: "save",
        keywordList: selectionState.selectedTagCodes,
      });
      // Only commit what was saved: the user may have changed the selection meanwhile.
      if (await saveContentPreferenceSettings()) actions.commitSelection(ids);
    },
    /** Opens another page after asking about unsaved changes. */
    async passWithChanges(open: () => void) {
      // With nothing changed there is no dialog, and the answer counts as "discarded", so open
      // runs straight away.
      const answer = selectionState.hasChanges ? await confirmUnsavedChanges() : "discarded";
      if (answer === "saved") actions.commitSelection();
      if (answer === "saved" || answer === "discarded") open();
    },
  };
}
