/*
 * Draws a work's originals status as a small pressable line whose look comes from
 * `getTavioOriginalStatsStyle`. The logo, the label and the chevron each depend on their own part
 * of that style. What a press leads to is not decided here: the work and its status go back to the
 * parent together.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { LogoIcon } from "@/components/common/icons/appIcons";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { hitSlop } from "@/components/common/layouts/layout";
import { getTavioOriginalStatsStyle, type TavioOriginalStatus } from "@/features/myContent/originals";
import type { MyContentItem } from "@/features/myContent/records";

/**
 * The status travels with the work so that the receiver can choose by it without deriving it
 * again.
 */
export type OriginalStatsPress = { content: MyContentItem; status: TavioOriginalStatus };
type Props = OriginalStatsPress & { onPressTavioOriginalStats: (press: OriginalStatsPress) => void };

/**
 * Also the minimum height of the row, so a label without icons takes as much room as one with
 * them.
 */
const ICON_SIZE = 16;

/** Where a work stands with the originals programme, in place of its counts. */
export function MyContentListItemTavioOriginalStats({ content, status, onPressTavioOriginalStats }: Props) {
  // May be empty, hence the optional access below. The icons and the label are then left out, and
  // the row keeps its minimum height of 16.
  const style = getTavioOriginalStatsStyle(status);
  return (
    <HStack.Pressable
      accessibilityRole="button"
      alignItems="center"
      alignSelf="flex-start"
      gap={2}
      minHeight={ICON_SIZE}
      hitSlop={hitSlop.small}
      onPress={() => onPressTavioOriginalStats({ content, status })}
    >
      {style?.hasTavioIcon && (
        <ThemedIcon width={ICON_SIZE} color={style.tavioIconColor}>
          <LogoIcon />
        </ThemedIcon>
      )}
      {style && (
        <Typo size="xs" weight="medium" leading="none" fontColor={style.labelColor}>
          {style.label}
        </Typo>
      )}
      {style?.rightIconColor && (
        <ThemedIcon width={ICON_SIZE} color={style.rightIconColor}>
          <ChevronRight />
        </ThemedIcon>
      )}
    </HStack.Pressable>
  );
}
