/*
 * Shows the bottom buttons of a series and hides the whole bar when there is none to show.
 * Starting the chat is handled here, while adding stories and writing fan fiction are passed up to
 * the parent.
 */
import Plus from "lucide-react-native/icons/plus";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import type { StorySeries } from "@/features/series/records";
import { useEpisodeChatNavigation } from "@/features/storyRooms/useEpisodeChatNavigation";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";

type Props = {
  series: StorySeries;
  isOwner: boolean;
  showFanficSurface: boolean;
  commonEventProps: EventProperties;
  onPressAddStory: () => void;
  onPressFanficCta: () => void;
  /** The story's draft is being made. */
  isFanficCtaPending: boolean;
};

/** What to do with a series: readers play it or write on it, its author adds to it. */
export function SeriesDetailFooter({ series, isOwner, showFanficSurface, ...props }: Props) {
  // Has to stay above the early return, so that the hook order doesn't change with the props.
  const openChat = useEpisodeChatNavigation();
  // Without a playable story, the start button is left out, and a reader without tabs sees no bar
  // at all.
  const { _id: seriesId, firstPlayableStoryId } = series;
  // With tabs the author's button stands under the stories.
  if (isOwner ? showFanficSurface : !showFanficSurface && !firstPlayableStoryId) return null;

  // The check also narrows the id to a string for openChat, although the button is rendered only
  // when there is one.
  function start() {
    if (!firstPlayableStoryId) return;
    Analytics.logEvent("click_series_character_action_btn", {
      ...props.commonEventProps,
      btn_type: "series_start",
    });
    // Names the series as the origin of the chat, for example "story-series:42" for the id "42".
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
