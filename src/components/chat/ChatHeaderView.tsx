/*
 * Builds the top bar of a chat and the menu button that can sit in it. The bar puts the back
 * button and title on the left and whatever the caller passes as children on the right. The title
 * is plain text until a title handler is given, which turns it into a button. The menu button is
 * independent of the bar and swaps its icon when there is news.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import Menu from "lucide-react-native/icons/menu";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Circle, Path } from "react-native-svg";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";

/**
 * `flex: 1` lets the title take the room beside the back button, so a long one is cut to a single
 * line.
 */
const styles = StyleSheet.create({
  // The header's tooltips cover the stats and messages below.
  bar: { zIndex: 2 },
  title: { flex: 1, marginLeft: 6 },
  right: { flexDirection: "row", alignItems: "center", gap: 12, paddingLeft: 10 },
});

type Props = {
  title: string;
  titleWeight?: "medium" | "semibold";
  onPressBack: () => void;
  /**
   * Its presence decides both whether the title can be pressed and which element carries the
   * heading role.
   */
  onPressTitle?: () => void;
  /** On the right: chat model and menu. */
  children: ReactNode;
};

export const ChatHeaderView = ({
  title,
  titleWeight = "medium",
  onPressBack,
  onPressTitle,
  children,
}: Props) => {
  // Built once for both forms of the title. The heading role sits on this text when it stands
  // alone and moves to the surrounding view when the text is inside a button, so there is one
  // heading either way. The button is disabled while the title is an empty string.
  const text = (
    <Typo role={onPressTitle ? undefined : "heading"} size="base" weight={titleWeight} numberOfLines={1}>
      {title}
    </Typo>
  );
  return (
    <View style={styles.bar}>
      <TopNavigation
        divider
        LeftElement={
          <>
            <ThemedIcon.Pressable
              role="button"
              accessibilityLabel="뒤로 가기"
              hitSlop={hitSlop.small}
              width={24}
              onPress={onPressBack}
            >
              <ChevronLeft />
            </ThemedIcon.Pressable>
            <View role={onPressTitle && "heading"} style={styles.title}>
              {onPressTitle ? (
                <Pressable role="button" disabled={title === ""} onPress={onPressTitle}>
                  {text}
                </Pressable>
              ) : (
                text
              )}
            </View>
          </>
        }
        RightElement={<View style={styles.right}>{children}</View>}
      />
    </View>
  );
};

/**
 * `strokeColor` is the ring that sets the dot apart from the menu lines. Radius 3.25 plus half the
 * ring's 1.5 makes 4, so around (15.5, 4.5) the dot reaches x 19.5 and y 0.5 and just stays inside
 * the 20 by 20 view box.
 */
type MenuStrokeWithReddotProps = { color?: string; size?: number; strokeColor?: string };

/** Menu icon with a red dot. */
const MenuStrokeWithReddot = ({ color, size = 20, strokeColor = "white" }: MenuStrokeWithReddotProps) => (
  <Svg width={size} height={size} viewBox="0 0 20 20" fill="none">
    <Path d="M3 5h14M3 10h14M3 15h14" stroke={color} strokeWidth={1.7} strokeLinecap="round" />
    <Circle cx={15.5} cy={4.5} r={3.25} fill="#FF4432" stroke={strokeColor} strokeWidth={1.5} />
  </Svg>
);

type ChatMenuButtonProps = { hasNews?: boolean; onPress: () => void };

/** Opens the chat's settings. */
export function ChatMenuButton({ hasNews = false, onPress }: ChatMenuButtonProps) {
  // Needed for the ring around the dot, which takes the card colour to blend into a card behind
  // it.
  const { colors } = useColors();
  return (
    <ThemedIcon.Pressable
      role="button"
      accessibilityLabel="채팅방 설정"
      hitSlop={hitSlop.small}
      onPress={onPress}
      color="lineGray1"
      width={24}
    >
      {hasNews ? <MenuStrokeWithReddot size={24} strokeColor={colors.card} /> : <Menu />}
    </ThemedIcon.Pressable>
  );
}
