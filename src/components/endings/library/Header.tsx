/*
 * Draws the library's title and the button that switches between choosing a card and deleting
 * cards. It holds no state: the mode comes from the parent, and a press only asks the parent to
 * change it.
 */
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import type { LibraryMode } from "./records";

type Props = { mode: LibraryMode; onEnterDeleteMode: () => void; onExitDeleteMode: () => void };

export function Header({ mode, onEnterDeleteMode, onExitDeleteMode }: Props) {
  const { colors } = useColors();
  // Picks both the label and the handler, so the two can't disagree: in `delete` mode the button
  // cancels, otherwise it enters that mode.
  const isDeleting = mode === "delete";
  return (
    <HStack
      justifyContent="space-between"
      alignItems="center"
      ph={16}
      pv={12}
      style={{ backgroundColor: colors.card }}
    >
      <Typo weight="semibold" accessibilityRole="header">
        엔딩 이미지 목록
      </Typo>
      <Pressable role="button" hitSlop={12} onPress={isDeleting ? onExitDeleteMode : onEnterDeleteMode}>
        <Typo size="sm" weight="medium" fontColor="lineGray1">
          {isDeleting ? "취소" : "선택 삭제"}
        </Typo>
      </Pressable>
    </HStack>
  );
}
