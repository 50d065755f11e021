import { useCreateFanficTempStory } from "@/features/series/mutations";
import { useGateAction } from "@/features/session/useGateAction";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

/** Begins a story of the reader's own on a series, and opens it in the builder. */
export function useStartFanfic(seriesId: string) {
  const navigation = useRootNavigation();
  const { gateAction } = useGateAction();
  const { mutateAsync, isPending } = useCreateFanficTempStory();
  const startFanfic = gateAction(async () => {
    if (isPending) return;
    Analytics.logEvent("click_series_fanfic_create_btn", {
      feature_name: "character",
      series_id: seriesId,
      service_detail: "series",
    });
    // The mutation tells of a failure.
    const storyId = await mutateAsync().catch(() => undefined);
    if (!storyId) return;
    navigation.navigate("CharacterBuilderScreen", {
      config: { type: "create", target: CONTENT_CATEGORY.STORY, mode: "fanfic", seriesId, storyId },
    });
  });
  return { startFanfic, isPending };
}
