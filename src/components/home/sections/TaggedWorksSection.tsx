/*
 * Shows a titled row of image tiles, one per tag, that scrolls sideways. A press hands the whole
 * tag to onPressTag, so the parent decides where it leads.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { CommonImage } from "@/components/common/images/CommonImage";
import {
  HOME_IMAGE_ASPECT_RATIO,
  HOME_IMAGE_WIDTH,
  PADDING_HORIZONTAL,
  SEPARATOR_WIDTH,
} from "@/components/common/layouts/measures";
import { EmptyBlock } from "@/components/home/EmptyBlock";
import type { ContentTag } from "@/features/home/records";
import { Header } from "./Header";

type Props = { tags?: ContentTag[]; onPressTag?: (tag: ContentTag) => void };

const styles = StyleSheet.create({
  section: { marginTop: 24, gap: 8 },
  content: { paddingLeft: PADDING_HORIZONTAL, paddingRight: PADDING_HORIZONTAL },
});

/**
 * Lives at module level to keep one identity; a new function per render would remount the gaps.
 */
const Separator = () => <EmptyBlock width={SEPARATOR_WIDTH} />;

/** Tiles that lead to the works with one tag. */
export function TaggedWorksSection({ tags, onPressTag }: Props) {
  // Returns before the header, so a missing or empty list leaves no heading behind. Array.isArray
  // also covers null or another shape at run time.
  if (!Array.isArray(tags) || tags.length === 0) return null;
  // Keys join _id and index, so a repeated tag causes no clash. The label, such as #name, gives
  // screen readers a text for the picture.
  return (
    <View style={styles.section}>
      <Header title="태그별 작품 모아보기" />
      <FlatList
        horizontal
        contentContainerStyle={styles.content}
        data={tags}
        keyExtractor={({ _id }, index) => `tag-${_id}-${index}`}
        renderItem={({ item }) => (
          <CommonImage
            uri={item.imageUrl}
            width={HOME_IMAGE_WIDTH}
            useFixedAspectRatio
            defaultAspectRatio={HOME_IMAGE_ASPECT_RATIO}
            borderRadius={12}
            noAnimation
            accessibilityLabel={`#${item.name}`}
            onPress={() => onPressTag?.(item)}
          />
        )}
        ItemSeparatorComponent={Separator}
        showsHorizontalScrollIndicator={false}
      />
    </View>
  );
}
