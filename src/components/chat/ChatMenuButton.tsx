/*
 * Draws the button that opens a chat's settings, with a dotted menu icon in place of the plain one
 * when `hasNews` is true.
 */
import Menu from "lucide-react-native/icons/menu";
import { useColors } from "@/components/common/design/hooks/useColors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { MenuStrokeWithReddot } from "./MenuStrokeWithReddot";

type Props = { hasNews?: boolean; onPress: () => void };

/** Leads from a chat's top bar to its settings. */
export function ChatMenuButton({ hasNews = false, onPress }: Props) {
  // The dot's ring takes the theme's card colour, so it changes along with the theme.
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
