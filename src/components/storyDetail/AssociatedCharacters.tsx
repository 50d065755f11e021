/*
 * Loads a story's characters and shows them as a titled row that scrolls sideways. The query is
 * keyed through the story, so its result is shared with other users of the same query options.
 */
import { useQuery } from "@tanstack/react-query";
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { Divider } from "@/components/home/spacers";
import { storyQueryKeys } from "@/features/content/storyQueries";
import { renderSidewaysScroll } from "@/platform/renderSidewaysScroll";
import { CharacterItem } from "./CharacterItem";

/**
 * The style goes to the scrolling list, not to the section around it.
 */
type Props = { storyId: string; style?: StyleProp<ViewStyle> };

const styles = StyleSheet.create({
  section: { gap: 16 },
  title: { paddingHorizontal: 20 },
  list: { flexGrow: 0 },
  strip: { gap: 8, paddingHorizontal: 20 },
});

/** Who appears in a story. Each can be talked to alone. */
export function AssociatedCharacters({ storyId, style }: Props) {
  const { data } = useQuery(storyQueryKeys.getAssociatedCharacters(storyId));
  // Covers loading, a failed first load and an empty list alike, so the divider and title never
  // stand above nothing.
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
