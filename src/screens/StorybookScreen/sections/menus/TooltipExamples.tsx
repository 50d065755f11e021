/*
 * Shows tooltips in three ways: a group of three visible until one is pressed, one raised over a
 * backdrop by pressing its child, and a bubble rendered on its own without a child. Two separate
 * flags drive the first two, and the last takes no state.
 */
import { useState } from "react";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Tooltip } from "@/components/common/design/Tooltip";
import { TooltipView } from "@/components/common/design/TooltipView";
import { Typo } from "@/components/common/design/Typo";
import type { TooltipPosition } from "@/components/common/design/tooltip/constants";

const POSITIONS: TooltipPosition[] = ["top-left", "bottom", "right"];

export function TooltipExamples() {
  // Shared by the three tooltips of the group, so pressing one hides the others too. Nothing sets
  // it back, so they return only after a remount.
  const [isSeen, setSeen] = useState(false);
  const [isOver, setOver] = useState(false);
  return (
    <>
      <HStack gap={60} pv={32}>
        {POSITIONS.map((position) => (
          <Tooltip
            key={position}
            label="한 번만 보여요"
            position={position}
            variant={position === "right" ? "gray" : "white"}
            visible={!isSeen}
            onPress={() => setSeen(true)}
          >
            <Typo size="xs">{position}</Typo>
          </Tooltip>
        ))}
      </HStack>
      <Tooltip
        label="여기를 보세요"
        position="bottom-left"
        visible={isOver}
        backdrop
        backdropColor="dimmed"
        onBackdropPress={() => setOver(false)}
      >
        <Pressable role="button" onPress={() => setOver(true)}>
          <Typo size="sm">어두운 배경 위의 도움말</Typo>
        </Pressable>
      </Tooltip>
      <TooltipView label="늘 보이는 말풍선" position="bottom-left" />
    </>
  );
}
