/*
 * Shows the stories of a series as a strip of cards that scrolls sideways, under a header that
 * leads to the series page. Stories are fetched by the series id, and nothing is drawn until at
 * least one has come. A card that comes into view is logged and its impression id is kept under
 * the story's id; a later press looks that id up, logs it with the click and hands it to the card,
 * which passes it on as the funnel id.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { StyleSheet, View } from "react-native";
import { IconButton } from "@/components/common/design/IconButton";
import type { IconComponent } from "@/components/common/design/icon/IconComponent";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ImpressionFlatList } from "@/components/common/impressions/ImpressionFlatList";
import { Divider } from "@/components/home/spacers";
import type { SeriesReference } from "@/features/content/records";
import { useGetStorySeriesStories } from "@/features/series/queries";
import type { SeriesStoryItem } from "@/features/series/records";
import { Analytics, deriveCharacterType } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { StoryItem } from "./StoryItem";

type Props = {
  /**
   * Null or undefined when the story belongs to no series; the section is then left out.
   */
  series?: SeriesReference | null;
  /**
   * The story whose page this is. It marks the matching card and is the story named when the
   * series page is opened, while card events name the card's own story.
   */
  storyId: string;
  storyName: string;
  /** Cards count as seen only while the section itself is in view. */
  isVisible?: boolean;
};

const styles = StyleSheet.create({
  section: { gap: 16 },
  header: { flexDirection: "row", alignItems: "center", gap: 4, paddingHorizontal: 20 },
  list: { flexGrow: 0 },
  strip: { alignItems: "center", gap: 8, paddingHorizontal: 20 },
  next: { marginLeft: 4 },
});

/** The series that a story belongs to. */
export function SeriesSection({ series, storyId, storyName, isVisible = true }: Props) {
  const navigation = useRootNavigation();
  const { addImpression, getImpId } = useImpressionTracker();
  // Called even without a series, because hooks must run in the same order on each render; the
  // early return has to stay below them.
  const { data } = useGetStorySeriesStories({ seriesId: series?._id });
  // Covers three cases at once: no series, data that hasn't come, and an empty list, whose length
  // 0 counts as false.
  if (!series || !data?.stories.length) return null;

  // Shared by the card events and the events for opening the series, so these can't differ in how
  // they name it.
  const place = { series_id: series._id, series_name: series.name, service_detail: "home" };
  // Builds the same properties for seeing a card and for pressing it, so the two can be matched.
  // The rank counts from 1: the card at index 0 is sent as rank 1.
  const getProperties = (story: SeriesStoryItem, index: number, impId?: string) => ({
    ...place,
    character_id: story._id,
    character_name: story.name,
    character_type: deriveCharacterType(story),
    feature_name: "character",
    imp_id: impId,
    is_for_funnel: true,
    rank: index + 1,
  });
  // The button tells the two ways in apart: the header, or the arrow after the last card.
  function openSeries(button: "header" | "card_next") {
    // TypeScript doesn't carry the narrowing from the early return into a hoisted function, so
    // series is checked again here.
    if (!series) return;
    Analytics.logEvent("click_series_character_page_move_btn", {
      ...place,
      btn_type: button,
      character_id: storyId,
      character_name: storyName,
      feature_name: "character",
    });
    navigation.navigate("StorySeriesDetailScreen", { seriesId: series._id });
  }

  // The arrow at the end shows when the answer has a next cursor, that is, when there are more
  // stories than were loaded. It opens the series page instead of loading more into the strip.
  return (
    <View style={styles.section}>
      <Divider />
      <Pressable
        accessibilityRole="link"
        accessibilityLabel={`시리즈 ${series.name}`}
        onPress={() => openSeries("header")}
        style={styles.header}
      >
        <Typo size="lg" weight="semibold">
          시리즈
        </Typo>
        <ThemedIcon width={20}>
          <ChevronRight />
        </ThemedIcon>
      </Pressable>
      <ImpressionFlatList
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.strip}
        data={data.stories}
        keyExtractor={({ _id }) => _id}
        trackingEnable={isVisible}
        onItemImpression={({ item, index, impId }) => {
          Analytics.logEvent("imp_character_card", getProperties(item, index, impId));
          // Stored under the story's id, where the press handler below looks it up.
          addImpression(item._id, impId);
        }}
        renderItem={({ item, index }) => (
          <StoryItem
            story={item}
            currentStoryId={storyId}
            onPressTrack={() => {
              // The id may be missing if no impression was noted for the card; StoryItem then uses
              // an empty string as the funnel id.
              const impId = getImpId(item._id);
              Analytics.logEvent("click_character_card", getProperties(item, index, impId));
              return impId;
            }}
          />
        )}
        ListFooterComponent={
          data.nextCursor ? (
            <View style={styles.next}>
              <IconButton
                icon={ChevronRight as IconComponent}
                variant="outline"
                size="medium"
                accessibilityLabel="시리즈 전체 보기"
                onPress={() => openSeries("card_next")}
              />
            </View>
          ) : null
        }
      />
    </View>
  );
}
