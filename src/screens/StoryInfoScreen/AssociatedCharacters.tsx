/*
 * Shows a story's characters as a strip of cards that scrolls sideways. The section fetches them
 * by storyId and hands each one to a card, which opens that character's page and logs the click.
 * The section renders nothing unless there is at least one character, so the divider and heading
 * never stand alone.
 */
import { useQuery } from "@tanstack/react-query";
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { Divider } from "@/components/home/spacers";
import type { Character } from "@/features/content/records";
import { storyQueryKeys } from "@/features/content/storyQueries";
import { renderSidewaysScroll } from "@/platform/renderSidewaysScroll";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { useRootRoute } from "@/services/navigation/useRootRoute";

type CharacterItemProps = {
  /**
   * Picks just the fields the card reads, so other objects with these four fields fit too.
   */
  character: Pick<Character, "_id" | "name" | "simpleDescription" | "profileImage">;
};

/**
 * Sets both the card width and the image slot, so the texts wrap at the edge of the image.
 */
const IMAGE_SIZE = 160;

/**
 * The slot holds layout at 160 while the image inside is drawn at 162; the extra 2 equals its
 * border of 1 on both sides.
 */
const characterItemStyles = StyleSheet.create({
  card: { width: IMAGE_SIZE, gap: 10 },
  slot: { width: IMAGE_SIZE, height: IMAGE_SIZE },
  texts: { gap: 8 },
});

function CharacterItem({ character }: CharacterItemProps) {
  const { _id, name, simpleDescription, profileImage } = character;
  const navigation = useRootNavigation();
  // The route name is logged as screen_name, so the event follows whichever screen shows the card.
  const { name: screenName } = useRootRoute();
  function press() {
    // push adds a new screen to the stack even if a character page is already open below.
    navigation.push("CharacterInfoScreen", { characterId: _id, funnelId: "undefined" });
    Analytics.logEvent("click_single_character_card", {
      character_id: _id,
      character_name: name,
      feature_name: "single_character",
      screen_name: screenName,
      service_detail: "chat",
    });
  }
  return (
    <Pressable accessibilityRole="link" onPress={press} style={characterItemStyles.card}>
      <View style={characterItemStyles.slot}>
        <Image
          uri={profileImage?.w600}
          width={IMAGE_SIZE + 2}
          height={IMAGE_SIZE + 2}
          borderWidth={1}
          borderRadius={12}
        />
      </View>
      <View style={characterItemStyles.texts}>
        <Typo weight="semibold" numberOfLines={1}>
          {name}
        </Typo>
        <Typo size="sm" weight="medium" fontColor="lineGray2" numberOfLines={2}>
          {simpleDescription}
        </Typo>
      </View>
    </Pressable>
  );
}

/**
 * style is applied to the scrolling list, after its own style, and not to the section around it.
 */
type AssociatedCharactersProps = { storyId: string; style?: StyleProp<ViewStyle> };

const styles = StyleSheet.create({
  section: { gap: 16 },
  title: { paddingHorizontal: 20 },
  list: { flexGrow: 0 },
  strip: { gap: 8, paddingHorizontal: 20 },
});

/** Characters of the story that also have one-to-one chats. */
export function AssociatedCharacters({ storyId, style }: AssociatedCharactersProps) {
  const { data } = useQuery(storyQueryKeys.getAssociatedCharacters(storyId));
  // Covers loading, a failed first load and an empty list alike.
  if (!data?.characters?.length) return null;
  return (
    <View style={styles.section}>
      <Divider />
      <Typo size="lg" weight="semibold" role="heading" style={styles.title}>
        등장 캐릭터
      </Typo>
      <FlatList
        horizontal
        nestedScrollEnabled
        renderScrollComponent={renderSidewaysScroll}
        showsHorizontalScrollIndicator={false}
        style={[styles.list, style]}
        contentContainerStyle={styles.strip}
        data={data.characters}
        keyExtractor={({ _id }) => _id}
        renderItem={({ item }) => <CharacterItem character={item} />}
      />
    </View>
  );
}
