/*
 * Draws one pressable tab per value of CONTENT_CATEGORY, in the order Object.values gives them.
 * The component holds no state: chatTab decides which tab looks selected, and a press just hands
 * the tab to onPress, so the highlight moves once the parent passes a new chatTab.
 */
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { View as Box } from "@/components/common/design/View";
import { CONTENT_CATEGORY, type ContentCategory, getContentCategoryLabel } from "@/lib/contentCategory";

/**
 * Absolute placement keeps the dot out of the row's layout, so a label does not shift when its dot
 * appears or goes. The negative right offset hangs it just past the label.
 */
const styles = StyleSheet.create({ dot: { position: "absolute", top: 0, right: -7 } });

type Props = {
  chatTab: ContentCategory;
  onPress: (tab: ContentCategory) => void;
  /**
   * Asked for each tab on every render; leaving it out shows no dots.
   */
  hasRedDot?: (tab: ContentCategory) => boolean;
};

/** Tabs for stories and characters. */
export const ChatTab = ({ chatTab, onPress, hasRedDot }: Props) => (
  <HStack gap={12} alignItems="center" role="tablist">
    {Object.values(CONTENT_CATEGORY).map((tab) => {
      const isSelected = tab === chatTab;
      return (
        <Pressable key={tab} role="tab" aria-selected={isSelected} hitSlop={6} onPress={() => onPress(tab)}>
          <Typo
            size="xl"
            weight={isSelected ? "bold" : "semibold"}
            fontColor={isSelected ? "primary" : "lineGray3"}
          >
            {getContentCategoryLabel(tab)}
          </Typo>
          {hasRedDot?.(tab) ? (
            <View role="img" aria-label="새 메시지" style={styles.dot}>
              <Box width={5} height={5} rounded={5} bg="brand" />
            </View>
          ) : null}
        </Pressable>
      );
    })}
  </HStack>
);
