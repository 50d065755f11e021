/*
 * Renders a horizontal strip of the stories in a series, with links to the page of the whole
 * series. Each card that comes into view is logged and its impression id is remembered under the
 * story's id. A later press looks that id up, logs the click with it and passes it to the next
 * story page as `funnelId`, which ties the visit to the card that led there. Without a series or
 * loaded stories nothing is rendered.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { IconButton } from "@/components/common/design/IconButton";
import { Pressable } from "@/components/common/design/Pressable";
import type { IconComponent } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { PortraitThumbnail } from "@/components/common/images/PortraitThumbnail";
import { ImpressionFlatList } from "@/components/common/impressions/ImpressionFlatList";
import { useToast } from "@/components/common/popups/useToast";
import { Divider } from "@/components/home/spacers";
import type { SeriesReference } from "@/features/content/records";
import { useGetStorySeriesStories } from "@/features/series/queries";
import type { SeriesStoryItem } from "@/features/series/records";
import { Analytics, deriveCharacterType } from "@/services/analytics/Analytics";
import { useImpressionTracker } from "@/services/analytics/impressions";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";

type StoryItemProps = {
  /**
   * `name` is optional because the card uses it only as its accessible label; the picture is drawn
   * without it.
   */
  story: Pick<SeriesStoryItem, "_id" | "profileImage" | "portraitImage"> & { name?: string };
  currentStoryId: string;
  /** Logs the press and returns the card's impression id. */
  onPressTrack?: () => string | undefined;
};

/**
 * Used for both the card and its thumbnail, so that the picture fills the rounded frame. Change
 * the two together to keep the 2:3 shape (96 to 144).
 */
const COVER_WIDTH = 96;
const COVER_HEIGHT = 144;

const storyItemStyles = StyleSheet.create({
  card: { width: COVER_WIDTH, height: COVER_HEIGHT, borderRadius: 12, borderWidth: 1, overflow: "hidden" },
});

function StoryItem({ story, currentStoryId, onPressTrack }: StoryItemProps) {
  const { colors } = useColors();
  const navigation = useRootNavigation();
  const toast = useToast();
  const isCurrent = story._id === currentStoryId;

  function press() {
    // Runs before the branch, so a press on the current story is logged too. If the tracker is
    // missing or has no impression id, the funnel id becomes an empty string.
    const funnelId = onPressTrack?.() ?? "";
    if (isCurrent) toast({ title: "지금 보고있는 스토리예요" });
    else navigation.push("StoryInfoScreen", { characterId: story._id, funnelId });
  }
  return (
    <Pressable
      role="link"
      aria-label={story.name}
      aria-current={isCurrent ? "page" : undefined}
      onPress={press}
      style={[storyItemStyles.card, { borderColor: colors.border }]}
    >
      <PortraitThumbnail
        profileImage={story.profileImage}
        portraitImage={story.portraitImage}
        width={COVER_WIDTH}
        height={COVER_HEIGHT}
        recyclingKey={story._id}
      />
    </Pressable>
  );
}

type SeriesSectionProps = {
  series?: SeriesReference | null;
  /**
   * The story whose page holds this section, not a card's story. It marks the current card and is
   * the `character_id` of the clicks that open the series.
   */
  storyId: string;
  storyName: string;
  /** Card impressions are tracked only while visible. */
  isVisible?: boolean;
};

const styles = StyleSheet.create({
  section: { gap: 16 },
  header: { flexDirection: "row", alignItems: "center", gap: 4, paddingHorizontal: 20 },
  list: { flexGrow: 0 },
  strip: { alignItems: "center", gap: 8, paddingHorizontal: 20 },
  next: { marginLeft: 4 },
});

/** Other stories of the same series. */
export function SeriesSection({ series, storyId, storyName, isVisible = true }: SeriesSectionProps) {
  const navigation = useRootNavigation();
  const { addImpression, getImpId } = useImpressionTracker();
  // Called even without a series, because hooks have to run in the same order on every render. The
  // early return must therefore stay below it.
  const { data } = useGetStorySeriesStories({ seriesId: series?._id });
  // Covers a missing series, a query without data yet and an empty list alike, so neither the
  // divider nor the header appears alone.
  if (!series || !data?.stories.length) return null;

  const seriesProperties = { series_id: series._id, series_name: series.name, service_detail: "home" };
  // Shared by the impression and the click of a card, so both events describe it identically. The
  // rank counts from one: the card at index 0 is logged as rank 1.
  const getProperties = (story: SeriesStoryItem, index: number, impId?: string) => ({
    ...seriesProperties,
    character_id: story._id,
    character_name: story.name,
    character_type: deriveCharacterType(story),
    feature_name: "character",
    imp_id: impId,
    is_for_funnel: true,
    rank: index + 1,
  });
  // Used by the header and by the arrow after the last card; `btn_type` tells the two apart in the
  // log. The arrow exists only while the loaded page has a `nextCursor`, that is, when the strip
  // doesn't hold the whole series.
  function openSeries(button: "header" | "card_next") {
    // The early return already rules this out at run time. TypeScript doesn't carry that narrowing
    // into a hoisted function declaration, so `series._id` needs the check again.
    if (!series) return;
    Analytics.logEvent("click_series_character_page_move_btn", {
      ...seriesProperties,
      btn_type: button,
      character_id: storyId,
      character_name: storyName,
      feature_name: "character",
    });
    navigation.navigate("StorySeriesDetailScreen", { seriesId: series._id });
  }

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
          // Logging and remembering use the same `impId`, which lets the later click event refer
          // to this impression.
          Analytics.logEvent("imp_character_card", getProperties(item, index, impId));
          addImpression(item._id, impId);
        }}
        renderItem={({ item, index }) => (
          <StoryItem
            story={item}
            currentStoryId={storyId}
            onPressTrack={() => {
              // Read at the moment of the press rather than while rendering, since the impression
              // may be recorded after the card was rendered.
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
