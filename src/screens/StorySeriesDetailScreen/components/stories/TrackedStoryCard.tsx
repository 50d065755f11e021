/*
 * Wraps a story card so that seeing it and pressing it are both logged with the same story and
 * list details. The impression's id is stored in the tracker shared by the list and looked up on a
 * press, which ties the click to the view before it.
 */
import { ImpressionTrackingView } from "@/components/common/impressions/ImpressionTrackingView";
import type { SeriesStoryItem } from "@/features/series/records";
import { Analytics, type EventProperties } from "@/services/analytics/Analytics";
import type { useImpressionTracker } from "@/services/analytics/impressions";
import { SeriesStoryCard } from "./SeriesStoryCard";

type Props = {
  story: SeriesStoryItem;
  cardWidth: number;
  cardHeight: number;
  isFanfic?: boolean;
  tracker: ReturnType<typeof useImpressionTracker>;
  /** Of the list and the card's place in it. */
  eventProps: EventProperties;
  onPressStory: (story: SeriesStoryItem, impId?: string) => void;
};

/**
 * In milliseconds; handed to the tracking view as its viewTime.
 */
const VIEW_MS = 1000;

/** A card that is counted when it has been seen, and when it is pressed. */
export function TrackedStoryCard({ story, tracker, eventProps, onPressStory, ...card }: Props) {
  const log = (name: string, impId?: string) =>
    Analytics.logEvent(name, {
      ...eventProps,
      character_id: story._id,
      character_name: story.name,
      imp_id: impId,
      is_for_funnel: true,
      is_public: story.visibility === "public",
    });
  // The id is looked up once, so the click event and the caller's onPressStory carry the same one.
  function press() {
    const impId = tracker.getImpId(story._id);
    log("click_character_card", impId);
    onPressStory(story, impId);
  }
  return (
    <ImpressionTrackingView
      viewTime={VIEW_MS}
      onChange={(inView, impId) => {
        // Leaving the view, or a change that brings no impression id, is neither logged nor
        // stored.
        if (!inView || !impId) return;
        log("imp_character_card", impId);
        tracker.addImpression(story._id, impId);
      }}
    >
      <SeriesStoryCard {...card} story={story} onPress={press} />
    </ImpressionTrackingView>
  );
}
