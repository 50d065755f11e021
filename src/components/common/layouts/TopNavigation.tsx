/*
 * Draws a bar with a left group, a centred title and a right group. The title sits in a layer that
 * covers the bar, so its place doesn't depend on the width of either group. The right group
 * reports its width after layout, and that width becomes the title's margin on both sides, which
 * keeps a long title clear of the icons and still centred.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import { type ReactNode, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { hitSlop, layout, TOP_NAVIGATION_HEIGHT } from "./layout";

type Props = {
  LeftElement?: ReactNode;
  CenterElement?: ReactNode;
  RightElement?: ReactNode;
  /**
   * An empty string renders no title.
   */
  title?: string;
  /**
   * Without it the title is plain text and not pressable.
   */
  onPressTitle?: () => void;
  titleColor?: ColorToken;
  back?: boolean;
  /**
   * Replaces going back in the root navigation; has no effect unless `back` is set.
   */
  onPressBack?: () => void;
  divider?: boolean;
};

const styles = StyleSheet.create({
  bar: {
    width: "100%",
    height: TOP_NAVIGATION_HEIGHT,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    zIndex: 999,
  },
  // Overlaps the title, which stays pressable.
  left: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    paddingLeft: 20,
    pointerEvents: "box-none",
  },
  // Covers the whole bar to centre the title on the screen.
  center: {
    ...StyleSheet.flatten(layout.absoluteFill),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    zIndex: -1,
  },
  title: { flexShrink: 1 },
  right: { flexShrink: 0, flexDirection: "row", alignItems: "center", paddingRight: 20 },
});

/** Width of the back button. */
const MIN_TITLE_MARGIN = 52;
/**
 * Space between the title and the right group. Icons that make the group 64 wide give a margin of
 * 64 + 8 = 72; an empty group is 20 wide from its padding, and 28 is raised to 52.
 */
const TITLE_GAP = 8;

export function TopNavigation({
  LeftElement,
  CenterElement,
  RightElement,
  title,
  onPressTitle,
  titleColor,
  back,
  onPressBack,
  divider,
}: Props) {
  const { colors } = useColors();
  // Called even without `back`, because hooks can't be conditional.
  const navigation = useRootNavigation();
  // A long title is truncated beside the icons.
  const [titleMargin, setTitleMargin] = useState(MIN_TITLE_MARGIN);
  // Shared by the pressable and the plain title, so both look the same.
  const heading = (
    <Typo
      accessibilityRole="header"
      leading="none"
      weight="semibold"
      textAlign="center"
      numberOfLines={1}
      fontColor={titleColor}
    >
      {title}
    </Typo>
  );
  return (
    <View style={[styles.bar, divider && { borderBottomWidth: 1, borderBottomColor: colors.border }]}>
      <View style={styles.left}>
        {back && (
          <ThemedIcon.Pressable
            width={24}
            hitSlop={hitSlop.small}
            accessibilityRole="button"
            accessibilityLabel="뒤로 가기"
            onPress={onPressBack ?? navigation.goBack}
          >
            <ChevronLeft />
          </ThemedIcon.Pressable>
        )}
        {LeftElement}
      </View>
      <View style={styles.center}>
        {title ? (
          <View style={[styles.title, { marginHorizontal: titleMargin }]}>
            {onPressTitle ? <Pressable onPress={onPressTitle}>{heading}</Pressable> : heading}
          </View>
        ) : null}
        {CenterElement}
      </View>
      <View
        style={styles.right}
        onLayout={({ nativeEvent }) =>
          setTitleMargin(Math.max(MIN_TITLE_MARGIN, nativeEvent.layout.width + TITLE_GAP))
        }
      >
        {RightElement}
      </View>
    </View>
  );
}
