/*
 * Shows the bottom buttons of a series, chosen by ownership, by whether tabs are shown and by
 * whether a story can be played. The footer starts the chat itself but leaves adding stories and
 * fan fiction to its parent. The hook at the end supplies the fan fiction handler and the pending
 * flag that a parent can pass back in as props.
 */
import Plus from "lucide-react-native/icons/plus";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { useCreateFanficTempStory } from "@/features/series/mutations";
import type { StorySeries } from "@/features/series/records";
import { useGateAction } from "@/features/session/useGateAction";
import { useEpisodeChatNavigation } from "@/features/storyChat/useEpisodeChatNavigation";
import { CONTENT_CATEGORY } from "@/lib/contentCategory";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Props = {
  series: StorySeries;
  isOwner: boolean;
  showFanficSurface: boolean;
  commonEventProps: EventProperties;
  onPressAddStory: () => void;
  onPressFanficCta: () => void;
  /**
   * While true, the fan fiction button shows its loading state and ignores presses.
   */
  isFanficCtaPending: boolean;
};

/** Bottom buttons of a series: play it or write fan fiction, or add stories as its owner. */
export function SeriesDetailFooter({ series, isOwner, showFanficSurface, ...props }: Props) {
  // Called before the early return below, since hooks must run in the same order on each render.
  const openChat = useEpisodeChatNavigation();
  // A reader with tabs still gets the fan fiction button when firstPlayableStoryId is missing; a
  // reader without tabs then gets no footer.
  const { _id: seriesId, firstPlayableStoryId } = series;
  // With tabs, the owner's button is below the list of stories.
  if (isOwner ? showFanficSurface : !showFanficSurface && !firstPlayableStoryId) return null;

  function start() {
    if (!firstPlayableStoryId) return;
    Analytics.logEvent("click_series_character_action_btn", {
      ...props.commonEventProps,
      btn_type: "series_start",
    });
    // The funnel id carries the source series: a seriesId of "abc" gives "story-series:abc".
    openChat({ characterId: firstPlayableStoryId, funnelId: `story-series:${seriesId}` });
  }
  return (
    <HStack gap={8} ph={SCREEN_PADDING_HORIZONTAL} pv={12} bgColor="background">
      {isOwner && (
        <Button
          flex={1}
          variant="outline"
          leftIcon={Plus}
          label="작품 추가"
          onPress={props.onPressAddStory}
        />
      )}
      {!isOwner && showFanficSurface && (
        <Button
          flex={1}
          variant="secondary"
          label="2차 창작하기"
          loading={props.isFanficCtaPending}
          disabled={props.isFanficCtaPending}
          onPress={props.onPressFanficCta}
        />
      )}
      {!isOwner && firstPlayableStoryId && <Button flex={1} label="시리즈 시작하기" onPress={start} />}
    </HStack>
  );
}

/** Creates a fan fiction draft and opens it in the builder. */
export function useStartFanfic(seriesId: string) {
  const navigation = useRootNavigation();
  const { gateAction } = useGateAction();
  const { mutateAsync, isPending } = useCreateFanficTempStory();
  // The click event is inside the gated action and not in an onAttempt callback, so it is sent
  // only if the gate runs the action.
  const startFanfic = gateAction(async () => {
    // A press while a draft is being created is dropped before it is logged.
    if (isPending) return;
    Analytics.logEvent("click_series_fanfic_create_btn", {
      feature_name: "character",
      series_id: seriesId,
      service_detail: "series",
    });
    // The mutation shows the error.
    const storyId = await mutateAsync().catch(() => undefined);
    // A failed creation ends here as undefined, so the user stays on the series page.
    if (!storyId) return;
    navigation.navigate("CharacterBuilderScreen", {
      config: { type: "create", target: CONTENT_CATEGORY.STORY, mode: "fanfic", seriesId, storyId },
    });
  });
  return { startFanfic, isPending };
}
