/*
 * Draws one button that selects everything or clears the selection. A partial selection counts as
 * a selection, so the first press clears it.
 */
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";

type Props = { selectedCount: number; onPressSelectAll: () => void; onPressDeselectAll: () => void };

export const ChatSummaryTopRightElement = ({
  selectedCount,
  onPressSelectAll,
  onPressDeselectAll,
}: Props) => (
  <Pressable role="button" hitSlop={10} onPress={selectedCount ? onPressDeselectAll : onPressSelectAll}>
    <Typo size="sm" weight="medium">
      {selectedCount ? "선택 해제" : "전체 선택"}
    </Typo>
  </Pressable>
);
