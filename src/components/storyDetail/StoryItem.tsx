/*
 * Draws one story of a series as a portrait cover that opens the story's page. The card of the
 * story already on screen shows a toast instead, so the reader doesn't stack the same page on
 * itself. In both cases the press is first reported to the parent, whose answer becomes the funnel
 * id.
 */
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { useToast } from "@/components/common/popups/useToast";
import type { SeriesStoryItem } from "@/features/series/records";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type Props = {
  /**
   * The name is optional here and serves as the spoken label, as the card shows no text of its
   * own.
   */
  story: Pick<SeriesStoryItem, "_id" | "profileImage" | "portraitImage"> & { name?: string };
  currentStoryId: string;
  /** Counts the press; returns the impression that the card was seen with. */
  onPressTrack?: () => string | undefined;
};

/**
 * With the height of 144 this makes a 2:3 cover; both also go to the thumbnail, which must fill
 * the card.
 */
const WIDTH = 96;
const HEIGHT = 144;

const styles = StyleSheet.create({
  card: { width: WIDTH, height: HEIGHT, borderRadius: 12, borderWidth: 1, overflow: "hidden" },
});

/** A story of the same series. */
export function StoryItem({ story, currentStoryId, onPressTrack }: Props) {
  const { colors } = useColors();
  const navigation = useRootNavigation();
  const toast = useToast();
  const isHere = story._id === currentStoryId;

  function press() {
    // Runs before the check below, so a press on the current story is counted too. Without a
    // tracker, or without an impression, the funnel id is an empty string.
    const funnelId = onPressTrack?.() ?? "";
    if (isHere) toast({ title: "지금 보고있는 스토리예요" });
    else navigation.push("StoryInfoScreen", { characterId: story._id, funnelId });
  }
  return (
    <Pressable
      role="link"
      aria-label={story.name}
      aria-current={isHere ? "page" : undefined}
      onPress={press}
      style={[styles.card, { borderColor: colors.border }]}
    >
      <PortraitThumbnail
        profileImage={story.profileImage}
        portraitImage={story.portraitImage}
        width={WIDTH}
        height={HEIGHT}
        recyclingKey={story._id}
      />
    </Pressable>
  );
}
