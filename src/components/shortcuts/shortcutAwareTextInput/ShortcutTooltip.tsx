import type { ReactNode } from "react";
import { useTipQueue } from "@/components/chat/PlayGuide";
import { Tooltip, type TooltipProps } from "@/components/common/design/Tooltip";
import { useShortcutFirstEntryStore } from "@/features/shortcuts/preferences";

type Props = Pick<TooltipProps, "position"> & {
  children?: ReactNode;
  /** Set while the user types, since the tooltip covers the text. */
  isHidden?: boolean;
};

/** Shown until the user has opened the shortcuts once. */
export function ShortcutTooltip({ children, isHidden = false, position = "top" }: Props) {
  const { hasUsedShortcut, markUsed } = useShortcutFirstEntryStore();
  const canShow = useTipQueue("shortcut", !hasUsedShortcut && !isHidden);
  return (
    <Tooltip
      label="단축어로 스토리를 빠르게 전개해보세요!"
      position={position}
      variant="white"
      visible={canShow}
      onPress={markUsed}
    >
      {children}
    </Tooltip>
  );
}
