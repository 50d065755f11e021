/*
 * Shows an announcement's category, date and title, as a compact list row or as a larger header.
 * Only the title's look and the spacing depend on isList; being pressable depends on onPressItem
 * alone.
 */
import dayjs from "dayjs";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import type { Announcement } from "@/features/announcements/records";

/**
 * Without onPressItem the block gets neither the button role nor a press handler, so screen
 * readers don't announce it as a button.
 */
type Props = { item: Announcement; isList?: boolean; onPressItem?: (item: Announcement) => void };

/**
 * Keys must equal the category text exactly. Partial makes the compiler treat a lookup as possibly
 * undefined.
 */
const CATEGORY_COLORS: Partial<Record<string, { fontColor: ColorToken; bgColor: ColorToken }>> = {
  공지: { fontColor: "blue", bgColor: "blueForeground" },
  업데이트: { fontColor: "green", bgColor: "greenForeground" },
  이벤트: { fontColor: "pink", bgColor: "pinkForeground" },
  콜라보: { fontColor: "pink", bgColor: "pinkForeground" },
};

const styles = StyleSheet.create({ block: { borderBottomWidth: 1 } });

/** In the list a row, on the announcement's screen its header. */
export function AnnouncementTitle({ item, isList = false, onPressItem }: Props) {
  const { colors } = useColors();
  // An unlisted category leaves badge undefined: its text still appears, but without background,
  // side padding or a colour of its own.
  const badge = CATEGORY_COLORS[item.category];
  return (
    <VStack.Pressable
      role={onPressItem && "button"}
      gap={isList ? 8 : 12}
      ph={20}
      pv={16}
      style={[styles.block, { borderBottomColor: colors.border }]}
      onPress={onPressItem && (() => onPressItem(item))}
    >
      <HStack alignItems="center" justifyContent="space-between" gap={8}>
        <HStack ph={badge && 6} pv={4} borderRadius={3} bgColor={badge?.bgColor}>
          <Typo size="sm" weight="medium" leading="none" fontColor={badge?.fontColor}>
            {item.category}
          </Typo>
        </HStack>
        <Typo size="sm" weight="medium" fontColor="lineGray2">
          {dayjs(item.createdAt).format("YYYY년 MM월 DD일")}
        </Typo>
      </HStack>
      {isList ? (
        <Typo weight="medium">{item.title}</Typo>
      ) : (
        <Typo size="lg" weight="semibold" accessibilityRole="header">
          {item.title}
        </Typo>
      )}
    </VStack.Pressable>
  );
}
