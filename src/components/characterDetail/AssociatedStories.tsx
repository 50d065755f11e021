/*
 * Lays out stories as a horizontal strip of cards under a heading. The list reports cards that
 * come into view, and each card reports presses; both go to one hook, which gets the heading as
 * its argument. Story and index travel together, except for a press on the creator, which needs
 * the story alone.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { ImpressionFlatList } from "@/components/common/impressions/ImpressionFlatList";
import type { Story } from "@/features/content/records";
import { AssociatedStoryCard } from "./AssociatedStoryCard";
import { useAssociatedStoryPress } from "./useAssociatedStoryPress";

type Props = {
  /**
   * The _id serves as the list key, so it must be unique within the array.
   */
  data: Story[];
  /**
   * Applied to the list and not to the section, after the list's own style, so it can override
   * flexGrow.
   */
  style?: StyleProp<ViewStyle>;
  /** Cards count as seen only while the section itself is in view. */
  isVisible?: boolean;
};

/**
 * Used both as the visible heading and as the hook's argument, so a change of wording reaches
 * both.
 */
const TITLE = "이 캐릭터가 등장하는 스토리";

const styles = StyleSheet.create({
  section: { gap: 16 },
  title: { paddingHorizontal: 20 },
  list: { flexGrow: 0 },
  strip: { gap: 12, paddingHorizontal: 20 },
});

/** The stories in which a character appears. */
export function AssociatedStories({ data, style, isVisible = true }: Props) {
  // Impressions carry the zero-based index and the list's impression id; presses carry no such id.
  const { onImpression, onPressCard, onPressCreator } = useAssociatedStoryPress(TITLE);
  return (
    <View style={styles.section}>
      <Typo size="lg" leading="none" weight="semibold" role="heading" style={styles.title}>
        {TITLE}
      </Typo>
      <ImpressionFlatList
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        style={[styles.list, style]}
        contentContainerStyle={styles.strip}
        data={data}
        keyExtractor={({ _id }) => _id}
        trackingEnable={isVisible}
        onItemImpression={({ item, index, impId }) => onImpression({ story: item, index }, impId)}
        renderItem={({ item, index }) => (
          <AssociatedStoryCard
            story={item}
            index={index}
            onPress={() => onPressCard({ story: item, index })}
            onPressCreator={() => onPressCreator(item)}
          />
        )}
      />
    </View>
  );
}
