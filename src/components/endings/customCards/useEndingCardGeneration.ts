/*
 * Joins the button that creates an ending card to its analytics event, the confirmation and the
 * request. A tap logs the event and then calls `confirm`; once that lets it through, `generate`
 * runs, and an error from it goes to `explainRefusal`. The loading flag covers both a request
 * started here and one already recorded on the epilogue, so the button stays busy for either.
 */
import { getStoryProperties } from "@/components/endings/getStoryProperties";
import {
  getCustomEndingCardPrice,
  useCustomEndingCardStatusPolling,
  useGenerateCustomEndingCardWithLoading,
} from "@/features/collectedEndings/customCards";
import type { CustomEndingCardCostInfo, Epilogue } from "@/features/collectedEndings/records";
import type { Story } from "@/features/content/records";
import type { UserProfile } from "@/features/userProfile/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useEndingCardGenerationDialog } from "./useEndingCardGenerationDialog";
import { useExplainCardRefusal } from "./useExplainCardRefusal";

type Options = {
  character?: Story;
  costInfo: CustomEndingCardCostInfo;
  endingId?: string;
  focusedEpilogue?: Epilogue;
  storyId: string;
  userProfile?: UserProfile | null;
};

/** Has cards made in place, for the epilogue in focus. */
export function useEndingCardGeneration({
  character,
  costInfo,
  endingId,
  focusedEpilogue,
  storyId,
  userProfile,
}: Options) {
  const navigation = useRootNavigation();
  const explainRefusal = useExplainCardRefusal({ onLeave: () => navigation.goBack() });
  const { generate, generatingEpilogueId, isPending } = useGenerateCustomEndingCardWithLoading({
    focusedEpilogue,
    storyId,
    onError: explainRefusal,
  });
  // One that was begun before, perhaps on another screen.
  const { isPolling } = useCustomEndingCardStatusPolling({
    epilogueId: focusedEpilogue?._id ?? "",
    requestId: focusedEpilogue?.requestId,
  });
  const confirm = useEndingCardGenerationDialog({ onConfirm: generate });
  // With no epilogue in focus this is 0. The event sends the same number as `ending_rank` and
  // `image_gen_count`.
  const cards = focusedEpilogue?.endingCardCount ?? 0;
  // `generatingEpilogueId` is checked for undefined before it is compared: with nothing generating
  // and no epilogue in focus, both sides would be undefined and the button would look busy.
  return {
    handlePressCreate() {
      // Logged before the confirmation, so taps that end in a cancel or a low balance are counted
      // too.
      Analytics.logEvent("click_story_create_ending_image", {
        ...getStoryProperties(character, userProfile?.zorliUid),
        ending_grade: focusedEpilogue?.rarity,
        ending_id: endingId,
        ending_name: focusedEpilogue?.title,
        ending_rank: cards,
        image_gen_count: cards,
        is_free: getCustomEndingCardPrice(costInfo) === 0,
      });
      confirm();
    },
    isCreateLoading:
      isPending ||
      isPolling ||
      (generatingEpilogueId !== undefined && generatingEpilogueId === focusedEpilogue?._id),
    isRegenerate: cards > 1,
  };
}
