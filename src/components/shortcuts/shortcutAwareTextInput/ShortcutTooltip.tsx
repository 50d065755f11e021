import type { ReactNode } from "react";
import { useTipTurn } from "@/components/chat/PlayGuide";
import { Tooltip, type TooltipProps } from "@/components/common/design/Tooltip";
import { useShortcutFirstEntryStore } from "@/features/shortcuts/preferences";

type Props = Pick<TooltipProps, "position"> & {
  children?: ReactNode;
  /** It would lie over the text that somebody writes. */
  isHidden?: boolean;
};

/** Points at the way to shortcuts until the first one has been looked for. */
export function ShortcutTooltip({ children, isHidden = false, position = "top" }: Props) {
  const { hasUsedShortcut, markUsed } = useShortcutFirstEntryStore();
  const isItsTurn = useTipTurn("shortcut", !hasUsedShortcut && !isHidden);
  return (
    <Tooltip
      label="단축어로 스토리를 빠르게 전개해보세요!"
      position={position}
      variant="white"
      visible={isItsTurn}
      onPress={markUsed}
    >
      {children}
    </Tooltip>
  );
}
