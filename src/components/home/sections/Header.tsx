/*
 * Lays out a section's title and tags on the left and an optional arrow on the right. Presses go
 * to the parent: a tag reports its name, the arrow just that it was pressed.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { HOME_SECTION_HEADER_HEIGHT, PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { HeaderTagItem } from "./HeaderTagItem";

type Props = {
  title?: string;
  tags?: string[];
  /**
   * True by default, but not enough by itself: the arrow also needs `onPressMore`. Passing false
   * hides it even when there is a handler.
   */
  hasMore?: boolean;
  /** The side margin. */
  inset?: number;
  onPressTag?: (name: string) => void;
  onPressMore?: () => void;
};

/**
 * The fixed height keeps the header the same size with or without tags. `start` takes all the
 * space the arrow leaves; within it title and tags may both shrink, and tags that don't fit are
 * cut off.
 */
const styles = StyleSheet.create({
  row: {
    height: HOME_SECTION_HEADER_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 8,
  },
  start: { flex: 1, flexDirection: "row", alignItems: "center", gap: 8 },
  title: { flexShrink: 1 },
  tags: { flexShrink: 1, flexDirection: "row", gap: 4, overflow: "hidden" },
});

/** What a home section is about, and the way to all of it. */
export function Header({
  title,
  tags,
  hasMore = true,
  inset = PADDING_HORIZONTAL,
  onPressTag,
  onPressMore,
}: Props) {
  return (
    <View style={[styles.row, { paddingHorizontal: inset }]}>
      <View style={styles.start}>
        <Typo size="lg" weight="semibold" numberOfLines={1} role="heading" style={styles.title}>
          {title}
        </Typo>
        {tags && (
          <View style={styles.tags}>
            {tags.map((name) => (
              <HeaderTagItem key={`${title}-${name}`} name={name} onPressTag={onPressTag} />
            ))}
          </View>
        )}
      </View>
      {hasMore && onPressMore && (
        <ThemedIcon.Pressable
          role="link"
          aria-label={`${title} 더 보기`}
          hitSlop={10}
          onPress={onPressMore}
          width={20}
          height={20}
          color="lineGray2"
        >
          <ChevronRight />
        </ThemedIcon.Pressable>
      )}
    </View>
  );
}
